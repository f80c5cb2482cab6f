/*
 * Shows pins on a map and, if asked, joins them into clusters according to the zoom. When a
 * movement ends, the map reports its width in degrees, and the pins are grouped anew for that
 * scale. The other way round, a changed `area` moves the map, and the end of that movement updates
 * the scale too.
 */
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE, type Region } from 'react-native-maps';

import { areaAround } from '../../domain/map/clusters';
import type { MapArea } from '../../domain/map/mercator';
import { AppSettings } from '../../platform/config';
import { generateTestID } from '../testId';
import { ClusterBadge } from './ClusterBadge';
import { mapStyle } from './mapStyle';
import type { PinMapProps } from './pinMapProps';
import { PinMarker } from './PinMarker';
import { useClusters } from './useClusters';

const toRegion = ({ lat, long, latDelta, longDelta }: MapArea): Region => ({
  latitude: lat,
  longitude: long,
  latitudeDelta: latDelta,
  longitudeDelta: longDelta,
});

/**
 * Without a key, platforms other than Android fall back to the map library's default provider.
 */
const hasGoogleMaps = Platform.OS === 'android' || !!AppSettings.googleMapsKey;

/** Leads the map to the area whenever that changes, once it can move. */
const useMoves = (area: MapArea) => {
  const map = useRef<MapView>(null);
  const [isReady, setReady] = useState(false);
  // Compared as a string, so that a new object with the same numbers starts no movement.
  const target = JSON.stringify(toRegion(area));
  // Begins with the first area, which `initialRegion` already shows, so mounting causes no
  // animation.
  const shown = useRef(target);
  useEffect(() => {
    // A target that changes too early is not lost: becoming ready runs the effect again with the
    // latest one.
    if (!isReady || shown.current === target) return;
    shown.current = target;
    map.current?.animateToRegion(JSON.parse(target) as Region);
  }, [isReady, target]);
  return { map, onMapReady: () => setReady(true) };
};

export const PinMap = ({
  area,
  pins,
  isClustered = false,
  isEmbedded = false,
  showsCustomer = false,
  onPressPin,
  onPressMap,
  coveredAbove = 0,
  testId,
}: PinMapProps) => {
  const { width } = useWindowDimensions();
  const [longDelta, setLongDelta] = useState(area.longDelta);
  // The width of the whole world in points at this zoom: a window of 390 points that shows 0.5
  // degrees gives 390 * 360 / 0.5 = 280,800.
  const clusters = useClusters(pins, (width * 360) / longDelta, isClustered);
  const { map, onMapReady } = useMoves(area);
  return (
    <MapView
      ref={map}
      {...(testId && generateTestID(Platform.OS, testId))}
      style={StyleSheet.absoluteFill}
      provider={hasGoogleMaps ? PROVIDER_GOOGLE : undefined}
      initialRegion={toRegion(area)}
      customMapStyle={mapStyle}
      userInterfaceStyle="light"
      minZoomLevel={3}
      mapPadding={{ top: coveredAbove, right: 0, bottom: 0, left: 0 }}
      scrollEnabled={!isEmbedded}
      showsUserLocation={showsCustomer}
      showsMyLocationButton={showsCustomer}
      showsPointsOfInterests={false}
      zoomControlEnabled={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onMapReady={onMapReady}
      onRegionChangeComplete={({ longitudeDelta }) => setLongDelta(longitudeDelta)}
      onPress={({ nativeEvent }) => {
        // Android passes a marker's press on to the map.
        if (nativeEvent.action !== 'marker-press') onPressMap?.();
      }}
    >
      {clusters.map(({ places, latitude, longitude }) => {
        // The keys carry what changes a marker's look. With `tracksViewChanges` off, a badge would
        // keep its old picture when the count goes from 3 to 4; the new key mounts a new marker
        // instead. Pressing a cluster moves the map to the area around its places.
        const [first] = places;
        return places.length === 1 ? (
          <PinMarker key={`${first.id} ${first.isSelected}`} pin={first} onPress={onPressPin} />
        ) : (
          <Marker
            key={`${first.id} +${places.length}`}
            coordinate={{ latitude, longitude }}
            anchor={{ x: 0.5, y: 0.5 }}
            tracksViewChanges={false}
            onPress={() => map.current?.animateToRegion(toRegion(areaAround(places)))}
          >
            <ClusterBadge count={places.length} />
          </Marker>
        );
      })}
    </MapView>
  );
};
