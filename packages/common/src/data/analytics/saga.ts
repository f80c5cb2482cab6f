import { put } from 'typed-redux-saga';
import { cartActions } from '../cart/slice';
import { watchLatest } from '../store/safeWatcher';
import { AnalyticsAction } from './slice';

// What the customer does to the cart is told to analytics; the slice follows the back end's answers.

export function* handleAddItemToCart({ payload }: ReturnType<typeof cartActions.addItemToCart>) {
  yield* put(AnalyticsAction.addCartItem(payload));
}

export function* handleClearCart() {
  yield* put(AnalyticsAction.clearCart());
}

export function* handleDeleteCartItem({ payload }: ReturnType<typeof cartActions.deleteCartItem>) {
  yield* put(AnalyticsAction.deleteCartItem(payload));
}

export function* handleUpdateCartItem({ payload }: ReturnType<typeof cartActions.updateCartItem>) {
  yield* put(AnalyticsAction.updateCartItem(payload));
}

export const watchAddItemToCart = watchLatest(cartActions.addItemToCart, handleAddItemToCart);
export const watchClearCart = watchLatest(cartActions.clearCart, handleClearCart);
export const watchDeleteCartItem = watchLatest(cartActions.deleteCartItem, handleDeleteCartItem);
export const watchUpdateCartItem = watchLatest(cartActions.updateCartItem, handleUpdateCartItem);

export const cartAnalyticsWatchers = [
  watchAddItemToCart,
  watchClearCart,
  watchDeleteCartItem,
  watchUpdateCartItem,
];
