import { favouriteActions } from '@zor/common/data/favourite/slice';
import { updateFavouriteToState } from '@zor/common/data/favourite/updateFavouriteToState';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { noteCurrentOrderId } from '@zor/common/data/order/currentOrderId';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { isOrderTotalInvalid } from '@zor/common/domain/cart/prices';
import { hasReplacedCoupon, needToSyncCoupons } from '@zor/common/domain/order/openOrder';
import { useEffect, useRef } from 'react';

/** The order takes the chosen reward as its coupon. */
function useCouponSync() {
  const { dispatch } = useAppStore();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const { getOrderResponse: order, getOrderLoading } = useAppSelector((state) => state.order);
  const activeReward = useAppSelector((state) => state.loyalty.activeReward);
  /** A server that passes over a reward in silence must not be asked for ever. */
  const asked = useRef<string | null>(undefined);

  useEffect(() => {
    if (!isSignedIn || !order || getOrderLoading) return;
    const code = activeReward?.userCouponCode ?? null;
    if (!needToSyncCoupons(order, activeReward) && !hasReplacedCoupon(order, activeReward)) {
      asked.current = undefined;
    } else if (asked.current !== code) {
      asked.current = code;
      dispatch(orderActions.setShouldUpdateOrder(true));
    }
  }, [dispatch, isSignedIn, order, getOrderLoading, activeReward]);
}

/** What follows from each answer about the order, and from the member who is signed in. */
export function useOrderAnswers() {
  const store = useAppStore();
  const { dispatch } = store;
  const order = useAppSelector((state) => state.order.getOrderResponse);
  const isConfirmed = useAppSelector((state) => state.order.userConfirmedOrderSetup);
  const menu = useAppSelector((state) => state.menu.menuStructure);
  const favourites = useAppSelector((state) => state.favourite.favourites);
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  useCouponSync();

  useEffect(() => {
    if (!order) return;
    void noteCurrentOrderId(order.orderId);
    const { loyalty, redeemDollars } = store.getState().loyalty;
    if (isOrderTotalInvalid(order.basket.total) && redeemDollars) {
      dispatch(loyaltyActions.updateRedeemDollars(null));
    }
    // Dollars can be spent elsewhere while this cart is open.
    const balance = order.loyalty?.actualDollarsBalance ?? loyalty?.actualDollarsBalance;
    if (loyalty && balance !== loyalty.actualDollarsBalance) {
      dispatch(loyaltyActions.getUserLoyalty());
    }
  }, [dispatch, store, order]);

  useEffect(() => {
    const { areRewardsKnown, rewardsLoading } = store.getState().loyalty;
    if (!isSignedIn || areRewardsKnown || rewardsLoading) return;
    // Their last request has failed. Each answer about the order is an occasion to try again.
    dispatch(loyaltyActions.getUserRewards());
  }, [dispatch, store, isSignedIn, order]);

  useEffect(() => {
    if (!isSignedIn) return;
    dispatch(loyaltyActions.getUserLoyalty());
    dispatch(favouriteActions.getFavourite());
  }, [dispatch, isSignedIn]);

  useEffect(() => {
    if (menu) updateFavouriteToState(store, menu, isSignedIn, isConfirmed, favourites);
  }, [store, menu, isSignedIn, isConfirmed, favourites]);
}
