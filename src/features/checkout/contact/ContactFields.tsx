import { InputType } from '@zor/common/domain/account/constants';
import type { GuestContact } from '@zor/common/domain/types/user';
import { t, type TextKey } from '@zor/common/texts';
import { AutofillForm } from '@zor/common/ui/dialog/AutofillForm';
import { FormInput } from '@zor/common/ui/form/FormInput';

import type { ContactErrors } from './contactErrors';

export interface ContactFieldsProps {
  contact: GuestContact;
  errors: ContactErrors;
  onChange: (field: keyof GuestContact, text: string) => void;
}

const fields: { field: keyof GuestContact; type: InputType; label: TextKey; error: TextKey }[] = [
  {
    field: 'firstName',
    type: InputType.FIRST_NAME,
    label: 'CheckoutPayment:checkoutFirstName',
    error: 'LoginRegistration:nameError',
  },
  {
    field: 'lastName',
    type: InputType.LAST_NAME,
    label: 'CheckoutPayment:checkoutLastName',
    error: 'LoginRegistration:nameError',
  },
  {
    field: 'phoneNumber',
    type: InputType.PHONE,
    label: 'CheckoutPayment:checkoutMobileNum',
    error: 'CheckoutPayment:checkoutMobileErr',
  },
  {
    field: 'email',
    type: InputType.EMAIL,
    label: 'CheckoutPayment:checkoutEmail',
    error: 'CheckoutPayment:checkoutEmailErr',
  },
];

/** What a guest must give to order. */
export const ContactFields = ({ contact, errors, onChange }: ContactFieldsProps) => (
  <AutofillForm>
    {fields.map(({ field, type, label, error }) => (
      <FormInput
        key={field}
        type={type}
        name={t(label)}
        value={contact[field]}
        handleChangeText={(text) => onChange(field, text)}
        error={errors[field]}
        errorMsg={t(error)}
        isDisablePadding={!errors[field]}
      />
    ))}
  </AutofillForm>
);
