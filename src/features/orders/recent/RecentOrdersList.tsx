/*
 * Draws a list of orders under a header with a back button. Responses are mapped to card props on
 * each render, and the caller decides through its props what an empty list shows and what the
 * footer does. The component holds no state and starts no request itself.
 */
import {
  mapCheckoutResponseToOrderCardProps,
  type OrderCardProps,
} from '@zor/common/domain/order/orderCards';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { AppText } from '@zor/common/ui/text/AppText';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { BorderRadius, IconSize, Spacing } from '@zor/common/ui/theme/scales';
import type { ReactElement } from 'react';
import { FlatList, Image, ImageBackground, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OrderCardContainer } from '../cards/OrderCardContainer';

export interface RecentOrdersListProps {
  recentOrders: CheckoutResponse[];
  /**
   * Has no effect while loading or while the list is empty, as the button needs at least one order
   * above it.
   */
  showMoreAvailable: boolean;
  isLoading: boolean;
  /** Stands where the orders would be. */
  emptyView: ReactElement | null;
  onShowMore: () => void;
  onGoBack: () => void;
}

/**
 * A stable function at module level spares FlatList a new renderItem on each render of the list.
 */
const renderCard = ({ item }: { item: OrderCardProps }) => (
  <View style={styles.card}>
    <OrderCardContainer {...item} />
  </View>
);

export function RecentOrdersList({
  recentOrders,
  showMoreAvailable,
  isLoading,
  emptyView,
  onShowMore,
  onGoBack,
}: RecentOrdersListProps) {
  // Added to the bottom padding so that the last card or the button can scroll clear of the
  // system's bottom area.
  const { bottom } = useSafeAreaInsets();
  // Three outcomes: the loading box, the button, or false. Twenty orders with more available give
  // the button, and once loading starts the box replaces it, so a second press is not possible
  // meanwhile.
  const footer = isLoading ? (
    <View style={styles.loading}>
      <LoadingScreen loading />
    </View>
  ) : (
    recentOrders.length > 0 &&
    showMoreAvailable && (
      <PressableOpacity onPress={onShowMore} style={styles.more}>
        <AppText style={Typography.bodyBold}>{t('Dashboard:showMoreButton')}</AppText>
        <Image source={icons.icon_chevron_down_small} style={styles.chevron} />
      </PressableOpacity>
    )
  );
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.image}>
      <Header
        title={t('Dashboard:recentOrdersBtn')}
        leftComponent={<BackButton onPress={onGoBack} />}
      />
      <FlatList
        data={mapCheckoutResponseToOrderCardProps(recentOrders)}
        // Order numbers come again every few days.
        keyExtractor={({ checkoutResponse }) => checkoutResponse.order.orderId}
        renderItem={renderCard}
        contentContainerStyle={[styles.list, { paddingBottom: Spacing.Medium + bottom }]}
        ListEmptyComponent={emptyView}
        ListFooterComponent={footer || null}
      />
    </ImageBackground>
  );
}

/**
 * The loading box needs its fixed height because it sits in scrolling content, and the hidden
 * overflow cuts its content to the rounded corners.
 */
const styles = StyleSheet.create({
  list: { paddingTop: Spacing.Thin },
  card: { marginTop: Spacing.Thin, marginHorizontal: Spacing.Light },
  loading: {
    height: 160,
    margin: Spacing.Light,
    borderRadius: BorderRadius.Medium,
    overflow: 'hidden',
  },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    padding: Spacing.Light,
  },
  chevron: { width: IconSize.Regular, height: IconSize.Regular },
});
