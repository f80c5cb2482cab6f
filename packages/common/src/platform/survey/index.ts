import { createService, silently } from '../recorder';

export type Survey = {
  initialise: (apiKey: string) => void;
  identify: (traits: { email?: string; braze_id: string }) => void;
  reset: () => void;
};

export const survey = createService<Survey>('survey', {
  initialise: silently,
  identify: silently,
  reset: silently,
});
