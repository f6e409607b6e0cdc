import type { BuildKeys } from './buildKeyTable.ts';
import type { readSettings } from './readSettings.ts';

type SignIn = ReturnType<typeof readSettings>['signIn'];

/**
 * The app's own addresses to which other firms' pages lead back after a sign-in. Facebook and Google
 * prescribe theirs; Google uses one on an iPhone only.
 */
export function signInReturnsOf(
  { redirectUrl, facebook }: SignIn,
  { IOS_CLIENT_ID }: Partial<Pick<BuildKeys, 'IOS_CLIENT_ID'>>,
) {
  return {
    microsoft: redirectUrl,
    facebook: `fb${facebook.clientId}://authorize`,
    google: IOS_CLIENT_ID ? `${IOS_CLIENT_ID.split('.').reverse().join('.')}:` : '',
  };
}
