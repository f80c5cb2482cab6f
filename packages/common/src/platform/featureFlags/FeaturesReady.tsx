import { useGrowthBook } from '@growthbook/growthbook-react';
import { type ReactNode, useEffect, useState } from 'react';

export interface FeaturesReadyProps {
  children: ReactNode;
  fallback: ReactNode;
  /** Nothing waits longer than this for the flags: milliseconds. */
  timeout: number;
}

/** The library's own gate misses flags that arrive between its first drawing and its effects. */
export function FeaturesReady({ children, fallback, timeout }: FeaturesReadyProps) {
  const client = useGrowthBook();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setOpen, client.ready ? 0 : timeout, true);
    return () => clearTimeout(timer);
  }, [client, timeout]);
  return isOpen || client.ready ? children : fallback;
}
