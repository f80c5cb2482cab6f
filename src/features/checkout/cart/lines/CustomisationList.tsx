/*
 * Turns the lines that customisationLines builds for a cart item into styled texts. A plain item
 * gets them directly, cut to a fixed number unless expanded, while a meal section puts the full
 * list under a title that folds. Both draw through the same component, and its isInMeal flag picks
 * the style.
 */
import { containsInvalidModifier } from '@zor/common/domain/cart/cartItemTraits';
import { VisibleCustomisations } from '@zor/common/domain/order/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import { FoldControl } from '@zor/common/ui/content/FoldControl';
import { useFolding } from '@zor/common/ui/content/useFolding';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, type TextStyle, View } from 'react-native';

import { type CustomisationLine, customisationLines } from './customisationLines';

/**
 * Kinds without an entry, such as modifiers, get no test id.
 */
const testIds: Partial<Record<CustomisationLine['kind'], string>> = {
  identifier: 'CartItemIdentifier',
  part: 'CartItemMultipartTitle',
};

/**
 * When isItalic is false the spread adds nothing, so the font style stays that of the typography.
 */
export const customisationTextStyles = (isValid: boolean, isItalic: boolean): TextStyle => ({
  ...Typography.bodyTwoBold,
  ...(isItalic && { fontStyle: 'italic' }),
  color: isValid ? Colors.black : Colors.red,
});

/**
 * Outside a meal a part's title gets the upper-case style; inside one it looks like the choices
 * around it. The index serves as key because two lines may have the same text.
 */
const Lines = ({ lines, isInMeal }: { lines: CustomisationLine[]; isInMeal: boolean }) =>
  lines.map(({ kind, text, isValid, hasSpaceAbove }, index) => (
    <AppText
      key={index}
      style={[
        kind === 'part' && !isInMeal ? styles.part : customisationTextStyles(isValid, isInMeal),
        hasSpaceAbove && { marginTop: Spacing.Thin },
      ]}
      {...(testIds[kind] && testId(testIds[kind]))}
    >
      {text}
    </AppText>
  ));

/** The choices of a plain line, the first few unless `expand` is set. */
export const CustomisationList = ({
  cartItem,
  expand,
}: {
  cartItem: CartItemModel;
  expand: boolean;
}) => {
  const lines = customisationLines(cartItem);
  // The cut counts lines of all kinds together and keeps the start, so the last parts and their
  // modifiers drop out first. A shorter list stays whole.
  return <Lines lines={expand ? lines : lines.slice(0, VisibleCustomisations)} isInMeal={false} />;
};

/** One half of a meal, folded under its name. A choice that is sold out unfolds it. */
export function MealSection({ cartItem }: { cartItem: CartItemModel }) {
  // The check supplies the argument for the folding state, and the title's press toggles it.
  const { isOpen, toggle } = useFolding(containsInvalidModifier(cartItem));
  return (
    <View>
      <FoldControl title={cartItem.name ?? ''} isOpen={isOpen} onPress={toggle} isWide />
      {isOpen && <Lines lines={customisationLines(cartItem)} isInMeal />}
    </View>
  );
}

const styles = StyleSheet.create({
  part: {
    ...Typography.bodyTwoBold,
    fontStyle: 'italic',
    textTransform: 'uppercase',
    color: Colors.black,
  },
});
