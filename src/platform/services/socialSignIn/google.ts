import { buildKeys } from '../../build/buildKeys';
import { SIGN_IN_CODE, SignInFailure } from './SignInFailure';
import type { SocialSignIn } from './types';

/** Loads with the first call: it fails in a build without its native half. */
const load = () => import('@react-native-google-signin/google-signin');

async function configured(scopes: readonly string[] = []) {
  const sdk = await load();
  sdk.GoogleSignin.configure({
    scopes: [...scopes],
    webClientId: buildKeys.WEBCLIENT_ID,
    iosClientId: buildKeys.IOS_CLIENT_ID,
  });
  return sdk;
}

/** A sign-out under way would end the next sign-in too, so that one waits. */
let leaving: Promise<unknown> = Promise.resolve();

async function leave() {
  const { GoogleSignin } = await configured();
  try {
    await GoogleSignin.revokeAccess();
  } finally {
    // Without a connection the access stays, but the phone must forget the account all the same.
    await GoogleSignin.signOut();
  }
}

/** The phone's own sheet with its Google accounts. */
export const google: SocialSignIn['google'] = {
  async hasPlayServices() {
    const { GoogleSignin } = await load();
    return GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: false });
  },
  async signIn(scopes) {
    await leaving;
    const { GoogleSignin, statusCodes, isErrorWithCode } = await configured(scopes);
    try {
      // The account of a sign-in that went no further would be taken again without a question.
      await GoogleSignin.signOut();
      const { type } = await GoogleSignin.signIn();
      if (type === 'cancelled') throw new SignInFailure(SIGN_IN_CODE.CANCELLED);
      // Android keeps a token for a while, even one that a sign-out has made worthless.
      await GoogleSignin.clearCachedAccessToken((await GoogleSignin.getTokens()).accessToken);
      return (await GoogleSignin.getTokens()).accessToken;
    } catch (failure) {
      const code = isErrorWithCode(failure) ? failure.code : undefined;
      if (code === statusCodes.SIGN_IN_CANCELLED) throw new SignInFailure(SIGN_IN_CODE.CANCELLED);
      if (code === statusCodes.IN_PROGRESS) throw new SignInFailure(SIGN_IN_CODE.IN_PROGRESS);
      throw failure;
    }
  },
  signOut() {
    const left = leave();
    leaving = left.catch(() => {});
    return left;
  },
};
