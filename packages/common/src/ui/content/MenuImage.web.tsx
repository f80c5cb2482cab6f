import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { MenuImageProps } from './menuImageProps';
import { pictureFits } from './pictureFits';

const fadeIn = [{ opacity: 0 }, { opacity: 1 }];

/** The browser's own picture: it loads when it comes near the window, and stays in its cache. */
export const MenuImage = ({
  source,
  style,
  resizeMode = 'cover',
  testID,
  accessibilityLabel = '',
}: MenuImageProps) => (
  <View style={styles.container}>
    <View style={[styles.frame, style as ViewStyle]}>
      <img
        src={typeof source === 'string' ? source : (source as { uri: string }).uri}
        alt={accessibilityLabel}
        data-testid={testID}
        loading="lazy"
        draggable={false}
        onLoad={({ currentTarget }) => currentTarget.animate(fadeIn, 200)}
        style={{ width: '100%', height: '100%', objectFit: pictureFits[resizeMode] }}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  frame: { overflow: 'hidden' },
});
