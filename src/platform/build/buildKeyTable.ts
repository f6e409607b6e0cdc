/**
 * What is fixed when the app is built; in a browser, when the page is served.
 * One row a key: its text in the environment, and the words it may have if only some are allowed.
 * The bundler replaces each name only where it is written out in full.
 */
const TABLE = {
  APP_TYPE: {
    text: process.env.EXPO_PUBLIC_APP_TYPE,
    allowed: ['YUMVIA', 'FRANCHISE', 'CUSTOMER'],
  },
  PLATFORM_WORD: {
    text: process.env.EXPO_PUBLIC_PLATFORM_WORD,
    allowed: ['android', 'ios', 'web'],
  },
  /** The name under the app's icon; phones know it themselves. An owner's app has to have one. */
  APP_NAME: { text: process.env.EXPO_PUBLIC_APP_NAME || 'Yumvia' },
  /** As "11.21.0"; an installed app knows it, a page is told. */
  APP_VERSION: { text: process.env.EXPO_PUBLIC_APP_VERSION },
  /** Grows with every release. */
  BUILD_NUMBER: { text: process.env.EXPO_PUBLIC_BUILD_NUMBER ?? '1' },
  STORE_ID: { text: process.env.EXPO_PUBLIC_STORE_ID },
  FRANCHISE_ID: { text: process.env.EXPO_PUBLIC_FRANCHISE_ID },
  FRANCHISE_HOST: { text: process.env.EXPO_PUBLIC_FRANCHISE_HOST },
  PRODUCT_ID: { text: process.env.EXPO_PUBLIC_PRODUCT_ID ?? '1' },
  GDPR_PLATFORM_ID: { text: process.env.EXPO_PUBLIC_GDPR_PLATFORM_ID ?? '1' },
  /** The app's country and language until the back end names them. */
  DEFAULT_REGION: { text: process.env.EXPO_PUBLIC_DEFAULT_REGION ?? 'GB' },
  DEFAULT_LOCALE: { text: process.env.EXPO_PUBLIC_DEFAULT_LOCALE ?? 'en-gb' },
  /** Hex texts, as "#ED515B". */
  PRIMARY_APP_COLOR: { text: process.env.EXPO_PUBLIC_PRIMARY_APP_COLOR },
  SECONDARY_COLOR: { text: process.env.EXPO_PUBLIC_SECONDARY_COLOR },
  POWERED_BY_BRANDING: { text: process.env.EXPO_PUBLIC_POWERED_BY_BRANDING },
  ANDROID_PLAY_STORE_URL: { text: process.env.EXPO_PUBLIC_ANDROID_PLAY_STORE_URL },
  IOS_APP_STORE_URL: { text: process.env.EXPO_PUBLIC_IOS_APP_STORE_URL },
  ANDROID_BETA_LINK: { text: process.env.EXPO_PUBLIC_ANDROID_BETA_LINK },
  IOS_BETA_LINK: { text: process.env.EXPO_PUBLIC_IOS_BETA_LINK },
  YUMVIA_APP_TRUST_PILOT_URL_UK: { text: process.env.EXPO_PUBLIC_YUMVIA_APP_TRUST_PILOT_URL_UK },
  /** The web client id of social sign-in. */
  WEBCLIENT_ID: { text: process.env.EXPO_PUBLIC_WEBCLIENT_ID },
  /** The iPhone app's own client id at Google. */
  IOS_CLIENT_ID: { text: process.env.EXPO_PUBLIC_IOS_CLIENT_ID },
  /** JSON: addresses, accounts and keys of this deployment in place of those of `builtInSettings.ts`. */
  SETTINGS: { text: process.env.EXPO_PUBLIC_SETTINGS },

  /** What the page shows: the app, or each component of its UI kit. */
  ROOT: { text: process.env.EXPO_PUBLIC_ROOT ?? 'app', allowed: ['app', 'gallery'] },

  /** Only on a local run: where the local back end answers, as "http://HOST:PORT". */
  LOCAL_SERVICE: { text: process.env.EXPO_PUBLIC_LOCAL_SERVICE },
  /** Only on a local run: the web host that a page on "localhost" stands for. */
  LOCAL_HOST: { text: process.env.EXPO_PUBLIC_LOCAL_HOST },
} as const;

type Table = typeof TABLE;
export type BuildKey = keyof Table;
export type BuildKeys = {
  readonly [Key in BuildKey]: Table[Key] extends { allowed: readonly (infer Word)[] }
    ? Word
    : Table[Key]['text'];
};

export const BUILD_KEY_NAMES = Object.keys(TABLE) as BuildKey[];

/** The keys of one build, or an error that names the wrong one; `given` goes before the environment. */
export function readBuildKeys(given: Partial<Record<string, unknown>> = {}): BuildKeys {
  const rows = Object.entries<{ text: string | undefined; allowed?: readonly string[] }>(TABLE);
  const keys = rows.map(([key, { text, allowed }]) => {
    const value = typeof given[key] === 'string' ? given[key] : text;
    if (allowed && !allowed.includes(value ?? '')) {
      const fault = value ? `is "${value}"` : 'is missing';
      throw new Error(`Build key ${key} ${fault}; allowed: ${allowed.join(', ')}`);
    }
    return [key, value || undefined];
  });
  return Object.fromEntries(keys);
}
