/*
 * While a layer covers its parent, blocks Enter and space inside that parent and takes the focus
 * from its text fields; afterwards the last such field may get it back.
 */
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Keeps the keys of a keyboard from what a layer covers: no button is pressed again, no field changed. */
export const useCoveredKeys = (isCovering: boolean) => {
  const layer = useRef<View>(null);
  useEffect(() => {
    if (!isCovering) return;
    const covered = (layer.current as unknown as Element | null)?.parentElement;
    let left: HTMLElement | undefined;

    const guard = (event: KeyboardEvent) => {
      // Other keys, such as Tab, pass. Listening in the capture phase stops the key before the
      // covered element hears it.
      if (!['Enter', ' '].includes(event.key) || !covered?.contains(event.target as Node)) return;
      event.preventDefault();
      event.stopPropagation();
    };
    const leaveField = () => {
      const field = document.activeElement as HTMLElement | null;
      if (!covered?.contains(field) || !field?.matches('input, textarea')) return;
      left = field;
      field.blur();
    };
    // A field focused before the layer came sends no `focusin`, so it is left by hand.
    leaveField();
    document.addEventListener('focusin', leaveField);
    document.addEventListener('keydown', guard, true);
    return () => {
      // Removed before the focus returns, or `leaveField` would blur the field again.
      document.removeEventListener('focusin', leaveField);
      document.removeEventListener('keydown', guard, true);
      // What was refused is mended there.
      const hasGoneOn = document.activeElement !== document.body;
      if (left?.isConnected && !hasGoneOn) left.focus({ preventScroll: true });
    };
  }, [isCovering]);
  return layer;
};
