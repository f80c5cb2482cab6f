import { engagement, type AttributeValue } from '../platform/engagement';
import { persistentTags, tagManagement } from '../platform/tagManagement';

type Properties = Record<string, unknown>;

/** A failing service must reach neither the customer nor the other service. */
const report = (send: () => void) => {
  try {
    send();
  } catch (error) {
    console.warn('An analytics report was lost', error);
  }
};

export class Analytics {
  trackView(screen: string) {
    report(() => tagManagement.trackView(screen, persistentTags()));
    report(() => engagement.logCustomEvent('view_screen', { screen }));
  }

  trackEvent(name: string, data?: Properties) {
    report(() => tagManagement.trackEvent(name, { ...data, ...persistentTags() }));
    report(() => engagement.logCustomEvent(name, ...(data ? [data] : [])));
  }

  /** Reaches only the engagement service. */
  trackBrazeEvent(name: string) {
    report(() => engagement.logCustomEvent(name));
  }

  setCustomAttribute(key: string, value: AttributeValue) {
    report(() => engagement.setCustomAttribute(key, value));
  }
}
