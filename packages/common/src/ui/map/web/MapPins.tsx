/*
 * Turns pins into spots on the web map. useClusters groups them by the size of the world, each
 * group's place becomes an offset from the middle of the frame, and groups out of sight are left
 * out. A group of several becomes a badge that zooms to its places; a group of one becomes a pin
 * with its picture or the plain shape. All of this is worked out again whenever the camera
 * changes.
 */
import { Image, StyleSheet, View } from 'react-native';

import { type Camera, type Frame, offsetOf } from '../../../domain/map/camera';
import { areaAround } from '../../../domain/map/clusters';
import type { MapArea, WorldPoint } from '../../../domain/map/mercator';
import { AppSettings } from '../../../platform/config';
import { AppText } from '../../text/AppText';
import { CommonColors } from '../../theme/palette';
import { CommonTypography } from '../../theme/typography';
import { ClusterBadge } from '../ClusterBadge';
import { type MapPin, PIN_BOX } from '../pinMapProps';
import { useClusters } from '../useClusters';
import { MapSpot } from './MapSpot';

/** What phones draw themselves. */
const PlainPin = () => (
  <svg width="32" height="42" viewBox="0 0 32 42" aria-hidden>
    <path
      d="M16 41C13 32 2 26 2 15.500a14 14 0 0 1 28 0C30 26 19 32 16 41z"
      fill={CommonColors.yellow}
      stroke={CommonColors.darkGrey}
      strokeWidth="2"
    />
    <circle cx="16" cy="15.500" r="5" fill={CommonColors.darkGrey} />
  </svg>
);

/** Hangs under a pin. */
const PinName = ({ name }: { name: string }) => (
  <View style={styles.place}>
    <AppText numberOfLines={1} style={styles.name}>
      {name}
    </AppText>
  </View>
);

/**
 * The name hangs from the pin's box, 40 wider on each side: 60 + 2 * 40 = 140 for one line. It
 * lets presses through, so a long name does not block a neighbouring pin.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: '100%', left: -40, right: -40, pointerEvents: 'none' },
  name: {
    ...CommonTypography.captionOne,
    color: CommonColors.darkGrey,
    textAlign: 'center',
    textShadowColor: CommonColors.white,
    textShadowRadius: 3,
  },
});

export interface MapPinsProps {
  pins: readonly MapPin[];
  isClustered: boolean;
  camera: Camera;
  frame: Frame;
  onPressPin?: (id: string) => void;
  showArea: (area: MapArea) => void;
}

/**
 * Width and height of a badge's spot. A badge is centred on its place, whereas a pin stands on it.
 */
const CLUSTER_SIZE = 44;
/** From this size of the world on, pins are named: the drawn map has no streets to tell them by. */
const NEAR = 120_000;

/** Keyboards reach only what can be seen. */
const isInSight = ({ x, y }: WorldPoint, { width, height }: Frame) =>
  Math.abs(x) < width / 2 + PIN_BOX.width && Math.abs(y) < height / 2 + PIN_BOX.height;

/**
 * The hook runs once per render, before the loop; returning null for a group inside the loop
 * therefore skips no hook.
 */
export const MapPins = ({
  pins,
  isClustered,
  camera,
  frame,
  onPressPin,
  showArea,
}: MapPinsProps) => {
  // The limit equals the size at which the drawn coast has faded out. With a key the provider's
  // map carries its own names, and pins that cannot be pressed stay unnamed.
  const hasNames = !!onPressPin && !AppSettings.googleMapsKey && camera.size > NEAR;
  return useClusters(pins, camera.size, isClustered).map(({ places, ...middle }) => {
    // A group has at least one place. The first gives a lone pin its looks and a cluster its key.
    const [{ id, label, picture, size, isSelected, testId }] = places;
    const offset = offsetOf(camera, middle);
    // The margin is one pin box: in a frame 400 wide, a pin is kept while it is less than 200 + 60
    // = 260 from the middle, so none vanishes while part of it still shows.
    if (!isInSight(offset, frame)) return null;
    // The key differs from that of the lone pin with the same id, so React builds a new element
    // when a cluster forms or falls apart. A badge can be pressed even without onPressPin.
    if (places.length > 1) {
      return (
        <MapSpot
          key={`${id} +`}
          offset={offset}
          width={CLUSTER_SIZE}
          height={CLUSTER_SIZE}
          label={`${places.length}: ${places.map((place) => place.label).join(', ')}`}
          onPress={() => showArea(areaAround(places))}
        >
          <ClusterBadge count={places.length} />
        </MapSpot>
      );
    }
    // Without onPressPin the spot gets no handler and becomes an image instead of a button.
    return (
      <MapSpot
        key={id}
        offset={offset}
        isUpright
        {...PIN_BOX}
        isSelected={isSelected}
        label={label}
        testId={testId}
        onPress={onPressPin && (() => onPressPin(id))}
      >
        {hasNames && <PinName name={label} />}
        {picture ? (
          <Image source={picture} style={size ? { width: size, height: size } : PIN_BOX} />
        ) : (
          <PlainPin />
        )}
      </MapSpot>
    );
  });
};
