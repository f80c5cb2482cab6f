/*
 * Wraps a cart line in a card that can be swiped to uncover a delete button, and puts an error
 * caption below the card when the line is invalid. The same props drive the wrapper and the line
 * inside it.
 */
import { t } from '@zor/common/texts';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { SwipeableRow } from '@zor/common/ui/gesture/SwipeableRow';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { errorStyle } from '@zor/common/ui/theme/app/styles';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { View } from 'react-native';

import { CartItem, type CartItemProps } from './CartItem';
import { SwipeableDeleteButtonUnderlay } from './SwipeableDeleteButtonUnderlay';

/** A cart line that is drawn to the left to delete it. */
export const SwipeableCartItem = memo(function SwipeableCartItem(props: CartItemProps) {
  // Deletion goes by index, so the index must be the line's current position in the cart that
  // deleteItem works on.
  const { cartItem, index, getOrderLoading, deleteItem } = props;
  return (
    <View>
      <CardSticker>
        <SwipeableRow
          enabled={!getOrderLoading}
          renderRightAction={(dragX) => (
            <SwipeableDeleteButtonUnderlay dragX={dragX} onDelete={() => deleteItem(index)} />
          )}
        >
          <CartItem {...props} />
        </SwipeableRow>
      </CardSticker>
      {cartItem.isValid === false && (
        <AppText
          style={[errorStyle.caption, { marginTop: Spacing.Thin }]}
          {...testId('cart-item-error-caption')}
        >
          {t('CheckoutPayment:itemErrorLabel')}
        </AppText>
      )}
    </View>
  );
});
