/*
 * Describes the home module's requests as plain objects; nothing is sent from here. The workers
 * pass these functions to apiCall, which gets the method, the address and the flags for
 * authorization from the result. The type argument of ApiRequest names the shape expected back,
 * without checking it at run time.
 */
import { APP, apiUrl, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import { BASE_PRODUCT_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type {
  LooseNumber,
  Missing,
  ServerRecord,
  Text,
} from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getFooterUsefulLinksUrl } from '#/K3VBaseModule/Utils/Platform';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import type { FooterLinks, FoundPlaces, RecentOrders, WeekSavings } from './YumviaHomeModels';

const { platform_id, product_id } = BASE_PRODUCT_CONFIG;

/**
 * Shared by the two requests that concern the signed-in customer's own history; the others set
 * isAuthRequired to false themselves.
 */
const OF_ACCOUNT = { isAuthRequired: true, excludeStoreId: true };

interface PlaceText {
  readonly text: string;
  readonly sessiontoken?: Text;
  readonly deviceId?: Text;
}

export const HomeNetwork = {
  /** Of all takeaways, or of one. */
  getRecentOrders: ({
    storeID,
  }: {
    /**
     * Zero, an empty string and a missing id all count as no takeaway: config is then undefined
     * and no store header is set. An id of 12 gives the header store: 12.
     */
    readonly storeID: LooseNumber | Missing;
  }): ApiRequest<RecentOrders> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/menu/recent/order', {
      canceled_orders: true,
      includes: 'review',
      ...APP,
    }),
    config: storeID ? { headers: { store: storeID } } : undefined,
    ...OF_ACCOUNT,
  }),

  getRecentTakeawayCall: (): ApiRequest<ServerRecord> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/recent/takeaway', APP),
    ...OF_ACCOUNT,
  }),

  /** What all customers together saved last week. */
  getYumviaTotalSavingsCall: (): ApiRequest<WeekSavings> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/yumvia/last_week_savings', { ...OPEN_TOKEN, ...APP }),
    isAuthRequired: false,
  }),

  getFooterUsefulLinksCall: (): ApiRequest<FooterLinks> => ({
    method: NETWORK_METHOD.GET,
    url: getFooterUsefulLinksUrl(),
    isAuthRequired: false,
    isAccessTokenRequired: false,
  }),

  fuzzySearchAutoComplete: ({
    text,
    sessiontoken,
    deviceId,
  }: PlaceText): ApiRequest<FoundPlaces> => {
    // Built once and spread into both the query and the body, so the two carry the same token.
    // Calling randomSessionToken separately for each could make them differ.
    const session = {
      sessiontoken: isValidString(sessiontoken) ? sessiontoken : randomSessionToken(),
    };
    const device = { platform_id, product_id, uuid: deviceId };
    return {
      method: NETWORK_METHOD.POST,
      url: apiUrl('/franchise/autocomplete', { ...OPEN_TOKEN, ...APP, ...session, ...device }),
      data: { search: text, ...session },
      isAuthRequired: false,
    };
  },
};
