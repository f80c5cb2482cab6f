import { useState } from 'react';
import { requireNativeComponent, StyleSheet, UIManager, type ViewProps } from 'react-native';

import type { LookAroundPreviewProps } from './LookAroundPreviewComponent';

const NAME = 'LookAroundPreview';

type NativeProps = LookAroundPreviewProps & ViewProps;

// The view belongs to the app's own native layer, which a development client may lack.
const NativePreview = UIManager.hasViewManagerConfig(NAME)
  ? requireNativeComponent<NativeProps>(NAME)
  : null;

/** Fills its frame once the system has a picture of the place, and is gone when it has none. */
export const LookAroundPreviewComponent = ({
  style,
  onChange,
  ...place
}: LookAroundPreviewProps) => {
  const [isFound, setFound] = useState<boolean>();
  if (!NativePreview || isFound === false) return null;
  return (
    <NativePreview
      {...place}
      onChange={(event) => {
        onChange?.(event);
        setFound(event.nativeEvent.success);
      }}
      style={[StyleSheet.absoluteFill, style, !isFound && styles.loading]}
    />
  );
};

const styles = StyleSheet.create({ loading: { opacity: 0 } });
