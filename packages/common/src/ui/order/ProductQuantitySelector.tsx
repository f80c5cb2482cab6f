/*
 * Lets the customer step a count up and down, showing each tap before the owner has confirmed it.
 * A tap changes `shown` and sets a mark; the effect that follows then either reports the new count
 * or, without a mark, takes over the owner's `quantity`. `known` remembers the last count that
 * passed between the two, so nothing is reported twice. At 1, or on an invalid line, the minus can
 * ask for a deletion instead of counting.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { icons } from '../artwork/icons';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { QuantityButton } from './QuantityButton';

/**
 * Value and type share this name, so callers can use it for both.
 */
export const ProductQuantitySelectorTheme = { product: 'product', cart: 'cart' } as const;
export type ProductQuantitySelectorTheme =
  (typeof ProductQuantitySelectorTheme)[keyof typeof ProductQuantitySelectorTheme];

export type ProductQuantitySelectorProps = {
  quantity?: number;
  /** Told the new count after the customer changed it; pass it back as `quantity`. */
  setQuantity?: (quantity: number) => void;
  /** Turns the minus at a count of 1 into a bin. */
  deleteItem?: () => void;
  /** The line is no longer valid and can only be deleted. */
  isError?: boolean;
  /**
   * While true, taps are not reported and the count returns to `quantity`.
   */
  isCartItemDeletionInProgress?: boolean;
  getOrderLoading?: boolean;
  /**
   * An empty view takes the place of the button beside the count.
   */
  hidePlusButton?: boolean;
  forceDisable?: boolean;
  theme?: ProductQuantitySelectorTheme;
};

export const ProductQuantitySelector = ({
  quantity,
  setQuantity,
  deleteItem,
  isError = false,
  isCartItemDeletionInProgress = false,
  getOrderLoading = false,
  hidePlusButton = false,
  forceDisable = false,
  theme,
}: ProductQuantitySelectorProps) => {
  const [shown, setShown] = useState(quantity);
  // A ref, because setting the mark must not cause a render; the effect reads it after the new
  // count has been rendered.
  const isTapped = useRef(false);
  /** What the owner was told or said last: `quantity` itself may follow only after a pause. */
  const known = useRef(quantity);

  // Reads the latest props and state without being a dependency itself. With `quantity` at 3, a
  // plus makes `shown` 4 while `known` is 3, so 4 is stored and reported. When `quantity` arrives
  // as 4 there is no mark, and it is simply taken over.
  const bringInStep = useEffectEvent(() => {
    const isOwnChange = isTapped.current && !isCartItemDeletionInProgress;
    // Used up by this run, so that the next change of `quantity` counts as the owner's.
    isTapped.current = false;
    if (!isOwnChange) {
      known.current = quantity;
      setShown(quantity);
    } else if (shown !== known.current) {
      // Stored before the call, so a further tap is compared with this count even if `quantity`
      // has not moved.
      known.current = shown;
      setQuantity?.(shown ?? 0);
    }
  });
  // A new `setQuantity` is no reason: the count would jump back while its owner still waits.
  useEffect(() => bringInStep(), [shown, quantity, isCartItemDeletionInProgress]);

  // A missing count is taken as 0, and a step below 0 is dropped before the mark is set. Reporting
  // is left to the effect.
  const change = (difference: 1 | -1) => {
    const next = (shown ?? 0) + difference;
    if (next < 0) return;
    isTapped.current = true;
    setShown(next);
  };

  const isOff = forceDisable || getOrderLoading;
  // An invalid line deletes at any count; a valid one only at exactly 1 and with a `deleteItem`.
  // Without that callback the minus is off at 1.
  const deletes = isError || (!!deleteItem && shown === 1);
  const isCart = theme === ProductQuantitySelectorTheme.cart;
  // Shared by both buttons so they match; in the cart the colour is left to the button.
  const look = {
    size: isCart ? IconSize.Regular : IconSize.Medium,
    color: isCart ? undefined : CommonColors.black,
  };
  return (
    <View
      style={[
        styles.control,
        isCart ? styles.cart : styles.product,
        isCart && isError && styles.invalid,
      ]}
    >
      <QuantityButton
        {...look}
        icon={deletes ? icons.icon_delete : icons.icon_minus}
        testId="DecreaseQuantityBy1"
        disabled={isOff || (shown === 1 && !deleteItem && !isError)}
        onPress={() => (deletes ? deleteItem?.() : change(-1))}
      />
      <AppText
        aria-live="polite"
        style={isCart ? styles.cartCount : styles.productCount}
        {...testId('ProductQuantity')}
      >
        {shown || 1}
      </AppText>
      {hidePlusButton ? (
        <View style={styles.noPlus} />
      ) : (
        <QuantityButton
          {...look}
          icon={icons.icon_add}
          testId="IncreaseQuantityBy1"
          disabled={isOff || isError}
          onPress={() => change(1)}
        />
      )}
    </View>
  );
};

/**
 * The counts take all the room between the buttons, so the buttons stay in place when the number
 * gets wider.
 */
const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: Spacing.Thin },
  product: { height: 48, width: 133 },
  cart: {
    minHeight: 40,
    width: 108,
    borderWidth: 2,
    borderColor: CommonColors.black,
    borderRadius: BorderRadius.Light,
  },
  invalid: { borderColor: CommonColors.red },
  productCount: { ...centredOnLine(CommonTypography.titleOne), flex: 1, textAlign: 'center' },
  cartCount: { ...centredOnLine(CommonTypography.titleTwo), flex: 1, textAlign: 'center' },
  noPlus: { width: 20 },
});
