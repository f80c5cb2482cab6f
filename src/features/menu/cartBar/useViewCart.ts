import { useNavigation } from '@react-navigation/native';
import {
  menuSectionEnabledSelector,
  validMenuSectionSelector,
} from '@zor/common/data/menu/selectors';
import { useAppStore } from '@zor/common/data/store/hooks';
import { upsellActions } from '@zor/common/data/upsell/slice';
import { convertToMenuSection } from '@zor/common/domain/upsell/upsellItems';
import { AppSettings } from '@zor/common/platform/config';
import { useCallback } from 'react';

import { navigate } from '../../../navigation/navigate';

const goToCart = () => navigate('Order');

/** Leads to the cart; the first time past suggestions, when some of them are on the menu now. */
export function useViewCart(openCart = goToCart) {
  const { getState, dispatch } = useAppStore();
  const navigation = useNavigation();
  return useCallback(() => {
    // A second press would skip the suggestions that the first one opens.
    if (!navigation.isFocused()) return;
    const { upsell } = getState();
    const section = validMenuSectionSelector(getState());
    const items =
      section && !(AppSettings.showUpsell && upsell.isUserShownUpsell)
        ? convertToMenuSection(
            upsell.upsellItemsFromConfigPreCart,
            section,
            menuSectionEnabledSelector(getState()),
          )
        : [];
    if (items.length === 0) return openCart();
    dispatch(upsellActions.setUpsellItems(items));
    dispatch(upsellActions.setUserShownUpsell(true));
    navigate('Upsell');
  }, [getState, dispatch, navigation, openCart]);
}
