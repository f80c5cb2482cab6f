/*
 * Orders the home widgets and matches a channel number to the running platform.
 */
import type { MobileAppConfig } from '../../domain/types/config';
import { RuntimeConfig } from '../../platform/config';

/**
 * `sort` works in place, so it gets a copy: orders 3, 1, 2 become 1, 2, 3 and the caller's list
 * stays as it was.
 */
export const sortDashboardByDisplayOrder = (config: MobileAppConfig): MobileAppConfig => ({
  ...config,
  dashboard: [...config.dashboard].sort((a, b) => a.displayOrder - b.displayOrder),
});

/** Channel 0 is everywhere, 1 the phone apps, 2 the web build. */
export const checkIfChannelIdSupportsTheCurrentPlatform = (channel: number) =>
  channel === 0 || channel === (RuntimeConfig.platform === 'web' ? 2 : 1);
