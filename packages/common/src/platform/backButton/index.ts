import { BackHandler } from 'react-native';

/** Android's back button. The latest listener decides; true keeps the press from the others. */
export const subscribeToBackButton = (onBack: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
  return () => subscription.remove();
};

/** Android asks by itself, before the navigation hears of the press. */
export const isBackTaken = () => false;

/** Android only. */
export const closeApp = () => BackHandler.exitApp();
