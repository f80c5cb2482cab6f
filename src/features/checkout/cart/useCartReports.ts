import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { viewCartPayload, viewCheckoutPayload } from '@zor/common/analytics/payloads/cart';
import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { useEffect, useEffectEvent } from 'react';

/** Each suggestion that went into the cart is reported once. */
function useUpsellTracking() {
  const { dispatch, getState } = useAppStore();
  const [productId] = useAppSelector((state) => state.analytics.upsellProductId);
  useEffect(() => {
    if (productId === undefined) return;
    const { analytics } = getState();
    const position = analytics.productId.indexOf(productId);
    const event = analytics.isUpsellPreCart ? Events.PreCartUpsell : Events.InCartUpsell;
    AnalyticsInstance?.trackEvent(event, {
      product_id_upsell: String(productId),
      product_name_upsell: analytics.productName[position],
      product_category_upsell: analytics.productCategory[position],
      product_quantity_upsell: analytics.productQuantity[position],
    });
    dispatch(AnalyticsAction.addUpsellItemToCart({ id: 0, didAddToCart: false }));
  }, [dispatch, getState, productId]);
}

export function useCartReports(isDeliveryCheckout: boolean) {
  const { getState } = useAppStore();
  const basketId = useAppSelector((state) => state.analytics.basketId);
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  useUpsellTracking();

  const reportCart = useEffectEvent(() =>
    AnalyticsInstance?.trackEvent(Events.ViewCart, viewCartPayload(getState().analytics)),
  );
  useEffect(() => {
    if (basketId !== null) reportCart();
  }, [basketId]);

  useEffect(() => {
    if (!isDeliveryCheckout) return;
    const { analytics, order } = getState();
    const payload = viewCheckoutPayload(analytics, isSignedIn, order.delivery);
    AnalyticsInstance?.trackEvent(Events.ViewCheckout, payload);
  }, [getState, isDeliveryCheckout, isSignedIn]);
}
