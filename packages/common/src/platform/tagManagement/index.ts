import { createService, silently } from '../recorder';
import { getValueFromAsyncStorage, saveValueInAsyncStorage } from '../storage';
import type { PersistentTags, TagManagement } from './types';

export type * from './types';

const STORAGE_KEY = 'persistentTags';

const service = createService<TagManagement>('tagManagement', {
  initialise: silently,
  trackView: silently,
  trackEvent: silently,
  addData: silently,
});

// The vendor answers what it keeps only later, so the app has its own copy for its reports.
let stored: Partial<PersistentTags> = {};
let written: Partial<PersistentTags> = {};

export const persistentTags = (): PersistentTags => ({
  logged_in: false,
  customer_id: null,
  ...stored,
  ...written,
});

// One after the other: a write must not overtake the reading of what it completes.
let storage = Promise.resolve();
const queue = (step: () => Promise<void>) => {
  storage = storage.then(step).catch((error) => console.warn('The stored tags are damaged', error));
};

export const tagManagement: typeof service = {
  ...service,
  initialise: (settings) => {
    service.initialise(settings);
    queue(async () => {
      stored = JSON.parse((await getValueFromAsyncStorage(STORAGE_KEY)) ?? '{}');
    });
  },
  addData: (data, expiry) => {
    service.addData(data, expiry);
    written = { ...written, ...data };
    queue(() => saveValueInAsyncStorage(STORAGE_KEY, JSON.stringify(persistentTags())));
  },
};
