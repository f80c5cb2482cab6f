import { type PropsWithChildren, useSyncExternalStore } from 'react';

import { openSurvey } from './index';

/** Draws the surveys of the connected service over the app. */
export function SurveyProvider({ children }: PropsWithChildren) {
  const survey = useSyncExternalStore(openSurvey.subscribe, openSurvey.last);
  return (
    <>
      {children}
      {survey}
    </>
  );
}
