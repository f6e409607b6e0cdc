import project from '../../../package.json' with { type: 'json' };
import { BUILD_KEY_NAMES, type BuildKey, type BuildKeys, readBuildKeys } from './buildKeyTable.ts';
import { readSettings } from './readSettings.ts';

// For whoever builds the app or serves its page; the app itself reads `buildKeys`.

const PREFIX = 'EXPO_PUBLIC_';

export type Environment = Readonly<Record<string, string | undefined>>;

/** The keys that an environment sets, by their own names. */
function setIn(environment: Environment): Environment {
  const set = BUILD_KEY_NAMES.filter((name) => environment[PREFIX + name]);
  return Object.fromEntries(set.map((name) => [name, environment[PREFIX + name]]));
}

/** The same, but refuses a name that no key has. */
export function keysIn(environment: Environment): Environment {
  const names = Object.keys(environment).filter((name) => name.startsWith(PREFIX));
  const unknown = names.find((name) => BUILD_KEY_NAMES.every((key) => PREFIX + key !== name));
  if (unknown) {
    throw new Error(`Build key ${unknown} is unknown; allowed: ${BUILD_KEY_NAMES.join(', ')}`);
  }
  return setIn(environment);
}

/** No release may look for a local back end, or play the outside services by stand-ins. */
export function refuseLocalKeys(keys: Environment) {
  const local = Object.keys(keys).find((key) => key.startsWith('LOCAL_') && keys[key]);
  if (local) throw new Error(`Build key ${local} is for local runs; leave it empty for a release`);
}

/** The version of package.json, unless the build has one of its own. */
export const appVersionOf = ({ EXPO_PUBLIC_APP_VERSION }: Environment) =>
  EXPO_PUBLIC_APP_VERSION || project.version;

/** Whose app it is, and what he calls it; the marketplace is nobody's in particular. */
const KEYS_OF_OWNER: Readonly<Record<BuildKeys['APP_TYPE'], readonly BuildKey[]>> = {
  YUMVIA: [],
  FRANCHISE: ['FRANCHISE_ID', 'APP_NAME'],
  CUSTOMER: ['STORE_ID', 'APP_NAME'],
};

/** The keys of one build, or an error that names the wrong one. */
export function keysOfBuild(
  environment: Environment,
  PLATFORM_WORD: BuildKeys['PLATFORM_WORD'],
): BuildKeys {
  // Expo has names of its own.
  const given = setIn(environment);
  if (!given.APP_TYPE)
    throw new Error('Build key APP_TYPE is missing. Copy .env.example to .env and fill it in.');
  // The builds for all platforms share the file, and one may have set its word in it.
  const keys = readBuildKeys({ ...given, PLATFORM_WORD });
  const missing = KEYS_OF_OWNER[keys.APP_TYPE].find((key) => !given[key]);
  if (missing)
    throw new Error(
      `Build key ${missing} is missing: an app of the kind ${keys.APP_TYPE} needs it`,
    );
  return keys;
}

/** The keys of a site for a real host, or an error that names the wrong one. */
export function siteKeysOf(environment: Environment): BuildKeys {
  refuseLocalKeys(keysIn(environment));
  const keys = keysOfBuild(environment, 'web');
  readSettings(keys.SETTINGS);
  return { ...keys, APP_VERSION: appVersionOf(environment) };
}

/** A value as it may stand in a page's script: it can't end the element. */
export const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** What `buildKeys` reads from a page. */
export const buildKeyBlock = (keys: Environment) =>
  `<script type="application/json" id="build-keys">${inScript(keys)}</script>`;

/** What the app would otherwise ask for before a takeaway's site can show its first page. */
export const siteDataBlock = (data: {
  readonly initConfig: object;
  readonly store: { readonly host: string; readonly id: number };
}) =>
  `<input type="hidden" id="prerender-data" value="${Buffer.from(JSON.stringify(data)).toString('base64')}">`;

/** One page serves every flavour, and comes with the marketplace's icon. */
export const withIcon = (page: string, { APP_TYPE }: BuildKeys) =>
  page.replace('/icons/yumvia.svg', `/icons/${APP_TYPE.toLowerCase()}.svg`);
