/*
 * Plays a refused checkout against a local back end: fill the cart, wait for the order and its
 * client token, let a product become unsellable, pay, then retry. The retry has to clear the error
 * and also bring back an order that names the invalid product.
 */
import { cartActions } from '@zor/common/data/cart/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';

import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { paymentFor } from '../../../../../test/payment';
import { sampleCart } from '../../../../../test/sampleCart';
import { createOrderSync } from '../../orderSync';
import { retryCheckout } from './retryCheckout';

const backEnd = startLocalBackEnd();

it('shows what has changed about an order whose checkout was refused', async () => {
  const { store, state, menu, syncAndWait } = await startOrderingApp();
  const orderSync = createOrderSync(store);
  const { plain, customised } = sampleCart(menu);
  store.dispatch(cartActions.addItemToCart({ cartItems: [plain, customised] }));
  await syncAndWait();
  await until(() => !!state().checkout.clientTokenResponse.clientToken);

  // The change comes after the order is made, so the app first learns of it through the refusal.
  backEnd.set({ unsellable: [plain.productId] });
  store.dispatch(CheckoutAction.initPayment(paymentFor(state())));
  await until(() => !!state().checkout.error);
  retryCheckout(store);
  await until(() => !!state().order.getOrderResponse?.basket.storeInvalidProducts?.length);
  expect(state().checkout.error).toBeFalsy();
  // Stops the sync, so it does not outlive the test.
  orderSync.stop();
});
