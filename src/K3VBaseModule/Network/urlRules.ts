import { settings } from '#/platform/build/settings';
import { BASE_PRODUCT_CONFIG } from './NetworkConstants';
import type { ApiRequest } from './NetworkModels';

/** Hosts of plain files: they know no takeaway, country or language. */
const FILE_HOSTS = settings.staticFiles;

const PRODUCT_PATH = `lookup/product/${BASE_PRODUCT_CONFIG.product_id}`;

const WITHOUT_STORE = [
  FILE_HOSTS.APP,
  FILE_HOSTS.REGION,
  FILE_HOSTS.STAGING,
  'location/initial',
  'franchise/v2/takeaway/list',
  'lang/',
  'order/detail',
  'loyalty_transactions',
  'loyalty_points_new/lookup',
];

const WITHOUT_STORE_OUTSIDE_CUSTOMER_APP = [
  'location/initial',
  'consumer/lookup/consent',
  'consumer/user/consent/bulk',
  'consumer/user/lookup/coupon',
  'consumer/account/otp',
  'consumer/profile',
  'consumer/social/login',
  'consumer/stores/favourites',
  'consumer/wishlist',
  'consumer/menu/recent/order',
  'yumvia/takeaway/list',
  'consumer/customer_device_registration',
  'consumer/orders/total_savings',
  'consumer/recent/takeaway',
  '/consumer/customer_notify_log',
  'consumer/lookup/promotion',
  'lang/',
  'location/autocomplete',
  `${PRODUCT_PATH}/platform/`,
  `${PRODUCT_PATH}/policy`,
  'location/lookup',
  'order/detail',
  '/consumer/v2/register',
  '/consumer/v3/register',
];

const WITHOUT_STORE_IN_CUSTOMER_APP = [
  FILE_HOSTS.PUBLIC,
  FILE_HOSTS.STAGING,
  'lang/',
  'api/list_takeaway_tracking',
];

const WITHOUT_LOCALE = [FILE_HOSTS.APP, FILE_HOSTS.STAGING, FILE_HOSTS.PUBLIC, 'lang/'];

const WITH_STORE_ON_CUSTOMER_SITE = [
  '/consumer/takeaway/rating',
  '/consumer/store/lookup/preorderdate',
  '/consumer/preorderevent',
  '/cart/group',
];

const EVENT_ORDER_URLS = [
  '/confirm',
  '/optomany/order',
  '/wallet/order',
  'checkout/order',
  '/consumer/v1/cart/',
];
const GROUP_ORDER_URLS = [...EVENT_ORDER_URLS, '/item/', '/consumer/cart/'];

/** An unset host is an empty text, which every address contains: it must match none. */
const containsAny = (url: string, fragments: readonly string[]) =>
  fragments.some((fragment) => fragment !== '' && url.includes(fragment));

export const isInFileStore = (url: string) =>
  Object.values(settings.fileStore).some((store) => url.startsWith(`${store}/`));

export const isViewOrderListCall = ({ method, url }: ApiRequest) =>
  method === 'GET' && containsAny(url, ['/consumer/orders?', '/receipt?']);

export const isDeleteCartApiCall = ({ method, url }: ApiRequest) =>
  method === 'DELETE' && url.includes('consumer/cart');

export const isLocaleNeededForManualSwitch = ({ url, params }: ApiRequest) =>
  url.includes('location/initial') && params?.isManualSwitch === true;

export const isLocaleNeeded = (request: ApiRequest) =>
  request.url.includes('location/initial')
    ? isLocaleNeededForManualSwitch(request)
    : request.isLocaleNeeded !== false;

// The names come from the back end's rules; each answers true when the header IS added.

export const excludeCommonStoreID = ({ url }: ApiRequest) => !containsAny(url, WITHOUT_STORE);

export const excludeYumviaStoreID = (request: ApiRequest) =>
  request.excludeStoreId !== true &&
  !containsAny(request.url, WITHOUT_STORE_OUTSIDE_CUSTOMER_APP) &&
  !isViewOrderListCall(request) &&
  !isDeleteCartApiCall(request) &&
  excludeCommonStoreID(request);

export const excludeCustomerAppStoreID = ({ url }: ApiRequest) =>
  !containsAny(url, WITHOUT_STORE_IN_CUSTOMER_APP);

export const excludeCommonLocale = (request: ApiRequest) =>
  !containsAny(request.url, WITHOUT_LOCALE) && isLocaleNeeded(request);

export const sendCustomerStoreID = ({ url }: ApiRequest) =>
  containsAny(url, WITH_STORE_ON_CUSTOMER_SITE);

export const isEventOrderFlowURLs = ({ url }: ApiRequest) => containsAny(url, EVENT_ORDER_URLS);
export const isGroupOrderFlowURLs = ({ url }: ApiRequest) => containsAny(url, GROUP_ORDER_URLS);
