import { guestActions } from '@zor/common/data/guest/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import type { GuestContact } from '@zor/common/domain/types/user';
import { useState } from 'react';

import { findContactErrors, hasContactErrors, noContactErrors } from './contactErrors';

/** The guest's contact, kept for the next order, with the fields that were found wrong. */
export function useGuestContact() {
  const dispatch = useAppDispatch();
  const { firstName, lastName, phoneNumber, email } = useAppSelector((state) => state.guest);
  const contact: GuestContact = { firstName, lastName, phoneNumber, email };
  const [errors, setErrors] = useState(noContactErrors);
  return {
    contact,
    errors,
    change: (field: keyof GuestContact, text: string) => {
      setErrors({ ...errors, [field]: false });
      dispatch(guestActions.updateGuestDetails({ ...contact, [field]: text }));
    },
    /** Marks what is wrong; true when all can be sent. */
    check: () => {
      const found = findContactErrors(contact);
      setErrors(found);
      return !hasContactErrors(found);
    },
    forgetErrors: () => setErrors(noContactErrors),
  };
}
