/*
 * Shows a picture through expo-image in a centring container and fades it in. `pictureFits` turns
 * `resizeMode` into the `contentFit` that expo-image expects; without a mode the picture covers
 * its area.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { pictureFits } from './pictureFits';
import type { MenuImageProps } from './menuImageProps';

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

/**
 * Sets no size: that comes from the `style` given to the picture.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
});
