import { BackHandler } from 'react-native';

/** Takes the presses of Android's back button; the latest listener gets them. */
export const subscribeToBackButton = (onBack: () => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onBack();
    return true;
  });
  return () => subscription.remove();
};

/** Android asks by itself, before the navigation hears of the press. */
export const isBackTaken = () => false;
export const isBackAwaited = () => false;

/** Android only. */
export const closeApp = () => BackHandler.exitApp();
