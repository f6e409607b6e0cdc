/*
 * Signs visitors in and out through Firebase on the web, with the account that fits the build.
 * Both calls hand over the same `config`, and both must tell a real answer from `UNAVAILABLE`,
 * which the service returns instead of throwing. Sign-in turns either kind of failure into a
 * `FailedPopup`, so its caller looks at the result and needs no catch for a failed pop-up.
 */
import {
  type FirebaseWebConfig,
  firebaseWeb,
  type PopupCredential,
} from '#/platform/services/firebaseWeb';
import { UNAVAILABLE } from '#/platform/services/recorder';
import { CO_FIREBASE_CONFIG_DEBUG, CO_FIREBASE_CONFIG_LIVE } from '../Config/AppConfig';
import { showErrorMessage, showFailedPress } from '../Messages/FlashMessages';
import { isDebugBuildType } from '../Utils/Flavour';
import { getErrorMessage } from '../Utils/Formatting';
import { isValidObject } from '../Utils/Guards';

/**
 * Chosen once, when the module is loaded.
 */
const account = isDebugBuildType() ? CO_FIREBASE_CONFIG_DEBUG : CO_FIREBASE_CONFIG_LIVE;

export const config: FirebaseWebConfig = {
  apiKey: account.API_KEY,
  authDomain: account.AUTH_DOMAIN,
  databaseURL: account.DATABASE_URL,
  projectId: account.PROJECT_ID,
  storageBucket: account.STORAGE_BUCKET,
  messagingSenderId: account.MESSAGE_SENDER_ID,
  appId: account.APP_ID,
  measurementId: account.MEASUREMENT_ID,
};

const PROVIDERS = { GOOGLE: 'google', FACEBOOK: 'facebook' } as const;

export interface FailedPopup {
  readonly code: string | undefined;
  readonly errorMessage: string | undefined;
  readonly email: string | undefined;
}

/**
 * Anything can be thrown, so a field counts only when it is a text; a numeric `code`, for example,
 * gives undefined.
 */
const textIn = (failure: unknown, field: string): string | undefined => {
  const text: unknown = isValidObject(failure) ? Reflect.get(failure, field) : undefined;
  return typeof text === 'string' ? text : undefined;
};

/** Signs in through a pop-up; a failure is shown here already. Other kinds have no pop-up. */
export async function socialLogin(
  loginType: string,
): Promise<PopupCredential | FailedPopup | null | undefined> {
  // Besides turning away other kinds, this narrows the type so that the lookup in `PROVIDERS` is
  // sure to find an entry.
  if (loginType !== 'GOOGLE' && loginType !== 'FACEBOOK') return undefined;
  try {
    const answer = await firebaseWeb.signInWithPopup(config, PROVIDERS[loginType]);
    // A null answer is passed on as it is, so callers must expect it beside a credential.
    if (answer !== UNAVAILABLE) return answer;
    showFailedPress();
    return { code: UNAVAILABLE, errorMessage: undefined, email: undefined };
  } catch (failure) {
    const code = textIn(failure, 'code');
    showErrorMessage(getErrorMessage(code));
    return { code, errorMessage: textIn(failure, 'message'), email: textIn(failure, 'email') };
  }
}

export function signOutUser(): void {
  // Nobody waits for this: the function returns before the sign-out is done, and a failure shows
  // only in the console.
  firebaseWeb.signOut(config).then(
    (answer) => answer !== UNAVAILABLE && console.info('Account Signed-out'),
    (failure) => console.error(failure),
  );
}
