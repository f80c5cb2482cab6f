import type { DeliveryDetails } from '../../domain/types/delivery';
import type { AnalyticsState } from '../types';

const productsAndStore = (state: AnalyticsState) => ({
  product_id: state.productId,
  product_name: state.productName,
  product_category: state.productCategory,
  product_quantity: state.productQuantity,
  store_name: state.storeName,
  store_id: state.storeId,
});

const orderSetup = (state: AnalyticsState) => ({
  order_type: state.orderType,
  order_date: state.orderDate,
  order_time: state.orderTime,
  basket_id: state.basketId,
});

const cartContext = (state: AnalyticsState) => ({
  basket_id: state.basketId,
  add_something_else: state.addSomethingElse,
  current_loyalty_points: state.currrentLoyaltyPoints,
  points_added_to_loyalty: state.pointsAddedtoLoyalty,
  points_to_conversion: state.pointsToConversion,
  recent_orders: state.recentOrders,
  table_init: state.tableInit,
  local_zor: state.localZor,
  featured_items: state.featuredItems,
});

export const viewCartPayload = (state: AnalyticsState) => ({
  ...productsAndStore(state),
  order_type: state.orderType,
  ...cartContext(state),
});

export const viewCheckoutPayload = (
  state: AnalyticsState,
  isSignedIn: boolean,
  delivery?: DeliveryDetails | null,
) => ({
  ...productsAndStore(state),
  collection_type: 'delivery',
  ...cartContext(state),
  user_type: isSignedIn ? 'user' : 'guest',
  total_before_discount: state.totalBeforeDiscount,
  total_after_discount: state.totalAfterDiscount,
  drop_off_options: delivery?.dropoffOption?.toLowerCase() ?? '',
  verify_with_pin: Boolean(delivery?.dropoffPinCodeRequired),
  delivery_instruction: delivery?.dropoffNotes ?? '',
});

export const abandonCartPayload = (state: AnalyticsState) => ({
  ...productsAndStore(state),
  ...orderSetup(state),
  points_added_to_loyalty: state.pointsAddedtoLoyalty,
  points_to_conversion: state.pointsToConversion,
  recent_orders: state.recentOrders,
  table_service_origin: state.tableInit,
  featured_items: state.featuredItems,
});

export const payOrderPayload = (state: AnalyticsState, source: string) => ({
  ...productsAndStore(state),
  ...orderSetup(state),
  recent_orders: state.recentOrders,
  table_service_origin: state.tableInit,
  source,
  featured_items: state.featuredItems,
  payment_type: state.paymentType,
});

export const storePayload = (includeStoreId: boolean, state: AnalyticsState) => ({
  product_id: state.productId,
  product_name: state.productName,
  product_quantity: state.productQuantity,
  store_name: state.storeName,
  ...(includeStoreId && { store_id: state.storeId }),
});
