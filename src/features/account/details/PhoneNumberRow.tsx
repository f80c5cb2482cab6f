/*
 * Shows the phone number in a field that cannot be typed into, whose icon opens a bottom sheet
 * instead of an editor. The sheet holds a notice with two buttons: one just closes it, the other
 * closes it and goes on to the contact page. Whether the sheet is open is state of the row; the
 * notice keeps none and reports through its two callbacks.
 */
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { BottomModal } from '@zor/common/ui/modal/BottomModal';
import { ModalContent } from '@zor/common/ui/modal/ModalContent';
import { useState } from 'react';

interface UpdatePhoneNumberNoticeProps {
  onConfirm: () => void;
  onCancel: () => void;
}

/** The number of an account changes only through the guest services. */
export const UpdatePhoneNumberNotice = ({ onConfirm, onCancel }: UpdatePhoneNumberNoticeProps) => (
  <ModalContent
    bottomSheetMode
    icon={icons.icon_info_filled}
    title={t('UserManagement:updatePhoneNumberMessage')}
    description={t('UserManagement:updatePhoneNumberDescription')}
    actionButtonTitle={t('UserManagement:updatePhoneNumberContactButton')}
    secondButtonTitle={t('UserManagement:updatePhoneNumberOkButton')}
    onActionTap={onConfirm}
    onSecondActionTap={onCancel}
  />
);

interface PhoneNumberRowProps {
  phoneNumber?: string;
  goToContactUs: () => void;
}

/**
 * The default covers a profile that is not there yet: undefined becomes an empty field.
 */
export const PhoneNumberRow = ({ phoneNumber = '', goToContactUs }: PhoneNumberRowProps) => {
  const [isNoticeVisible, setNoticeVisible] = useState(false);
  // Shared by the sheet's own closing and both buttons of the notice, so that the flag follows
  // however the sheet is dismissed.
  const hideNotice = () => setNoticeVisible(false);
  return (
    <>
      <FormInput
        isDisabled
        isBorderBottomOnly
        hideEditText
        editIcon={icons.icon_info}
        name={t('UserManagement:mobileLabel')}
        value={phoneNumber}
        onEdit={() => setNoticeVisible(true)}
      />
      <BottomModal
        visible={isNoticeVisible}
        onCloseModal={hideNotice}
        label={t('UserManagement:updatePhoneNumberMessage')}
      >
        <UpdatePhoneNumberNotice
          onCancel={hideNotice}
          onConfirm={() => {
            // The flag would stay true while the row remains mounted, so without this the sheet
            // would still be open on coming back from the contact page.
            hideNotice();
            goToContactUs();
          }}
        />
      </BottomModal>
    </>
  );
};
