/*
 * Sends monitoring data from the browser through two libraries, one for sessions and one for logs,
 * which share token, environment and sampling rate. Each report passes through one filter that
 * shortens its addresses and holds back actions on found places. Information about the user goes
 * to both libraries, while actions and views go only to the first and messages only to the second.
 */
import { datadogLogs } from '@datadog/browser-logs';
import { datadogRum } from '@datadog/browser-rum-slim';

import type { Vendor } from '../recorder';
import { namesAddress } from './namesAddress';
import type { Monitoring, MonitoringConfiguration } from './types';

/** What follows the path of an address may hold sign-in codes and tokens. */
const withoutQuery = (address: string) => address.split(/[?#]/)[0];

interface Report {
  view?: { url?: string; referrer?: string };
  resource?: { url?: string };
  action?: { target?: { name?: string } };
}

/** False when the report must not be sent. */
const removeSecrets = ({ view, resource, action }: Report) => {
  // Changes the event itself, which the library then sends: "/menu?code=1#top" becomes "/menu".
  if (view?.url) view.url = withoutQuery(view.url);
  if (view?.referrer) view.referrer = withoutQuery(view.referrer);
  if (resource?.url) resource.url = withoutQuery(resource.url);
  return !namesAddress(action?.target?.name);
};

const initialise = (settings: MonitoringConfiguration) => {
  const shared = {
    clientToken: settings.clientToken,
    env: settings.env,
    site: 'datadoghq.com',
    sessionSampleRate: settings.sessionSamplingRate,
  } as const;
  datadogRum.init({
    ...shared,
    applicationId: settings.applicationId,
    trackUserInteractions: settings.trackInteractions,
    trackResources: settings.trackResources,
    trackLongTasks: true,
    trackViewsManually: true,
    // Texts on the page tell names and home addresses.
    actionNameAttribute: 'data-testid',
    enablePrivacyForActionName: true,
    defaultPrivacyLevel: 'mask',
    beforeSend: (event) => removeSecrets(event as Report),
  });
  // Errors that the browser raises by itself are not forwarded to the logs.
  datadogLogs.init({
    ...shared,
    forwardErrorsToLogs: false,
    beforeSend: (event) => removeSecrets(event as Report),
  });
};

const both = [datadogRum, datadogLogs];

/** Setting a user drops what was added to the one before. */
let extraInfo: Record<string, unknown> = {};

export const datadog: Vendor<Monitoring> = {
  initialise,
  setUser: async ({ userName, ...user }) => {
    // The user's own fields come last, so they win over extra information of the same name.
    // Without a `brazeId` the `id` is undefined.
    const identity = { ...extraInfo, ...user, id: user.brazeId, name: userName };
    both.forEach((service) => service.setUser(identity));
  },
  addUserExtraInfo: async (info) => {
    extraInfo = { ...extraInfo, ...info };
    // Only the new entries are sent, as the present user keeps the earlier ones; the merged copy
    // serves the next `setUser`.
    Object.entries(info).forEach(([key, value]) =>
      both.forEach((service) => service.setUserProperty(key, value)),
    );
  },
  debug: (message, context) => datadogLogs.logger.debug(message, context),
  error: (message, context) => datadogLogs.logger.error(message, context),
  addAction: (name, context) => datadogRum.addAction(name, context),
  // Views are tracked manually, so page changes start none without this call.
  startView: (name) => datadogRum.startView(name),
};
