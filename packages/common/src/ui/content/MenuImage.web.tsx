import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { images } from '../artwork/images';
import type { MenuImageProps } from './menuImageProps';
import { pictureFits } from './pictureFits';

/** Inside the flow, each picture that arrives would have a long list laid out as a whole. */
const fillFrame = { position: 'absolute', width: '100%', height: '100%' } as const;

/** Browsers paint a picture before they report it: it stays hidden until then. */
const fadeIn = (picture: HTMLImageElement) => {
  picture.style.opacity = '1';
  picture.animate([{ opacity: 0 }, { opacity: 1 }], 200);
};

const addressOf = (source: MenuImageProps['source']) =>
  typeof source === 'string' ? source : (source as { uri: string }).uri;

/** The browser's own picture: it loads when it comes near the window, and stays in its cache. */
export const MenuImage = ({
  source,
  style,
  resizeMode = 'cover',
  priority,
  testID,
  accessibilityLabel = '',
}: MenuImageProps) => {
  const address = addressOf(source);
  const [broken, setBroken] = useState<string>();
  return (
    <View style={styles.container}>
      <View style={[styles.frame, style as ViewStyle]}>
        <img
          src={address === broken ? addressOf(images.no_image_available_menu) : address}
          alt={accessibilityLabel}
          data-testid={testID}
          loading={priority === 'high' ? 'eager' : 'lazy'}
          draggable={false}
          onLoad={({ currentTarget }) => fadeIn(currentTarget)}
          onError={() => setBroken(address)}
          style={{ ...fillFrame, opacity: 0, objectFit: pictureFits[resizeMode] }}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  frame: { overflow: 'hidden' },
});
