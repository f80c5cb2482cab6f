/*
 * Brings the browser's focus in line with `isFocused` after each render, unless the focus has
 * moved on to an element outside the box. One effect listens on the field's parent and notes such
 * a move; the other reads that note.
 */
import { useEffect, useRef } from 'react';

import type { TextInputHandle } from '../text/AppTextInput';

/** As on phones, but a customer who went on by keyboard or mouse is not called back. */
export const useHeldFocus = (isFocused: boolean) => {
  const field = useRef<TextInputHandle>(null);
  const hasGoneOn = useRef(false);
  const wasFocused = useRef(isFocused);

  useEffect(() => {
    const box = (field.current as unknown as Element | null)?.parentElement;
    const follow = ({ type, relatedTarget }: FocusEvent) => {
      const next = relatedTarget as Node | null;
      // Without a next element, as after a click on empty space, the customer has not gone on. Any
      // `focusin` in the box resets the mark.
      hasGoneOn.current = type === 'focusout' && !!next && !box?.contains(next);
    };
    box?.addEventListener('focusin', follow);
    box?.addEventListener('focusout', follow);
    return () => {
      box?.removeEventListener('focusin', follow);
      box?.removeEventListener('focusout', follow);
    };
  }, []);
  useEffect(() => {
    if (isFocused && !hasGoneOn.current) field.current?.focus();
    // Blurs only on the change from true to false; otherwise a render would throw out someone who
    // came by Tab.
    if (!isFocused && wasFocused.current) field.current?.blur();
    wasFocused.current = isFocused;
  });
  return field;
};
