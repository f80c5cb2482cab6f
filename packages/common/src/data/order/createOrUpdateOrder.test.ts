import type { CartItemModel } from '../../domain/types/cart';
import type { StoreRecord } from '../../domain/types/restaurant';
import { UNKNOWN_ASAP_TIME } from '../restaurant/selectors';
import { createOrUpdateOrder } from './createOrUpdateOrder';

const now = Date.UTC(2024, 4, 1, 2);
const minutesAhead = (minutes: number) => now + minutes * 60_000;
const cola: CartItemModel = { productId: 2504, quantity: 1, unitPrice: 4, price: 4 };
const malformed = null as unknown as CartItemModel;

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

interface Situation {
  items?: CartItemModel[];
  orderTime?: number | null;
  isAsap?: boolean;
  asapTime?: Date;
  store?: Partial<StoreRecord>;
  orderId?: string;
}

const dispatchedFor = ({
  items = [cola],
  orderTime = minutesAhead(2),
  isAsap = true,
  asapTime = new Date(minutesAhead(20)),
  store = { id: 12 },
  orderId,
}: Situation) => {
  const dispatch = jest.fn();
  createOrUpdateOrder(
    { dispatch },
    121,
    'PICKUP',
    items,
    orderTime,
    isAsap,
    asapTime,
    store as StoreRecord,
    null,
    'Australia/Sydney',
    orderId,
  );
  return dispatch.mock.calls.map(([action]) => action);
};

const NO_TIME = '1970-01-01T10:00:00+10:00';
const creation = [
  'braintree/clearPaymentPayload',
  'Checkout/clearClientToken',
  'order/createOrder',
];

it.each<[string, Situation, string[]]>([
  ['an empty cart', { items: [] }, []],
  ['a new order', { orderTime: minutesAhead(5) }, creation],
  ['an open order', { orderTime: minutesAhead(5), orderId: 'o-1' }, ['order/updateOrderById']],
  ['an expired time', {}, ['order/updateOrderTime', ...creation]],
  ['an expired time without a restaurant', { store: {} }, ['order/updateOrderTime']],
  ['an expired time while no other is known', { asapTime: UNKNOWN_ASAP_TIME }, creation],
  ['a scheduled time that has passed', { isAsap: false, orderTime: minutesAhead(-9) }, creation],
  // An empty basket would come back as an empty cart.
  [
    'a malformed line',
    { items: [cola, malformed], isAsap: false, orderId: 'o-1' },
    ['order/setShouldUpdateOrder', 'order/getOrderError'],
  ],
])('dispatches for %s', (_, situation, types) => {
  expect(dispatchedFor(situation).map(({ type }) => type)).toEqual(types);
});

it.each<[string, Situation, string]>([
  ['the next possible time once the order time has expired', {}, '2024-05-01T12:20:00+10:00'],
  ['no expired time while no other is known', { asapTime: UNKNOWN_ASAP_TIME }, NO_TIME],
  ['no other one that is gone, too', { asapTime: new Date(minutesAhead(-1)) }, NO_TIME],
  ['no time as the year 1970', { orderTime: null }, NO_TIME],
])('sends %s', (_, situation, pickUpTime) => {
  expect(dispatchedFor(situation).at(-1).payload).toMatchObject({ pickUpTime, posMenuId: 121 });
});
