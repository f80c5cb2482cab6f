/*
 * Fills the general input dialog with the texts, autofill hints and callbacks for confirming a
 * mobile number. It keeps no state: the parent holds the code and learns of changes through
 * `onChangeCode`.
 */
import { t } from '@zor/common/texts';
import { ModalWithInput, type ModalWithInputProps } from '@zor/common/ui/dialog/ModalWithInput';

/**
 * These are handed on unchanged and spread first, so the props set explicitly below would win over
 * them.
 */
interface MobileCodeDialogProps extends Pick<
  ModalWithInputProps,
  'isVisible' | 'inputLabel' | 'inputPlaceholder' | 'isButtonLoading' | 'isInputError'
> {
  /** With its dial code. */
  mobileNumber: string;
  /**
   * While it is empty, the primary button is disabled.
   */
  code: string;
  /**
   * Replaces the general error text, which is used when this is missing or empty.
   */
  errorMessage?: string;
  onChangeCode: (code: string) => void;
  onSubmit: () => void;
  onRequestCode: () => void;
  onClose: () => void;
}

/** Asks for the code that was sent to a mobile number. */
export const MobileCodeDialog = ({
  mobileNumber,
  code,
  errorMessage,
  onChangeCode,
  onSubmit,
  onRequestCode,
  onClose,
  ...props
}: MobileCodeDialogProps) => (
  <ModalWithInput
    {...props}
    verifyMobile
    scrollToBottomOnKeyboardOpen
    title={t('LoginRegistration:verifyMobileTitle')}
    messageBold={`${t('LoginRegistration:verifyMobileNote')}\n${mobileNumber}`}
    message={t('LoginRegistration:verifyMobileLabel')}
    inputValue={code}
    inputErrorMessage={errorMessage || t('LoginRegistration:errorMessage')}
    onTextChange={onChangeCode}
    onRequestCode={onRequestCode}
    onModalClose={onClose}
    primaryButton={{ name: t('LoginRegistration:loginButton'), action: onSubmit }}
    primaryButtonDisable={!code}
    iOSTextContentType="oneTimeCode"
    androidAutoComplete="sms-otp"
    androidImportantForAutofill="yes"
  />
);
