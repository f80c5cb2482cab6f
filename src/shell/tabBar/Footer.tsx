/*
 * Draws the bottom bar: one tab on each side, the order button raised over the gap between them,
 * and two dialogs around ordering. It holds no state of its own: visibility and handlers come in
 * as props, and each press or close goes back out through a callback. The tabs get their title and
 * drawing here, while selection and presses come from the caller's options, matched by route name.
 */
import type { PlacedOrderStore } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { drawings } from '@zor/common/ui/artwork/drawings';
import { images } from '@zor/common/ui/artwork/images';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RecentOrderAbandonModal } from '../../features/orders/cards/RecentOrderAbandonModal';
import { FindRestaurantSheet } from '../../features/restaurants/sheet/FindRestaurant';
import { FooterTab, type FooterTabProps } from './FooterTab';
import { OrderButton } from './OrderButton';

/**
 * Title and icon are left out because Footer adds them itself for each route.
 */
export type TabOption = Omit<FooterTabProps, 'title' | 'icon'>;

interface FooterProps {
  tabOptions: TabOption[];
  isModalVisible: boolean;
  isBottomModalVisible: boolean;
  onOrderPress: () => void;
  abandonOrder: () => void;
  keepCart: () => void;
  lastOrderedStore?: PlacedOrderStore;
  onModalClose: (isVisible: boolean) => void;
  onBottomModalClose: (isVisible: boolean) => void;
}

export function Footer({
  tabOptions,
  isModalVisible,
  isBottomModalVisible,
  onOrderPress,
  abandonOrder,
  keepCart,
  lastOrderedStore,
  onModalClose,
  onBottomModalClose,
}: FooterProps) {
  const { bottom } = useSafeAreaInsets();
  // Closing the sheet and pressing its button do the same here: both report false to the caller.
  const closeSheet = () => onBottomModalClose(false);
  const tab = (routeName: string, title: string, icon: string) => {
    // A route without an option leaves its column empty but in place, so the other tab and the gap
    // keep their widths.
    const option = tabOptions.find((each) => each.routeName === routeName);
    return (
      <View style={styles.column}>{option && <FooterTab {...option} {...{ title, icon }} />}</View>
    );
  };

  return (
    <View style={styles.touchArea}>
      <View style={[styles.bar, { paddingBottom: bottom }]}>
        <View role="tablist" style={styles.tabs}>
          {tab('Home', t('Dashboard:dashboardTitle'), drawings.house)}
          <View style={styles.column} />
          {tab('MyZOR', t('Dashboard:myZorTitle'), drawings.person)}
        </View>
        <View style={styles.seat}>
          <Image source={images.main_bg} style={styles.seatGround} />
          <View style={styles.seatShadow} />
        </View>
      </View>
      <View style={[styles.orderButton, { bottom: bottom + ORDER_BUTTON_BOTTOM }]}>
        <OrderButton onPress={onOrderPress} />
      </View>

      <RecentOrderAbandonModal
        isVisible={isModalVisible}
        setAbandonModalVisible={onModalClose}
        abandonOrder={abandonOrder}
        keepCart={keepCart}
      />
      <FindRestaurantSheet
        isVisible={isBottomModalVisible}
        onClose={closeSheet}
        onPressButton={closeSheet}
        lastStore={lastOrderedStore}
      />
    </View>
  );
}

// Until the app runs, public/index.html draws bar and button in the same places.
const TABS_HEIGHT = 56;
const ORDER_BUTTON_HEIGHT = 48;
/**
 * Counted from above the safe area: with an inset of 34 the button sits 56 above the lower edge.
 * RAISE becomes 22 + 48 - 56 = 14 and does not depend on the inset, which lifts tabs and button
 * alike.
 */
const ORDER_BUTTON_BOTTOM = 22;
/** How far the order button stands out above the bar. */
const RAISE = ORDER_BUTTON_BOTTOM + ORDER_BUTTON_HEIGHT - TABS_HEIGHT;

/**
 * RAISE is used twice: the negative margin pulls the area 14 up over the content above, and the
 * padding puts the bar back in its place. With box-none the area itself takes no touches, so
 * presses in that strip beside the button reach what lies behind it.
 */
const styles = StyleSheet.create({
  // Android takes touches only inside the parent, so it reaches up to the button's top.
  touchArea: { marginTop: -RAISE, paddingTop: RAISE, pointerEvents: 'box-none' },
  bar: { backgroundColor: Colors.white, boxShadow: '0 -4px 10px rgba(0, 0, 0, 0.1)' },
  tabs: { flexDirection: 'row', height: TABS_HEIGHT },
  column: { flex: 1 },
  seat: {
    position: 'absolute',
    top: 0,
    left: '33.5%',
    width: '33%',
    height: 45,
    borderRadius: BorderRadius.Medium,
    overflow: 'hidden',
  },
  // As large as behind a whole screen; a part whose drawings the button does not cut.
  seatGround: { position: 'absolute', top: -200, left: -100, width: 430, height: 932 },
  seatShadow: {
    ...StyleSheet.absoluteFill,
    borderRadius: BorderRadius.Medium,
    boxShadow: 'inset 0 0 6px rgba(0, 0, 0, 0.15)',
  },
  orderButton: {
    position: 'absolute',
    left: '35%',
    width: '30%',
    height: ORDER_BUTTON_HEIGHT,
  },
});
