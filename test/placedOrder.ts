/*
 * Builds a checkout response from fixed defaults, with overrides spread last and only one level
 * deep. Passing a basket in order replaces the whole default basket, and an order inside details
 * discards the one built here, order overrides included.
 */
import type { CheckoutResponse, PlacedOrder } from '@zor/common/domain/types/order';

/** A paid pickup order, active for another hour. */
export const placedOrder = (
  orderId: string,
  order: Partial<PlacedOrder> = {},
  details: Partial<CheckoutResponse> = {},
): CheckoutResponse => {
  // Offsets count from the moment of the call, so the default pickup falls 15 minutes ahead and
  // activeOrderUntil 60 minutes ahead.
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
  return {
    order: {
      orderId,
      orderNumber: `47${orderId}`,
      pickupTime: inMinutes(15),
      timeSubmitted: inMinutes(0),
      activeOrderUntil: inMinutes(60),
      orderFinalisationStatus: 'CREATED',
      orderFulfilmentStatus: 'Received',
      orderProgressStatus: {
        orderProgressCode: 'CREATED',
        orderProgressDisplayName: 'Order placed',
        orderProgressDisplayColour: '#ffd204',
      },
      basket: {
        basketItems: [{ id: 2504, name: 'Large Cola', quantity: 2, price: 9, unitPrice: 4.5 }],
        basketValue: 9,
        subtotal: 8.18,
        total: 9,
      },
      ...order,
    },
    store: { id: '12', name: 'George St', timezoneInfo: { storeTimeZone: 'Australia/Sydney' } },
    orderCollectionType: 'PICKUP',
    payment: [{ type: 'BRAINTREE', amount: 9 }],
    ...details,
  };
};
