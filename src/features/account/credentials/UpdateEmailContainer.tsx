import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { validateEmail } from '@zor/common/domain/format/validators';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { goBack } from '../../../navigation/navigate';
import { useWhenRaised } from '../useWhenRaised';
import { UpdateEmail } from './UpdateEmail';

/** Changes the address that the member signs in with. */
export function UpdateEmailContainer() {
  const dispatch = useAppDispatch();
  const { profile, isLoading, errorMessage, isEmailUpdated } = useAppSelector(
    (state) => state.user,
  );
  const [typed, setTyped] = useState<string>();
  const [emailError, setEmailError] = useState(false);
  const email = typed ?? profile?.email ?? '';

  useEffect(() => {
    dispatch(userActions.resetError());
    return () => void dispatch(userActions.resetError());
  }, [dispatch]);
  useWhenRaised(isEmailUpdated, goBack);

  return (
    <View style={{ flex: 1 }}>
      <UpdateEmail
        email={email}
        emailError={emailError}
        errorMessage={errorMessage}
        emailHandler={(text) => {
          setTyped(text);
          setEmailError(false);
        }}
        onVerifyPress={() => {
          Keyboard.dismiss();
          const isWrong = email === profile?.email || validateEmail(email);
          setEmailError(isWrong);
          if (!isWrong) dispatch(userActions.updateUserEmail({ email }));
        }}
        onGoBack={goBack}
      />
      <LoadingScreen fullscreen loading={isLoading} />
    </View>
  );
}
