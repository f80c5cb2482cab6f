/*
 * Renders the dialogs that take typed text, and the error dialog, for the names that
 * `DialogsSection` passes in `open`. Both input dialogs work on the same text state, and their
 * buttons just call `close`.
 */
import { t } from '@zor/common/texts';
import { ModalWithInput } from '@zor/common/ui/dialog/ModalWithInput';
import { ErrorModal } from '@zor/common/ui/feedback/ErrorModal';
import { useState } from 'react';

export type OpenDialogProps = { open?: string; close: () => void };

export const InputDialogs = ({ open, close }: OpenDialogProps) => {
  const [text, setText] = useState('');
  // Spread first into both dialogs, so a prop written after it would win. The primary button stays
  // disabled while the text is empty.
  const shared = {
    inputValue: text,
    onTextChange: setText,
    onModalClose: close,
    primaryButtonDisable: !text,
  };
  // Code and Wrong code share one dialog. This flag keeps it visible under the second name and
  // turns on its error, so the two states differ in nothing else.
  const isWrong = open === 'Wrong code';
  return (
    <>
      <ModalWithInput
        {...shared}
        isVisible={open === 'Code' || isWrong}
        verifyMobile
        title={t('LoginRegistration:verifyMobileTitle')}
        messageBold="We sent a code to XXXX XXX 678"
        message={t('LoginRegistration:verifyMobileLabel')}
        inputLabel="Verification code"
        inputPlaceholder="Enter the code"
        isInputError={isWrong}
        inputErrorMessage="This code is wrong or too old."
        primaryButton={{ name: 'Verify', action: close }}
        onRequestCode={() => setText('')}
        useOnResponderGrant
      />
      <ModalWithInput
        {...shared}
        testId="favourite-name"
        isVisible={open === 'Favourite'}
        title="Name your favourite"
        inputLabel="Name"
        inputPlaceholder="My burrito"
        primaryButton={{ name: 'Save', action: close }}
      />
      <ErrorModal
        isVisible={open === 'Error'}
        message={t('Error:defaultErrorMessage')}
        onClose={close}
        onTryAgain={close}
      />
    </>
  );
};
