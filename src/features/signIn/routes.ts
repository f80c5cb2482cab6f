import { placeholder } from '../../navigation/placeholder';

export const signInScreens = {
  Login: placeholder,
  Registration: placeholder,
  ForgotPassword: placeholder,
  Social: placeholder,
};
