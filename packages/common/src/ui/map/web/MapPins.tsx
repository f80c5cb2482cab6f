import { Image } from 'react-native';

import { type Camera, type Frame, offsetOf } from '../../../domain/map/camera';
import { areaAround } from '../../../domain/map/clusters';
import type { MapArea, WorldPoint } from '../../../domain/map/mercator';
import { AppSettings } from '../../../platform/config';
import { ClusterBadge } from '../ClusterBadge';
import { type MapPin, PIN_BOX } from '../pinMapProps';
import { useClusters } from '../useClusters';
import { MapSpot } from './MapSpot';
import { PinName } from './PinName';
import { PlainPin } from './PlainPin';

export interface MapPinsProps {
  pins: readonly MapPin[];
  isClustered: boolean;
  camera: Camera;
  frame: Frame;
  onPressPin?: (id: string) => void;
  showArea: (area: MapArea) => void;
}

const CLUSTER_SIZE = 44;
/** From this size of the world on, pins are named: the drawn map has no streets to tell them by. */
const NEAR = 120_000;

/** Keyboards reach only what can be seen. */
const isInSight = ({ x, y }: WorldPoint, { width, height }: Frame) =>
  Math.abs(x) < width / 2 + PIN_BOX.width && Math.abs(y) < height / 2 + PIN_BOX.height;

export const MapPins = ({
  pins,
  isClustered,
  camera,
  frame,
  onPressPin,
  showArea,
}: MapPinsProps) => {
  const hasNames = !!onPressPin && !AppSettings.googleMapsKey && camera.size > NEAR;
  return useClusters(pins, camera.size, isClustered).map(({ places, ...middle }) => {
    const [{ id, label, picture, size, isSelected, testId }] = places;
    const offset = offsetOf(camera, middle);
    if (!isInSight(offset, frame)) return null;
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
