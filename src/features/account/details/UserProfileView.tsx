/*
 * Shows the form for names and birthday, together with the rows for email address and phone
 * number, which are changed elsewhere. The fields show the saved profile overlaid with the
 * member's edits, so a profile that arrives late still fills what was not touched. Typing updates
 * the edits and clears the mark on that field; saving checks the details, marks what is wrong and
 * passes the change to the parent. The view itself talks to no store: errors and the profile come
 * in as props.
 */
import type { UserProfileChange } from '@zor/common/data/user/slice';
import { InputType } from '@zor/common/domain/account/constants';
import { trimmedNames } from '@zor/common/domain/account/registration';
import { birthdayBuilder } from '@zor/common/domain/format/birthdayMask';
import { validateBirthday } from '@zor/common/domain/format/dates';
import { validateName } from '@zor/common/domain/format/validators';
import { getRegion } from '@zor/common/domain/region';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import type { UserProfile } from '@zor/common/domain/types/user';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { FormInput, type FormInputProps } from '@zor/common/ui/form/FormInput';
import { useKeyboardHeight } from '@zor/common/ui/modal/useKeyboardHeight';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { FormPage } from '../../signIn';
import { SaveButton } from '../SaveButton';
import { EmailRow, type EmailRowProps } from './EmailRow';
import { PhoneNumberRow } from './PhoneNumberRow';

/**
 * Missing values become empty strings, so the result can be compared field by field and put
 * straight into the inputs, even without a profile.
 */
const readDetails = (profile?: UserProfile | null): UserProfileChange => ({
  firstName: profile?.firstName ?? '',
  lastName: profile?.lastName ?? '',
  dateOfBirth: profile?.dateOfBirth ?? '',
});

/**
 * True marks a field as wrong; false and a missing key both mean that nothing is shown.
 */
type DetailErrors = Partial<Record<keyof UserProfileChange, boolean>>;

/**
 * The validators answer true for a wrong value. The birthday is optional: an empty string gives
 * false before validateBirthday is reached, whereas names are checked even when empty.
 */
const findDetailErrors = (details: UserProfileChange): DetailErrors => ({
  firstName: validateName(details.firstName),
  lastName: validateName(details.lastName),
  dateOfBirth: !!details.dateOfBirth && validateBirthday(details.dateOfBirth),
});

/**
 * Compares the exact text, so "Ann" and "Ann " differ and the form counts as changed; names are
 * trimmed only on saving.
 */
const isSameDetails = (one: UserProfileChange, other: UserProfileChange) =>
  one.firstName === other.firstName &&
  one.lastName === other.lastName &&
  one.dateOfBirth === other.dateOfBirth;

/**
 * Extending the props of the email row lets the view spread its own props into that row.
 */
interface UserProfileViewProps extends EmailRowProps {
  errorMessage?: ApiErrorResponse;
  onUpdateUserAccount: (change: UserProfileChange) => void;
  onErrorDismiss: () => void;
  onGoBack: () => void;
  goToContactUs: () => void;
}

/** Android's keyboard leaves too little room for the fields and the button. */
const useIsSaveVisible = () => {
  const keyboardHeight = useKeyboardHeight();
  // An Android keyboard of height 300 gives false and the footer is left out; at height 0 it
  // returns. On other systems the height does not matter.
  return operatingSystem.name !== 'android' || keyboardHeight === 0;
};

export const UserProfileView = (props: UserProfileViewProps) => {
  const { userProfile, errorMessage, onUpdateUserAccount, onGoBack } = props;
  // What was not touched follows the profile, which may still be on its way.
  const [edits, setEdits] = useState<Partial<UserProfileChange>>({});
  // Filled on saving, not while typing, so a half-typed name is not marked.
  const [errors, setErrors] = useState<DetailErrors>({});
  const isSaveVisible = useIsSaveVisible();
  const saved = readDetails(userProfile);
  // Edits win over saved values. With "Ann Lee" saved and the first name edited to "Anna", the
  // form shows "Anna Lee"; if the profile then brings another last name, that one is shown and
  // "Anna" stays. A field cleared to an empty string is an edit too and is not filled again.
  const details = { ...saved, ...edits };
  // Until the profile has been loaded, the birthday is unknown, and would be saved as none.
  const isLoaded = userProfile?.id != null;
  // Counting an unloaded profile as unchanged disables the button and also stops the save below,
  // which the keyboard can start without the button.
  const isUnchanged = !isLoaded || isSameDetails(details, saved);

  const save = () => {
    Keyboard.dismiss();
    const found = findDetailErrors(details);
    setErrors(found);
    // The marks are set before this check, so submitting an unchanged form can still show a wrong
    // field, but sends nothing.
    if (isUnchanged || Object.values(found).includes(true)) return;
    // The trimmed names are spread last so that they replace the typed ones. All three fields are
    // sent, not just the edited ones.
    onUpdateUserAccount({ ...details, ...trimmedNames(details) });
  };
  // Builds what the three editable fields have in common. The optional read turns typed text into
  // the value to store; without it the text is kept as it is.
  const input = (
    field: keyof UserProfileChange,
    read = (typed: string) => typed,
  ): FormInputProps => ({
    value: details[field],
    error: errors[field],
    handleChangeText: (typed) => {
      // Merges into the latest edits and not those of this render, so quick changes in two fields
      // do not overwrite each other.
      setEdits((current) => ({ ...current, [field]: read(typed) }));
      // Clears the mark on this field alone; the others keep theirs until they are edited or the
      // form is saved again.
      setErrors((marked) => ({ ...marked, [field]: false }));
    },
    onSubmit: save,
  });

  // The birthday field passes its own read: birthdayBuilder gets the previous value beside the
  // typed text, and the region. While an error message is present, an alert stands above the
  // fields, with a general heading if the error brings none.
  return (
    <FormPage
      title={t('UserManagement:titleLabel')}
      onGoBack={onGoBack}
      footer={isSaveVisible && <SaveButton isDisabled={isUnchanged} onPress={save} />}
    >
      {errorMessage && (
        <View style={{ marginBottom: Spacing.Light }}>
          <ErrorAlert
            isVisible
            title={errorMessage.heading || t('UserManagement:userAccountUpdateError')}
            message={errorMessage.message}
            onDismiss={props.onErrorDismiss}
          />
        </View>
      )}
      <FormInput
        {...input('firstName')}
        name={t('UserManagement:firstNameLabel')}
        errorMsg={t('LoginRegistration:nameError')}
        autoComplete="given-name"
      />
      <FormInput
        {...input('lastName')}
        name={t('UserManagement:lastNameLabel')}
        errorMsg={t('LoginRegistration:nameError')}
        autoComplete="family-name"
      />
      <EmailRow {...props} />
      <PhoneNumberRow phoneNumber={userProfile?.phoneNumber} goToContactUs={props.goToContactUs} />
      <FormInput
        {...input('dateOfBirth', (typed) =>
          birthdayBuilder(details.dateOfBirth, typed, getRegion()),
        )}
        type={InputType.BIRTHDAY}
        name={t('UserManagement:birthdayLabel')}
        placeHolder={t('UserManagement:birthdayFormat')}
        errorMsg={t('UserManagement:dateError')}
      />
    </FormPage>
  );
};
