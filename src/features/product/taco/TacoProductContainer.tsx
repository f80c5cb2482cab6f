/*
 * Connects the taco page to its route: the params give the category and the edit mode,
 * useTacoChoices makes the choices from them, and TacoProduct gets the lot. Customizing a taco
 * opens another screen in UPDATE_TACO_ITEM mode with the taco's place, and the tacos are read back
 * through choices.tacoItem.
 */
import { Events } from '@zor/common/analytics/events';
import { EditMode } from '@zor/common/domain/product/constants';
import type { MenuCategory } from '@zor/common/domain/types/menu';

import { navigate } from '../../../navigation/navigate';
import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { TacoProduct } from './TacoProduct';
import { useTacoChoices } from './useTacoChoices';

export function TacoProductContainer() {
  const params = useProductParams();
  const category: MenuCategory = params.category;
  const choices = useTacoChoices(category, params);
  // The quantity reported is fixed at 1, whatever the cart item holds.
  useViewEvent(Events.ProductBundle, {
    bundle_id: category.id,
    bundle_name: category.name,
    product_quantity: 1,
    view_mode: params.editMode,
  });
  return (
    <TacoProduct
      category={category}
      commonSection={params.commonSection}
      editMode={params.editMode}
      index={params.index}
      choices={choices}
      handleCustomizeTaco={(taco, index) =>
        navigate('CustomizableProduct', {
          category: taco,
          multiPart: taco,
          product: taco,
          editMode: EditMode.UPDATE_TACO_ITEM,
          cartItem: choices.tacoItem[index],
          index,
        })
      }
      goBack={useCloseProduct()}
    />
  );
}
