/*
 * Shows a title and a description beside an icon button. Only the button reacts to a press, by
 * calling onGoAboutVorla. The description is two translated texts joined without a separator, so a
 * space between them has to come from the texts.
 */
import { t } from '@zor/common/texts';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';

export interface LearnAboutVorlaProps {
  onGoAboutVorla: () => void;
}

export const LearnAboutVorla = ({ onGoAboutVorla }: LearnAboutVorlaProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <AppText style={Typography.titleThree}>{t('LoginRegistration:learnVorlaMoreLabel')}</AppText>
      <AppText style={Typography.body}>
        {`${t('LoginRegistration:learnVorlaMoreDesc')}${t('LoginRegistration:loyaltyProgramLink')}`}
      </AppText>
    </View>
    <IconButton
      iconImage={appIcons.icon_open_in_browser}
      size={35}
      withShadow={false}
      testID="GoVorlaIcon"
      accessibilityLabel={t('LoginRegistration:learnVorlaMoreLabel')}
      onPress={onGoAboutVorla}
    />
  </View>
);

/**
 * With flex 1 the texts take the width that the icon leaves and wrap there, instead of pushing it
 * out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Light },
  texts: { flex: 1, gap: Spacing.ExtraThin },
});
