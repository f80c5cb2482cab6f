import { InputType } from '@zor/common/domain/account/constants';
import type { GuestContact } from '@zor/common/domain/types/user';
import { t, type TextKey } from '@zor/common/texts';
import { AutofillForm } from '@zor/common/ui/dialog/AutofillForm';
import {
  FormInput,
  type FormInputHandle,
  type FormInputProps,
} from '@zor/common/ui/form/FormInput';
import { useEffect, useRef } from 'react';

import type { ContactErrors } from './contactErrors';

export interface DeliveryContactDetailsProps {
  contact: GuestContact;
  errors: ContactErrors;
  onChange: (field: keyof GuestContact, text: string) => void;
}

interface ContactField {
  field: keyof GuestContact;
  type: InputType;
  autoComplete: FormInputProps['autoComplete'];
  label: TextKey;
  error: TextKey;
}

const fields: ContactField[] = [
  {
    field: 'firstName',
    type: InputType.FIRST_NAME,
    autoComplete: 'given-name',
    label: 'CheckoutPayment:checkoutFirstName',
    error: 'LoginRegistration:nameError',
  },
  {
    field: 'lastName',
    type: InputType.LAST_NAME,
    autoComplete: 'family-name',
    label: 'CheckoutPayment:checkoutLastName',
    error: 'LoginRegistration:nameError',
  },
  {
    field: 'phoneNumber',
    type: InputType.PHONE,
    autoComplete: 'tel',
    label: 'CheckoutPayment:checkoutMobileNum',
    error: 'CheckoutPayment:checkoutMobileErr',
  },
  {
    field: 'email',
    type: InputType.EMAIL,
    autoComplete: 'email',
    label: 'CheckoutPayment:checkoutEmail',
    error: 'CheckoutPayment:checkoutEmailErr',
  },
];

/** What a guest must give to order. */
export function DeliveryContactDetails({ contact, errors, onChange }: DeliveryContactDetailsProps) {
  const inputs = useRef<Partial<Record<keyof GuestContact, FormInputHandle | null>>>({});
  const isTyping = useRef(false);
  // The first wrong field may be out of sight of the button that was pressed.
  useEffect(() => {
    const wrong = !isTyping.current && fields.find(({ field }) => errors[field]);
    isTyping.current = false;
    if (wrong) inputs.current[wrong.field]?.focus();
  }, [errors]);

  return (
    <AutofillForm>
      {fields.map(({ field, label, error, ...kind }) => (
        <FormInput
          key={field}
          ref={(input) => void (inputs.current[field] = input)}
          {...kind}
          name={t(label)}
          value={contact[field]}
          handleChangeText={(text) => {
            isTyping.current = true;
            onChange(field, text);
          }}
          error={errors[field]}
          errorMsg={t(error)}
          isDisablePadding={!errors[field]}
        />
      ))}
    </AutofillForm>
  );
}
