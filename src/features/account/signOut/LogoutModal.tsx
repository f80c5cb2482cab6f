/*
 * Asks from where to sign out: the primary button means all devices, the secondary one this device
 * only. Closing the dialog signs nobody out.
 */
import { useAppStore } from '@zor/common/data/store/hooks';
import { t } from '@zor/common/texts';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';

import { signOut } from './signOut';

interface LogoutModalProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
}

export function LogoutModal({ isVisible, setIsVisible }: LogoutModalProps) {
  const store = useAppStore();
  // Builds the handler for a button. The type comes from the second parameter of signOut, so both
  // accept the same values. The dialog is hidden before signOut navigates to the login.
  const signOutFrom = (devices: Parameters<typeof signOut>[1]) => () => {
    setIsVisible(false);
    signOut(store, devices);
  };
  return (
    <ModalWithButton
      isVisible={isVisible}
      onModalClose={() => setIsVisible(false)}
      title={t('UserManagement:logoutModalTitle')}
      message={t('UserManagement:logoutModalLabel')}
      primaryButton={{
        name: t('UserManagement:allDeviceBtn'),
        action: signOutFrom('allDevices'),
      }}
      secondaryButton={{
        name: t('UserManagement:thisDeviceBtn'),
        action: signOutFrom('thisDevice'),
      }}
    />
  );
}
