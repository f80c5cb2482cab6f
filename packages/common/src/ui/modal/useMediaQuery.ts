import { Platform, useWindowDimensions } from 'react-native';

const DESKTOP_WIDTH = 1024;

/** Phones always count as tablets here: only the web knows desktop screens. */
export const useMediaQuery = () => {
  const { width } = useWindowDimensions();
  const isDesktopScreen = Platform.OS === 'web' && width >= DESKTOP_WIDTH;
  return { isDesktopScreen, isTabletScreen: !isDesktopScreen };
};
