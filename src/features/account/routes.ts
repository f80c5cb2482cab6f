/*
 * Wraps the account screens so that the module of each is imported only when its loader runs.
 * Every loader picks a named export out of its module, so a container that is renamed must be
 * renamed here too.
 */
import { lazyScreen } from '../../navigation/lazyScreen';

export const accountScreens = {
  UserManagement: lazyScreen(
    async () => (await import('./details/UserProfileContainer')).UserProfileContainer,
  ),
  UpdateMobileNumber: lazyScreen(
    async () => (await import('./mobile/UpdateMobileNumberContainer')).UpdateMobileNumberContainer,
  ),
  UpdateEmail: lazyScreen(
    async () => (await import('./credentials/UpdateEmailContainer')).UpdateEmailContainer,
  ),
  ChangePassword: lazyScreen(
    async () => (await import('./credentials/ChangePasswordContainer')).ChangePasswordContainer,
  ),
  Notifications: lazyScreen(
    async () => (await import('./notifications/NotificationsContainer')).NotificationsContainer,
  ),
};

export const accountTab = lazyScreen(
  async () => (await import('./tab/MyZorContainer')).MyZorContainer,
);
