import { t } from '@zor/common/texts';
import { Gradient } from '@zor/common/ui/content/Gradient';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet } from 'react-native';

export const DISCLAIMER_HEIGHT = 40;

/** How much energy a day takes: lies over the top of the menu, which shines through its edge. */
export function NutritionalInfoDisclaimer() {
  return (
    <Gradient
      colors={[Colors.lightestGrey, Colors.lightestGrey, 'rgba(248, 248, 248, 0)']}
      locations={[0, 0.8, 1]}
      style={styles.banner}
      {...testId('NutritionalInfoDisclaimer')}
    >
      <AppText numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        {t('OrderManagement:nutrionalInfo')}
      </AppText>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 3,
    height: DISCLAIMER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: Spacing.Light,
    pointerEvents: 'none',
  },
  text: { ...Typography.captionOne, textAlign: 'center' },
});
