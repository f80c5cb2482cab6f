import { openAppSettings } from '../../platform/links';
import { t } from '../../texts';
import { images } from '../artwork/images';
import { ModalWithButton } from './ModalWithButton';

export type LocationOffDialogProps = { isVisible: boolean; onClose: () => void };

/** After a refused location permission: only the system's settings can change it now. */
export const LocationOffDialog = ({ isVisible, onClose }: LocationOffDialogProps) => {
  const goToSettings = () => {
    openAppSettings();
    onClose();
  };
  return (
    <ModalWithButton
      isVisible={isVisible}
      onModalClose={onClose}
      image={images.illustration_error_question}
      title={t('Dashboard:turnLocationOn')}
      messageBold={t('Dashboard:locationDeniedMessage')}
      primaryButton={{ name: t('Dashboard:goToSettings'), action: goToSettings }}
    />
  );
};
