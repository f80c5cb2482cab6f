import { subscribeToBackButton } from '@zor/common/platform/backButton';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

/** All that lies beside an element and its parents, up to the screen, which keeps the focus by itself. */
function surroundingsOf(element: HTMLElement) {
  const screen = element.parentElement?.closest('[tabindex="-1"]') ?? document.body;
  const others: HTMLElement[] = [];
  for (let part = element; part !== screen; part = part.parentElement!) {
    const siblings = [...part.parentElement!.children] as HTMLElement[];
    others.push(...siblings.filter((each) => each !== part && !each.inert));
  }
  return others;
}

/** Makes a layer of the page close and hold the focus like a dialog of the browser. */
export function useDialogLayer(onClose: () => void) {
  const layer = useRef<View>(null);
  const close = useEffectEvent(onClose);

  useEffect(() => subscribeToBackButton(() => close()), []);
  useEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    const opener = document.activeElement as HTMLElement | null;
    const others = surroundingsOf(element);
    others.forEach((each) => (each.inert = true));
    element.focus({ preventScroll: true });

    const closeByKey = ({ key, defaultPrevented }: KeyboardEvent) => {
      if (key === 'Escape' && !defaultPrevented) close();
    };
    document.addEventListener('keydown', closeByKey);
    return () => {
      document.removeEventListener('keydown', closeByKey);
      others.forEach((each) => (each.inert = false));
      opener?.focus({ preventScroll: true });
    };
  }, []);
  return layer;
}
