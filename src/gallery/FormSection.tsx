import { InputType } from '@zor/common/domain/account/constants';
import { FormInput, type FormInputProps } from '@zor/common/ui/form/FormInput';
import { SearchTextInput } from '@zor/common/ui/form/SearchTextInput';
import { useState } from 'react';
import { Sample } from './Sample';

/** Holds its text like a form does. */
const Field = ({ value: first, ...props }: FormInputProps) => {
  const [value, setValue] = useState(first);
  return <FormInput {...props} value={value} handleChangeText={setValue} />;
};

export const FormSection = () => {
  const [search, setSearch] = useState('');
  const [isFocused, setFocused] = useState(false);
  return (
    <>
      <Sample name="FormInput: empty, password, e-mail confirmed, number with a clear button">
        <Field name="First name" placeHolder="Enter your first name" value="" />
        <Field name="Password" type={InputType.PASSWORD} value="Secret12" />
        <Field name="Email" type={InputType.EMAIL} value="ana@example.com" confirm />
        <Field name="Code" type={InputType.NUMBER} value="1234" testId="code" />
      </Sample>
      <Sample name="errors: own text, standard text, password, prefix">
        <Field name="Last name" value="M0reno" error errorMsg="Please enter a valid last name" />
        <Field name="Mobile" type={InputType.PHONE} placeHolder="Mobile number" value="" error />
        <Field name="Password" type={InputType.PASSWORD} value="short" error />
        <Field name="Amount" type={InputType.DECIMAL} value="250" inputPrefix="$" error />
      </Sample>
      <Sample name="prefix, disabled">
        <Field name="Amount" type={InputType.DECIMAL} value="2.50" inputPrefix="$" />
        <Field name="Card number" value="1234 5678" isDisabled />
      </Sample>
      <Sample name="underlined: edit button, no caption, none">
        <Field name="Full name" value="Ana Moreno" isBorderBottomOnly isDisabled />
        <Field name="Email" value="ana@example.com" isBorderBottomOnly isDisabled hideEditText />
        <Field name="Birthday" value="12/05/1990" isBorderBottomOnly isDisabled hideEdit />
      </Sample>
      <Sample name="SearchTextInput">
        <SearchTextInput
          value={search}
          onChangeText={setSearch}
          placeHolder="Search suburb or postcode"
          isFocused={isFocused}
          setFocused={setFocused}
          onSearch={() => setFocused(true)}
          onClear={() => setSearch('')}
        />
      </Sample>
    </>
  );
};
