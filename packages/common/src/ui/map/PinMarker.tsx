import { useRef, useState } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';
import { type MapMarker, Marker } from 'react-native-maps';

import { generateTestID } from '../testId';
import { CommonColors } from '../theme/palette';
import { type MapPin, PIN_BOX } from './pinMapProps';

export type PinMarkerProps = { pin: MapPin; onPress?: (id: string) => void };

export const PinMarker = ({ pin, onPress }: PinMarkerProps) => {
  const { id, label, latitude, longitude, picture, size, isSelected, testId } = pin;
  // The map photographs a marker again and again until it is told that nothing will change.
  const [isDrawn, setDrawn] = useState(false);
  const marker = useRef<MapMarker>(null);
  const finish = () => {
    setDrawn(true);
    // Android may have taken its last photograph before the picture was there.
    if (Platform.OS === 'android') marker.current?.redraw();
  };
  return (
    <Marker
      ref={marker}
      identifier={id}
      coordinate={{ latitude, longitude }}
      anchor={{ x: 0.5, y: 1 }}
      centerOffset={picture ? { x: 0, y: -PIN_BOX.height / 2 } : undefined}
      pinColor={CommonColors.yellow}
      zIndex={isSelected ? 1 : 0}
      tracksViewChanges={!!picture && !isDrawn}
      onPress={() => onPress?.(id)}
      accessibilityLabel={label}
      {...(testId && generateTestID(Platform.OS, testId))}
    >
      {picture && (
        // Without a view of its own the map would photograph the wrong place.
        <View style={styles.box} collapsable={false}>
          <Image
            source={picture}
            resizeMode="contain"
            fadeDuration={0}
            onLoadEnd={finish}
            style={[size ? { width: size, height: size } : PIN_BOX, isSelected && styles.raised]}
          />
        </View>
      )}
    </Marker>
  );
};

const styles = StyleSheet.create({
  box: { ...PIN_BOX, alignItems: 'center', justifyContent: 'flex-end' },
  raised: {
    shadowColor: CommonColors.black,
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.3,
    shadowRadius: 4,
    elevation: 4,
  },
});
