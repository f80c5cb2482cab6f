/*
 * Draws one tab as a pressable with a drawing, a title and an optional dot. Selection sets the
 * colour that drawing and title share and is reported to assistive technology; what a press does
 * is left to the caller.
 */
import { Drawing } from '@zor/common/ui/artwork/Drawing';
import { Badge, BadgeSizes } from '@zor/common/ui/content/Badge';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Pressable, StyleSheet, View } from 'react-native';

export interface FooterTabProps {
  title: string;
  /** SVG markup. */
  icon: string;
  selected: boolean;
  onPress: () => void;
  onLongPress: () => void;
  /**
   * Goes into the test id alone, so Home gives `FooterTabHome`; renaming a route changes the id
   * that tests look for.
   */
  routeName: string;
  /**
   * Shows only as a dot, without the number; 0 and undefined show none. The double negation below
   * matters: a bare 0 would be rendered as text outside a text component, which React Native does
   * not allow.
   */
  countOfNotifications?: number;
}

export function FooterTab({
  title,
  icon,
  selected,
  onPress,
  onLongPress,
  routeName,
  countOfNotifications,
}: FooterTabProps) {
  const color = selected ? Colors.darkGrey : Colors.midGrey;
  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      {...testId(`FooterTab${routeName}`)}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.target}
    >
      <View style={styles.item}>
        <Drawing markup={icon} color={color} width={IconSize.Medium} height={IconSize.Medium} />
        <AppText numberOfLines={1} style={[styles.title, { color }]}>
          {title}
        </AppText>
        {!!countOfNotifications && (
          <Badge size={BadgeSizes.extraSmall} containerStyle={styles.dot} />
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  target: { flex: 1, margin: Spacing.ExtraThin, alignItems: 'center', justifyContent: 'center' },
  item: { alignItems: 'center', paddingHorizontal: Spacing.ExtraThin },
  title: { ...Typography.bodyTwoBold, fontSize: 10, lineHeight: 14 },
  dot: { position: 'absolute', top: 0, right: 0, marginHorizontal: 0 },
});
