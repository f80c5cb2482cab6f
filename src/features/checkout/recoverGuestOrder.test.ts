import { cartActions } from '@zor/common/data/cart/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { createAppStore } from '@zor/common/data/store/store';
import { saveValueInAsyncStorage } from '@zor/common/platform/storage';

import { startLocalBackEnd, until } from '../../../test/localBackEnd';
import { startOrderingApp } from '../../../test/orderingApp';
import { paymentFor } from '../../../test/payment';
import { sampleCart } from '../../../test/sampleCart';
import { recoverGuestOrder } from './recoverGuestOrder';

startLocalBackEnd();

it("finds a guest's order again that was paid while the app closed", async () => {
  const { store, state, menu, syncAndWait } = await startOrderingApp();
  store.dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(menu).plain] }));
  await syncAndWait();
  await until(() => !!state().checkout.clientTokenResponse.clientToken);
  const payment = paymentFor(state());
  await saveValueInAsyncStorage('currentOrderId', payment.id);

  const restarted = createAppStore();
  await recoverGuestOrder(restarted);
  expect(restarted.getState().guest.orders).toHaveLength(0);

  store.dispatch(CheckoutAction.initPayment(payment));
  await until(() => state().checkout.paymentSuccess);
  await recoverGuestOrder(restarted);
  await recoverGuestOrder(restarted);
  expect(restarted.getState().guest.orders).toMatchObject([{ order: { orderId: payment.id } }]);
});
