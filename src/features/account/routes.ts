import { placeholder } from '../../navigation/placeholder';

export const accountScreens = {
  UserManagement: placeholder,
  UpdateMobileNumber: placeholder,
  UpdateEmail: placeholder,
  ChangePassword: placeholder,
  Notifications: placeholder,
};

export const accountTab = placeholder;
