/*
 * Takes a guest from the menu through cart, pricing and payment to an order that is ready, then
 * signs in and moves that order into the account. Each step reads what the one before it left in
 * the state, such as the priced cart line, the client token and the order id, so the waits between
 * them cannot be left out or moved.
 */
import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { paymentFor } from '../../../../../test/payment';
import { getCartItem } from '../../domain/cart/cartItemBuilders';
import {
  calculateItemUnitPrice,
  formatOrderResponse,
  getPriceForNewCartItemQuantity,
} from '../../domain/cart/prices';
import { getMenuListData } from '../../domain/menu/menuList';
import { CollectionType } from '../../domain/order/constants';
import { generateOptionsData } from '../../domain/product/optionSections';
import { getProductRoute } from '../../domain/product/routing';
import type { MenuCategory } from '../../domain/types/menu';
import { authActions } from '../auth/slice';
import { cartActions } from '../cart/slice';
import { CheckoutAction } from '../checkout/slice';
import { addOrdersToAccount } from '../order/addOrdersToAccount';
import { orderActions } from '../order/slice';
import { storeAsapTimeSelector } from '../restaurant/selectors';

const backEnd = startLocalBackEnd();

/** The first option of every section that asks for a choice. */
const firstChoices = (category: MenuCategory) =>
  Object.fromEntries(
    generateOptionsData(category, 'AU', undefined, undefined, undefined, {}).map((section) => [
      section.id,
      [section.data![0].element.id],
    ]),
  );

it.each([
  ['', false],
  [', when null stands for everything absent', true],
])('leads a guest to the counter, and the order into an account%s', async (_, nulls) => {
  // Set before the app starts, so that whatever it loads at the start comes in this form too.
  backEnd.set({ nulls });
  const app = await startOrderingApp();
  const { store, state } = app;
  const orderTime = storeAsapTimeSelector(state()).getTime();
  const setup = { orderCollectionType: CollectionType.PICK_UP, orderTime, orderASAP: true };
  store.dispatch(orderActions.setupOrder(setup));

  // Looks for a product with option sections, so that `firstChoices` has something to choose. A
  // tile may come without a category, hence the `?.` in the search.
  const tiles = getMenuListData(app.menu.sections[0]).flatMap(({ data }) => data);
  const category = tiles.find(
    (tile) => getProductRoute(tile.category?.templateId) === 'ComplexCustomisable',
  )!.category!;
  const [line] = getCartItem(firstChoices(category), category, 1)!;
  store.dispatch(cartActions.addItemToCart({ cartItems: [line], source: 'CustomizableProduct' }));
  await app.syncAndWait();
  // Read from the state again instead of using `line`, because the new quantity has to build on
  // the line as it stands after the sync.
  const [priced] = state().cart.items;
  const cartItem = getPriceForNewCartItemQuantity(priced, 2);
  store.dispatch(cartActions.updateCartItem({ index: 0, cartItem }));
  await app.syncAndWait();
  const { basketValue, total } = formatOrderResponse(state().order.getOrderResponse);
  // The app's own price for one, doubled, has to match the basket of the back end: 8.50 each makes
  // 17.00. `toBeCloseTo` leaves room for floating-point error, whereas the cart's total below has
  // to be the very number from the order.
  expect(basketValue).toBeCloseTo(2 * calculateItemUnitPrice([line], 0));
  expect(state().cart.totalPrice).toBe(total);

  // Nothing in this test asks for the client token; the app loads it by itself, and the payment
  // has to wait for it.
  await until(() => !!state().checkout.clientTokenResponse.clientToken);
  store.dispatch(CheckoutAction.initPayment(paymentFor(state())));
  await until(() => state().checkout.paymentSuccess);
  const orderId = state().order.guestOrderId!;
  const ready = { orderProgressCode: 'READY', orderFinalisationStatus: 'COMPLETED' };
  // This changes the order at the back end only. The app learns of it through the status request
  // that follows.
  backEnd.setOrder(orderId, ready);
  store.dispatch(orderActions.getOrderStatus({ orderId }));
  await until(() => !state().order.askedStatusId);
  expect(state().order.orderStatus?.orderProgressStatus.orderProgressCode).toBe('READY');
  // One status answer has to reach both the order state and the guest's own copy of the order.
  expect(state().guest.orders[0].order.orderFinalisationStatus).toBe('COMPLETED');

  store.dispatch(authActions.login({ username: 'fresh@example.com', password: 'Passw0rd1' }));
  await until(() => state().login.isAuthSuccess);
  addOrdersToAccount(store, state().guest.orders);
  await until(() => state().order.currentOrders.length > 0);
  expect(state().order.currentOrders[0].order.orderId).toBe(orderId);
  // The order is moved, not copied: once the account has it, the guest's list is empty.
  expect(state().guest.orders).toEqual([]);
});
