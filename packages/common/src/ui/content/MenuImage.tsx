import { Image, type ImageStyle } from 'expo-image';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View } from 'react-native';

import { pictureFits } from './pictureFits';

export type MenuImageProps = {
  /** An address, or a picture of the app. */
  source: ImageSourcePropType | string;
  style?: StyleProp<ImageStyle>;
  resizeMode?: keyof typeof pictureFits;
  testID?: string;
  accessibilityLabel?: string;
};

const FADE_MS = 200;

/** Once loaded, the picture stays on the device between runs. */
export const MenuImage = ({
  source,
  style,
  resizeMode = 'cover',
  testID,
  accessibilityLabel,
}: MenuImageProps) => (
  <View style={styles.container}>
    <Image
      source={source as never}
      style={style}
      contentFit={pictureFits[resizeMode]}
      cachePolicy="disk"
      transition={FADE_MS}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
    />
  </View>
);

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
});
