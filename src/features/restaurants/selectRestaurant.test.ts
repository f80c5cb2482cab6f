/*
 * Checks that picking another restaurant while the order request for the one before is unanswered
 * leaves no trace of that answer in the store.
 */
import { cartActions } from '@zor/common/data/cart/slice';

import { startLocalBackEnd, until } from '../../../test/localBackEnd';
import { startOrderingApp } from '../../../test/orderingApp';
import { sampleCart } from '../../../test/sampleCart';
import { allAnswered } from '../../../test/xmlHttpRequest';
import { selectRestaurant } from './selectRestaurant';

const backEnd = startLocalBackEnd();

it('keeps the order of the restaurant before from coming back with a late answer', async () => {
  const app = await startOrderingApp();
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(app.menu).plain] }));
  backEnd.addRule({ method: 'POST', path: 'orders$', after: true, delayMs: 40 });
  await app.sync();
  // The request has to be on its way before the switch, or no answer could come too late.
  await until(() => backEnd.requestsTo('/orders').length === 1);

  selectRestaurant(
    app.store,
    app.state().store.stores.find(({ id }) => id === 5)!,
    'test',
  );
  expect(app.state().menu.posMenuId).toBeUndefined();
  // The order is checked only after the delayed answer is in.
  await allAnswered();
  expect(app.state().order).toMatchObject({ getOrderResponse: null, getOrderLoading: false });
  expect(app.state().cart.items).toHaveLength(1);
});
