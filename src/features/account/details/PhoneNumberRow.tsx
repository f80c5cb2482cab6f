import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { BottomModal } from '@zor/common/ui/modal/BottomModal';
import { useState } from 'react';

import { UpdatePhoneNumberNotice } from './UpdatePhoneNumberNotice';

export interface PhoneNumberRowProps {
  phoneNumber?: string;
  goToContactUs: () => void;
}

export const PhoneNumberRow = ({ phoneNumber = '', goToContactUs }: PhoneNumberRowProps) => {
  const [isNoticeVisible, setNoticeVisible] = useState(false);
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
            hideNotice();
            goToContactUs();
          }}
        />
      </BottomModal>
    </>
  );
};
