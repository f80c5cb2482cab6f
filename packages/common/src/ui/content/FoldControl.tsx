import { Image, Pressable, StyleSheet, View } from 'react-native';

import { icons } from '../artwork/icons';
import { AppText } from '../text/AppText';
import { Typography } from '../theme/app/typography';
import { IconSize } from '../theme/scales';

export interface FoldControlProps {
  title: string;
  isOpen: boolean;
  onPress: () => void;
  /** Keeps the chevron at the right end of the line. */
  isWide?: boolean;
}

/** Keeps the place of a control that has nothing to fold. */
export const FoldControlSpace = () => <View style={styles.control} />;

export const FoldControl = ({ title, isOpen, onPress, isWide }: FoldControlProps) => (
  <Pressable role="button" aria-expanded={isOpen} onPress={onPress} style={styles.control}>
    <AppText style={[styles.title, isWide && { flex: 1 }]}>{title}</AppText>
    <Image
      source={isOpen ? icons.icon_chevron_up_small : icons.icon_chevron_down_small}
      style={styles.chevron}
    />
  </Pressable>
);

/**
 * `control` also styles FoldControlSpace, so a change to its height keeps lines with and without a
 * control alike.
 */
const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: Typography.bodyBold,
  chevron: { width: IconSize.Regular, height: IconSize.Regular },
});
