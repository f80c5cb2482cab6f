import { placedOrder } from '../../../../../test/placedOrder';
import { OrderFinalisationStatusType, OrderProgressEnum } from '../../domain/order/constants';
import type { CheckoutResponse, OrderResponse } from '../../domain/types/order';
import { initialState, orderActions, orderReducer } from './slice';

const minutes = 60_000;

const placed = (orderId: string, activeFor = 10): CheckoutResponse =>
  placedOrder(orderId, {
    activeOrderUntil: new Date(Date.now() + activeFor * minutes).toISOString(),
  });

const idsOf = (orders: CheckoutResponse[]) => orders.map(({ order }) => order.orderId);

const after = (...actions: Parameters<typeof orderReducer>[1][]) =>
  actions.reduce(orderReducer, initialState);

const response = (orderId: string, delivery?: { fee: number }) =>
  ({ orderId, delivery }) as OrderResponse;

describe('the server order', () => {
  it('keeps the delivery block when an answer has none', () => {
    const state = after(
      orderActions.setOrderResponse(response('o-1', { fee: 5 })),
      orderActions.setOrderResponse(response('o-2')),
    );
    expect(state).toMatchObject({ currentOrderId: 'o-2', delivery: { fee: 5 } });
  });

  it('leaves the id for guests who sign in later', () => {
    const state = after(
      orderActions.updateOrderInitialTime(5),
      orderActions.setOrderResponse(response('o-1')),
      orderActions.clearOrderResponse(),
      orderActions.setOrderResponse(null),
    );
    expect(state).toMatchObject({
      currentOrderId: null,
      guestOrderId: 'o-1',
      getOrderResponse: null,
      orderInitialTime: null,
    });
  });
});

describe('a changed order time', () => {
  it.each([
    [1500, true],
    [500, false],
  ])('from 1000 to %d: change still ignored %s', (time, ignored) => {
    const state = after(
      orderActions.updateOrderInitialTime(1000),
      orderActions.setIgnoreTimeChange(true),
      orderActions.updateOrderTime(time),
    );
    expect(state.ignoreTimeChange).toBe(ignored);
  });
});

describe('the list of placed orders', () => {
  const page = (length: number, clear = false) =>
    orderActions.setCurrentOrRecentOrders({
      currentOrRecentOrders: Array.from({ length }, (_, n) => placed(`o-${n}`, n % 2 ? 10 : -10)),
      clearCurrentAndRecentOrders: clear,
    });

  it('parts active orders from past ones, and appends what further pages bring', () => {
    const state = after(page(3), page(5));
    expect(idsOf(state.currentOrders)).toEqual(['o-1', 'o-3']);
    expect(idsOf(state.recentOrders)).toEqual(['o-0', 'o-2', 'o-4']);
  });

  it('ends the paging with a short page, until a list starts anew', () => {
    const ended = after(page(9));
    expect(ended.showMoreAvailable).toBe(false);
    expect(orderReducer(ended, page(10)).showMoreAvailable).toBe(false);
    expect(orderReducer(ended, page(10, true)).showMoreAvailable).toBe(true);
  });

  it('takes a status over only when the finalisation changed', () => {
    const listed = after(
      orderActions.setCurrentOrRecentOrders({
        currentOrRecentOrders: [placed('7')],
        clearCurrentAndRecentOrders: true,
      }),
    );
    const status = (orderFinalisationStatus: OrderFinalisationStatusType) =>
      orderActions.getOrderStatusSuccess({
        orderId: 7,
        orderFinalisationStatus,
        orderProgressStatus: { orderProgressCode: OrderProgressEnum.READY },
      } as Parameters<typeof orderActions.getOrderStatusSuccess>[0]);
    const codeAfter = (finalisation: OrderFinalisationStatusType) =>
      orderReducer(listed, status(finalisation)).currentOrders[0].order.orderProgressStatus
        ?.orderProgressCode;
    expect(codeAfter(OrderFinalisationStatusType.CREATED)).toBe(OrderProgressEnum.CREATED);
    expect(codeAfter(OrderFinalisationStatusType.COMPLETED)).toBe(OrderProgressEnum.READY);
  });
});
