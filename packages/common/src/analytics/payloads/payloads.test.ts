import {
  abandonCartPayload,
  barcodePayload,
  favouriteOrderPayload,
  payOrderPayload,
  storePayload,
  updateUserAccountPayload,
  viewCartPayload,
  viewCheckoutPayload,
} from '.';
import type { AnalyticsState } from '../types';

const state = {
  productId: [1, 2],
  productName: ['Burrito', 'Chips'],
  productCategory: ['Burritos', undefined],
  productQuantity: [1, 3],
  storeName: 'Bondi',
  storeId: 12,
  orderType: 'TABLE',
  orderDate: '01/05/2024',
  orderTime: '1714528800000',
  basketId: 'b-1',
  localZor: 'Manly',
  featuredItems: [2],
  recentOrders: [],
  tableInit: 'QR',
  addSomethingElse: [2],
  currrentLoyaltyPoints: 90,
  pointsToConversion: 10,
  pointsAddedtoLoyalty: 15,
  paymentType: 'CreditCard',
  totalBeforeDiscount: 30,
  totalAfterDiscount: 25,
} as unknown as AnalyticsState;

const products = {
  product_id: [1, 2],
  product_name: ['Burrito', 'Chips'],
  product_category: ['Burritos', undefined],
  product_quantity: [1, 3],
  store_name: 'Bondi',
  store_id: 12,
};

const setup = {
  order_type: 'TABLE',
  order_date: '01/05/2024',
  order_time: '1714528800000',
  basket_id: 'b-1',
};

const context = {
  basket_id: 'b-1',
  add_something_else: [2],
  current_loyalty_points: 90,
  points_added_to_loyalty: 15,
  points_to_conversion: 10,
  recent_orders: [],
  table_init: 'QR',
  local_zor: 'Manly',
  featured_items: [2],
};

it('describes the cart in the words of each event', () => {
  expect(viewCartPayload(state)).toEqual({ ...products, order_type: 'TABLE', ...context });
  expect(abandonCartPayload(state)).toEqual({
    ...products,
    ...setup,
    points_added_to_loyalty: 15,
    points_to_conversion: 10,
    recent_orders: [],
    table_service_origin: 'QR',
    featured_items: [2],
  });
  expect(payOrderPayload(state, 'APP')).toEqual({
    ...products,
    ...setup,
    recent_orders: [],
    table_service_origin: 'QR',
    source: 'APP',
    featured_items: [2],
    payment_type: 'CreditCard',
  });
});

it('describes the checkout of members with a delivery, and of guests without one', () => {
  const checkout = {
    ...products,
    collection_type: 'delivery',
    ...context,
    total_before_discount: 30,
    total_after_discount: 25,
  };
  const delivery = {
    dropoffOption: 'MEET_AT_DOOR',
    dropoffPinCodeRequired: true,
    dropoffNotes: 'Ring twice',
  } as Parameters<typeof viewCheckoutPayload>[2];
  expect(viewCheckoutPayload(state, true, delivery)).toEqual({
    ...checkout,
    user_type: 'user',
    drop_off_options: 'meet_at_door',
    verify_with_pin: true,
    delivery_instruction: 'Ring twice',
  });
  expect(viewCheckoutPayload(state, false, null)).toEqual({
    ...checkout,
    user_type: 'guest',
    drop_off_options: '',
    verify_with_pin: false,
    delivery_instruction: '',
  });
});

it('leaves out what is not known', () => {
  expect(Object.keys(storePayload(false, state))).not.toContain('store_id');
  expect(Object.keys(storePayload(true, state)).at(-1)).toBe('store_id');
  expect(barcodePayload()).toEqual({});
  expect(barcodePayload('Home', { name: 'Bondi', distance: 420 })).toEqual({
    source: 'Home',
    nearest_store: 'Bondi',
    distance_to_nearest_store: '420',
  });
  expect(Object.keys(updateUserAccountPayload({ email: 'a@b.test' }))).toEqual(['email']);
  expect(updateUserAccountPayload({ dateOfBirth: null })).toEqual({ date_of_birth: null });
});

it('finds the menu tab of a favourite', () => {
  const menu = {
    id: 1,
    title: 'Menu',
    subSections: [{ id: 2, title: 'Burritos', products: [{ id: 1, name: 'Burrito', price: 12 }] }],
  };
  const favourite = { label: 'Usual', basketItems: [{ id: 1 }] };
  expect(favouriteOrderPayload(favourite, 'cart', 12, 'Bondi', menu)).toEqual({
    product_Id: [1],
    product_name: ['Usual'],
    product_category: ['Burritos'],
    product_quantity: [1],
    store_name: 'Bondi',
    store_id: 12,
    source: 'cart',
    custom_name: 'Usual',
  });
});
