import type { ImageStyle } from 'expo-image';
import type { ImageSourcePropType, StyleProp } from 'react-native';

import type { pictureFits } from './pictureFits';

export type MenuImageProps = {
  /** An address, or a picture of the app. */
  source: ImageSourcePropType | string;
  style?: StyleProp<ImageStyle>;
  resizeMode?: keyof typeof pictureFits;
  testID?: string;
  accessibilityLabel?: string;
};
