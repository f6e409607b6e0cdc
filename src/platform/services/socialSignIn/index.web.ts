import { isLocalRun } from '../../build/buildKeys';
import { askInFrame } from '../../device/standIn/askInFrame';
import { byStandIn, type SheetAnswer, sheetAddress } from './byStandIn';
import { SIGN_IN_CODE, SignInFailure } from './SignInFailure';
import type { SocialSignIn } from './types';

/**
 * A function, so that each call makes its own rejection and none lies unhandled from import on.
 */
const refuse = () => Promise.reject(new SignInFailure(SIGN_IN_CODE.FAILED));

/** The site signs in on the back end's own pages instead. */
const nowhere: SocialSignIn = {
  apple: { isSupported: false, request: refuse, isAuthorized: refuse },
  google: { hasPlayServices: async () => false, signIn: refuse, signOut: async () => {} },
  facebook: { logIn: refuse, logOut: async () => {} },
  microsoft: { signIn: refuse },
};

async function ask(provider: string): Promise<SheetAnswer> {
  // Whatever is thrown here becomes the outcome "failed", so `ask` doesn't reject; a missing
  // answer becomes an empty object.
  try {
    const answer = await askInFrame(sheetAddress(provider), `Sign in with ${provider}`);
    return (answer ?? {}) as SheetAnswer;
  } catch {
    return { outcome: 'failed' };
  }
}

export const socialSignIn = isLocalRun ? byStandIn(ask) : nowhere;
