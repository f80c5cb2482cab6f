/*
 * Says which keyboard and input settings belong to each kind of field, once for phones and once
 * for browsers. Both functions only look up values and keep no state; a kind without an entry is
 * treated as plain text.
 */
import type { TextInputProps } from 'react-native';

import { InputType } from '../../domain/account/constants';

type PhoneField = Pick<
  TextInputProps,
  'keyboardType' | 'autoCapitalize' | 'maxLength' | 'returnKeyType'
>;

/**
 * An entry needs only what differs from the defaults in `phoneField`: a phone number gets
 * 'phone-pad' and keeps the return key 'none'.
 */
const phoneFields: Partial<Record<InputType, PhoneField>> = {
  [InputType.BIRTHDAY]: { keyboardType: 'numeric', maxLength: 10, returnKeyType: 'done' },
  [InputType.PHONE]: { keyboardType: 'phone-pad' },
  [InputType.EMAIL]: { keyboardType: 'email-address', autoCapitalize: 'none' },
  [InputType.DECIMAL]: { keyboardType: 'decimal-pad' },
  [InputType.NUMBER]: { keyboardType: 'number-pad', returnKeyType: 'done' },
};

/** How phones take the text of each kind of field. */
export const phoneField = (kind?: InputType): PhoneField => ({
  keyboardType: 'default',
  returnKeyType: 'none',
  ...(kind && phoneFields[kind]),
});

type WebField = {
  /**
   * The web field also uses this as the input's `name`.
   */
  type: string;
  autoComplete?: string;
  inputMode?: 'numeric' | 'tel' | 'decimal';
  maxLength?: number;
};

/** How a browser takes it. */
export const webField = (kind: InputType | undefined, isMasked: boolean): WebField => {
  switch (kind) {
    case InputType.EMAIL:
      return { type: 'email', autoComplete: 'email' };
    case InputType.PASSWORD:
      // Unmasking changes the type but not the hint, so password managers can still tell what the
      // field is for.
      return { type: isMasked ? 'password' : 'text', autoComplete: 'current-password' };
    case InputType.BIRTHDAY:
      // Browsers ignore `maxLength` on inputs of type 'number', hence 'text'. `inputMode` only
      // suggests a keyboard and does not keep letters out.
      return { type: 'text', inputMode: 'numeric', maxLength: 10 };
    case InputType.NUMBER:
      return { type: 'text', inputMode: 'numeric' };
    case InputType.PHONE:
      return { type: 'text', inputMode: 'tel' };
    case InputType.DECIMAL:
      return { type: 'text', inputMode: 'decimal' };
    default:
      return { type: 'text' };
  }
};
