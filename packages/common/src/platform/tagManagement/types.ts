/**
 * Describes what the app hands to the tag service: settings, free-form data for views and events,
 * and the tags kept over a restart.
 */
export type TagSettings = {
  account: string;
  profile: string;
  dataSource: string;
  environment: string;
  isLifecycleAutotrackingEnabled: boolean;
  dispatchers: string[];
  collectors: string[];
  visitorServiceEnabled: boolean;
};

export type TagData = Record<string, unknown>;

/** Kept for good, also over a restart, and attached to every report. */
export type PersistentTags = { logged_in: boolean; customer_id: number | string | null };

/**
 * `addData` takes a part of the tags, so one can change alone.
 */
export type TagManagement = {
  initialise: (settings: TagSettings) => void;
  trackView: (name: string, data: TagData) => void;
  trackEvent: (name: string, data: TagData) => void;
  addData: (data: Partial<PersistentTags>, expiry: 'forever') => void;
};
