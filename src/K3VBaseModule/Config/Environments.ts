import { buildKeys } from '#/platform/build/buildKeys';
import { settings } from '#/platform/build/settings';
import { APP_TYPE_CONSTANTS } from '../Constants/AppConstants';

export const ENV_TYPE = { LIVE: 'LIVE', QA: 'QA' } as const;
export type EnvType = keyof typeof ENV_TYPE;
export const BASE_ENV_TYPE = ENV_TYPE.LIVE;

export const WEB_HOST = settings.webHosts;

/** Base addresses of the API's environments. */
export const URL = {
  ...settings.apiAddresses,
  /** Not an API: the web host that a page on "localhost" stands for. */
  LOCAL_HOST:
    buildKeys.LOCAL_HOST ??
    (buildKeys.APP_TYPE === APP_TYPE_CONSTANTS.CUSTOMER
      ? WEB_HOST.CUSTOMER_WEB_SIT
      : WEB_HOST.YV_UK_SIT),
};

export const BASE_URL = URL.LIVE;

export const LOWER_ENV_SUB_DOMAINS = ['qa', 'dev', 'sit'] as const;
export const LOWER_ENV_DOMAIN: readonly string[] = [...WEB_HOST.TEST_DOMAINS, 'localhost'];
export const LOWER_PREPROD_DOMAINS: readonly string[] = ['preprod'];
export const YUMVIA_DOMAINS = WEB_HOST.PRODUCT_WORDS;

/** The public file store: slot files, and the sites' configuration and style sheets. */
export const S3_PUBLIC_URL = settings.fileStore;

/** Environment word in capitals to its folder on the file store. */
export const S3_ENV_PATH: Readonly<Record<string, string>> & { readonly LIVE: string } = {
  LIVE: 'production',
  SIT: 'sit',
  QA: 'sit',
  DEV: 'sit',
  ...Object.fromEntries(LOWER_ENV_DOMAIN.map((label) => [label.toUpperCase(), 'sit'])),
};

export const YUMVIA_HOST_NAME = { LIVE: WEB_HOST.YUMVIA_LIVE, QA: WEB_HOST.YUMVIA_QA } as const;
export const YUMVIA_FRANCHISE_ID = { LIVE: '2461', QA: '2478' } as const;
export const DEFAULT_STORE_ID = { YUMVIA_LIVE: '794891', YUMVIA_SIT: '8050697' } as const;

/** Words by which a brand's app or host is recognised. */
export const FRANCHISE_NAME = { MN: 'munchara', TR: 'tarnby', PETALVEX: 'petalvex' } as const;
