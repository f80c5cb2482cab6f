/** How much of a platform's sessions is monitored; delivered as a feature flag. */
export type PlatformMonitoringSettings = {
  /** Percentage of sessions. */
  sessionSampleRate: number;
  sessionReplaySampleRate: number;
  /**
   * The name of a member of the library's enumeration, such as FREQUENT. The phone adapter looks
   * the value up by this name; the web adapter does not use it.
   */
  uploadFrequency: string;
  batchSize: string;
};

export type MonitoringSettings = {
  ios: PlatformMonitoringSettings;
  android: PlatformMonitoringSettings;
};

export type MonitoringConfiguration = {
  clientToken: string;
  env: string;
  applicationId: string;
  trackInteractions: boolean;
  trackResources: boolean;
  trackErrors: boolean;
  site: string;
  /**
   * Percentage of sessions, taken from the platform's `sessionSampleRate`.
   */
  sessionSamplingRate: number;
  longTaskThresholdMs: number;
  nativeCrashReportEnabled: boolean;
  uploadFrequency: string;
  batchSize: string;
};

/**
 * All fields are optional. Without a `brazeId`, phones clear the user and send the other fields as
 * extra information.
 */
export type MonitoringUser = {
  email?: string;
  brazeId?: string;
  branchId?: string;
  userName?: string;
  sessionId?: string;
};

export type Monitoring = {
  initialise: (configuration: MonitoringConfiguration) => void;
  setUser: (user: MonitoringUser) => Promise<void>;
  /**
   * Adds to what was given before; a repeated key takes the new value.
   */
  addUserExtraInfo: (info: Record<string, unknown>) => Promise<void>;
  debug: (message: string, context?: Record<string, unknown>) => void;
  error: (message: string, context?: Record<string, unknown>) => void;
  /** A custom user action. */
  addAction: (name: string, context?: Record<string, unknown>) => void;
  startView: (name: string) => void;
};
