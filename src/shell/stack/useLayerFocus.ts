import { useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

const focusLast = (element: HTMLElement) =>
  [...element.querySelectorAll<HTMLElement>('a, button, input, textarea, [tabindex="0"]')].findLast(
    (control) => {
      control.focus();
      return control === document.activeElement;
    },
  );

/** Of a screen in a browser: it takes the focus when it opens, and finds it again when it returns. */
export function useLayerFocus(isFocused: boolean, isSheet: boolean) {
  const layer = useRef<View>(null);
  const left = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    element.tabIndex = -1;
    element.style.outline = 'none';
    if (!isFocused) return;
    // Browsers would look through the whole page below for where to show what was selected there.
    const selection = getSelection();
    if (selection?.anchorNode && !element.contains(selection.anchorNode)) {
      selection.removeAllRanges();
    }
    // The first page leaves the focus where it is.
    const target = left.current ?? (element.previousElementSibling ? element : null);
    if (!element.contains(document.activeElement)) target?.focus({ preventScroll: true });
    // "inert" on the screens below would do it too, but takes a long menu a tenth of a second.
    const keepFocus = ({ target: next, relatedTarget: from }: FocusEvent) => {
      const isOnScreen = element.parentElement?.contains(next as Node);
      if (!isOnScreen || element.contains(next as Node)) return;
      element.focus({ preventScroll: true });
      // Whoever steps back from the first control comes round to the last that takes the focus.
      if (element.contains(from as Node)) focusLast(element);
    };
    document.addEventListener('focusin', keepFocus);
    return () => {
      document.removeEventListener('focusin', keepFocus);
      const { activeElement } = document;
      // A field would call the keyboard of a phone.
      const isField = activeElement?.matches('input, textarea');
      const isOwn = element.contains(activeElement);
      left.current = isOwn && !isField ? (activeElement as HTMLElement) : element;
    };
  }, [isFocused]);

  useEffect(() => {
    if (!isFocused || !isSheet) return;
    const element = layer.current as unknown as HTMLElement;
    const close = ({ key, defaultPrevented }: KeyboardEvent) => {
      if (key === 'Escape' && !defaultPrevented) window.history.back();
    };
    element.addEventListener('keydown', close);
    return () => element.removeEventListener('keydown', close);
  }, [isFocused, isSheet]);
  return layer;
}
