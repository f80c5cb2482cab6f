import { createContext, use, useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';

type Listener = (isFront: boolean) => void;

// iOS drops a modal that opens while another one is open or still closing.
const CLOSING_MS = 400;

/** Of several open modals only the newest is in front. When it closes, the one before comes back. */
export const createModalOrder = () => {
  const open: Listener[] = [];
  let front: Listener | undefined;
  let isClosing = false;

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
    enter: (listener: Listener) => {
      open.push(listener);
      settle();
      return () => {
        open.splice(open.indexOf(listener), 1);
        settle();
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
