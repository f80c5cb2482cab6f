import {
  BatchSize,
  CoreConfiguration,
  DdLogs,
  DdRum,
  DdSdkReactNative,
  RumActionType,
  TrackingConsent,
  UploadFrequency,
} from '@datadog/mobile-react-native';

import type { Vendor } from '../recorder';
import { namesAddress } from './namesAddress';
import type { Monitoring, MonitoringConfiguration } from './types';

/** Calls arrive in their order, the configuration first; users must wait until it has worked. */
let started: Promise<void> | undefined;

/** The library's own note on a request: one that got no answer has no other address. */
type Request = { _datadog_xhr?: { url: string } };

/** Queries may hold home addresses, sign-in codes and tokens; a phone can only leave them out. */
const withoutQueries = <Event extends { resourceContext?: object }>(event: Event) => {
  const { _datadog_xhr: request } = (event.resourceContext ?? {}) as Request;
  return !request || request.url.includes('?') ? null : event;
};

const initialise = (settings: MonitoringConfiguration) => {
  const configuration = new CoreConfiguration(
    settings.clientToken,
    settings.env,
    TrackingConsent.GRANTED,
    {
      site: settings.site,
      uploadFrequency: UploadFrequency[settings.uploadFrequency as keyof typeof UploadFrequency],
      batchSize: BatchSize[settings.batchSize as keyof typeof BatchSize],
      logsConfiguration: {},
      rumConfiguration: {
        applicationId: settings.applicationId,
        trackInteractions: settings.trackInteractions,
        trackResources: settings.trackResources,
        trackErrors: settings.trackErrors,
        sessionSampleRate: settings.sessionSamplingRate,
        longTaskThresholdMs: settings.longTaskThresholdMs,
        nativeCrashReportEnabled: settings.nativeCrashReportEnabled,
        resourceEventMapper: withoutQueries,
        actionEventMapper: (event) => (namesAddress(event.name) ? null : event),
      },
    },
  );
  started ??= DdSdkReactNative.initialize(configuration);
};

/** Setting a user drops what was added to the one before. */
let extraInfo: Record<string, unknown> = {};

export const datadog: Vendor<Monitoring> = {
  initialise,
  setUser: async ({ brazeId, email, userName, ...info }) => {
    await started;
    extraInfo = { ...extraInfo, ...info };
    if (brazeId) {
      await DdSdkReactNative.setUserInfo({ id: brazeId, email, name: userName, extraInfo });
      return;
    }
    // Without an identifier phones take no user.
    await DdSdkReactNative.clearUserInfo();
    await DdSdkReactNative.addUserExtraInfo({ ...extraInfo, email, name: userName });
  },
  addUserExtraInfo: async (info) => {
    await started;
    extraInfo = { ...extraInfo, ...info };
    await DdSdkReactNative.addUserExtraInfo(extraInfo);
  },
  debug: (message, context) => DdLogs.debug(message, context ?? {}),
  error: (message, context) => DdLogs.error(message, context ?? {}),
  addAction: (name, context) => DdRum.addAction(RumActionType.CUSTOM, name, context ?? {}),
  startView: (name) => DdRum.startView(name, name),
};
