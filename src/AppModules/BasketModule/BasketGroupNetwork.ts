/*
 * Describes the requests that create a group order, read its status and change it; sending them is
 * left to the caller. The host comes from the environment passed in, and the store travels as a
 * header rather than in the address or the body. Reading and updating share one address and differ
 * in method, body and authorization.
 */
import { getPassport } from '#/K3VBaseModule/Config/Configuration';
import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import { getGroupOrderHost } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';
import { deviceInformation } from '#/K3VBaseModule/Utils/DeviceInfo';
import type { CreatedBasket, GroupOrderRecord } from './BasketModels';

/**
 * What names an existing group in a request. The groupId is required because it fills the path;
 * the store may be missing.
 */
interface Group {
  readonly groupId: LooseNumber;
  readonly storeID?: LooseNumber | null;
  readonly environment?: EnvConfigData;
}

const addressOf = ({ groupId, environment }: Group) =>
  getGroupOrderHost(environment) + apiUrl('/cart/group/{groupId}', { groupId });

export const groupOrderRequests = {
  // APP is spread first and the device information last, so on a shared key the named fields win
  // over APP, and the device information wins over both.
  makeCreateGroupCall: ({
    storeID,
    orderType,
    url,
    name,
    environment,
  }: {
    readonly storeID?: LooseNumber | null;
    readonly orderType?: string | null;
    /** The menu's address, to which the group's link leads. */
    readonly url?: string;
    readonly name: string;
    readonly environment?: EnvConfigData;
  }): ApiRequest<GroupOrderRecord & CreatedBasket> => ({
    method: NETWORK_METHOD.POST,
    url: `${getGroupOrderHost(environment)}/cart/group`,
    data: {
      ...APP,
      online_offline: 'online',
      service_type: orderType,
      longUrl: url,
      name,
      ...deviceInformation,
    },
    config: { headers: { store: storeID } },
    isAuthRequired: false,
    isPersonal: true,
  }),

  makeGetGroupOrderStatus: (group: Group): ApiRequest<{ readonly data?: GroupOrderRecord }> => ({
    method: NETWORK_METHOD.GET,
    url: addressOf(group),
    config: { headers: { store: group.storeID } },
    isAuthRequired: false,
  }),

  // With an authorization given, the request carries its own Authorization and passport headers
  // and asks for no access token. With null, undefined or an empty text neither header is added
  // and the access token is required. The rest parameter keeps status and authorization out of the
  // group that builds the address.
  makeUpdateGroupOrderStatus: ({
    status,
    authorization,
    ...group
  }: Group & {
    readonly status: string;
    /** Of a session that the app no longer holds. */
    readonly authorization?: string | null;
  }): ApiRequest<Outcome & CreatedBasket & { readonly userId?: LooseNumber }> => ({
    method: NETWORK_METHOD.PUT,
    url: addressOf(group),
    data: { status },
    config: {
      headers: {
        store: group.storeID,
        ...(authorization && { Authorization: authorization, passport: getPassport() }),
      },
    },
    isAuthRequired: false,
    isAccessTokenRequired: !authorization,
  }),
};
