import { storeActions } from '../restaurant/slice';
import { rootReducer } from '../store/rootReducer';
import { orderTimeSelector } from './selectors';
import { orderActions } from './slice';

it("gives the order time on the restaurant's clock before its time slots are known", () => {
  const restaurant = { id: 12, timeZoneInfo: { storeTimeZone: 'Australia/Sydney' } };
  const state = [
    storeActions.setStore(restaurant as never),
    orderActions.updateOrderTime(Date.parse('2027-03-01T03:19:00Z')),
  ].reduce(rootReducer, undefined);
  expect(orderTimeSelector(state!)).toBe('2027-03-01T14:19');
});
