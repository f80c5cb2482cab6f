/*
 * Tells the feature-flag client who the customer is, where, and which restaurant is selected.
 * `FeatureFlagContainer` reads this from the store and hands it to `FeatureFlag`, which writes it
 * to the shared `gb` and asks for the flags again on each change. Without a client key both
 * effects do nothing, and the children still get the client.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { RuntimeConfig } from '@zor/common/platform/config';
import { getVersionAndPlatformData } from '@zor/common/platform/config/versionAndPlatform';
import { FeatureFlagProvider } from '@zor/common/platform/featureFlags';
import { type PropsWithChildren, useEffect } from 'react';

import { gb, hasClientKey } from './flagClient';

/** Changed flags reach a running app within this time. */
const REFRESH_MS = 5 * 60_000;

/** What the flag service may decide by. */
export interface FeatureFlagAttributes {
  id?: number | null;
  email?: string;
  phoneNumber?: string;
  sessionId: string;
  storeId?: number;
  latitude?: number;
  longitude?: number;
  version: string;
  platform: string;
}

/**
 * `FeatureFlag` finds out version and platform by itself.
 */
type FeatureFlagProps = PropsWithChildren<Omit<FeatureFlagAttributes, 'version' | 'platform'>>;

/** Keeps the flags in step with who uses the app, where, and for which restaurant. */
export function FeatureFlag({ children, ...customer }: FeatureFlagProps) {
  // The effect below compares these single values. `customer` is a new object on each render and
  // would set it off every time.
  const { id, email, phoneNumber, sessionId, storeId, latitude, longitude } = customer;
  useEffect(() => {
    // Runs once, on mounting, and before the effect below, as effects run in their order.
    if (hasClientKey()) gb.init({ pollingInterval: REFRESH_MS });
  }, []);

  useEffect(() => {
    if (!hasClientKey()) return;
    const { clientVersion: version, clientPlatformType: platform } = getVersionAndPlatformData();
    const person = { id, email, phoneNumber, sessionId };
    const place = { storeId, latitude, longitude };
    const attributes: FeatureFlagAttributes = { ...person, ...place, version, platform };
    // Attributes set elsewhere are kept, but those named here win even when undefined: an `id` of
    // 7 does not outlive a change to no profile.
    gb.setAttributes({ ...gb.getAttributes(), ...attributes });
    gb.refreshFeatures();
  }, [id, email, phoneNumber, sessionId, storeId, latitude, longitude]);

  return <FeatureFlagProvider growthbook={gb}>{children}</FeatureFlagProvider>;
}

/**
 * The signed-in user's email and phone number come before the profile's; an empty one counts as
 * none.
 */
export function FeatureFlagContainer({ children }: PropsWithChildren) {
  const { profile, location } = useAppSelector((state) => state.user);
  const currentUser = useAppSelector((state) => state.login.currentUser);
  const storeId = useAppSelector((state) => state.store.selectedStore?.id);
  return (
    <FeatureFlag
      sessionId={RuntimeConfig.sessionId}
      id={profile?.id}
      email={currentUser?.email || profile?.email}
      phoneNumber={currentUser?.phoneNumber || profile?.phoneNumber}
      storeId={storeId}
      latitude={location?.latitude}
      longitude={location?.longitude}
    >
      {children}
    </FeatureFlag>
  );
}
