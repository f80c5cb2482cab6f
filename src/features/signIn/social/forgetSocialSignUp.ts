import { RegistrationDetailsAction } from '@zor/common/data/registrationDetails/slice';
import { socialActions } from '@zor/common/data/social/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';

/** Who gives up the sign-up through a provider and registers by e-mail starts with an empty form. */
export function forgetSocialSignUp({ dispatch, getState }: AppStore) {
  dispatch(userActions.setExistingUserMobileVerify(false));
  if (!getState().social.currentSocialUser) return;
  dispatch(socialActions.clearSocialState());
  dispatch(RegistrationDetailsAction.clearUserDetails());
}
