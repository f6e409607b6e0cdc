import { LOGIN_TYPE } from '../AuthConstants';

/** The user is signed out of the app already, whatever the provider says. */
export async function signOutOfProvider(loginType: string | null) {
  if (loginType !== LOGIN_TYPE.GOOGLE && loginType !== LOGIN_TYPE.FACEBOOK) return;
  try {
    const { socialSignIn } = await import('#/platform/services/socialSignIn');
    await (loginType === LOGIN_TYPE.GOOGLE
      ? socialSignIn.google.signOut()
      : socialSignIn.facebook.logOut());
  } catch {
    // Nothing is left to do for the user.
  }
}
