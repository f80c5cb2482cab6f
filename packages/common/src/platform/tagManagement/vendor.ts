import { DeviceDetails } from '../device';
import { operatingSystem } from '../operatingSystem';
import { getValueFromAsyncStorage, saveValueInAsyncStorage } from '../storage';
import type { Vendor } from '../recorder';
import { createUuid } from '../uuid';
import type { TagData, TagManagement, TagSettings } from './types';

const ADDRESS = 'https://collect.tealiumiq.com/event';
const VISITOR_KEY = 'tagVisitorId';

/** Calls arrive in their order, the settings first. */
let settings: TagSettings | undefined;

const readVisitorId = async () => {
  const known = await getValueFromAsyncStorage(VISITOR_KEY);
  if (known) return known;
  const drawn = createUuid().replaceAll('-', '');
  await saveValueInAsyncStorage(VISITOR_KEY, drawn);
  return drawn;
};
let visitorId: Promise<string> | undefined;

const send = async (name: string, type: 'view' | 'event', data: TagData) => {
  const visitor = await (visitorId ??= readVisitorId());
  // Plain text, without a header of its own, so that browsers ask for no permission first.
  await fetch(ADDRESS, {
    method: 'POST',
    body: JSON.stringify({
      tealium_account: settings?.account,
      tealium_profile: settings?.profile,
      tealium_environment: settings?.environment,
      tealium_datasource: settings?.dataSource,
      tealium_visitor_id: visitor,
      app_version: DeviceDetails.getVersion(),
      platform: operatingSystem.name,
      device_os_version: DeviceDetails.getSystemVersion(),
      tealium_event: name,
      tealium_event_type: type,
      ...(type === 'view' && { screen_title: name }),
      ...data,
    }),
  });
};

/** Reports over HTTP: its library would bring native code and nothing else that the app uses. */
export const tealium: Vendor<TagManagement> = {
  initialise: (values) => {
    settings = values;
  },
  trackView: (name, data) => send(name, 'view', data),
  trackEvent: (name, data) => send(name, 'event', data),
  // Every report carries the persistent tags already.
  addData: () => {},
};
