import { useEffect, useRef } from 'react';

import type { TextInputHandle } from '../text/AppTextInput';

/** Gives the field the focus or takes it away, as its screen says, after every drawing. */
export const useHeldFocus = (isFocused: boolean) => {
  const field = useRef<TextInputHandle>(null);
  useEffect(() => {
    if (isFocused) field.current?.focus();
    else field.current?.blur();
  });
  return field;
};
