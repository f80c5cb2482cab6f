import { GestureRoot } from '@zor/common/ui/gesture/GestureRoot';
import { lazy, Suspense } from 'react';
import { StyleSheet } from 'react-native';

import { App } from './App';

const Gallery = __DEV__
  ? lazy(async () => ({ default: (await import('../gallery/Gallery')).Gallery }))
  : null;
const isGallery = () => globalThis.location?.pathname?.startsWith('/gallery');

export function Root() {
  return (
    <GestureRoot style={styles.root}>
      {Gallery && isGallery() ? (
        <Suspense fallback={null}>
          <Gallery />
        </Suspense>
      ) : (
        <App />
      )}
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
