/*
 * Shows the fallback until the flag client is ready or the time is over, whichever comes first.
 */
import { type ReactNode, useEffect, useState } from 'react';

import { useFlagClient } from './flagReaders';

export interface FeaturesReadyProps {
  children: ReactNode;
  fallback: ReactNode;
  /** Nothing waits longer than this for the flags: milliseconds. */
  timeout: number;
}

export function FeaturesReady({ children, fallback, timeout }: FeaturesReadyProps) {
  const areFlagsThere = useFlagClient((client) => client.ready);
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    // The third argument is handed to setOver, so the timer calls setOver(true). It never goes
    // back to false, and a changed timeout starts the wait anew.
    const timer = setTimeout(setOver, timeout, true);
    return () => clearTimeout(timer);
  }, [timeout]);
  return areFlagsThere || isOver ? children : fallback;
}
