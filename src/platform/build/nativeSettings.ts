/*
 * Turns the keys and environment of one phone build into the values that its native project needs.
 * The kind of app picks a flavour, whose id, scheme and link hosts apply where the environment
 * gives none. Small helpers check one setting each and throw at the first wrong value, so a caller
 * gets a complete result or an error. Nothing is kept between calls.
 */
import type { BuildKeys } from './buildKeyTable.ts';
import type { Environment } from './pageKeys.ts';

// What only the native projects need; `app.config.ts` writes it into them.

const FLAVOURS = {
  YUMVIA: {
    id: 'com.yumvia.app',
    scheme: 'yumvia',
    hosts: [
      'yumvia.test',
      ...['uk', 'ie', 'au', 'nz', 'us'].map((country) => `yumvia.${country}.test`),
      'pay.yumvia.test',
      'yumvia.unilink.test',
    ],
  },
  FRANCHISE: {
    id: 'com.yumvia.franchise',
    scheme: 'yumvia-franchise',
    hosts: [],
  },
  CUSTOMER: { id: 'com.yumvia.takeaway', scheme: 'yumvia-takeaway', hosts: [] },
};

const HOST = /^([a-z0-9-]+\.)+[a-z0-9-]+$/;
const SCHEME = /^[a-z][a-z0-9.+-]*$/;
const COLOR = /^#[0-9a-f]{6}$/i;
/** Google's store takes no higher one. */
const HIGHEST_BUILD = 2_100_000_000;

/**
 * The return type never lets TypeScript treat a value as checked after the call, as with the
 * certificate in updatesOf.
 */
function refuse(name: string, value: string, wanted: string): never {
  throw new Error(`Setting ${name} has "${value}"; wanted: ${wanted}`);
}

type Keys = Pick<BuildKeys, 'APP_TYPE'> & Partial<BuildKeys>;

function linkHostsOf({ APP_TYPE, FRANCHISE_HOST }: Keys, { NATIVE_LINK_HOSTS }: Environment) {
  const own: string | undefined = APP_TYPE === 'FRANCHISE' ? FRANCHISE_HOST : undefined;
  // An empty NATIVE_LINK_HOSTS counts as unset. "a.com, b.com" gives two hosts, as the blanks are
  // trimmed.
  const given = (NATIVE_LINK_HOSTS || own)?.split(',').map((host) => host.trim());
  const wrong = given?.find((host) => !HOST.test(host));
  // Compared with undefined because a trailing comma leaves an empty host, which is wrong but
  // falsy.
  if (wrong !== undefined) refuse('NATIVE_LINK_HOSTS', wrong, 'hosts, as example.com');
  return given ?? FLAVOURS[APP_TYPE].hosts;
}

/** Without an address the app takes no updates; with one, only those that the deployment signed. */
function updatesOf({ NATIVE_UPDATE_URL: url, NATIVE_UPDATE_CERTIFICATE }: Environment) {
  // The app asks by itself, when it knows the country's rules.
  const checkAutomatically = 'NEVER';
  if (!url) return { enabled: false, checkAutomatically } as const;
  if (!url.startsWith('https://')) refuse('NATIVE_UPDATE_URL', url, 'an https address');
  if (!NATIVE_UPDATE_CERTIFICATE)
    refuse('NATIVE_UPDATE_CERTIFICATE', '', 'the file by which updates are checked');
  return {
    url,
    checkAutomatically,
    codeSigningCertificate: NATIVE_UPDATE_CERTIFICATE,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  } as const;
}

function buildNumberOf({ BUILD_NUMBER = '1' }: Keys) {
  // The pattern refuses "0", "012" and "1e3", though Number would read them all; the limit is then
  // compared as a number.
  const isNumber = /^[1-9]\d*$/.test(BUILD_NUMBER) && Number(BUILD_NUMBER) <= HIGHEST_BUILD;
  if (!isNumber) refuse('EXPO_PUBLIC_BUILD_NUMBER', BUILD_NUMBER, 'a whole number, as 12');
  return BUILD_NUMBER;
}

function colorOf({ PRIMARY_APP_COLOR: color }: Keys) {
  // An unset or empty colour passes unchecked and is returned as it is.
  if (color && !COLOR.test(color))
    refuse('EXPO_PUBLIC_PRIMARY_APP_COLOR', color, 'six hex digits, as "#ED515B"');
  return color;
}

/** The settings of one phone build, or an error that names the wrong one. */
export function readNativeSettings(keys: Keys, environment: Environment) {
  const flavour = FLAVOURS[keys.APP_TYPE];
  const scheme = environment.NATIVE_SCHEME || flavour.scheme;
  if (!SCHEME.test(scheme)) refuse('NATIVE_SCHEME', scheme, 'a word, as yumvia');
  // Empty counts as false, but any other spelling, such as "TRUE" or "1", is refused rather than
  // read as false.
  const mandatory = environment.NATIVE_UPDATE_MANDATORY || 'false';
  if (!['true', 'false'].includes(mandatory))
    refuse('NATIVE_UPDATE_MANDATORY', mandatory, 'true or false');
  return {
    id: environment.NATIVE_APP_ID || flavour.id,
    scheme,
    buildNumber: buildNumberOf(keys),
    color: colorOf(keys),
    appleTeam: environment.NATIVE_APPLE_TEAM || undefined,
    linkHosts: linkHostsOf(keys, environment),
    pushServicesFile: environment.NATIVE_PUSH_SERVICES_FILE || undefined,
    mapsKey: environment.NATIVE_MAPS_KEY || undefined,
    applePayMerchants:
      environment.NATIVE_APPLE_PAY_MERCHANTS?.split(',').map((id) => id.trim()) ?? [],
    updates: updatesOf(environment),
    isUpdateMandatory: mandatory === 'true',
  };
}
