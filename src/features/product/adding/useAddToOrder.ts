/*
 * Returns the press handler that adds lines to the cart, reports them and closes the screen. The
 * route below this one is read first, because it decides how the lines are mapped and is sent
 * along as their source. Cart and logging both receive the mapped lines, not the ones passed in.
 */
import { useNavigation } from '@react-navigation/native';
import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { logAddedCartItems } from '@zor/common/data/cart/logAddedCartItems';
import { cartActions } from '@zor/common/data/cart/slice';
import { useAppDispatch } from '@zor/common/data/store/hooks';
import { mapUpsellForSource } from '@zor/common/domain/cart/addToCart';
import type { CartItemModel } from '@zor/common/domain/types/cart';

import { goBack } from '../../../navigation/navigate';
import { useProductParams } from '../useProductScreen';

/** Puts finished lines into the cart and leaves the product screen. */
export function useAddToOrder({ applyAll }: { applyAll: boolean }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { category, isUpsellItem = false, onClose } = useProductParams();

  return ({ cartItems }: { cartItems?: CartItemModel[] }) => {
    // A screen that fades away still takes presses, and nothing is to be added twice.
    if (!cartItems?.length || !navigation.isFocused()) return;

    // With routes Order and Product and index 1, source is "Order" and isPreCart is false. At
    // index 0 there is no route below, so source is undefined and isPreCart is true.
    const { routes, index } = navigation.getState() ?? { routes: [], index: 0 };
    const source = routes[index - 1]?.name;
    const isPreCart = source !== 'Order';
    const lines = mapUpsellForSource({ cartItems, isPreCart, isUpsell: isUpsellItem });

    dispatch(cartActions.addItemToCart({ cartItems: lines, source }));
    logAddedCartItems({
      cartItems: lines,
      categoryName: category.name,
      applyAll,
      isUpsell: isUpsellItem,
    });
    if (isUpsellItem) {
      // Only the first line is reported, even when several are added.
      const [{ productId: id }] = lines;
      dispatch(
        AnalyticsAction.addUpsellItemToCart({ id, didAddToCart: true, isUpsellPreCart: isPreCart }),
      );
    }
    // An onClose from the route parameters replaces the step back.
    (onClose ?? goBack)();
  };
}
