import { cartLineKeys } from '../../domain/cart/lineIdentity';
import { getPriceForNewCartItemQuantity } from '../../domain/cart/prices';
import { cartActions } from '../cart/slice';
import type { AppStore } from '../store/store';

/** Time for the customer to tap on. */
export const QUANTITY_PAUSE_MS = 750;

/** The place of a line may change while the customer decides: its key leads back to it. */
export const keyOfLine = ({ getState }: AppStore, index: number): string | undefined =>
  cartLineKeys(getState().cart.items)[index];

export const findLine = ({ getState }: AppStore, key?: string) => {
  const { items } = getState().cart;
  const index = cartLineKeys(items).findIndex((known) => known === key);
  return index < 0 ? undefined : { index, cartItem: items[index] };
};

export function writeQuantities(store: AppStore, quantities: Iterable<[string, number]>) {
  const changes = [...quantities].flatMap(([key, quantity]) => {
    const line = findLine(store, key);
    return line ? [{ ...line, quantity }] : [];
  });
  for (const { index, cartItem, quantity } of changes) {
    const changed = getPriceForNewCartItemQuantity(cartItem, quantity);
    store.dispatch(cartActions.updateCartItem({ cartItem: changed, index }));
  }
}

/** Collects the taps on the quantities of all lines and writes them once the customer pauses. */
export function createQuantityChanges(store: AppStore, onPending: (isPending: boolean) => void) {
  const waiting = new Map<string, number>();
  let pause: ReturnType<typeof setTimeout> | undefined;

  const apply = () => {
    clearTimeout(pause);
    if (!waiting.size) return;
    const quantities = [...waiting];
    waiting.clear();
    writeQuantities(store, quantities);
    onPending(false);
  };

  return {
    change(index: number, quantity: number) {
      const key = keyOfLine(store, index);
      if (key === undefined || quantity < 1) return;
      waiting.set(key, quantity);
      onPending(true);
      clearTimeout(pause);
      pause = setTimeout(apply, QUANTITY_PAUSE_MS);
    },
    /** Writes what waits at once, but for a line that is about to go. */
    apply(exceptKey?: string) {
      if (exceptKey !== undefined && waiting.delete(exceptKey) && !waiting.size) onPending(false);
      apply();
    },
  };
}
