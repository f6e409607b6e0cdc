/*
 * Signs people in with the real providers and brings their answers into one shape. Apple's sheet
 * is asked here, Google's in its own module, and the other two go through `authorize`. The
 * addresses to which their pages lead back are worked out once, when the module loads.
 */
import * as Apple from 'expo-apple-authentication';
import { ResponseType } from 'expo-auth-session';
import { Platform } from 'react-native';
import { buildKeys } from '../../build/buildKeys';
import { settings } from '../../build/settings';
import { signInReturnsOf } from '../../build/signInReturns';
import { device } from '../../device/info';
import { authorize } from './authorize';
import { google } from './google';
import { SIGN_IN_CODE, SignInFailure } from './SignInFailure';
import type { SocialSignIn } from './types';

const returns = signInReturnsOf(settings.signIn, buildKeys, device.bundleId);
const facebook = { ...settings.signIn.facebook, redirectUri: returns.facebook };
const microsoft = { ...settings.signIn.microsoft, redirectUri: returns.microsoft };
const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;

/**
 * Anything without a code gives undefined, which matches no known code, so the caller throws it
 * on.
 */
const codeOf = (failure: unknown) =>
  failure instanceof Error && 'code' in failure ? failure.code : undefined;

/** The providers themselves: Apple and Google by the phone's sheets, the others by their pages. */
export const byProvider: SocialSignIn = {
  apple: {
    isSupported: Platform.OS === 'ios',
    async request() {
      try {
        const { user, authorizationCode, fullName } = await Apple.signInAsync({
          requestedScopes: [EMAIL, FULL_NAME],
        });
        // Apple tells the name only at the first authorization; a null `fullName` spreads to
        // nothing.
        return { userId: user, authorizationCode, ...fullName };
      } catch (failure) {
        // Only a closed sheet is translated; other failures keep their own code.
        if (codeOf(failure) !== 'ERR_REQUEST_CANCELED') throw failure;
        throw new SignInFailure(SIGN_IN_CODE.CANCELLED);
      }
    },
    // A revoked or unknown credential answers false; a failed query rejects.
    isAuthorized: async (userId) =>
      (await Apple.getCredentialStateAsync(userId)) ===
      Apple.AppleAuthenticationCredentialState.AUTHORIZED,
  },
  google,
  facebook: {
    // Its code could be exchanged only with the app's secret, which no app can keep.
    logIn: async (permissions) =>
      (await authorize(facebook, { scopes: [...permissions], responseType: ResponseType.Token }))
        .accessToken,
    // The app keeps no token of it.
    logOut: async () => {},
  },
  microsoft: {
    // Without a `responseType` this takes the way of the code, with its proof.
    signIn: async (scopes, prompt) =>
      (await authorize(microsoft, { scopes: [...scopes], extraParams: { prompt } })).idToken,
  },
};
