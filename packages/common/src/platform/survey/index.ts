import type { ReactNode } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { createFeed, createService, silently } from '../recorder';

export type SurveySettings = {
  apiKey: string;
  /** Gives the screen's insets to what the service draws. */
  useSafeAreaInsets: () => EdgeInsets;
  /** Where the service keeps its own state. */
  storage: {
    getItem: (key: string) => Promise<string | null>;
    setItem: (key: string, value: string) => Promise<void>;
    removeItem: (key: string) => Promise<void>;
  };
};

export type Survey = {
  initialise: (settings: SurveySettings) => void;
  identify: (traits: { email?: string; braze_id: string }) => void;
  reset: () => void;
};

/** The survey that the service wants to show now. */
export const openSurvey = createFeed<ReactNode>();

export const survey = createService<Survey>('survey', {
  initialise: silently,
  identify: silently,
  reset: silently,
});
