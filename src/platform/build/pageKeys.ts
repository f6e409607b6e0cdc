import { BUILD_KEY_NAMES, type BuildKeys, readBuildKeys } from './buildKeyTable.ts';
import { readSettings } from './readSettings.ts';

// For whoever builds the app or serves its page; the app itself reads `buildKeys`.

const PREFIX = 'EXPO_PUBLIC_';

export type Environment = Readonly<Record<string, string | undefined>>;

/** The keys that an environment sets, by their own names; refuses a name that no key has. */
export function keysIn(environment: Environment): Environment {
  const names = Object.keys(environment).filter((name) => name.startsWith(PREFIX));
  const unknown = names.find((name) => BUILD_KEY_NAMES.every((key) => PREFIX + key !== name));
  if (unknown) {
    throw new Error(`Build key ${unknown} is unknown; allowed: ${BUILD_KEY_NAMES.join(', ')}`);
  }
  const set = names.filter((name) => environment[name]);
  return Object.fromEntries(set.map((name) => [name.slice(PREFIX.length), environment[name]]));
}

/** No release may look for a local back end, or play the outside services by stand-ins. */
export function refuseLocalKeys(keys: Environment) {
  const local = Object.keys(keys).find((key) => key.startsWith('LOCAL_') && keys[key]);
  if (local) throw new Error(`Build key ${local} is for local runs; leave it empty for a release`);
}

/** The keys of a site for a real host, or an error that names the wrong one. */
export function siteKeysOf(environment: Environment): BuildKeys {
  const given = keysIn(environment);
  refuseLocalKeys(given);
  readSettings(given.SETTINGS);
  // The phone builds share the file, and may have set their word in it.
  return readBuildKeys({ ...given, PLATFORM_WORD: 'web' });
}

/** What `buildKeys` reads from a page. No value can end the element. */
export function buildKeyBlock(keys: Environment): string {
  const json = JSON.stringify(keys).replaceAll('<', '\\u003c');
  return `<script type="application/json" id="build-keys">${json}</script>`;
}

/** What the app would otherwise ask for before a takeaway's site can show its first page. */
export const siteDataBlock = (data: {
  readonly initConfig: object;
  readonly store: { readonly host: string; readonly id: number };
}) =>
  `<input type="hidden" id="prerender-data" value="${Buffer.from(JSON.stringify(data)).toString('base64')}">`;

/** One page serves every flavour, and comes with the marketplace's icon. */
export const withIcon = (page: string, { APP_TYPE }: BuildKeys) =>
  page.replace('/icons/yumvia.svg', `/icons/${APP_TYPE.toLowerCase()}.svg`);
