/** Google names its scopes by address. */
export const GOOGLE_SIGN_IN_SCOPES = {
  EMAIL: 'https://www.googleapis.com/auth/userinfo.email',
  PROFILE: 'https://www.googleapis.com/auth/userinfo.profile',
} as const;

/**
 * Handed as they stand to facebook.logIn by handleFacebookLogin.
 */
export const FACEBOOK_PERMISSIONS = ['public_profile', 'email'] as const;

/**
 * Only the prompt is read out of additionalParameters; another parameter added beside it would not
 * reach microsoft.signIn.
 */
export const PROD_MICROSOFT_AUTH_CONFIGS = {
  scopes: ['openid', 'profile', 'User.Read', 'email', 'offline_access'],
  additionalParameters: { prompt: 'select_account' },
} as const;
