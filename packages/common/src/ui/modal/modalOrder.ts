import { createContext, use, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';

type Listener = (isFront: boolean) => void;

// iOS drops a modal that opens while another one is open or still closing.
const CLOSING_MS = 400;

/** Of several open modals only the newest is in front. When it closes, the one before comes back. */
export const createModalOrder = () => {
  const open: Listener[] = [];
  const observers = new Set<() => void>();
  let front: Listener | undefined;
  let isClosing = false;

  const change = () => {
    settle();
    observers.forEach((observer) => observer());
  };
  const settle = () => {
    const next = open.at(-1);
    if (isClosing || next === front) return;
    const last = front;
    front = undefined;
    last?.(false);
    if (last && Platform.OS === 'ios') {
      isClosing = true;
      setTimeout(() => {
        isClosing = false;
        settle();
      }, CLOSING_MS);
      return;
    }
    front = next;
    next?.(true);
  };

  return {
    isOpen: () => open.length > 0,
    observe: (observer: () => void) => {
      observers.add(observer);
      return () => void observers.delete(observer);
    },
    enter: (listener: Listener) => {
      open.push(listener);
      change();
      return () => {
        open.splice(open.indexOf(listener), 1);
        change();
      };
    },
  };
};

/** A modal inside another one opens over it, so each modal starts an order for its content. */
export const ModalOrder = createContext(createModalOrder());

export const useIsFrontModal = (isVisible: boolean) => {
  const { enter } = use(ModalOrder);
  const [isFront, setFront] = useState(false);
  useLayoutEffect(() => (isVisible ? enter(setFront) : undefined), [isVisible, enter]);
  return isVisible && isFront;
};

/** Tells at any later time whether the customer is in a modal already. */
export const useIsModalOpen = () => use(ModalOrder).isOpen;

/** Whether a modal covers the screen now. */
export const useIsCovered = () => {
  const { observe, isOpen } = use(ModalOrder);
  return useSyncExternalStore(observe, isOpen);
};
