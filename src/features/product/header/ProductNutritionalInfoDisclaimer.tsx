import { useAppSelector } from '@zor/common/data/store/hooks';
import { t } from '@zor/common/texts';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

/** How much energy a day takes, where the app is set to say so. */
export function ProductNutritionalInfoDisclaimer() {
  const isShown = useAppSelector(
    ({ dashboard }) => dashboard.mobileAppConfig?.showNutritionalInformation,
  );
  return (
    <View style={styles.row}>
      {isShown && <AppText style={styles.text}>{t('OrderManagement:nutrionalInfo')}</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: Spacing.Thin,
    marginBottom: Spacing.Light,
    paddingHorizontal: Spacing.Light,
  },
  text: { ...Typography.captionOne, textAlign: 'center' },
});
