import type { Ref } from 'react';
import type { ImageSourcePropType, TextInputProps, TextStyle } from 'react-native';

import type { InputType } from '../../domain/account/constants';
import type { TextInputHandle } from '../text/AppTextInput';

export type FormInputHandle = Pick<TextInputHandle, 'focus' | 'blur'>;

type OwnProps = {
  /** The platform's text field, so that a form can move the focus to it. */
  ref?: Ref<FormInputHandle>;
  type?: InputType;
  /** Label above the field. */
  name?: string;
  value: string;
  placeHolder?: string;
  handleChangeText?: (text: string) => void;
  /** Web only: the Enter key. Phones have `onSubmitEditing`. */
  onSubmit?: () => void;
  error?: boolean;
  /** "This field is mandatory." unless given. */
  errorMsg?: string;
  /** Shows a green tick while the field is not focused. */
  confirm?: boolean;
  isDisabled?: boolean;
  isHidden?: boolean;
  /** No space under the component. */
  isDisablePadding?: boolean;
  /** Underlined instead of boxed, with an edit button. */
  isBorderBottomOnly?: boolean;
  hideEdit?: boolean;
  hideEditText?: boolean;
  editIcon?: ImageSourcePropType;
  onEdit?: () => void;
  /** Fixed text before the entered one. */
  inputPrefix?: string;
  /** The field gained focus, on Android only. */
  onTouchInput?: () => void;
  /** The field gained focus. */
  onActivation?: () => void;
  testId?: string;
};

/** Everything else goes to the text field of Android and iOS as it is. */
export type FormInputProps = OwnProps & Omit<TextInputProps, keyof OwnProps>;

export type TextFieldProps = FormInputProps & {
  isMasked: boolean;
  textStyle: TextStyle;
  /** Element id of the error line. */
  errorId: string;
  onFocused: () => void;
  onBlurred: () => void;
};
