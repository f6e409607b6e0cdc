/*
 * Describes the requests for takeaway lists, favourites, recommendations and index pages, without
 * sending any of them. Each function returns a plain `ApiRequest`, whose type parameter tells the
 * caller what shape of answer to expect. The list searches share one builder and differ in their
 * URL alone, and the static index files share another that takes the host of the country's site.
 */
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { getTARecommendationURL } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { RECOMMENDATION_CONSTANTS, WEB_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import { APP, apiUrl, appNamed, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type {
  ListAnswer,
  LooseNumber,
  Outcome,
  ServerRecord,
} from '#/K3VBaseModule/Network/ServerModels';
import { getSlashAPI, isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { PassedOn } from '#/platform/build/passedOn';
import type {
  AssociatedStoresAnswer,
  FavouriteIds,
  LocationsAnswer,
  RecommendationAnswer,
  TakeawaySearchResponse,
  TrackingAnswer,
  WishList,
} from './TakeawayListModels';

/**
 * The query shared by the calls that go out under the app name FRANCHISE; other calls here send
 * `APP` instead.
 */
const AS_FRANCHISE = { ...OPEN_TOKEN, ...appNamed('FRANCHISE') };

/**
 * Taken from the getter's own signature, so the two cannot drift apart.
 */
type Environment = Parameters<typeof getTARecommendationURL>[0];

/**
 * On the web the address is built from `getSlashAPI()` and `configType` has no effect; elsewhere
 * `configType` alone decides it.
 */
const getTAURLFromConstant = (configType: Environment): string =>
  isWeb()
    ? getSlashAPI() + RECOMMENDATION_CONSTANTS.TA_RECOMMENDATION
    : getTARecommendationURL(configType);

/**
 * Expects a finished URL, query included, because nothing is added to it here. Sign-in is not
 * required, so a visitor without an account can search too.
 */
const takeawayList = (url: string): ApiRequest<TakeawaySearchResponse> => ({
  method: NETWORK_METHOD.GET,
  url,
  config: { isLarge: true },
  isAuthRequired: false,
  excludeStoreId: true,
});

/** `host` is that of the country's site, which a phone app asks too. */
const siteFile =
  <Answer>(path: Extract<PassedOn, `${string}.json`>) =>
  ({ host }: { readonly host: string }): ApiRequest<Answer> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl(`${WEB_CONSTANTS.PROTOCOL}${host}${path}`, AS_FRANCHISE),
  });

/** `searchUrl` is what `getSearchURL` gives: pairs that begin with "&", encoded already. */
export const FilterTakeawayNetwork = {
  // The order of the two `apiUrl` calls matters. The inner one starts the query with the token and
  // app name, so that `searchUrl`, which begins with "&", can be joined on as plain text; the
  // outer one then adds the brand to the result. A `brand_name` of null or "" becomes undefined,
  // so both mean that no brand was given.
  makePostGetTakeawayListCallInisFranchiseAppSearch: ({
    searchUrl,
    brand_name,
  }: {
    readonly searchUrl: string;
    readonly brand_name?: string | null;
  }) =>
    takeawayList(
      apiUrl(apiUrl('/franchise/v2/takeaway/list', AS_FRANCHISE) + searchUrl, {
        brand: brand_name || undefined,
      }),
    ),

  // `searchUrl` comes last here, so a single `apiUrl` call is enough to open the query before it.
  makeGetReorderTakeawayList: ({ searchUrl }: { readonly searchUrl: string }) =>
    takeawayList(
      apiUrl('/franchise/v2/takeaway/list/reorder', { ...OPEN_TOKEN, ...APP }) + searchUrl,
    ),

  makeGetAllTakeawayListForFranchise: () =>
    takeawayList(apiUrl('/franchise/v2/takeaway/list/all', AS_FRANCHISE)),

  // The wanted state is sent as a value, not as a toggle, so repeating the request asks for the
  // same result. The body takes a list of stores, hence the array around the single `storeId`.
  makePostFavouriteTakeawayCall: ({
    favourite,
    storeId,
  }: {
    readonly favourite: string;
    readonly storeId: LooseNumber;
  }): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.PUT,
    url: apiUrl('/consumer/stores/favourites', { api_token: AppConfig.API_TOKEN, ...APP }),
    data: { favourite, store_id: [storeId] },
    isAuthRequired: true,
    excludeStoreId: true,
  }),

  // Its answer holds no more than the ids of the stores; the full records for showing them come
  // from `makeGetFavouriteTakeawayListCall`.
  makeGetFavouriteTakeawayCall: (): ApiRequest<FavouriteIds> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/stores/favourites', APP),
    isAuthRequired: true,
    excludeStoreId: true,
  }),

  makeGetFavouriteTakeawayListCall: (): ApiRequest<WishList> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/wishlist', APP),
    isAuthRequired: true,
    excludeStoreId: true,
  }),

  /** The takeaways that know the customer. */
  makeAssociateTakeawayCall: (): ApiRequest<AssociatedStoresAnswer> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('consumer/stores/list', APP),
    isPersonal: true,
  }),

  // `postCode` travels as `postcode`, in the query beside `customer_id`.
  getTakeawayRecommendation: ({
    postCode,
    customer_id,
    configType,
  }: {
    readonly postCode: string;
    readonly customer_id: LooseNumber;
    readonly configType: Environment;
  }): ApiRequest<RecommendationAnswer> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl(getTAURLFromConstant(configType), { postcode: postCode, customer_id }),
    isPersonal: true,
  }),

  /** The towns that serve a cuisine. */
  getCuisinesList: ({
    cuisine,
  }: {
    readonly cuisine: string;
  }): ApiRequest<ListAnswer<unknown>> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/yumvia/cuisine/filter', AS_FRANCHISE),
    data: { cuisine },
  }),

  getAllCuisinesList: siteFile<ListAnswer<unknown>>('/viewCuisines.json'),

  getAllLocationList: siteFile<LocationsAnswer>('/location.json'),

  /** Counts how a visitor came to a takeaway. */
  makeLiveTrackingCall: (body: ServerRecord): ApiRequest<TrackingAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/list_takeaway_tracking', { ...OPEN_TOKEN, ...APP }),
    data: { ...body },
  }),
};
