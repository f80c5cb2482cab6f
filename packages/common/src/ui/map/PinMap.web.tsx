/*
 * Stacks the layers of the web map in one element: the drawn ground, the provider's map if there
 * is a key, the pins, then the customer. That element is shared: useCamera measures it and owns
 * the camera, while useGestures listens on it and hands back functions that turn the old camera
 * into the next. The layers get the same camera in the same render, so pins and ground move
 * together.
 */
import { useRef } from 'react';

import { AppSettings } from '../../platform/config';
import { Spacing } from '../theme/scales';
import type { PinMapProps } from './pinMapProps';
import { Customer } from './web/Customer';
import { DrawnGround } from './web/DrawnGround';
import { GoogleGround } from './web/GoogleGround';
import { MapPins } from './web/MapPins';
import { useCamera } from './web/useCamera';
import { useGestures } from './web/useGestures';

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
  // The outer element has to be there from the first render, while camera and frame are still
  // undefined: the hooks attach to it in effects that would not run again if it appeared later.
  const element = useRef<HTMLDivElement>(null);
  const { camera, frame, change, glide, showArea } = useCamera(element, area);
  useGestures(element, isEmbedded, change, glide);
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
          <MapPins {...{ pins, isClustered, camera, frame, onPressPin, showArea }} />
          {showsCustomer && customer && (
            <Customer
              at={customer}
              camera={camera}
              buttonTop={coveredAbove + Spacing.Light}
              showArea={showArea}
            />
          )}
        </>
      )}
    </div>
  );
};
