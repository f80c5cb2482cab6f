/*
 * Shows the form inputs in their states, with small wrappers that hold the text so that the inputs
 * can be typed into. `Field` serves the plain inputs, `Birthday` sends each change through the
 * birthday mask, and `Search` keeps a focus flag beside its text. `PasswordValidation` gets fixed
 * values and needs no wrapper.
 */
import { InputType } from '@zor/common/domain/account/constants';
import { birthdayBuilder } from '@zor/common/domain/format/birthdayMask';
import { getRegion } from '@zor/common/domain/region';
import { t } from '@zor/common/texts';
import { PasswordValidation } from '@zor/common/ui/account/PasswordValidation';
import { FormInput, type FormInputProps } from '@zor/common/ui/form/FormInput';
import { SearchTextInput } from '@zor/common/ui/form/SearchTextInput';
import { useState } from 'react';

import { Sample } from './Sample';

/** Holds its text like a form does. */
const Field = ({ value: first = '', ...props }: Partial<FormInputProps>) => {
  // The caller's `value` only seeds the state, so a later change of that prop is not followed.
  // Without one the field starts with an empty string, which keeps the input controlled from the
  // first render.
  const [value, setValue] = useState(first);
  // The order matters: `value` stands after the spread, so the held text wins. `handleChangeText`
  // stands before it, so a handler given by the caller would replace the setter and the held text
  // would no longer change.
  return <FormInput handleChangeText={setValue} {...props} value={value} />;
};

/**
 * The mask gets the text before the change as well as the new one, so the state must hold its
 * masked result and not the raw input. The region is read at each change, by which time `Gallery`
 * has set it.
 */
const Birthday = () => {
  const [value, setValue] = useState('');
  return (
    <FormInput
      name={t('LoginRegistration:birthdayLabel')}
      placeHolder={t('LoginRegistration:birthdayPlaceholder')}
      type={InputType.BIRTHDAY}
      testId="birthday"
      value={value}
      handleChangeText={(text) => setValue(birthdayBuilder(value, text, getRegion()))}
    />
  );
};

/**
 * `SearchTextInput` takes both the focus flag and its setter, so the flag lives here. Searching
 * sets it to true; clearing empties the text and leaves the flag as it is.
 */
const Search = ({ text = '' }: { text?: string }) => {
  const [search, setSearch] = useState(text);
  const [isFocused, setFocused] = useState(false);
  return (
    <SearchTextInput
      value={search}
      onChangeText={setSearch}
      placeHolder={t('StoreSearch:searchPlaceholder')}
      isFocused={isFocused}
      setFocused={setFocused}
      onSearch={() => setFocused(true)}
      onClear={() => setSearch('')}
    />
  );
};

/**
 * Every `Field` has its own state, so typing into one does not touch another of the same name.
 * Among the errors only the last name brings its own `errorMsg`; the others leave the text to the
 * input. Of the underlined fields the first three are disabled and differ in which edit hint they
 * hide, while the fourth can still be edited and shows an error.
 */
export const FormSection = () => (
  <>
    <Sample name="FormInput: empty, birthday, password, confirmed, with a clear button" gap={0}>
      <Field
        name={t('LoginRegistration:phoneLabel')}
        type={InputType.PHONE}
        placeHolder={t('LoginRegistration:phonePlaceholder')}
      />
      <Birthday />
      <Field name="Password" type={InputType.PASSWORD} value="Secret12" />
      <Field name="Email" type={InputType.EMAIL} value="ana@example.com" confirm />
      <Field name="Code" type={InputType.NUMBER} value="1234" testId="code" />
    </Sample>
    <Sample name="errors: own text, standard text, password, prefix" gap={0}>
      <Field
        name="Last name"
        value="M0reno, with a very long name that does not fit in"
        error
        errorMsg={t('LoginRegistration:nameError')}
      />
      <Field name="Mobile" type={InputType.PHONE} placeHolder="Mobile number" error />
      <Field name="Password" type={InputType.PASSWORD} value="short" error />
      <Field name="Amount" type={InputType.DECIMAL} value="250" inputPrefix="$" error />
    </Sample>
    <Sample name="prefix, disabled, without a label and the space below" gap={0}>
      <Field name="Amount" type={InputType.DECIMAL} value="2.50" inputPrefix="$" />
      <Field name="Card number" value="1234 5678" isDisabled />
      <Field placeHolder="Delivery instructions" isDisablePadding />
    </Sample>
    <Sample name="underlined: edit button, no caption, none, in error" gap={0}>
      <Field name="Full name" value="Ana Moreno" isBorderBottomOnly isDisabled />
      <Field name="Email" value="ana@example.com" isBorderBottomOnly isDisabled hideEditText />
      <Field name="Birthday" value="12/05/1990" isBorderBottomOnly isDisabled hideEdit />
      <Field name="Mobile" value="0412" isBorderBottomOnly error hideEdit />
    </Sample>
    <Sample name="SearchTextInput: at rest, with a text">
      <Search />
      <Search text="Springfield" />
    </Sample>
    <Sample name="PasswordValidation: empty, in part, in error">
      <PasswordValidation />
      <PasswordValidation value="secret12" />
      <PasswordValidation value="secret12" passwordInput={{ text: 'secret12', error: true }} />
    </Sample>
  </>
);
