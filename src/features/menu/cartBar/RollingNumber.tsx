/*
 * Shows a number as a row of digit columns, each holding the faces 0 to 9 and moved up until the
 * wanted face stands in a window one line high. A changed digit slides its column past the faces
 * between, so 3 to 5 passes 4. The value has to be a whole number from 0 up, as each character of
 * it becomes a digit.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { memo, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

const { lineHeight } = Typography.badgeText;

function RollingDigit({ digit }: { digit: number }) {
  // Starts on its digit, so a newly added column does not roll in.
  const [position] = useState(() => new Animated.Value(digit));
  useEffect(() => {
    Animated.timing(position, {
      toValue: digit,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: operatingSystem.name !== 'web',
    }).start();
  }, [position, digit]);
  return (
    <Animated.View
      style={{ transform: [{ translateY: Animated.multiply(position, -lineHeight) }] }}
    >
      {Array.from({ length: 10 }, (_, face) => (
        <AppText key={face} style={Typography.badgeText}>
          {face}
        </AppText>
      ))}
    </Animated.View>
  );
}

/** A number whose digits roll to their new values. */
export const RollingNumber = memo(function RollingNumber({ value }: { value: number }) {
  // Keys count from the right, so the units keep their column as the number grows: from 9 to 10
  // the column with key 1 rolls to 0 and a new one with key 2 appears.
  return (
    <View role="img" accessibilityLabel={String(value)} style={styles.window}>
      {[...String(value)].map((digit, index, { length }) => (
        <RollingDigit key={length - index} digit={Number(digit)} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  window: { flexDirection: 'row', height: lineHeight, overflow: 'hidden' },
});
