import { BRANDS } from '../../src/K3VBaseModule/Images/Logo/brands.ts';
import type { BuildKeys } from '../../src/platform/build/buildKeyTable.ts';
import { readBuildKeys } from '../../src/platform/build/buildKeyTable.ts';
import { appVersionOf, keysIn } from '../../src/platform/build/pageKeys.ts';
import { readSettings } from '../../src/platform/build/readSettings.ts';
import { countryOf } from '../data/countries.ts';
import { STAFF_DOMAIN } from '../data/people.ts';
import { siteOf } from '../data/sites.ts';
import type { Settings } from '../settings.ts';

/** The flavours as the local hosts serve them. */
export const FLAVOURS = {
  market: {
    APP_TYPE: 'YUMVIA',
    APP_NAME: 'Yumvia',
    FRANCHISE_ID: '2461',
    LOCAL_HOST: 'sit-yumvia.test',
  },
  franchise: {
    APP_TYPE: 'FRANCHISE',
    APP_NAME: 'Munchara',
    FRANCHISE_ID: '19',
    FRANCHISE_HOST: 'munchara.test',
    PRIMARY_APP_COLOR: BRANDS.FRANCHISE.color,
    SECONDARY_COLOR: BRANDS.FRANCHISE.color,
    LOCAL_HOST: 'sit-munchara.test',
  },
  customer: {
    APP_TYPE: 'CUSTOMER',
    APP_NAME: 'Tavola',
    STORE_ID: '817431',
    PRIMARY_APP_COLOR: BRANDS.CUSTOMER.color,
    SECONDARY_COLOR: BRANDS.CUSTOMER.color,
    LOCAL_HOST: 'sit-tavola.test',
  },
} as const satisfies Record<string, Partial<BuildKeys>>;

/** Behind the chain's first question lies what it cooks. */
const OWN_LINKS: Partial<Record<string, object>> = {
  franchise: { locationBanner: 'https://static.yumvia.test/compressed_images/burger-banner.jpg' },
};

/** The last word of an app's host, and the platform word that it stands for. */
export const KINDS = { phone: 'android', iphone: 'ios', site: 'web' } as const;

export type Flavour = keyof typeof FLAVOURS;
export type Kind = keyof typeof KINDS;
export type AppName = `${Flavour}-${Kind}`;

export const APP_NAMES = Object.keys(FLAVOURS).flatMap((flavour) =>
  Object.keys(KINDS).map((kind) => `${flavour}-${kind}` as AppName),
);

export function describeApp(name: AppName) {
  const [flavour, kind] = name.split('-') as [Flavour, Kind];
  return { flavour, platformWord: KINDS[kind] };
}

/** The host of the UI kit's components. */
export const GALLERY = 'gallery';

/** The build keys that go with a page; none for the start page's address. */
export function buildKeysOf({ host, origin }: URL, settings: Settings): BuildKeys | undefined {
  const wanted = host.split('.')[0];
  const isGallery = wanted === GALLERY;
  const name = isGallery ? 'market-phone' : APP_NAMES.find((app) => app === wanted);
  if (!name) return undefined;

  const { flavour, platformWord } = describeApp(name);
  // As its owner would name them: what the back end is going to say.
  const { country, language } = settings.country(
    siteOf(FLAVOURS[flavour].LOCAL_HOST)?.country ?? countryOf(1),
  );
  return readBuildKeys({
    ...keysIn(process.env),
    ...FLAVOURS[flavour],
    DEFAULT_REGION: country.iso,
    DEFAULT_LOCALE: language.default.code,
    PLATFORM_WORD: platformWord,
    APP_VERSION: appVersionOf(process.env),
    ROOT: isGallery ? 'gallery' : 'app',
    LOCAL_SERVICE: origin,
    SETTINGS: JSON.stringify({
      accounts: { staffEmailDomains: [STAFF_DOMAIN] },
      links: OWN_LINKS[flavour],
    }),
  });
}

/** Refuses a name that no build key or setting has, and a word that its key doesn't allow. */
export function checkEnvironment(environment: NodeJS.ProcessEnv = process.env) {
  const keys = readBuildKeys({ APP_TYPE: 'YUMVIA', PLATFORM_WORD: 'web', ...keysIn(environment) });
  readSettings(keys.SETTINGS);
}
