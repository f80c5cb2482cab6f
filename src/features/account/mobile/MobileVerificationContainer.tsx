import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';

import { navigate } from '../../../navigation/navigate';
import { signOut } from '../signOut/signOut';

/** Over any screen: who wants to stay signed in must have a verified mobile number. */
export function MobileVerificationContainer({ isHeld = false }) {
  const store = useAppStore();
  const isVisible = useAppSelector((state) => state.user.showMobileVerifyModal);
  const closeAnd = (goOn: () => void) => () => {
    store.dispatch(userActions.setShowMobileVerifyModal(false));
    goOn();
  };
  return (
    <ModalWithButton
      isVisible={isVisible && !isHeld}
      showCloseButton={false}
      image={images.illustration_error}
      title={t('UserManagement:existingVerifyModalTitle')}
      messageBold={t('UserManagement:existingVerifyModalDescription')}
      primaryButton={{
        name: t('UserManagement:existingVerifyModalContinueButton'),
        action: closeAnd(() => {
          store.dispatch(userActions.setExistingUserMobileVerify(true));
          navigate('UpdateMobileNumber');
        }),
      }}
      secondaryButton={{
        name: t('UserManagement:existingVerifyModalLogoutButton'),
        action: closeAnd(() => signOut(store)),
      }}
    />
  );
}
