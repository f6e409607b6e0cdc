/*
 * Describes the requests for coupons, loyalty points, account checks, payment providers and custom
 * checkout fields, and joins them with the cart, group and payment requests into one object. The
 * builders only turn their arguments into a method, an address, a body and flags; the caller sends
 * the result. Some addresses are paths alone, while loyalty transfers and custom fields put a host
 * from the given environment in front.
 */
import type { LoyaltyTransactionsPage } from '#/AppModules/ProfileModule/ProfileModels';
import { constructUrlForCustomFields } from '#/K3VBaseModule/Config/AppConfig';
import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import {
  getLoyaltyPointsVantorURL,
  getVantorConfigURL,
} from '#/K3VBaseModule/Config/EnvironmentGetters';
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Outcome, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { cartRequests, type WholeBasket } from './BasketCartNetwork';
import { groupOrderRequests } from './BasketGroupNetwork';
import type { BasketUpdateAnswer, CouponAnswer, LoyaltyPoints } from './BasketModels';
import type { AccountVerifyAnswer, PaymentProviderAnswer } from './BasketPaymentModels';
import { paymentRequests } from './BasketPaymentNetwork';
import type { GiftCardBlock } from './BasketUpdateModels';
import type { CustomField } from './CustomFieldModels';

const { GET, POST, PUT } = NETWORK_METHOD;

/**
 * For ids that may not be known yet. Builders that put an id in the path ask for a plain
 * LooseNumber instead, so that the compiler refuses a missing one.
 */
type Id = LooseNumber | null | undefined;

interface CouponLookup {
  readonly isLoggedInUser: boolean;
  readonly storeID?: Id;
  readonly coupon: string;
  readonly payment_mode?: string;
  readonly platform: string;
  readonly service_type?: string | null;
  readonly discount?: LooseNumber;
  readonly subTotal?: { readonly value?: LooseNumber };
  readonly host?: string;
}

const couponRequests = {
  // One flag picks both the address and the authorization, so a guest is never sent to the
  // consumer address. The total is the sub-total's value, and undefined when there is no
  // sub-total. The store goes in the header, from the look-up itself.
  makeLookupCouponCall: (lookup: CouponLookup): ApiRequest<CouponAnswer> => ({
    method: POST,
    url: lookup.isLoggedInUser ? '/consumer/user/lookup/coupon' : '/guest/lookup/coupon',
    data: {
      ...APP,
      coupon: lookup.coupon,
      payment_mode: lookup.payment_mode,
      platform: lookup.platform,
      service_type: lookup.service_type,
      discount: lookup.discount,
      total: lookup.subTotal?.value,
      host: lookup.host,
    },
    config: { headers: { store: lookup.storeID } },
    isAuthRequired: lookup.isLoggedInUser,
    excludeStoreId: true,
  }),

  // Turns redeeming on or off for a cart. The flag is sent as text, and an omitted canRedeem gives
  // "0", so leaving it out switches redeeming off rather than keeping the present choice.
  makeRedeemCall: ({
    cartID,
    canRedeem,
    payment_mode,
    gift_card,
  }: {
    readonly cartID: LooseNumber;
    readonly canRedeem?: boolean;
    readonly payment_mode: WholeBasket['payment_mode'];
    readonly gift_card: GiftCardBlock;
  }): ApiRequest<BasketUpdateAnswer> => ({
    method: PUT,
    url: apiUrl('/consumer/cart/{cartID}', { cartID }),
    data: { ...APP, redeem: canRedeem ? '1' : '0', payment_mode, basket: true, gift_card },
    isAuthRequired: false,
  }),

  // Though it is a POST, it has no body: APP is handed to apiUrl. The customer isn't named in the
  // arguments, hence the required authorization.
  makeLookupLoyaltyPointsCall: (): ApiRequest<LoyaltyPoints> => ({
    method: POST,
    url: apiUrl('/consumer/lookup/loyalty_points', APP),
    isAuthRequired: true,
    ignoreLog: true,
  }),

  // Both ids fill the path and are therefore required, while entityName and forceMigrateProfile
  // form the body. No authorization flag is set here, so the sender's default applies.
  makeLoyaltyMigration: ({
    storeId,
    customerId,
    entityName,
    forceMigrateProfile,
    environment,
  }: {
    readonly storeId: LooseNumber;
    readonly customerId: LooseNumber;
    readonly entityName?: string;
    readonly forceMigrateProfile: boolean;
    readonly environment?: EnvConfigData;
  }): ApiRequest<Outcome & { readonly data?: LoyaltyTransactionsPage }> => ({
    method: POST,
    url:
      getLoyaltyPointsVantorURL(environment) +
      apiUrl('/customer/{storeId}/customers/{customerId}/transfer', { storeId, customerId }),
    data: { entityName, forceMigrateProfile },
  }),

  makeLookupAccountVerify: ({
    phone,
  }: {
    readonly phone?: string | null;
  }): ApiRequest<AccountVerifyAnswer> => ({
    method: POST,
    url: '/consumer/lookup/account/verify',
    data: { ...APP, phone },
    isAuthRequired: true,
  }),
};

const storeRequests = {
  // The store is named by the header alone; the address carries only APP and v2_enabled.
  makePaymentProviderLookupCall: ({
    storeID,
  }: {
    readonly storeID?: Id;
  }): ApiRequest<PaymentProviderAnswer> => ({
    method: GET,
    url: apiUrl('consumer/wallet/provider', { ...APP, v2_enabled: true }),
    config: { headers: { store: storeID } },
  }),

  // The ids go through constructUrlForCustomFields, which supplies everything after the question
  // mark. Either list in the answer may be absent or null, so readers need a fallback for both.
  makeGetCustomFields: ({
    storeId,
    franchiseId,
    environment,
  }: {
    readonly storeId?: Id;
    readonly franchiseId?: Id;
    readonly environment?: EnvConfigData;
  }): ApiRequest<{
    readonly custom_fields?: readonly CustomField[] | null;
    readonly template_fields?: readonly CustomField[] | null;
  }> => ({
    method: GET,
    url: `${getVantorConfigURL(environment)}/checkout/consumer/custom-checkout?${constructUrlForCustomFields({ storeId, franchiseId })}`,
    isAuthRequired: false,
  }),

  // Renames the ids and the response to the snake case of the body. The response is typed as
  // unknown and passed on as it is, so its shape is up to the caller.
  makePostCustomFieldsCall: ({
    storeId,
    orderId,
    customerResponse,
    environment,
  }: {
    readonly storeId?: Id;
    readonly orderId?: Id;
    readonly customerResponse: unknown;
    readonly environment?: EnvConfigData;
  }): ApiRequest<ServerRecord> => ({
    method: POST,
    url: `${getVantorConfigURL(environment)}/checkout/consumer/custom-checkout/orders`,
    data: { store_id: storeId, order_id: orderId, customer_response: customerResponse },
    isAuthRequired: false,
  }),
};

/**
 * The groups are merged by spreading, so builder names must be unique across them: with a repeated
 * name the later group silently replaces the earlier, paymentRequests winning over the rest.
 */
export const BasketNetwork = {
  ...cartRequests,
  ...couponRequests,
  ...storeRequests,
  ...groupOrderRequests,
  ...paymentRequests,
};
