/*
 * Draws the notice that is shown instead of an editor for the phone number. It holds no state and
 * does not close itself: both buttons hand over to the caller, who has to hide it.
 */
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { ModalContent } from '@zor/common/ui/modal/ModalContent';

/**
 * onConfirm belongs to the contact button, onCancel to the OK button.
 */
export interface UpdatePhoneNumberNoticeProps {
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
