/*
 * Draws a row of stamp cups from the counter, followed by the free cup if there is one. The free
 * cup's text goes both into its drawing and into a round badge at its corner, and the window's
 * width decides how close the cups stand.
 */
import type { CoffeeLoyalty } from '@zor/common/domain/types/loyalty';
import { freeCup, stampCup } from '@zor/common/ui/artwork/coffeeCups';
import { Drawing } from '@zor/common/ui/artwork/Drawing';
import { AppText } from '@zor/common/ui/text/AppText';
import { fontFamily } from '@zor/common/ui/theme/fontFamily';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

export const CoffeeNumberIcon = ({ text, state }: { text: string; state: string }) => (
  <Drawing markup={stampCup(text, state)} width={23} height={26} />
);

export const CoffeeFreeIcon = ({ text, enable }: { text: string; enable?: boolean }) => (
  <Drawing markup={freeCup(text, enable)} width={32} height={34} />
);

/** Below it the message beside the cups would need more lines. */
const NARROW_WIDTH = 380;

/** One cup for each stamp, then the free one with the number of free coffees. */
export function CoffeeCups({ counter, freeCup: free }: Pick<CoffeeLoyalty, 'counter' | 'freeCup'>) {
  // A missing free cup and the text "0" both give 0 and so no badge, while "2" shows one.
  const hasFreeCups = Number(free?.text ?? 0) !== 0;
  // The hook renders the row again when the window changes its size. A width of 379 is narrow and
  // 380 is not; a narrow row has smaller gaps and leaves out the margin beside the badge.
  const isNarrow = useWindowDimensions().width < NARROW_WIDTH;
  return (
    <View style={[styles.cups, isNarrow && styles.close]}>
      {counter.map(({ text, status }, index) => (
        <CoffeeNumberIcon key={index} text={text} state={status} />
      ))}
      {free && (
        <View style={hasFreeCups && !isNarrow && { marginRight: Spacing.Thin }}>
          <CoffeeFreeIcon text={free.text} enable={free.enable} />
          {hasFreeCups && (
            <View
              style={[
                styles.badge,
                { backgroundColor: free.enable ? Colors.yellow : Colors.starburst },
              ]}
            >
              <AppText style={styles.count}>{free.text}</AppText>
            </View>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The badge reaches 8 beyond the cup's right edge and 12 above its top without taking room in the
 * row, hence the extra margin where the window is wide enough. A radius of 10 on 20 by 20 makes it
 * a circle.
 */
const styles = StyleSheet.create({
  cups: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  close: { gap: Spacing.ExtraThin },
  badge: {
    position: 'absolute',
    top: -12,
    right: -8,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontFamily: fontFamily('Montserrat-Regular'), fontSize: 12, lineHeight: 16 },
});
