/*
 * Draws either the gallery or the app, and after it the development panel if there is one. All
 * share one gesture root, which also takes the press listener's props. Gallery and panel show
 * nothing while they load.
 */
import { GestureRoot } from '@zor/common/ui/gesture/GestureRoot';
import { Suspense } from 'react';
import { StyleSheet } from 'react-native';

import { DevelopmentPanel } from '../development/developmentPanel';
import { GalleryPage } from '../gallery/galleryPage';
import { pressListener } from '../navigation/DoubleTapShield';
import { App } from './App';

export function Root() {
  return (
    <GestureRoot style={styles.root} {...pressListener}>
      {GalleryPage ? (
        <Suspense fallback={null}>
          <GalleryPage />
        </Suspense>
      ) : (
        <App />
      )}
      {DevelopmentPanel && (
        <Suspense fallback={null}>
          <DevelopmentPanel />
        </Suspense>
      )}
    </GestureRoot>
  );
}

/**
 * Without this the root would be only as high as its content.
 */
const styles = StyleSheet.create({ root: { flex: 1 } });
