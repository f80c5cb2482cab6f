/*
 * Leads through the deletion of an account in two dialogs, one after the other. The parent decides
 * through the props whether the first one is visible, while useAccountDeletion decides about the
 * second and holds the typed code and its errors. Confirming the first dialog hides it and
 * requests a code; the second appears once the hook reports that the code has been sent. Until
 * then neither is on the screen.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { getMobileNumberWithDialCode } from '@zor/common/domain/account/registration';
import { getRegion } from '@zor/common/domain/region';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { ModalWithInput } from '@zor/common/ui/dialog/ModalWithInput';
import { WebModalSize } from '@zor/common/ui/modal/sizes';

import { useAccountDeletion } from './useAccountDeletion';

interface DeleteAccountModalProps {
  isDeleteConfirmVisible: boolean;
  /**
   * Called only with false here: opening the question is up to the parent, closing it happens on
   * cancel, on dismissal and on confirmation.
   */
  setIsDeleteConfirmVisible: (isVisible: boolean) => void;
}

/** Asks whether the account shall really go, and then for the code that was sent. */
export function DeleteAccountModal({
  isDeleteConfirmVisible,
  setIsDeleteConfirmVisible,
}: DeleteAccountModalProps) {
  // A missing profile or number becomes an empty string, so the formatting in the second dialog
  // always gets a string.
  const phoneNumber = useAppSelector((state) => state.user.profile?.phoneNumber) ?? '';
  // Held by this component and not by one of the dialogs, so the attempt goes on when the first
  // dialog closes. The same requestCode serves the first request and the one from within the code
  // dialog, where it also empties the input.
  const deletion = useAccountDeletion();
  const hideConfirmation = () => setIsDeleteConfirmVisible(false);

  return (
    <>
      <ModalWithButton
        small
        modalId="DeleteAccountModal"
        isVisible={isDeleteConfirmVisible}
        onModalClose={hideConfirmation}
        image={images.illustration_error_question}
        title={t('UserManagement:deleteAccountConfirm')}
        messageBold={t('UserManagement:deleteAccountDesc')}
        primaryButton={{
          name: t('UserManagement:deleteAccountDel'),
          action: () => {
            // The hook knows nothing of the first dialog, so it has to be closed here. Otherwise
            // it would still be visible when the code dialog opens.
            hideConfirmation();
            deletion.requestCode();
          },
        }}
        secondaryButton={{
          name: t('UserManagement:deleteAccountCancel'),
          action: hideConfirmation,
        }}
      />
      <ModalWithInput
        verifyMobile
        scrollToBottomOnKeyboardOpen
        webModalSize={WebModalSize.SMALL}
        testId="VerifyDeleteAccountModal"
        isVisible={deletion.isCodeDialogVisible}
        title={t('UserManagement:deleteAccountVerify')}
        messageBold={`${t('UserManagement:deleteVerifyLabel')}\n${getMobileNumberWithDialCode(phoneNumber, getRegion())}`}
        message={t('UserManagement:deleteVerifyDesc')}
        inputLabel={t('UserManagement:deleteVerifyInput')}
        inputPlaceholder={t('UserManagement:deleteVerifyPlaceholder')}
        inputValue={deletion.code}
        isInputError={deletion.isCodeError}
        inputErrorMessage={deletion.codeErrorMessage}
        onTextChange={deletion.changeCode}
        onRequestCode={deletion.requestCode}
        onModalClose={deletion.closeCodeDialog}
        primaryButton={{
          name: t('UserManagement:deleteVerifyConfirm'),
          action: deletion.confirmCode,
        }}
        iOSTextContentType="oneTimeCode"
        androidAutoComplete="sms-otp"
        androidImportantForAutofill="yes"
      />
    </>
  );
}
