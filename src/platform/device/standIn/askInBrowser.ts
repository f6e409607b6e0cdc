import { openAuthSessionAsync } from 'expo-web-browser';
import { buildKeys } from '../../build/buildKeys';
import { settings } from '../../build/settings';
import { signInReturnsOf } from '../../build/signInReturns';
import { reachable } from '../../network/reachable';
import { device } from '../info';

/** Shows a page of the local back end in the phone's browser; its answer is the query that it leads back with. */
export async function askInBrowser(
  address: string,
): Promise<Readonly<Partial<Record<string, string>>>> {
  const { microsoft: back } = signInReturnsOf(settings.signIn, buildKeys, device.bundleId);
  const page = new URL(reachable(address));
  page.searchParams.set('redirect', back);
  const answer = await openAuthSessionAsync(page.href, back);
  return answer.type === 'success' ? Object.fromEntries(new URL(answer.url).searchParams) : {};
}
