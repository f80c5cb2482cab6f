import { navigate } from '../../navigation/navigate';
import { removeRoutes } from '../../navigation/removeRoutes';
import type { RouteName } from '../../navigation/routes';

/** Goes on to where the customer wanted to go. Going back from there passes the sign-in over. */
export function leaveSignIn(route: RouteName) {
  navigate(route);
  removeRoutes('Login', 'Social', 'Registration', 'ForgotPassword');
}
