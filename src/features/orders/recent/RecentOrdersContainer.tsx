/*
 * Shows the customer's orders, current ones ahead of recent ones, and asks for more on request.
 * The container reads the store and the order cache, then hands plain values and callbacks to the
 * list, which holds no state of its own. The cache read and the running request together decide
 * when an empty list may be explained. Leaving the screen resets the user account state first and
 * then navigates back.
 */
import { customerOrders } from '@zor/common/data/order/customerOrders';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import {
  mapCheckoutResponseToOrderCardProps,
  type OrderCardProps,
} from '@zor/common/domain/order/orderCards';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { AppText } from '@zor/common/ui/text/AppText';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { BorderRadius, IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { type ReactElement, useEffect, useState } from 'react';
import { FlatList, Image, ImageBackground, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack, navigate } from '../../../navigation/navigate';
import { useOrderCache } from '../cache/useOrderCache';
import { OrderCardContainer } from '../cards/OrderCardContainer';

interface NoOrdersProps {
  /** There may be some, but they could not be loaded. */
  hasFailed: boolean;
  onTryAgain: () => void;
}

/**
 * Both cases share ErrorView, so in the second one its onTryAgain prop carries the jump to the
 * menu rather than a retry.
 */
const NoOrders = ({ hasFailed, onTryAgain }: NoOrdersProps) =>
  hasFailed ? (
    <ErrorView message={t('Error:defaultErrorMessage')} onTryAgain={onTryAgain} />
  ) : (
    <ErrorView
      img={images.illustration_error_question}
      heading="NO ORDERS YET"
      btnTitle={t('CheckoutPayment:viewMenu')}
      onTryAgain={() => navigate('Menu')}
    />
  );

interface RecentOrdersListProps {
  recentOrders: CheckoutResponse[];
  showMoreAvailable: boolean;
  isLoading: boolean;
  /** Stands where the orders would be. */
  emptyView: ReactElement | null;
  onShowMore: () => void;
  onGoBack: () => void;
}

/**
 * Kept outside the component so that FlatList gets the same function on each render. It can use
 * styles from further down because it runs only after the module has loaded.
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
  const { bottom } = useSafeAreaInsets();
  // Loading wins over the button, so no further page can be requested from here while one is on
  // its way. With 5 orders and a running request, the loading box stands below the 5 cards. With
  // no orders and no request the expression is false, which is turned into null for FlatList.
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

/** All orders of the customer that the app knows. */
export function RecentOrdersContainer() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const { currentOrders, recentOrders } = useAppSelector(customerOrders);
  // The slice's own lists are kept apart from those of customerOrders: the latter are drawn, the
  // former are counted for the next page.
  const own = useAppSelector((state) => state.order);
  const { showMoreAvailable, getAuthenticatedOrdersLoading, placedOrdersError } = own;
  const isOffline = useAppSelector((state) => state.user.isOffline);
  // Reduced to a boolean, so replacing one phone number with another does not read the cache
  // again; gaining or losing one does.
  const hasProfile = useAppSelector((state) => !!state.user.profile?.phoneNumber);

  // Turns true after the first read and is not set back, so later reads do not blank an empty view
  // that is already showing.
  const [isCacheRead, setCacheRead] = useState(false);
  const { fetchOrderCache } = useOrderCache();
  // The effect does not use the last three dependencies itself. They are there to repeat the read
  // when sign-in, connection or profile changes.
  useEffect(() => {
    void fetchOrderCache().then(() => setCacheRead(true));
  }, [fetchOrderCache, isSignedIn, isOffline, hasProfile]);

  // The empty view stays null until the cache is read and no request runs; otherwise customers
  // with orders would briefly be told they have none. For guests, both the paging button and the
  // failure message are off, whatever the order slice holds.
  return (
    <RecentOrdersList
      recentOrders={[...currentOrders, ...recentOrders]}
      showMoreAvailable={isSignedIn && showMoreAvailable}
      isLoading={getAuthenticatedOrdersLoading}
      emptyView={
        isCacheRead && !getAuthenticatedOrdersLoading ? (
          <NoOrders
            hasFailed={isSignedIn && !!placedOrdersError}
            onTryAgain={() => dispatch(orderActions.getAuthenticatedOrders())}
          />
        ) : null
      }
      onShowMore={() => {
        // With 3 current and 10 recent orders in the slice the offset is 13. Counting the drawn
        // list instead could give another number, as it comes from a different selector.
        const offset = own.currentOrders.length + own.recentOrders.length;
        dispatch(orderActions.getAuthenticatedOrders({ offset }));
      }}
      onGoBack={() => {
        dispatch(userActions.resetUserAccount());
        goBack();
      }}
    />
  );
}
