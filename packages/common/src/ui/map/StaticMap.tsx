/*
 * Puts one selected pin on an embedded PinMap whose area is set around the same place.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { images } from '../artwork/images';
import { PinMap } from './PinMap';

export type StaticMapProps = {
  lat: number;
  lng: number;
  icon?: ImageSourcePropType;
  /** The plain yellow pin instead of a picture. */
  useDefaultPinIcon?: boolean;
};

/**
 * In degrees: 0.002 of latitude is about 220 metres on the ground.
 */
const DELTA = 0.002;

/** A small map of one place. */
export const StaticMap = ({
  lat,
  lng,
  icon = images.pin_rounded_selected,
  useDefaultPinIcon = false,
}: StaticMapProps) => (
  <View style={styles.frame}>
    <PinMap
      isEmbedded
      area={{ lat, long: lng, latDelta: DELTA, longDelta: DELTA }}
      pins={[
        {
          id: 'place',
          label: 'Location',
          latitude: lat,
          longitude: lng,
          picture: useDefaultPinIcon ? undefined : icon,
          size: 50,
          isSelected: true,
        },
      ]}
    />
  </View>
);

/**
 * On the web PinMap is placed absolutely and adds no height of its own; without a fixed height the
 * frame would collapse.
 */
const styles = StyleSheet.create({ frame: { width: '100%', height: 240, overflow: 'hidden' } });
