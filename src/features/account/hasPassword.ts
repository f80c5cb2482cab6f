import type { UserProfile } from '@zor/common/domain/types/user';

/** A member who signed up through an identity provider has none until they set one. */
export const hasPassword = (profile?: UserProfile | null) =>
  !!profile?.activatedAuthenticationTypes?.includes('Password');
