/*
 * Draws one placed order as a pressable card with a coloured stripe, number, price, time and
 * collection type. Whether the order is past decides the look: a past one gets a grey stripe, its
 * products and two buttons, another one its progress colour and pickup location. Pressing the card
 * calls goToOrderStatus, while the buttons have handlers of their own, all supplied by the parent.
 * On web, with isFullWidth and a wide window, the type label and the buttons move to a second
 * column.
 */
import { getFormattedPrice } from '@zor/common/domain/format/prices';
import type { OrderCardProps } from '@zor/common/domain/order/orderCards';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { OrderStatusLabel } from '@zor/common/ui/order/OrderStatusLabel';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { IconLine, OrderTypeLabel } from './OrderTypeLabel';

interface OrderCardActions {
  primaryButtonText: string;
  secondaryButtonText: string;
  onPrimaryButtonPress: () => void;
  onSecondaryButtonPress: () => void;
}

interface OrderCardViewProps extends OrderCardActions {
  orderCardViewProps: OrderCardProps;
  /** A past order: it shows what was in it, and can be ordered again. */
  isOlderThanActiveOrderThreshold: boolean;
  /** On a wide web page the buttons stand beside the texts. */
  isFullWidth?: boolean;
  goToOrderStatus: () => void;
}

/**
 * The comparison is strict: a window of 767 counts as narrow, one of 768 as wide.
 */
const WIDE_WINDOW = 767;

/**
 * Without a product name the line is empty, whatever the count. The plural 's' is appended here
 * and not in the translated text: 0 other items give the bare name, 1 gives name and label, 3 give
 * name, label and 's'.
 */
const productLine = ({ productName, numOfOtherItems }: OrderCardProps) => {
  if (!productName) return '';
  if (numOfOtherItems < 1) return productName;
  const others = t('RecentOrders:plusOneItemLabel', { numOfOtherItems });
  return `${productName}${others}${numOfOtherItems > 1 ? 's' : ''}`;
};

const Buttons = (actions: OrderCardActions) => (
  <View style={styles.buttons}>
    <View style={styles.button}>
      <TertiaryButton
        testId="OrderCardSecondaryButton"
        title={actions.secondaryButtonText}
        bgColor="transparent"
        onClick={actions.onSecondaryButtonPress}
      />
    </View>
    <View style={styles.button}>
      <SecondaryButton
        buttonName={actions.primaryButtonText}
        testId="OrderCardPrimaryButton"
        onClick={actions.onPrimaryButtonPress}
      />
    </View>
  </View>
);

/**
 * The rest pattern gathers the four OrderCardActions members for Buttons. A prop added to the view
 * props but not picked out here would travel along with them.
 */
export function OrderCard({
  orderCardViewProps: card,
  isOlderThanActiveOrderThreshold: isPast,
  isFullWidth = false,
  goToOrderStatus,
  ...actions
}: OrderCardViewProps) {
  // Also thins the stripe. Its flex is weighed against the content's 1, so a narrow card 410 wide
  // gives it about 410 × 0.025 / 1.025 = 10.
  const isWindowWide = useWindowDimensions().width > WIDE_WINDOW;
  // Does not depend on the window: in a narrow web window the products may still run over several
  // lines although the layout keeps to one column.
  const isSpread = isFullWidth && operatingSystem.name === 'web';
  const isTwoColumns = isSpread && isWindowWide;
  const { orderProgressStatus } = card.checkoutResponse.order;
  // Undefined when an order that is not past has no progress status; the stripe then has no
  // background colour.
  const color = isPast ? Colors.darkGrey : orderProgressStatus?.orderProgressDisplayColour;
  // Built once and placed in one of two spots below. For an order that is not past this is false,
  // which React renders as nothing.
  const buttons = isPast && <Buttons {...actions} />;
  return (
    <CardSticker>
      <Pressable
        onPress={goToOrderStatus}
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
        {...testId(`OrderCard${card.orderNo}`)}
      >
        <View style={{ flex: isWindowWide ? 0.015 : 0.025, backgroundColor: color }} />
        <View style={styles.content}>
          <View style={styles.row}>
            <AppText style={styles.title} {...testId(`OrderNumber${card.orderNo}`)}>
              {t('RecentOrders:orderNoLabel', { orderNo: card.orderNo })}
            </AppText>
            <AppText style={Typography.titleThree}>{getFormattedPrice(card.price)}</AppText>
          </View>
          {!isPast && !!card.orderStatus && (
            <View style={styles.label}>
              <OrderStatusLabel
                bgColor={color}
                title={orderProgressStatus?.orderProgressDisplayName}
              />
            </View>
          )}
          <View style={[styles.row, styles.wrapping]}>
            <AppText style={Typography.bodyTwo}>{`${card.pickupTime}  ${card.pickupDate}`}</AppText>
            {!isTwoColumns && <OrderTypeLabel {...card} />}
          </View>
          {isPast ? (
            <AppText numberOfLines={isSpread ? undefined : 1} style={styles.products}>
              {productLine(card)}
            </AppText>
          ) : (
            <IconLine icon={icons.icon_location} text={card.pickupLocation} />
          )}
          {!isTwoColumns && buttons}
        </View>
        {isTwoColumns && (
          <View style={styles.side}>
            <View style={styles.corner}>
              <OrderTypeLabel {...card} />
            </View>
            {buttons}
          </View>
        )}
      </Pressable>
    </CardSticker>
  );
}

/**
 * In the second column the corner label is positioned absolutely and takes no room, and the
 * automatic top margin pushes the buttons to the bottom.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, flexDirection: 'row' },
  pressed: { backgroundColor: Colors.lightestGrey },
  content: { flex: 1, justifyContent: 'space-between', padding: Spacing.Light, gap: Spacing.Thin },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.Thin,
  },
  /** The number of a table must not be cut off. */
  wrapping: { flexWrap: 'wrap', rowGap: Spacing.ExtraThin },
  title: { ...Typography.titleTwo, flexShrink: 1 },
  label: { alignItems: 'flex-start' },
  products: { ...Typography.bodyTwo, color: Colors.midGrey },
  side: { flex: 1, padding: Spacing.Light, paddingTop: Spacing.Medium },
  corner: { position: 'absolute', top: Spacing.Thin, right: Spacing.Light },
  buttons: { flexDirection: 'row', gap: Spacing.Thin, marginTop: 'auto' },
  button: { flex: 1 },
});
