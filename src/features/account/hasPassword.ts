import type { UserProfile } from '@zor/common/domain/types/user';

/**
 * A member who signed up through an identity provider has none until they set one. Nobody knows before
 * the details are loaded.
 */
export const hasPassword = (profile?: UserProfile | null) =>
  profile?.id ? !!profile.activatedAuthenticationTypes?.includes('Password') : undefined;
