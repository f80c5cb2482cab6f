export const GrantType = { REFRESH: 'refresh' } as const;

/** Where the one-time code of a sign-in is sent. */
export const LoginOTPChannel = { SMS: 'sms', Email: 'email' } as const;
export type LoginOTPChannel = (typeof LoginOTPChannel)[keyof typeof LoginOTPChannel];

/** With a sign-in password it can be changed, without one it is set. */
export enum UpdatePasswordType {
  change = 0,
  set = 1,
}

export const VerificationCodeChannel = { MOBILE: 'mobile', EMAIL: 'email' } as const;

/** What a form field asks for; it decides the keyboard. */
export const InputType = {
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  PHONE: 'phone',
  NUMBER: 'number',
  BIRTHDAY: 'birthday',
  EMAIL: 'email',
  PASSWORD: 'password',
  CONFIRM_PASSWORD: 'confirmPassword',
  DECIMAL: 'decimal',
} as const;
export type InputType = (typeof InputType)[keyof typeof InputType];

/** The identity providers, as the social sign-in names them. */
export const SocialPlatform = {
  APPLE: 'SignInWithApple',
  GOOGLE: 'Google',
  FACEBOOK: 'Facebook',
} as const;
export type SocialPlatform = (typeof SocialPlatform)[keyof typeof SocialPlatform];
