/*
 * Composes the login tab: the e-mail form first, then the provider buttons under a titled divider,
 * then the ways out for those who want to register or go on as a guest. It holds no state and
 * hands its callbacks straight to the blocks.
 */
import { t } from '@zor/common/texts';

import { Divider } from '../Divider';
import { Tooltip } from '../Tooltip';
import { ContinueAsGuest, type ContinueAsGuestProps } from './ContinueAsGuest';
import { LoginWithEmail, type LoginWithEmailProps } from './LoginWithEmail';
import { LoginWithSocialMedia, type LoginWithSocialMediaProps } from './LoginWithSocialMedia';
import { NoAccountYet, type NoAccountYetProps } from './NoAccountYet';

/**
 * isJoinZOR is left out of the picked props, so the social block keeps its default and offers all
 * its providers.
 */
export type LoginViewProps = LoginWithEmailProps &
  Pick<LoginWithSocialMediaProps, 'onSocialLogin'> &
  NoAccountYetProps &
  ContinueAsGuestProps;

/** The tab of those who have an account. */
export const LoginView = ({
  onLoginPress,
  onForgotPasswordPress,
  onSocialLogin,
  onGoRegister,
  onGoAsGuest,
}: LoginViewProps) => (
  <>
    <LoginWithEmail onLoginPress={onLoginPress} onForgotPasswordPress={onForgotPasswordPress} />
    <Divider title={t('LoginRegistration:orLoginWith')} />
    <Tooltip message={t('LoginRegistration:toolTipLogin')} />
    <LoginWithSocialMedia onSocialLogin={onSocialLogin} />
    <Divider />
    <NoAccountYet onGoRegister={onGoRegister} />
    <Divider />
    <ContinueAsGuest onGoAsGuest={onGoAsGuest} />
  </>
);
