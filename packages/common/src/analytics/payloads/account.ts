import type { AccountUpdate } from '../types';

export const registrationPayload = (
  registrationType: string,
  firstName: string,
  lastName: string,
  email: string,
  mobileNumber: string,
  birthDate: string,
  isSubscribed: boolean,
) => ({
  registration_type: registrationType,
  first_name: firstName,
  last_name: lastName,
  customer_email: email,
  mobile_number: mobileNumber,
  customer_birthdate: birthDate,
  is_subscribe: isSubscribed,
});

/** Only the fields that were changed; one that was emptied stays. */
export const updateUserAccountPayload = (update?: AccountUpdate | null) => {
  const payload = {
    first_name: update?.firstName,
    last_name: update?.lastName,
    date_of_birth: update?.dateOfBirth,
    email: update?.email,
    mobile: update?.mobile,
  };
  return Object.fromEntries(Object.entries(payload).filter(([, value]) => value !== undefined));
};
