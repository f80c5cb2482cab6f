import type { GrowthBook } from '@growthbook/growthbook';
import { createContext, type PropsWithChildren, use, useEffect, useSyncExternalStore } from 'react';

const Client = createContext<GrowthBook | undefined>(undefined);

const readers = new Set<() => void>();

const subscribe = (reader: () => void) => {
  readers.add(reader);
  return () => void readers.delete(reader);
};

export function FeatureFlagProvider({
  growthbook,
  children,
}: PropsWithChildren<{ growthbook: GrowthBook }>) {
  useEffect(() => {
    growthbook.setRenderer(() => readers.forEach((reader) => reader()));
  }, [growthbook]);
  return <Client value={growthbook}>{children}</Client>;
}

/**
 * Draws again only when what was read has changed. The library's own hooks do so with every position,
 * sign-in and refresh, which drew all of the app three times at its start.
 */
export function useFlagClient<Value>(read: (client: GrowthBook) => Value): Value {
  const client = use(Client);
  if (!client) throw new Error('Flags are read below a FeatureFlagProvider');
  return useSyncExternalStore(subscribe, () => read(client));
}

export const useFeatureIsOn = (flag: string) => useFlagClient((client) => client.isOn(flag));

export const useFeatureValue = <Value,>(flag: string, fallback: Value) =>
  useFlagClient((client) => client.getFeatureValue(flag, fallback)) as Value;

export const IfFeatureEnabled = ({ feature, children }: PropsWithChildren<{ feature: string }>) =>
  useFeatureIsOn(feature) && children;
