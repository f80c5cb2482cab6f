/*
 * Draws a form field with its label, frame, optional prefix and edit button, icon and error line.
 * The owner holds the text and the error; this component remembers only whether the field is
 * focused and masked. `TextField` reports focus and blur, `FieldIcon` asks to clear or unmask, and
 * the next render shows the result. Clearing goes through the owner, like typing.
 */
import { useId, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, type TextStyle, View } from 'react-native';

import { InputType } from '../../domain/account/constants';
import { t } from '../../texts';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { errorStyle } from '../theme/styles';
import { CommonTypography } from '../theme/typography';
import { EditButton } from './EditButton';
import { FieldIcon } from './FieldIcon';
import type { FormInputHandle, FormInputProps } from './formInputProps';
import { TextField } from './TextField';

export type { FormInputHandle, FormInputProps } from './formInputProps';

/**
 * What is named here stays out of the text field; the rest travels on in `field`. A new prop meant
 * for this component alone has to be named here, or it reaches the text field too.
 */
export const FormInput = ({
  isHidden,
  isDisablePadding,
  isBorderBottomOnly,
  hideEdit,
  hideEditText,
  editIcon,
  onEdit,
  inputPrefix,
  onTouchInput,
  onActivation,
  errorMsg,
  confirm,
  ref,
  ...field
}: FormInputProps) => {
  const { type, name, value, error, isDisabled, handleChangeText } = field;
  const [isFocused, setFocused] = useState(false);
  // The type is read on the first render only; after that, just the eye button changes the
  // masking.
  const [isMasked, setMasked] = useState(type === InputType.PASSWORD);
  const errorId = useId();
  const input = useRef<FormInputHandle>(null);
  // The component needs the field itself, to focus it after clearing, and also hands it to the
  // owner's `ref`. While the field is hidden, the owner gets null.
  useImperativeHandle(ref, () => input.current!);
  // Has to stay below the hooks, which React needs in the same order on every render.
  if (isHidden) return null;

  // An error outranks focus: a focused field in error keeps its red frame.
  let borderColor: string = CommonColors.lightGrey;
  if (error) borderColor = CommonColors.red;
  else if (isFocused) borderColor = CommonColors.darkGrey;

  // Later entries win: an underlined field with a prefix gets the narrow padding, not 0. On phones
  // an empty field takes the placeholder's typography.
  const textStyle: TextStyle = {
    ...styles.text,
    ...(value || Platform.OS === 'web' ? styles.entry : styles.placeholder),
    ...(isBorderBottomOnly && { paddingLeft: 0 }),
    ...(inputPrefix && { paddingLeft: Spacing.Narrow }),
  };

  return (
    <View style={!isDisablePadding && styles.spaceBelow}>
      {!!name && (
        <AppText style={[styles.label, error && { color: CommonColors.red }]}>{name}</AppText>
      )}
      <View
        style={[
          styles.frame,
          isBorderBottomOnly ? styles.underlined : styles.boxed,
          isDisabled && !isBorderBottomOnly && { backgroundColor: CommonColors.borderGrey },
          { borderColor },
        ]}
      >
        {!!inputPrefix && <AppText style={styles.prefix}>{inputPrefix}</AppText>}
        <TextField
          {...field}
          ref={input}
          isMasked={isMasked}
          textStyle={textStyle}
          errorId={errorId}
          onFocused={() => {
            setFocused(true);
            // On Android both callbacks run, this one first; elsewhere only `onActivation` does.
            if (Platform.OS === 'android') onTouchInput?.();
            onActivation?.();
          }}
          onBlurred={() => setFocused(false)}
        />
        {isBorderBottomOnly && !hideEdit && (
          <EditButton fieldName={name} icon={editIcon} hideText={hideEditText} onPress={onEdit} />
        )}
        <FieldIcon
          type={type}
          value={value}
          error={error}
          confirm={confirm}
          onClear={() => {
            // Only reports the empty text; the field empties once the owner passes '' as `value`.
            handleChangeText?.('');
            // The button goes with the text.
            input.current?.focus();
          }}
          isMasked={isMasked}
          onToggleMask={() => setMasked(!isMasked)}
          isFocused={isFocused}
        />
      </View>
      <AppText id={errorId} aria-live="polite" {...testId('FormInputError')} style={styles.error}>
        {error ? errorMsg || t('CheckoutPayment:mandatoryField') : ''}
      </AppText>
    </View>
  );
};

/**
 * The minimum height of the error line keeps its place free, so that a one-line message of that
 * height does not push down what follows.
 */
const styles = StyleSheet.create({
  spaceBelow: { marginBottom: Spacing.Light },
  label: { ...CommonTypography.bodyTwo, fontSize: 14, marginBottom: Spacing.Thin },
  frame: { height: 44, width: '100%', flexDirection: 'row', alignItems: 'center' },
  boxed: { borderWidth: 2, borderRadius: BorderRadius.Light, backgroundColor: CommonColors.white },
  underlined: { borderBottomWidth: 1 },
  prefix: { ...CommonTypography.bodyBold, marginLeft: Spacing.Thin },
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    paddingLeft: Spacing.ExtraLight,
    paddingRight: Spacing.Thin,
  },
  entry: { ...CommonTypography.bodyTwoBold, fontSize: 14 },
  placeholder: { ...CommonTypography.captionTwo, fontSize: 14, letterSpacing: 0.25 },
  error: { ...errorStyle.caption, minHeight: 16, marginTop: Spacing.ExtraThin },
});
