import type { SocialPlatform } from '@zor/common/domain/account/constants';
import { t } from '@zor/common/texts';
import { ActiveTabType } from '@zor/common/ui/choice/ToggleSelect';
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { FormPage } from '../FormPage';
import { JoinZOR } from './JoinZOR';
import { LoginSubHeader, type LoginSubHeaderProps } from './LoginSubHeader';
import { LoginView } from './LoginView';
import { SocialButtonType } from './socialSignIn';

export interface LoginProps extends LoginSubHeaderProps {
  onSocialLogin: (kind: SocialButtonType, provider: SocialPlatform) => void;
  onLoginPress: (email: string, password: string) => void;
  onForgotPasswordPress: () => void;
  onGoAboutVorla: () => void;
  onGoAsGuest: () => void;
  onGoRegister: () => void;
  onGoBack: () => void;
}

export const Login = ({
  onSocialLogin,
  onLoginPress,
  onForgotPasswordPress,
  onGoAboutVorla,
  onGoAsGuest,
  onGoRegister,
  onGoBack,
  ...subHeader
}: LoginProps) => {
  const { selectedMode, loginErrorResponse } = subHeader;
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    if (loginErrorResponse) scrollView.current?.scrollTo({ y: 0, animated: true });
  }, [loginErrorResponse]);

  return (
    <FormPage
      title={t('LoginRegistration:loginPageTitle')}
      onClose={onGoBack}
      scrollView={scrollView}
      scrollViewId="LoginScrollView"
    >
      <LoginSubHeader {...subHeader} />
      {selectedMode === ActiveTabType.RIGHT ? (
        <JoinZOR
          onSocialLogin={(provider) => onSocialLogin(SocialButtonType.REGISTER, provider)}
          onGoRegister={onGoRegister}
          onGoAboutVorla={onGoAboutVorla}
          onGoAsGuest={onGoAsGuest}
        />
      ) : (
        <LoginView
          onSocialLogin={(provider) => onSocialLogin(SocialButtonType.LOGIN, provider)}
          onLoginPress={onLoginPress}
          onForgotPasswordPress={onForgotPasswordPress}
          onGoRegister={onGoRegister}
          onGoAsGuest={onGoAsGuest}
        />
      )}
    </FormPage>
  );
};
