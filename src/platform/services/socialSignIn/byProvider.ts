import * as Apple from 'expo-apple-authentication';
import { ResponseType, revokeAsync } from 'expo-auth-session';
import { Platform } from 'react-native';
import { buildKeys } from '../../build/buildKeys';
import { settings } from '../../build/settings';
import { authorize } from './authorize';
import { SIGN_IN_CODE, SignInFailure } from './SignInFailure';
import type { SocialSignIn } from './types';

const { facebook, microsoft } = settings.signIn;
const google = { ...settings.signIn.google, clientId: buildKeys.WEBCLIENT_ID ?? '' };
const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;

const codeOf = (failure: unknown) =>
  failure instanceof Error && 'code' in failure ? failure.code : undefined;

/** Of this launch; what Google's page gave earlier, only Google's own page can take back. */
let googleToken: string | undefined;

/** The providers themselves: Apple by the system's sheet, the others by their pages. */
export const byProvider: SocialSignIn = {
  apple: {
    isSupported: Platform.OS === 'ios',
    async request() {
      try {
        const { user, authorizationCode, fullName } = await Apple.signInAsync({
          requestedScopes: [EMAIL, FULL_NAME],
        });
        return { userId: user, authorizationCode, ...fullName };
      } catch (failure) {
        if (codeOf(failure) !== 'ERR_REQUEST_CANCELED') throw failure;
        throw new SignInFailure(SIGN_IN_CODE.CANCELLED);
      }
    },
    isAuthorized: async (userId) =>
      (await Apple.getCredentialStateAsync(userId)) ===
      Apple.AppleAuthenticationCredentialState.AUTHORIZED,
  },
  google: {
    // Its page needs none.
    hasPlayServices: async () => true,
    async signIn(scopes) {
      googleToken = (await authorize(google, { scopes: [...scopes] })).accessToken;
      return googleToken;
    },
    async signOut() {
      const token = googleToken;
      googleToken = undefined;
      if (token) await revokeAsync({ token, clientId: google.clientId }, google);
    },
  },
  facebook: {
    // Its code could be exchanged only with the app's secret, which no app can keep.
    logIn: async (permissions) =>
      (await authorize(facebook, { scopes: [...permissions], responseType: ResponseType.Token }))
        .accessToken,
    // The app keeps no token of it.
    logOut: async () => {},
  },
  microsoft: {
    signIn: async (scopes, prompt) =>
      (await authorize(microsoft, { scopes: [...scopes], extraParams: { prompt } })).idToken,
  },
};
