import { buildKeys } from '#/platform/build/buildKeys';
import { settings } from '#/platform/build/settings';
import { APP_TYPE_CONSTANTS } from '../Constants/AppConstants';

export const ENV_TYPE = { LIVE: 'LIVE', QA: 'QA' } as const;
export type EnvType = keyof typeof ENV_TYPE;
export const BASE_ENV_TYPE = ENV_TYPE.LIVE;

export const WEB_HOST = settings('webHosts', {
  /** A test host of a customer site. */
  CUSTOMER_WEB_SIT: 'sit-customer-site.test',
  /** The marketplace's test site; its first label names the product. */
  YV_UK_SIT: 'sit-yumvia-uk.test',
  YUMVIA_LIVE: 'yumvia.test',
  YUMVIA_QA: 'qa-yumvia.test',
  MUNCHARA_LIVE: 'munchara.test',
  MUNCHARA_QA: 'qa-munchara.test',
  TARNBY_LIVE: 'tarnby.test',
  TARNBY_QA: 'qa-tarnby.test',
  PAY_LIVE: 'pay.yumvia.test',
  PAY_SIT: 'sit-pay.yumvia.test',
  /** Universal links of the attribution service. */
  UNILINK: 'yumvia.unilink.test',
  FOR_BUSINESS: 'business.yumvia.test',
  /** Second-level labels of the ".com" domains on which test sites run. */
  TEST_DOMAINS: ['yumvia-sit', 'yumvia-dev', 'yumvia-qa'] as readonly string[],
  /** What the first label of the product's own sites contains. */
  PRODUCT_WORDS: ['yumvia', 'yum-via'] as readonly string[],
});

const apiOf = (environment: string) => `https://api-${environment}.yumvia.test`;

/** Base addresses of the API's environments. */
export const URL = {
  ...settings('apiAddresses', {
    LIVE: 'https://api.yumvia.test',
    LIVE_ONLINE: apiOf('online'),
    QA: apiOf('qa'),
    API_SIT_URL: apiOf('sit'),
    API_SIT_STAGE_URL: apiOf('sit-stage'),
    PRE_PROD_ONLINE: apiOf('preprod'),
    PRE_PROD_NOCG_ONLINE: apiOf('preprod-nocg'),
    YUMVIA_SIT_URL: apiOf('yumvia-sit'),
    YV_API: apiOf('yv'),
    CUSTOMER_APP: apiOf('customer-app'),
    API_DEV: apiOf('dev'),
    DEVELOPMENT: apiOf('development'),
    PRE_PROD: apiOf('preprod-base'),
    ALPHA: apiOf('alpha'),
    BETA: apiOf('beta'),
    GAMMA: apiOf('gamma'),
    AUS: apiOf('aus'),
    UTC: apiOf('utc'),
    OPTOMANY: apiOf('optomany'),
    MUNCHARA: apiOf('munchara'),
    MUNCHARA1: apiOf('munchara1'),
    MUNCHARA2: apiOf('munchara2'),
    MUNCHARA3: apiOf('munchara3'),
    MUNCHARA4: apiOf('munchara4'),
    MUNCHARA5: apiOf('munchara5'),
    MUNCHARA_PRE_PROD: apiOf('munchara-preprod'),
    CLIENT_PROJECT: apiOf('client-project'),
  }),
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
export const S3_PUBLIC_URL = settings('fileStore', {
  LIVE: 'https://files.yumvia.test',
  SIT: 'https://files-sit.yumvia.test',
});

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
