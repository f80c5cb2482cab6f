import { openAppSettings } from '../../platform/links';
import { images } from '../artwork/images';
import { ModalWithButton } from './ModalWithButton';

export type SettingsDialogProps = {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  message: string;
  buttonName: string;
};

/** After a refused permission: only the system's settings can change it now. */
export const SettingsDialog = ({
  isVisible,
  onClose,
  title,
  message,
  buttonName,
}: SettingsDialogProps) => {
  const goToSettings = () => {
    openAppSettings();
    onClose();
  };
  return (
    <ModalWithButton
      isVisible={isVisible}
      onModalClose={onClose}
      image={images.illustration_error_question}
      title={title}
      messageBold={message}
      primaryButton={{ name: buttonName, action: goToSettings }}
    />
  );
};
