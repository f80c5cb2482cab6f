import { Platform, type ViewStyle } from 'react-native';

/** Cuts off what lies outside. Browsers scroll a hidden overflow to whatever gets the focus. */
export const clipped = (
  Platform.OS === 'web' ? { overflow: 'clip' } : { overflow: 'hidden' }
) as Pick<ViewStyle, 'overflow'>;
