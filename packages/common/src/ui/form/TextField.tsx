/*
 * Translates the props of a form field into those of the text input on phones. The order of the
 * spreads decides who wins: the caller's extras come first, then the settings for the kind of
 * field, then the props set by name.
 */
import type { Ref } from 'react';
import { Platform } from 'react-native';

import { generateTestID } from '../testId';
import { AppTextInput, type TextInputHandle } from '../text/AppTextInput';
import { CommonColors } from '../theme/palette';
import { phoneField } from './fieldKinds';
import type { TextFieldProps } from './formInputProps';

/**
 * `errorId` is taken out only to keep it from the input. `onChangeText` stays among the extras,
 * which is why `handleChangeText` is called from `onChange`: both can run.
 */
export const TextField = ({
  ref,
  type,
  name,
  value,
  placeHolder,
  handleChangeText,
  isDisabled,
  testId = 'TextInput',
  isMasked,
  textStyle,
  errorId: _errorId,
  onFocused,
  onBlurred,
  returnKeyType,
  ...passedOn
}: TextFieldProps) => {
  // This always holds a `returnKeyType`, at least 'none', so the caller's has to be put back after
  // the spread: 'next' beats a birthday's 'done'.
  const field = phoneField(type);
  return (
    <AppTextInput
      {...passedOn}
      ref={ref as Ref<TextInputHandle>}
      {...field}
      returnKeyType={returnKeyType ?? field.returnKeyType}
      secureTextEntry={isMasked}
      value={value}
      placeholder={placeHolder || undefined}
      placeholderTextColor={CommonColors.uiGrey}
      editable={!isDisabled}
      onFocus={onFocused}
      onBlur={onBlurred}
      onChange={({ nativeEvent }) => handleChangeText?.(nativeEvent.text)}
      style={textStyle}
      accessibilityLabel={name || placeHolder}
      {...generateTestID(Platform.OS, testId)}
    />
  );
};
