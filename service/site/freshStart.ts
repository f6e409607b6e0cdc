import { profileOf } from '../accountAnswers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Customer } from '../data/people.ts';
import { inScript } from '../standInPage.ts';

export const FRESH_START = '/local/fresh-start';

/** The address, on an app's own host, at which it starts as on a new device. */
export const freshStartPath = (path: string, signedIn?: string) =>
  `${FRESH_START}?${new URLSearchParams({ path, as: signedIn ?? '' })}`;

/** What a sign-in leaves among the app's stored records. */
function recordsOf(customer: Customer, backEnd: BackEnd) {
  const { sessions, addresses, now } = backEnd;
  const { token_type, ...tokens } = sessions.openFor(customer.id);
  const endOf = (lifetime = 0) => Math.floor(now() / 1000) + lifetime;
  const profile = profileOf(backEnd, customer);
  return {
    root: { version: 2 },
    'root:userSessionState': {
      ...tokens,
      tokenType: token_type,
      access_token_expires_in: endOf(tokens.access_expires_in),
      refresh_token_expires_in: endOf(tokens.refresh_expires_in),
      isUserLoginSuccess: true,
    },
    'root:profileState': { profileResponse: profile },
    'root:addressState': { addressResponse: { data: addresses.of(customer).toReversed() } },
  };
}

/** Replaces all that the app has stored and goes on to `path`, so the app needs no code for this. */
export function freshStartPage(backEnd: BackEnd, path: string, customer?: Customer) {
  const records = customer ? recordsOf(customer, backEnd) : {};
  return `<!doctype html>
<meta name="color-scheme" content="light dark">
<link rel="icon" href="data:,">
<script>
  localStorage.clear();
  // Whoever has an account has been here before.
  if (${Boolean(customer)}) localStorage.earlyScreen = 'null';
  const opening = indexedDB.open('app', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('texts');
  opening.onsuccess = () => {
    const change = opening.result.transaction('texts', 'readwrite');
    const texts = change.objectStore('texts');
    texts.clear();
    for (const [key, record] of Object.entries(${inScript(records)})) {
      texts.put(JSON.stringify(record), key);
    }
    change.oncomplete = () => location.replace(location.origin + ${inScript(path)});
  };
</script>`;
}
