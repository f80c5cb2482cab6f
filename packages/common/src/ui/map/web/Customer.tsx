import { type Camera, offsetOf } from '../../../domain/map/camera';
import type { MapArea } from '../../../domain/map/mercator';
import { DEFAULT_USER_DELTA } from '../../../domain/restaurant/places';
import type { GeoPoint } from '../../../domain/types/restaurant';
import { MapSpot } from './MapSpot';
import { MyLocationButton } from './MyLocationButton';

export interface CustomerProps {
  at: GeoPoint;
  camera: Camera;
  buttonTop: number;
  showArea: (area: MapArea) => void;
}

const SIZE = 18;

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
