/*
 * Remembers whether the location prompt was shown. Only the stored text `true` holds it back, so a
 * missing value or a failed read lets it appear.
 */
import { getValueFromAsyncStorage, saveValueInAsyncStorage } from './index';

const SHOWN_KEY = 'hasShownLocationPermissionPrompt';

export const shouldAppShowLocationPermissionPrompt = async () =>
  (await getValueFromAsyncStorage(SHOWN_KEY)) !== 'true';

export const saveHasShownLocationPermissionPrompt = (hasShown: boolean) =>
  saveValueInAsyncStorage(SHOWN_KEY, JSON.stringify(hasShown));
