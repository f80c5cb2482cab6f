/*
 * Drives the ordering app against a local back end until a checkout is refused, then checks that
 * clearing the error brings the order's changes to light. Each step waits for the state that the
 * next one reads.
 */
import { cartActions } from '../cart/slice';
import { CheckoutAction } from '../checkout/slice';

import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { paymentFor } from '../../../../../test/payment';
import { sampleCart } from '../../../../../test/sampleCart';
import { handleOrderError } from './useHandleOrderError';

const backEnd = startLocalBackEnd();

it('shows what has changed about an order whose checkout was refused', async () => {
  const { store, state, menu, syncAndWait } = await startOrderingApp();
  const { plain, customised } = sampleCart(menu);
  store.dispatch(cartActions.addItemToCart({ cartItems: [plain, customised] }));
  await syncAndWait();
  await until(() => !!state().checkout.clientTokenResponse.clientToken);

  // The product becomes unsellable only after the cart was synced and a client token had arrived,
  // so the payment is the step that meets the refusal.
  backEnd.set({ unsellable: [plain.productId] });
  store.dispatch(CheckoutAction.initPayment(paymentFor(state())));
  await until(() => !!state().checkout.error);
  handleOrderError(store);
  await until(() => !!state().order.getOrderResponse?.basket.storeInvalidProducts?.length);
  expect(state().checkout.error).toBeFalsy();
});
