import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Keeps Enter and Space from pressing the focused button again while a layer covers it. */
export const useCoveredKeys = (isCovering: boolean) => {
  const layer = useRef<View>(null);
  useEffect(() => {
    if (!isCovering) return;
    const guard = (event: KeyboardEvent) => {
      const covered = (layer.current as unknown as Element | null)?.parentElement;
      if (!['Enter', ' '].includes(event.key) || !covered?.contains(event.target as Node)) return;
      event.preventDefault();
      event.stopPropagation();
    };
    document.addEventListener('keydown', guard, true);
    return () => document.removeEventListener('keydown', guard, true);
  }, [isCovering]);
  return layer;
};
