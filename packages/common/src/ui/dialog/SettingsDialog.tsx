/*
 * Tells the customer that a permission is off and, on phones, leads to the settings. It picks the
 * main button by platform and leaves the drawing to ModalWithButton; the close icon and the back
 * button call `onClose` directly.
 */
import { Platform } from 'react-native';

import { openAppSettings } from '../../platform/links';
import { t } from '../../texts';
import { images } from '../artwork/images';
import { ModalWithButton } from './ModalWithButton';

export type SettingsDialogProps = {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  message: string;
  buttonName: string;
};

/** After a refused permission: only the settings can change it now. A browser lets no page open its own. */
export const SettingsDialog = ({
  isVisible,
  onClose,
  title,
  message,
  buttonName,
}: SettingsDialogProps) => {
  // Closes at once without waiting for the settings, so the dialog does not greet the customer on
  // the way back.
  const goToSettings = () => {
    openAppSettings();
    onClose();
  };
  // In a browser the button only closes, and `buttonName` is not used.
  const primaryButton =
    Platform.OS === 'web'
      ? { name: t('CheckoutPayment:okGotItButton'), action: onClose }
      : { name: buttonName, action: goToSettings };
  return (
    <ModalWithButton
      isVisible={isVisible}
      onModalClose={onClose}
      image={images.illustration_error_question}
      title={title}
      messageBold={message}
      primaryButton={primaryButton}
    />
  );
};
