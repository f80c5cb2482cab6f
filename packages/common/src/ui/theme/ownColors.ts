import { Platform, type ViewStyle } from 'react-native';

/** For what consists of its colours alone: browsers would put high-contrast ones in their place. */
export const ownColors = (Platform.OS === 'web' ? { forcedColorAdjust: 'none' } : {}) as ViewStyle;
