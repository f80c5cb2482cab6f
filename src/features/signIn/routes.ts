/*
 * Maps the sign-in route names to their screens; each import sits inside a callback, so a screen's
 * module is not loaded until lazyScreen runs that callback.
 */
import { lazyScreen } from '../../navigation/lazyScreen';

export const signInScreens = {
  Login: lazyScreen(async () => (await import('./login/LoginContainer')).LoginContainer),
  Registration: lazyScreen(
    async () => (await import('./registration/RegistrationContainer')).RegistrationContainer,
  ),
  ForgotPassword: lazyScreen(
    async () => (await import('./forgotPassword/ForgotPasswordContainer')).ForgotPasswordContainer,
  ),
  Social: lazyScreen(async () => (await import('./social/SocialContainer')).SocialContainer),
};
