/*
 * Connects ProductBundle to the route parameters, the store and navigation. The parts chosen so
 * far are read from cart.bundleItem and written back through updateBundleItem, so they outlast a
 * visit to a template screen. The same action fills a place when given a cartItem and clears it
 * when given only an index.
 */
import { Events } from '@zor/common/analytics/events';
import { cartActions } from '@zor/common/data/cart/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { EditMode } from '@zor/common/domain/product/constants';
import type { MultiPart } from '@zor/common/domain/types/menu';

import { useTemplate } from '../../menu';
import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { ProductBundle } from './ProductBundle';

export function ProductBundleContainer() {
  const { multiPart, editMode, cartItem: line, index } = useProductParams();
  // Nothing checks multiPart here, so callers have to open this route with a bundle.
  const bundle = multiPart as MultiPart;
  const dispatch = useAppDispatch();
  const openTemplate = useTemplate();
  useViewEvent(Events.ProductBundle, {
    bundle_id: bundle.id,
    bundle_name: bundle.name,
    product_quantity: 1,
    view_mode: editMode,
  });
  // Hooks are called inside these props, so this return has to be reached on every render.
  return (
    <ProductBundle
      bundle={bundle}
      bundleItem={useAppSelector((state) => state.cart.bundleItem)}
      editMode={editMode}
      quantity={line?.quantity}
      index={index}
      handleUpdateBundleItem={(cartItem, position) =>
        dispatch(cartActions.updateBundleItem({ cartItem, index: position }))
      }
      handleResetBundleItem={(position) =>
        dispatch(cartActions.updateBundleItem({ index: position }))
      }
      openSectionTemplate={(category, cartItem, position) =>
        openTemplate({
          category,
          cartItem,
          index: position,
          editMode: EditMode.UPDATE_BUNDLE_ITEM,
        })
      }
      goBack={useCloseProduct()}
    />
  );
}
