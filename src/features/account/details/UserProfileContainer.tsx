/*
 * Connects the screen of personal details with the user state in the store. Once the screen is
 * open to the member it loads the profile, passes data and actions to the view, and closes when an
 * update has succeeded. Verifying the email address is a round trip of its own: the hook returns a
 * function that sends the request, waits for the loading flag to fall, and then reports the
 * outcome read from the store.
 */
import { isRefusal } from '@zor/common/data/http/httpStatus';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { t } from '@zor/common/texts';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { goBack, navigate } from '../../../navigation/navigate';
import { useCloseScreen } from '../../../navigation/useCloseScreen';
import { useMembersOnly } from '../../../navigation/useMembersOnly';
import { openContactPage, reportSuccess } from '../reports';
import { useWhenRaised } from '../useWhenRaised';
import { UserProfileView } from './UserProfileView';

/** Has the message with the link sent again that verifies the address. */
function useEmailVerification() {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const { verifyEmailAddressLoading } = useAppSelector((state) => state.user);
  // Without this flag the condition below would be true on the first render, when nothing is
  // loading and nothing was asked. It stays true afterwards; a second request lowers and raises
  // the condition again through the loading flag.
  const [isAsked, setAsked] = useState(false);

  useWhenRaised(isAsked && !verifyEmailAddressLoading, () => {
    // Read from the store at the moment of the callback, so the error belongs to the request that
    // just ended and not to an earlier render.
    const { verifyEmailAddressError: error } = getState().user;
    if (!error) {
      reportSuccess(store, 'UserManagement:verifyEmailAddressSuccess');
      return;
    }
    // Only a refusal means that there is nothing left to verify.
    const title = isRefusal(error.statusCode)
      ? t('UserManagement:verifyEmailAddressError')
      : t('Error:defaultErrorHeading');
    dispatch(userActions.setMessageToast({ title, iconType: 'alert' }));
  });

  return () => {
    // The request goes out before the flag is raised: a raised flag with nothing loading counts as
    // an answer.
    dispatch(userActions.verifyEmailAddress());
    setAsked(true);
  };
}

/** The member's personal details. */
export function UserProfileContainer() {
  const store = useAppStore();
  const { dispatch } = store;
  const { profile, isLoading, errorMessage, isUpdateUserSuccess, verifyEmailAddressLoading } =
    useAppSelector((state) => state.user);
  const verifyEmail = useEmailVerification();
  const isOpen = useMembersOnly();

  useEffect(() => {
    // Nothing is reset or requested until the screen is open to this visitor; the effect runs
    // again when isOpen changes.
    if (!isOpen) return;
    // The reset comes before the load, so that it cannot undo what the load records.
    dispatch(userActions.resetUserAccount());
    dispatch(userActions.getUserProfile());
  }, [dispatch, isOpen]);

  // What was refused has been seen.
  useEffect(() => () => void dispatch(userActions.resetError()), [dispatch]);

  const leave = () => {
    dispatch(userActions.resetUserAccount());
    goBack();
  };
  // The hook is called on every render, as hooks must be; the function it returns runs when the
  // update is reported as successful.
  useWhenRaised(isUpdateUserSuccess, useCloseScreen());

  // One overlay serves both the profile requests and the email verification, and stays away while
  // the screen is not open.
  return (
    <View style={{ flex: 1 }}>
      <UserProfileView
        userProfile={profile}
        errorMessage={errorMessage}
        onUpdateUserAccount={(change) => dispatch(userActions.updateUserProfile(change))}
        onErrorDismiss={() => dispatch(userActions.resetError())}
        onVerifyEmail={verifyEmail}
        goToEmailUpdate={() => navigate('UpdateEmail')}
        goToContactUs={() => openContactPage(store)}
        onGoBack={leave}
      />
      <LoadingScreen fullscreen loading={isOpen && (isLoading || verifyEmailAddressLoading)} />
    </View>
  );
}
