/*
 * Puts a choice to a member whose mobile number is not verified: go on to the screen that verifies
 * it, or sign out. The dialog can be shown from a flag in the store, as the container does, or by
 * a screen that keeps its own flag and learns of the choice through onAnswer.
 */
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';

import { navigate } from '../../../navigation/navigate';
import { useIsRouteInFront } from '../../../navigation/pageInFront';
import { signOut } from '../signOut/signOut';

/** Who wants to stay signed in must have a verified mobile number. */
export function MobileVerificationQuestion({ isVisible = false, onAnswer = () => {} }) {
  const store = useAppStore();
  // Wraps what a button does: the caller's flag and the one in the store are both lowered before
  // the member is taken elsewhere, so the dialog does not stay open over the next screen.
  const closeAnd = (goOn: () => void) => () => {
    onAnswer();
    store.dispatch(userActions.setShowMobileVerifyModal(false));
    goOn();
  };
  // There is no close button; the two choices are the ways out that the dialog offers.
  return (
    <ModalWithButton
      isVisible={isVisible}
      showCloseButton={false}
      image={images.illustration_error}
      title={t('UserManagement:existingVerifyModalTitle')}
      messageBold={t('UserManagement:existingVerifyModalDescription')}
      primaryButton={{
        name: t('UserManagement:existingVerifyModalContinueButton'),
        action: closeAnd(() => {
          // Set before navigating, so that the next screen finds it in the store from its first
          // render.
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

/** Asks over any screen but the one where the number is being verified. */
export function MobileVerificationContainer({ isHeld = false }) {
  const isDue = useAppSelector((state) => state.user.showMobileVerifyModal);
  const isFollowed = useIsRouteInFront('UpdateMobileNumber');
  // Being held or having the number screen in front hides the question without clearing the flag,
  // so it appears once neither applies.
  return <MobileVerificationQuestion isVisible={isDue && !isHeld && !isFollowed} />;
}
