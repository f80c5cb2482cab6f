import { code128 } from '@zor/common/domain/format/code128';
import { Colors } from '@zor/common/ui/theme/palette';
import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';

/** What a scanner needs free at each side, in narrowest bars. */
const QUIET_ZONE = 10;

/** As wide as its place allows; the bars get narrower with the length of the text. */
export function Barcode({ value }: { value: string }) {
  const [room, setRoom] = useState(0);
  const widths = code128(value);
  const length = widths.reduce((total, width) => total + width, 2 * QUIET_ZONE);
  // In whole pixels: a bar that ended within one would be drawn wider or narrower than its like.
  const pixels = room * PixelRatio.get();
  const narrowest =
    Math.min(Math.round(pixels / value.length / 10), Math.floor(pixels / length)) /
    PixelRatio.get();
  return (
    <View
      role="img"
      accessibilityLabel={value}
      style={styles.barcode}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      {widths.map((width, index) => (
        <View
          key={index}
          style={{
            width: width * narrowest,
            backgroundColor: index % 2 ? Colors.white : Colors.black,
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  barcode: { width: '100%', height: 160, flexDirection: 'row', justifyContent: 'center' },
});
