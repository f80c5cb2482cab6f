import { createService, silently } from '../recorder';
import type { Monitoring, MonitoringUser } from './types';

export type * from './types';

export const monitoring = createService<Monitoring>('monitoring', {
  initialise: silently,
  setUser: async () => {},
  addUserExtraInfo: async () => {},
  debug: silently,
  error: silently,
  addAction: silently,
  startView: silently,
});

export const identifyDatadogUser = (
  { email, brazeId, branchId, userName }: MonitoringUser,
  sessionId: string,
) => monitoring.setUser({ email, brazeId, branchId, userName, sessionId });

export const setBrazeDeviceId = async (brazeDeviceId: string, sessionId: string) => {
  await monitoring.addUserExtraInfo({ brazeDeviceId, sessionId });
  monitoring.debug('Received braze deviceId');
};
