import { useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';

import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { BorderRadius } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { ChoiceRow } from './ChoiceRow';

export type WheelColumnProps = {
  /** For screen readers. */
  label: string;
  options: readonly string[];
  /** Position of the option in the middle. */
  selected: number;
  onSelect: (position: number) => void;
  /** Rows above and below the middle one. */
  around?: number;
};

const ROW = 44;
/** A wheel that has not moved for this long has come to rest. */
const REST_MS = 120;

/** One column of a picker: the option that comes to rest in the middle is taken. */
export const WheelColumn = ({
  label,
  options,
  selected,
  onSelect,
  around = 2,
}: WheelColumnProps) => {
  const wheel = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const middle = useRef(0);
  useEffect(() => () => clearTimeout(rest.current), []);

  const turnTo = (position: number, animated: boolean) =>
    wheel.current?.scrollTo({ y: position * ROW, animated });

  useEffect(() => {
    if (middle.current === selected) return;
    middle.current = selected;
    turnTo(selected, false);
  }, [selected]);

  /** At once: what is confirmed while the wheel still turns is what was pressed. */
  const choose = (position: number) => {
    // Where the wheel has rested before counts no more.
    clearTimeout(rest.current);
    middle.current = position;
    turnTo(position, true);
    onSelect(position);
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(rest.current);
    const row = Math.round(nativeEvent.contentOffset.y / ROW);
    rest.current = setTimeout(() => {
      const position = Math.min(Math.max(row, 0), options.length - 1);
      if (position === middle.current) return;
      middle.current = position;
      onSelect(position);
    }, REST_MS);
  };

  const blanks = Array.from({ length: around }, (_, row) => row);
  return (
    <View style={[styles.frame, { height: ROW * (2 * around + 1) }]}>
      <View style={[styles.middle, { top: ROW * around }]} />
      <ScrollView
        ref={wheel}
        role="radiogroup"
        accessibilityLabel={label}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        // Browsers know no interval; there each row is a page.
        pagingEnabled={Platform.OS === 'web'}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={() => turnTo(selected, false)}
      >
        {blanks.map((row) => (
          <View key={`above ${row}`} style={styles.row} />
        ))}
        {options.map((option, position) => (
          <ChoiceRow
            key={option}
            role="radio"
            isChosen={position === selected}
            onPress={() => choose(position)}
            style={styles.row}
          >
            <AppText style={position === selected ? styles.selectedText : styles.text}>
              {option}
            </AppText>
          </ChoiceRow>
        ))}
        {blanks.map((row) => (
          <View key={`below ${row}`} style={styles.row} />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1 },
  middle: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: ROW,
    borderRadius: BorderRadius.Medium,
    backgroundColor: CommonColors.starburst,
  },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
  text: { ...CommonTypography.body, color: CommonColors.midGrey },
  selectedText: CommonTypography.bodyBold,
});
