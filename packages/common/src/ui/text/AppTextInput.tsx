import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

export type AppTextInputProps = TextInputProps & { ref?: Ref<TextInput> };

/** Every text field of the app: it keeps its size whatever the system's font scale is. */
export const AppTextInput = (props: AppTextInputProps) => (
  <TextInput allowFontScaling={false} {...props} />
);
