import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

export function NoStoresNearby({ navigateToRestaurants }: { navigateToRestaurants: () => void }) {
  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <Image source={icons.icon_location} style={styles.icon} />
        <AppText style={styles.title} {...testId('NoRestaurantsNearbyTitle')}>
          {t('OrderManagement:noRestaurantsNearbyTitle')}
        </AppText>
      </View>
      <AppText style={Typography.bodyTwo} {...testId('NoRestaurantsNearbyBody')}>
        {t('OrderManagement:noRestaurantsNearbyBody')}
      </AppText>
      <PrimaryBlackButton
        testId="ChooseRestaurantButton"
        buttonName={t('OrderManagement:chooseRestaurant')}
        onClick={navigateToRestaurants}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: Spacing.Light, gap: Spacing.ExtraLight },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
  title: { ...Typography.bodyBold, flex: 1 },
});
