import { useAppSelector } from '@zor/common/data/store/hooks';
import { closeApp } from '@zor/common/platform/backButton';
import { AppSettings } from '@zor/common/platform/config';
import { openSystemLink } from '@zor/common/platform/links';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';

import { useIsLayerOpen } from '../../../navigation/useIsLayerOpen';

/** Over whatever is open: the only way on is the store. */
export function UpdateAppModalContainer() {
  const isLayerOpen = useIsLayerOpen();
  const { header, message, buttonName, playStoreLink, appStoreLink } =
    useAppSelector((state) => state.dashboard.mobileAppConfig?.mobileAppVersion) ?? {};
  const storeLink =
    operatingSystem.name === 'android'
      ? playStoreLink || AppSettings.googlePlayStore
      : appStoreLink || AppSettings.appStore;
  return (
    <ModalWithButton
      isVisible={!isLayerOpen}
      showCloseButton={false}
      onModalClose={closeApp}
      image={images.illustration_error}
      title={header || t('Dashboard:forceUpdateTitle')}
      messageBold={message || t('Dashboard:forceUpdateDesc')}
      primaryButton={{
        name: buttonName || t('Dashboard:forceUpdateButton'),
        action: () => void openSystemLink(storeLink ?? ''),
      }}
    />
  );
}
