import type { SocialPlatform } from '@zor/common/domain/account/constants';
import { AppSettings } from '@zor/common/platform/config';
import { openAuthLink, socialReturnAddress } from '@zor/common/platform/links';
import { markSocialSignInStarted } from '@zor/common/platform/storage/socialSignIn';

/** The tab that a social sign-in starts from. */
export const SocialButtonType = { LOGIN: 'LOGIN', REGISTER: 'REGISTER' } as const;
export type SocialButtonType = (typeof SocialButtonType)[keyof typeof SocialButtonType];

/** Opens the identity provider's page. What it returns comes back as a link to the landing. */
export async function startSocialSignIn(provider: SocialPlatform) {
  await markSocialSignInStarted();
  await openAuthLink(
    `${AppSettings.api.host}/auth/socialStart` +
      `?redirect_uri=${socialReturnAddress()}&identity_provider=${provider}`,
  );
}
