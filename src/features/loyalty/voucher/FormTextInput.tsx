/*
 * Wraps the app's text input in a filled field with an error line below. It keeps no state: the
 * value and the error come from the caller, and each change of text goes back through
 * `handleChangeText`. Props it does not know pass on to the input, while the styling, the
 * accessibility props and the focus handling are set here.
 */
import type { InputType } from '@zor/common/domain/account/constants';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { phoneField } from '@zor/common/ui/form/fieldKinds';
import { testId as testIdOf } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { AppTextInput, type AppTextInputProps } from '@zor/common/ui/text/AppTextInput';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { CommonTypography } from '@zor/common/ui/theme/typography';
import { StyleSheet, View } from 'react-native';

/**
 * `style` is left out because the field builds its own, and `placeholder` because `placeHolder`
 * takes its place and serves as the accessibility label too.
 */
interface FormTextInputProps extends Omit<AppTextInputProps, 'style' | 'placeholder'> {
  testId?: string;
  /**
   * Turned into input props by `phoneField`, which are spread after the caller's and so win over
   * them.
   */
  type?: InputType;
  placeHolder?: string;
  handleChangeText?: (text: string) => void;
  /** The field gained focus. */
  onActivation?: () => void;
  /** The same on Android only, and before it. */
  onTouchInput?: () => void;
  /**
   * Shows the message and the red look; an `errorMsg` without it stays unseen.
   */
  error?: boolean;
  /** "This field is mandatory." unless given. */
  errorMsg?: string;
  /** No space under the component. */
  isDisablePadding?: boolean;
  /**
   * Takes the whole component away, with the error line and the space below.
   */
  isHidden?: boolean;
  /**
   * The field cannot be edited, but looks the same as before.
   */
  isDisabled?: boolean;
  /** No ground of its own, except on the web. */
  isBorderBottomOnly?: boolean;
  /** Not drawn: a wrong text leaves room for it. */
  inputPrefix?: string;
}

/** A grey field with a line for its error. */
export const FormTextInput = ({
  testId = 'TextInput',
  type,
  placeHolder,
  handleChangeText,
  onActivation,
  onTouchInput,
  error = false,
  errorMsg,
  isDisablePadding,
  isHidden,
  isDisabled,
  isBorderBottomOnly,
  inputPrefix,
  ...field
}: FormTextInputProps) => {
  if (isHidden) return null;
  // On the web the field keeps its ground even when `isBorderBottomOnly` is set.
  const isPlain = isBorderBottomOnly && operatingSystem.name !== 'web';
  // Narrows a wrong field that has a prefix, if it is plain or empty. With an error and the prefix
  // '+00', an empty field shrinks to 75% of the width; once it has a text it is full width again,
  // unless it is plain. The prefix is only checked for being there.
  const isNarrow = error && !!inputPrefix && (isPlain || !field.value);
  return (
    <View style={!isDisablePadding && styles.spaceBelow}>
      <AppTextInput
        {...field}
        editable={!isDisabled}
        {...phoneField(type)}
        autoCorrect={false}
        accessibilityLabel={placeHolder}
        {...testIdOf(testId)}
        aria-invalid={error}
        placeholder={placeHolder}
        placeholderTextColor={CommonColors.lightGrey2}
        onChangeText={handleChangeText}
        onFocus={() => {
          // `onTouchInput` has to come first, as its contract in the props says.
          if (operatingSystem.name === 'android') onTouchInput?.();
          onActivation?.();
        }}
        style={[
          styles.field,
          (isPlain || !!field.value) && styles.filled,
          error && styles.wrong,
          isPlain && styles.plain,
          isNarrow && styles.narrow,
        ]}
      />
      <AppText aria-live="polite" style={styles.error} {...testIdOf('FormInputError')}>
        {error ? errorMsg || t('CheckoutPayment:mandatoryField') : ''}
      </AppText>
    </View>
  );
};

/**
 * The field's styles are applied in the order filled, wrong, plain, narrow, and a later one wins:
 * a plain field with an error gets the red text but stays transparent. The error line is drawn
 * even when empty, and its `minHeight` keeps what is below from jumping when a message of one line
 * appears.
 */
const styles = StyleSheet.create({
  spaceBelow: { marginBottom: Spacing.Light },
  field: {
    ...CommonTypography.captionOneNew,
    fontSize: 14,
    height: 50,
    width: '100%',
    paddingVertical: 0,
    paddingHorizontal: operatingSystem.name === 'ios' ? Spacing.ExtraLight : Spacing.Thin,
    borderRadius: BorderRadius.Medium,
    color: CommonColors.darkGrey,
    backgroundColor: CommonColors.lightGrey,
  },
  filled: { fontWeight: CommonTypography.bodyOneBold.fontWeight },
  wrong: { color: CommonColors.red, backgroundColor: CommonColors.lightRed },
  plain: { paddingLeft: 0, backgroundColor: 'transparent' },
  narrow: { width: '75%' },
  error: {
    ...CommonTypography.captionTree,
    minHeight: 16,
    marginTop: Spacing.ExtraThin,
    color: CommonColors.red,
  },
});
