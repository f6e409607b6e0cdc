import { openAuthSessionAsync } from 'expo-web-browser';
import { settings } from '../../build/settings';
import { reachable } from '../../network/reachable';

/** Shows a page of the local back end in the phone's browser; its answer is the query that it leads back with. */
export async function askInBrowser(
  address: string,
): Promise<Readonly<Partial<Record<string, string>>>> {
  const { redirectUrl } = settings.signIn;
  const page = new URL(reachable(address));
  page.searchParams.set('redirect', redirectUrl);
  const answer = await openAuthSessionAsync(page.href, redirectUrl);
  return answer.type === 'success' ? Object.fromEntries(new URL(answer.url).searchParams) : {};
}
