import type { CartItemParts } from '@zor/common/domain/types/cart';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Time for the page to come back from below that of the part. */
const RETURN_MS = 100;

/** Tells which part the customer has just chosen, on this page or on one of its own. */
export function useChosenPart(parts: CartItemParts, onChosen: (index: number) => void) {
  const known = useRef(parts);
  const report = useEffectEvent(onChosen);
  useEffect(() => {
    const before = known.current;
    known.current = parts;
    const [chosen, ...others] = Object.keys(parts)
      .map(Number)
      .filter((index) => parts[index]?.productId !== before[index]?.productId);
    // Several at once come with an edited line.
    if (chosen === undefined || others.length > 0) return;
    const timer = setTimeout(() => report(chosen), RETURN_MS);
    return () => clearTimeout(timer);
  }, [parts]);
}
