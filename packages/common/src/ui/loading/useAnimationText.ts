import { useCallback, useEffect, useRef } from 'react';

const SEPARATOR = '||';

/**
 * Hands out the parts of a text ("ONE||TWO||THREE"), one after each interval. The last part stays;
 * a text of one part is not handed out at all.
 */
export const useAnimationText = (
  text: string | undefined,
  onPart: (part: string) => void,
  interval = 2000,
) => {
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);

  const start = () => {
    const parts = text?.split(SEPARATOR) ?? [];
    if (timers.current.length > 0 || parts.length < 2) return;
    timers.current = parts.map((part, index) => setTimeout(() => onPart(part), index * interval));
  };
  const stop = useCallback(() => {
    timers.current.forEach(clearTimeout);
    timers.current = [];
  }, []);

  useEffect(() => stop, [stop]);
  return { start, stop };
};
