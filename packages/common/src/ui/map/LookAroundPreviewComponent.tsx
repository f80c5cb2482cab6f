import type { NativeSyntheticEvent, StyleProp, ViewStyle } from 'react-native';

import type { GeoPoint } from '../../domain/types/restaurant';

export type LookAroundPreviewProps = GeoPoint & {
  style?: StyleProp<ViewStyle>;
  /** Told whether there is a picture of the place. */
  onChange?: (event: NativeSyntheticEvent<{ success: boolean }>) => void;
};

/** Street-level pictures of a place; only iOS has them. */
export const LookAroundPreviewComponent = (_props: LookAroundPreviewProps): React.ReactNode => null;
