import type { CSSProperties, Ref } from 'react';
import type { TextStyle } from 'react-native';

import { webField } from './fieldKinds';
import type { TextFieldProps } from './formInputProps';

const toCss = ({ lineHeight, ...style }: TextStyle) =>
  ({
    boxSizing: 'border-box',
    border: 0,
    background: 'transparent',
    // The label above and the error below come into view with the field.
    scrollMarginBlock: 48,
    ...style,
    lineHeight: `${lineHeight}px`,
  }) as CSSProperties;

/** Hints of Android that browsers know by another name. */
const browserHints: Partial<Record<NonNullable<TextFieldProps['autoComplete']>, string>> = {
  password: 'current-password',
  'password-new': 'new-password',
  'username-new': 'username',
  'sms-otp': 'one-time-code',
};

/** The keyboard takes half of the page only after the field has got the focus. */
const keepInView = (field: HTMLInputElement) => {
  const show = () => field.scrollIntoView({ block: 'center' });
  window.addEventListener('resize', show);
  field.addEventListener('blur', () => window.removeEventListener('resize', show), { once: true });
};

/** A real input, which browsers and password managers can fill in. */
export const TextField = ({
  ref,
  type,
  name,
  value,
  placeHolder,
  handleChangeText,
  onChangeText,
  onSubmit,
  error,
  isDisabled,
  testId = 'TextInput',
  isMasked,
  textStyle,
  autoComplete,
  errorId,
  onFocused,
  onBlurred,
}: TextFieldProps) => {
  const field = webField(type, isMasked);
  return (
    <input
      ref={ref as unknown as Ref<HTMLInputElement>}
      {...field}
      name={field.type}
      autoComplete={
        autoComplete ? (browserHints[autoComplete] ?? autoComplete) : field.autoComplete
      }
      data-testid={testId}
      aria-label={name || placeHolder}
      aria-invalid={error}
      aria-describedby={errorId}
      value={value}
      placeholder={placeHolder || undefined}
      readOnly={isDisabled}
      onFocus={({ currentTarget }) => {
        keepInView(currentTarget);
        onFocused();
      }}
      onBlur={onBlurred}
      onChange={({ target }) => {
        handleChangeText?.(target.value);
        onChangeText?.(target.value);
      }}
      onKeyDown={({ key }) => {
        if (key === 'Enter') onSubmit?.();
      }}
      style={toCss(textStyle)}
    />
  );
};
