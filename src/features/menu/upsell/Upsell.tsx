import { useAppSelector } from '@zor/common/data/store/hooks';
import { trackUpsellItem } from '@zor/common/data/upsell/trackUpsellItem';
import { EditMode } from '@zor/common/domain/product/constants';
import { UpsellSource } from '@zor/common/domain/types/cart';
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

import { navigate, replace } from '../../../navigation/navigate';
import { findCommonSection } from '../menuRecord';
import { useTemplate } from '../opening/useTemplate';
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

/** The way back from the cart skips the suggestions and the product opened from them. */
function showCart() {
  navigate('Upsell');
  replace('Order');
}

/** What the restaurant suggests on the way from the menu to the cart. */
export function UpsellContainer() {
  const openTemplate = useTemplate();
  const userId = useAppSelector((state) => state.login.currentUser?.brazeId);
  const basketId = useAppSelector((state) => state.order.currentOrderId);
  const menuStructure = useAppSelector((state) => state.menu.menuStructure);

  const openItem = (item: UpsellItem) => {
    trackUpsellItem({ userId, basketId, upsellItems: [item], source: UpsellSource.PreCart });
    const record = entryOf(item);
    if (!record) return;
    openTemplate({
      category: record,
      editMode: EditMode.ADD_CART_ITEM,
      commonSection: findCommonSection(record, menuStructure),
      isUpsellItem: true,
      onClose: showCart,
    });
  };

  return (
    <Upsell
      showNutritionInfo={useAppSelector(
        ({ dashboard }) => !!dashboard.mobileAppConfig?.showNutritionalInformation,
      )}
      upsellItems={useAppSelector((state) => state.upsell.upsellItems)}
      onNoThanksPress={showCart}
      onItemPress={openItem}
    />
  );
}

const styles = StyleSheet.create({
  items: { padding: Spacing.Light, gap: Spacing.Light },
  info: { ...Typography.captionOne, textAlign: 'center' },
});
