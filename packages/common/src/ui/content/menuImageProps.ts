import type { ImageStyle } from 'expo-image';
import type { ImageSourcePropType, StyleProp } from 'react-native';

import type { pictureFits } from './pictureFits';

export type MenuImageProps = {
  /** An address, or a picture of the app. */
  source: ImageSourcePropType | string;
  style?: StyleProp<ImageStyle>;
  resizeMode?: keyof typeof pictureFits;
  /** "high" for what is on the page when it opens: browsers wait with other pictures until it is drawn. */
  priority?: string;
  testID?: string;
  accessibilityLabel?: string;
};
