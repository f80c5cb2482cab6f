import { useRef } from 'react';
import { Image } from 'react-native';

import { offsetOf } from '../../domain/map/camera';
import { areaAround } from '../../domain/map/clusters';
import { AppSettings } from '../../platform/config';
import { Spacing } from '../theme/scales';
import { ClusterBadge } from './ClusterBadge';
import { PIN_BOX, type PinMapProps } from './pinMapProps';
import { useClusters } from './useClusters';
import { DrawnGround } from './web/DrawnGround';
import { GoogleGround } from './web/GoogleGround';
import { MapSpot } from './web/MapSpot';
import { MyLocationButton } from './web/MyLocationButton';
import { PinName } from './web/PinName';
import { PlainPin } from './web/PlainPin';
import { useCamera } from './web/useCamera';
import { useGestures } from './web/useGestures';

const CLUSTER_SIZE = 44;
const NEAR = 120_000;
const CUSTOMER_DELTA = 0.05;

const customerDot = {
  width: 18,
  height: 18,
  boxSizing: 'border-box',
  border: '3px solid #fff',
  borderRadius: 9,
  background: '#1a73e8',
  boxShadow: '0 0 0 8px rgba(26, 115, 232, 0.2)',
} as const;

/** Needs no outside service. With a key the provider's map lies under the pins. */
export const PinMap = ({
  area,
  pins,
  isClustered = false,
  isEmbedded = false,
  showsCustomer = false,
  customer,
  onPressPin,
  onPressMap,
  coveredAbove = 0,
  testId,
}: PinMapProps) => {
  const element = useRef<HTMLDivElement>(null);
  const { camera, frame, change, glide, showArea } = useCamera(element, area);
  useGestures(element, isEmbedded, change, glide);
  // The drawn map has no streets to tell the places by.
  const isNear = !AppSettings.googleMapsKey && !!camera && camera.size > NEAR;
  const clusters = useClusters(pins, camera?.size ?? 1, isClustered);

  return (
    <div
      ref={element}
      role="application"
      aria-label="Map"
      tabIndex={0}
      data-testid={testId}
      onClick={onPressMap}
      style={{
        position: 'absolute',
        inset: 0,
        overflow: 'hidden',
        isolation: 'isolate',
        userSelect: 'none',
        outlineOffset: -3,
        touchAction: isEmbedded ? 'pan-x pan-y' : 'none',
      }}
    >
      {camera && frame && (
        <>
          <DrawnGround camera={camera} frame={frame} />
          {!!AppSettings.googleMapsKey && <GoogleGround camera={camera} />}
          {clusters.map(({ places, ...middle }) => {
            const [pin] = places;
            const offset = offsetOf(camera, middle);
            if (places.length > 1) {
              return (
                <MapSpot
                  key={`${pin.id} +`}
                  offset={offset}
                  width={CLUSTER_SIZE}
                  height={CLUSTER_SIZE}
                  label={`${places.length}: ${places.map(({ label }) => label).join(', ')}`}
                  onPress={() => showArea(areaAround(places))}
                >
                  <ClusterBadge count={places.length} />
                </MapSpot>
              );
            }
            const { id, picture, size, isSelected } = pin;
            return (
              <MapSpot
                key={id}
                offset={offset}
                isUpright
                {...PIN_BOX}
                isSelected={isSelected}
                label={pin.label}
                testId={pin.testId}
                onPress={onPressPin && (() => onPressPin(id))}
              >
                {isNear && onPressPin && <PinName name={pin.label} />}
                {picture ? (
                  <Image source={picture} style={size ? { width: size, height: size } : PIN_BOX} />
                ) : (
                  <PlainPin />
                )}
              </MapSpot>
            );
          })}
          {showsCustomer && customer && (
            <>
              <MapSpot offset={offsetOf(camera, customer)} width={18} height={18} label="You">
                <div style={customerDot} />
              </MapSpot>
              <MyLocationButton
                top={coveredAbove + Spacing.Light}
                onPress={() =>
                  showArea({
                    lat: customer.latitude,
                    long: customer.longitude,
                    latDelta: CUSTOMER_DELTA,
                    longDelta: CUSTOMER_DELTA,
                  })
                }
              />
            </>
          )}
        </>
      )}
    </div>
  );
};
