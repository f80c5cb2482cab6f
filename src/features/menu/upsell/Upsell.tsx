import type { UpsellItem } from '@zor/common/domain/types/config';
import { entryOf } from '@zor/common/domain/upsell/upsellItems';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { Header } from '@zor/common/ui/header/Header';
import { AppText } from '@zor/common/ui/text/AppText';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { ImageBackground, ScrollView, StyleSheet } from 'react-native';

import { MenuListItem } from '../tiles/MenuListItem';

interface UpsellProps {
  showNutritionInfo: boolean;
  upsellItems: UpsellItem[];
  onNoThanksPress: () => void;
  onItemPress: (item: UpsellItem) => void;
}

export function Upsell({
  showNutritionInfo,
  upsellItems,
  onNoThanksPress,
  onItemPress,
}: UpsellProps) {
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.container}>
      <Header title={t('OrderManagement:upsellTitle')} numOfLines={2} />
      <ScrollView contentContainerStyle={styles.items}>
        {showNutritionInfo && (
          <AppText style={styles.info}>{t('OrderManagement:nutrionalInfo')}</AppText>
        )}
        {upsellItems.map((item) => (
          <MenuListItem
            key={entryOf(item)?.id}
            {...item}
            bigCard={upsellItems.length === 1}
            onPress={() => onItemPress(item)}
          />
        ))}
      </ScrollView>
      <PrimaryBlackButton
        border
        shadow
        applySafeArea
        buttonName={t('OrderManagement:upSellNoThanks')}
        testId="UpsellButton"
        onClick={onNoThanksPress}
      />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  items: { padding: Spacing.Light, gap: Spacing.Light },
  info: { ...Typography.captionOne, textAlign: 'center' },
});
