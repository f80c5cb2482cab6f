import { useAppSelector } from '@zor/common/data/store/hooks';
import { RuntimeConfig } from '@zor/common/platform/config';
import { getVersionAndPlatformData } from '@zor/common/platform/config/versionAndPlatform';
import { FeatureFlagProvider } from '@zor/common/platform/featureFlags';
import { type PropsWithChildren, useEffect } from 'react';

import { gb, hasClientKey } from './flagClient';

/** Changed flags reach a running app within this time. */
const REFRESH_MS = 5 * 60_000;

/** Keeps the flags in step with who uses the app, where, and for which restaurant. */
export function FeatureFlagContainer({ children }: PropsWithChildren) {
  const { profile, location } = useAppSelector((state) => state.user);
  const currentUser = useAppSelector((state) => state.login.currentUser);
  const storeId = useAppSelector((state) => state.store.selectedStore?.id);

  const id = profile?.id;
  const email = currentUser?.email || profile?.email;
  const phoneNumber = currentUser?.phoneNumber || profile?.phoneNumber;
  const latitude = location?.latitude;
  const longitude = location?.longitude;

  useEffect(() => {
    if (hasClientKey()) gb.init({ pollingInterval: REFRESH_MS });
  }, []);

  useEffect(() => {
    if (!hasClientKey()) return;
    const { clientVersion: version, clientPlatformType: platform } = getVersionAndPlatformData();
    const { sessionId } = RuntimeConfig;
    const person = { id, email, phoneNumber, sessionId };
    const place = { storeId, latitude, longitude };
    gb.setAttributes({ ...gb.getAttributes(), ...person, ...place, version, platform });
    gb.refreshFeatures();
  }, [id, email, phoneNumber, storeId, latitude, longitude]);

  return <FeatureFlagProvider growthbook={gb}>{children}</FeatureFlagProvider>;
}
