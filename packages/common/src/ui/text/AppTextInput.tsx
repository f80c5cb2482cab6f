import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

/** What a reference to the field reaches. */
export type TextInputHandle = TextInput;
export type AppTextInputProps = TextInputProps & { ref?: Ref<TextInput> };

/** Every text field of the app: it keeps its size whatever the system's font scale is. */
export const AppTextInput = (props: AppTextInputProps) => (
  <TextInput allowFontScaling={false} {...props} />
);
