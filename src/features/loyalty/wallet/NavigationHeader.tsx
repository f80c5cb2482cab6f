import { generateTestID } from '@zor/common/ui/appTestId';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack } from '../../../navigation/navigate';

/** The plain page header: the way back and the title beside it. */
export function NavigationHeader({ title }: { title: string }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { paddingTop: top + Spacing.Light }]}>
      <BackButton onPress={goBack} />
      <View style={styles.titleSlot} {...generateTestID('HeaderTitle')}>
        <AppText role="heading" numberOfLines={1} adjustsFontSizeToFit style={Typography.titleFive}>
          {title}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    zIndex: 6,
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: Spacing.Light,
    paddingLeft: Spacing.ExtraThin,
    paddingRight: Spacing.Light,
    backgroundColor: Colors.white,
  },
  titleSlot: { flex: 1 },
});
