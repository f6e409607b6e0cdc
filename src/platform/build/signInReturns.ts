import type { BuildKeys } from './buildKeyTable.ts';
import type { readSettings } from './readSettings.ts';

type SignIn = ReturnType<typeof readSettings>['signIn'];

/** An address that only the app of this id answers; browsers write schemes in small letters. */
const ownAddress = (appId: string) => `${appId.toLowerCase().replaceAll('_', '-')}://oauth/`;

/**
 * The app's own addresses to which other firms' pages lead back after a sign-in. Facebook and Google
 * prescribe theirs; Google uses one on an iPhone only.
 */
export function signInReturnsOf(
  { redirectUrl, facebook }: SignIn,
  { IOS_CLIENT_ID }: Partial<Pick<BuildKeys, 'IOS_CLIENT_ID'>>,
  appId: string,
) {
  return {
    microsoft: redirectUrl || ownAddress(appId),
    facebook: `fb${facebook.clientId}://authorize`,
    google: IOS_CLIENT_ID ? `${IOS_CLIENT_ID.split('.').reverse().join('.')}:` : '',
  };
}
