import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';

import { subscribeToBackButton } from '../../platform/backButton';
import { createModalOrder, ModalOrder, useIsFrontModal } from './modalOrder';
import type { ModalWindowProps } from './modalWindowProps';
import { useIsShownOnPage } from './pageInFront';

/** As long as the transition of `.modal-window--fades` in the page's styles. */
const FADE_MS = 200;

const hasRing = () => !!document.activeElement?.matches(':focus-visible');

/** Safari rings whatever a dialog gives the focus back to, also after a touch. */
function closeWithoutRing(dialog: HTMLDialogElement) {
  dialog.close();
  const opener = document.activeElement as HTMLElement;
  if (!hasRing()) return;
  opener.blur();
  opener.focus({ preventScroll: true, focusVisible: false });
}

/** The browser's own dialog: it holds the focus, gives it back and blocks the page behind. */
const DialogElement = ({
  isVisible,
  children,
  fades,
  staysBehind,
  onBack,
  label,
  testId,
}: ModalWindowProps) => {
  const dialog = useRef<HTMLDialogElement>(null);
  const isFront = useIsFrontModal(isVisible);
  const [order] = useState(createModalOrder);

  useLayoutEffect(() => {
    const element = dialog.current;
    if (!isVisible || !element) return;
    const hadRing = hasRing();
    element.showModal();
    // The browser focuses the first button, whose ring would look like a choice.
    element.focus({ focusVisible: hadRing });
    return () => (hadRing || hasRing() ? element.close() : closeWithoutRing(element));
  }, [isVisible]);

  const goBack = useEffectEvent(() => onBack?.());
  // Without a way back the press does nothing: it must not leave the page below.
  useEffect(() => (isVisible ? subscribeToBackButton(() => goBack()) : undefined), [isVisible]);

  const classes = ['modal-window'];
  if (fades) classes.push('modal-window--fades');
  if (isVisible && !isFront && !staysBehind) classes.push('modal-window--covered');
  return (
    <dialog
      ref={dialog}
      tabIndex={-1}
      className={classes.join(' ')}
      aria-label={label}
      data-testid={testId}
      onKeyDown={(event) => {
        if (event.key !== 'Escape') return;
        // The browser would close the dialog by itself, and the owner would not know.
        event.preventDefault();
        event.stopPropagation();
        onBack?.();
      }}
      onCancel={(event) => {
        if (event.target !== event.currentTarget) return;
        event.preventDefault();
        onBack?.();
      }}
      onClose={(event) => {
        // A second Escape closes it whatever the page says; only the owner may.
        if (event.target === event.currentTarget && isVisible) dialog.current?.showModal();
      }}
    >
      <ModalOrder value={order}>{children}</ModalOrder>
    </dialog>
  );
};

export const ModalWindow = (props: ModalWindowProps) => {
  const { fades, onDismiss } = props;
  const isVisible = useIsShownOnPage(props.isVisible);
  const [isPresent, setPresent] = useState(isVisible);
  if (isVisible && !isPresent) setPresent(true);

  const dismissed = useRef(onDismiss);
  useEffect(() => {
    dismissed.current = onDismiss;
  });
  useEffect(() => {
    if (isVisible || !isPresent) return;
    const timer = setTimeout(
      () => {
        setPresent(false);
        dismissed.current?.();
      },
      fades ? FADE_MS : 0,
    );
    return () => clearTimeout(timer);
  }, [isVisible, isPresent, fades]);

  return isPresent
    ? createPortal(<DialogElement {...props} isVisible={isVisible} />, document.body)
    : null;
};
