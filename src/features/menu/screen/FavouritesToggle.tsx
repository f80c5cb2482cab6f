import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet } from 'react-native';

interface FavouritesToggleProps {
  count: number;
  isCollapsed: boolean;
  onPress: () => void;
}

export function FavouritesToggle({ count, isCollapsed, onPress }: FavouritesToggleProps) {
  const label = isCollapsed ? 'Favourite:showAll' : 'Favourite:showLess';
  return (
    <PressableOpacity style={styles.row} onPress={onPress}>
      <AppText style={Typography.titleThree}>{t(label, { number: count })}</AppText>
      <Image
        source={isCollapsed ? icons.icon_chevron_down_small : icons.icon_chevron_up_small}
        style={styles.chevron}
      />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginBottom: Spacing.Thin,
  },
  chevron: { width: IconSize.Regular, height: IconSize.Regular },
});
