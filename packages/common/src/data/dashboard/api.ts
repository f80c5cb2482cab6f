/*
 * Fetches the app's settings with one GET and passes the `dashboard` field through `listAnswer`,
 * leaving the other fields as they arrived.
 */
import type { MobileAppConfig } from '../../domain/types/config';
import { httpClient } from '../http/httpClient';
import { listAnswer } from '../http/listAnswer';

/** Fails without a list of home widgets. */
export const getMobileAppConfig = async (): Promise<MobileAppConfig> => {
  const { data } = await httpClient<MobileAppConfig>({
    method: 'GET',
    url: 'config/mobileAppConfig.json',
  });
  return { ...data, dashboard: listAnswer(data.dashboard) };
};
