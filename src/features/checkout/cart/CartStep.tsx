import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import {
  isOrderUpdating,
  largeOrderTimeSelector,
  selectIsDelivery,
} from '@zor/common/data/order/selectors';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { PointsAndDollars } from '@zor/common/domain/types/loyalty';
import { AppSettings } from '@zor/common/platform/config';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';
import { openLink } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { type Ref, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigate } from '../../../navigation/navigate';
import { OrderWithVorla } from '../../loyalty';
import { EmptyCart } from './EmptyCart';
import { CartItemList, type CartItemListProps } from './lines/CartItemList';
import { OrderSettingContainer } from './OrderSettingContainer';
import { CartRewardsContainer } from './rewards/CartRewardsContainer';
import type { ApplyTypedDollars } from './rewards/useDollarRedemption';
import { OrderReceiptContainer } from './totals/OrderReceiptContainer';
import { UpsellSectionContainer } from './UpsellSectionContainer';
import { useFavouriteChanges } from './useFavouriteChanges';

/** The way to the voucher codes. */
export const PromosAndRewardsSection = ({ onPress }: { onPress: () => void }) => (
  <View {...testId('CartRewards')}>
    <PressableOpacity onPress={onPress} style={promoStyles.box} {...testId('yellow-apply-button')}>
      <AppText style={Typography.titleThree} {...testId('VorlaHeaderTitle')}>
        {t('Loyalty:+enterPromoCode')}
      </AppText>
    </PressableOpacity>
  </View>
);

const promoStyles = StyleSheet.create({
  box: {
    minHeight: 48,
    marginHorizontal: Spacing.Light,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.yellow,
    borderRadius: BorderRadius.Medium,
  },
});

interface CartStepProps {
  lines: Pick<CartItemListProps, 'updateCartItemQuantity' | 'deleteItem' | 'onItemEdit'>;
  newPointsAndDollars: PointsAndDollars;
  isBusy: boolean;
  applyTypedDollars: Ref<ApplyTypedDollars>;
}

const openAllergens = () => void openLink(AppSettings.allergenStatementSiteUrl);
const goToLogin = () => navigate('Login', { loginNavigatesTo: 'Order' });

/** What is ordered and what it costs. */
export function CartStep({ lines, newPointsAndDollars, isBusy, applyTypedDollars }: CartStepProps) {
  const { dispatch, getState } = useAppStore();
  const items = useAppSelector((state) => state.cart.items);
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const isUpdating = useAppSelector(isOrderUpdating);
  const isTooLarge = !!useAppSelector(largeOrderTimeSelector);
  const isDelivery = useAppSelector(selectIsDelivery);
  const { loyalty, coffeeLoyalty, activeReward } = useAppSelector((state) => state.loyalty);
  const guestLoyalty = useAppSelector((state) => state.guest.guestLoyalty);
  const { favouriteCartItems, isCRUDFavouriteError } = useAppSelector((state) => state.favourite);
  const hasVouchers = useFeatureIsOn(FeatureFlags.VOUCHERS_PHASE2_ALPHA);
  const favourites = useFavouriteChanges();
  const hasItems = items.length > 0;

  const redeemDollars = useCallback(
    (amount: number | null) => {
      // A form that is off says so each time it shows. An amount may be taken at the second attempt.
      if (amount === null && getState().loyalty.redeemDollars === null) return;
      dispatch(loyaltyActions.updateRedeemDollars(amount));
    },
    [dispatch, getState],
  );
  const addSomethingElse = () => {
    dispatch(AnalyticsAction.isAddSomethingElse(true));
    navigate('Menu');
  };

  return (
    <>
      {!isDelivery && <OrderSettingContainer style={styles.settings} />}
      <CartItemList
        {...lines}
        {...favourites}
        data={items}
        favouriteCartItems={favouriteCartItems}
        isFavouriteUpdateError={isCRUDFavouriteError}
        isLoggedInUser={isSignedIn}
        getOrderLoading={isUpdating}
        isOrderTooLarge={isTooLarge}
        onOpenAllergenLink={openAllergens}
      />
      {hasItems ? (
        <View style={{ paddingHorizontal: Spacing.Light }}>
          <SecondaryButton
            buttonName={t('CheckoutPayment:addSomethingElseButton')}
            testId="addMoreButton"
            onClick={addSomethingElse}
          />
        </View>
      ) : (
        <EmptyCart loyalty={loyalty} coffeeLoyalty={coffeeLoyalty} />
      )}
      <UpsellSectionContainer />
      {isSignedIn && (
        <CartRewardsContainer
          isLoading={isBusy}
          onRedeemDollars={redeemDollars}
          applyTypedDollars={applyTypedDollars}
        />
      )}
      {isSignedIn && hasVouchers && hasItems && !activeReward && (
        <PromosAndRewardsSection onPress={() => navigate('VoucherCode')} />
      )}
      <OrderReceiptContainer />
      {hasItems && (
        <OrderWithVorla
          isUserAuthenticated={isSignedIn}
          loyalty={loyalty}
          coffeeLoyalty={coffeeLoyalty}
          newPointsAndDollars={newPointsAndDollars}
          isOrderResponseLoading={isBusy}
          guestLoyalty={guestLoyalty}
          goToLogin={goToLogin}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  settings: {
    marginTop: Spacing.Light,
    marginHorizontal: Spacing.Light,
    paddingBottom: Spacing.Light,
    borderBottomWidth: 1,
    borderColor: Colors.lightGrey,
  },
});
