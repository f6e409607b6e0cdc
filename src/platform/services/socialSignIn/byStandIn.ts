/*
 * Plays the providers for a local run. `ask` brings the sheet's answer, `askFor` notes the call
 * and lets only a token through, and each provider's methods pick from that what their callers
 * expect.
 */
import { buildKeys } from '../../build/buildKeys';
import { record } from '../recorder';
import { SIGN_IN_CODE, SignInFailure } from './SignInFailure';
import type { SocialSignIn } from './types';

/** What the local back end's sheet answers. */
export interface SheetAnswer {
  readonly outcome?: string;
  readonly token?: string;
  readonly userId?: string;
  readonly firstName?: string;
  readonly lastName?: string;
}

export const sheetAddress = (provider: string) =>
  `https://social.yumvia.test/social/sheet/${provider}`;

/** A local run plays each provider with a sheet that offers accounts, and to cancel or to fail. */
export function byStandIn(ask: (provider: string) => Promise<SheetAnswer>): SocialSignIn {
  async function askFor(provider: string) {
    // Noted before the sheet is asked, so a cancelled or failed sign-in is on record too.
    record('social sign-in', provider);
    const answer = await ask(provider);
    if (answer.outcome === 'token') return answer;
    // Only 'failed' counts as a failure: 'cancelled', an unknown word or no outcome at all is told
    // as a cancelled sign-in.
    throw new SignInFailure(
      answer.outcome === 'failed' ? SIGN_IN_CODE.FAILED : SIGN_IN_CODE.CANCELLED,
    );
  }
  const tokenOf = async (provider: string) => (await askFor(provider)).token;
  const signOut = async (provider: string) => void record('social sign-in', 'sign out', provider);

  return {
    apple: {
      isSupported: buildKeys.PLATFORM_WORD === 'ios',
      async request() {
        // A missing id becomes the empty text, the one id that `isAuthorized` below turns down.
        const { userId = '', token, firstName, lastName } = await askFor('apple');
        return { userId, authorizationCode: token, givenName: firstName, familyName: lastName };
      },
      isAuthorized: async (userId) => userId !== '',
    },
    google: {
      hasPlayServices: async () => true,
      signIn: () => tokenOf('google'),
      signOut: () => signOut('google'),
    },
    facebook: { logIn: () => tokenOf('facebook'), logOut: () => signOut('facebook') },
    microsoft: { signIn: () => tokenOf('microsoft') },
  };
}
