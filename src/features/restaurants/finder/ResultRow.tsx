/*
 * Renders one row of the search results, with an icon on the left and a name, an optional distance
 * and free content beside it. Restaurants and places share this frame and differ in what they pass
 * as children.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { generateTestID } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

interface ResultRowProps {
  icon: ImageSourcePropType;
  name: string;
  /**
   * Absent for places. An empty text counts as absent too, so no empty label takes up room next to
   * the name.
   */
  distance?: string;
  onPress: () => void;
  /**
   * Turned into the platform's own test props, which is why the operating system's name goes
   * along.
   */
  testId: string;
  /**
   * Stands below the name, in the same column, so it lines up with the name and not with the icon.
   */
  children: ReactNode;
}

export function ResultRow({ icon, name, distance, onPress, testId, children }: ResultRowProps) {
  return (
    <PressableOpacity
      onPress={onPress}
      style={styles.row}
      {...generateTestID(operatingSystem.name, testId)}
    >
      <Image source={icon} style={styles.icon} />
      <View style={styles.about}>
        <View style={styles.head}>
          <AppText style={styles.name}>{name}</AppText>
          {!!distance && <AppText style={styles.distance}>{distance}</AppText>}
        </View>
        {children}
      </View>
    </PressableOpacity>
  );
}

/**
 * `about` takes the width the icon leaves. Within the head only the name may shrink, so a long
 * name wraps and the distance stays whole.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacing.ExtraLight,
    padding: Spacing.Light,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  icon: { width: 44, height: 44 },
  about: { flex: 1, gap: Spacing.ExtraThin },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.Thin },
  name: { ...Typography.bodyBold, flexShrink: 1 },
  distance: { ...Typography.bodyTwo, color: Colors.midGrey },
});
