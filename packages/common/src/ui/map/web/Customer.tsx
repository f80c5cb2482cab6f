/*
 * Draws the customer's dot on the web map, and a round button that moves the map there. The dot's
 * position goes through the camera and becomes an offset from the middle of the map, so it shifts
 * with each new camera. The button keeps its place on the screen and passes an area around the
 * same position to showArea. No state is held here.
 */
import { Image, Pressable, StyleSheet } from 'react-native';

import { type Camera, offsetOf } from '../../../domain/map/camera';
import type { MapArea } from '../../../domain/map/mercator';
import { StoresTestingId } from '../../../domain/restaurant/constants';
import { DEFAULT_USER_DELTA } from '../../../domain/restaurant/places';
import type { GeoPoint } from '../../../domain/types/restaurant';
import { icons } from '../../artwork/icons';
import { generateTestID } from '../../testId';
import { CommonColors } from '../../theme/palette';
import { IconSize, Spacing } from '../../theme/scales';
import { MapSpot } from './MapSpot';

/** Leads the map to the customer. Phones draw their own. */
const MyLocationButton = ({ top, onPress }: { top: number; onPress: () => void }) => (
  <Pressable
    role="button"
    accessibilityLabel="Show my location"
    {...generateTestID('web', StoresTestingId.myLocationButtonWrapper)}
    onPress={onPress}
    style={[styles.button, { top }]}
  >
    <Image source={icons.icon_near_me_filled} style={styles.icon} />
  </Pressable>
);

/**
 * The zIndex of 3 keeps the button above the spots on the map, which stand at 1, or at 2 when
 * selected.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: Spacing.Light,
    zIndex: 3,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: CommonColors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
});

export interface CustomerProps {
  at: GeoPoint;
  camera: Camera;
  /**
   * Measured from the map's upper edge, with the covered height already added by PinMap.
   */
  buttonTop: number;
  showArea: (area: MapArea) => void;
}

/**
 * Includes the border: 18 - 2 * 3 leaves a blue core of 12. MapSpot gets the same number, so the
 * dot's middle meets the place.
 */
const SIZE = 18;

/**
 * The halo is a shadow and takes no room: the dot looks 18 + 2 * 8 = 34 wide, yet is laid out as
 * 18.
 */
const dot = {
  width: SIZE,
  height: SIZE,
  boxSizing: 'border-box',
  border: '3px solid #fff',
  borderRadius: '50%',
  background: '#1a73e8',
  boxShadow: '0 0 0 8px rgba(26, 115, 232, 0.2)',
} as const;

/** The customer's position, and the button that leads there. */
export const Customer = ({ at, camera, buttonTop, showArea }: CustomerProps) => (
  <>
    <MapSpot offset={offsetOf(camera, at)} width={SIZE} height={SIZE} label="You">
      <div style={dot} />
    </MapSpot>
    <MyLocationButton
      top={buttonTop}
      onPress={() =>
        showArea({
          lat: at.latitude,
          long: at.longitude,
          latDelta: DEFAULT_USER_DELTA,
          longDelta: DEFAULT_USER_DELTA,
        })
      }
    />
  </>
);
