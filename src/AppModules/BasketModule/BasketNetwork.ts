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
import { deviceInformation } from '#/K3VBaseModule/Utils/DeviceInfo';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import { groupOrderRequests } from './BasketGroupNetwork';
import type {
  AccountVerifyAnswer,
  BasketAddOn,
  BasketLine,
  BasketRecord,
  BasketUpdateAnswer,
  CouponAnswer,
  CreatedBasket,
  LoyaltyPoints,
  OrderChangeAnswer,
  PaymentProviderAnswer,
  TaggedItemsAnswer,
} from './BasketModels';
import { paymentRequests } from './BasketPaymentNetwork';
import type { BasketUpdateBody, GiftCardBlock } from './BasketUpdateModels';
import type { CustomField } from './CustomFieldModels';

const { GET, POST, PUT, DELETE } = NETWORK_METHOD;

type Id = LooseNumber | null | undefined;

/** Asks for the whole basket in the answer, priced for that way to pay. */
export type WholeBasket = Pick<BasketUpdateBody, 'basket' | 'payment_mode'>;

export interface NewLine {
  readonly cartID: LooseNumber;
  /** Of the menu item. */
  readonly id: LooseNumber;
  readonly basketStoreID?: Id;
  readonly quantity: LooseNumber;
  readonly sequence: LooseNumber;
  readonly addOns?: readonly BasketAddOn[] | null;
  readonly recommendation_id?: string;
  readonly recommendation_ref_id?: string;
  readonly comments?: string | null;
  readonly service_type?: string | null;
  readonly getBasket: WholeBasket;
  readonly is_selections?: boolean | null;
  readonly isFromUpsell?: boolean;
  readonly fromBasketRecommendation?: boolean;
  readonly upselling_reference_id?: Id;
  /** Of a guest in a group order. */
  readonly groupParticipantID?: Id;
  readonly item?: { readonly promotion?: unknown };
}

interface LineChange {
  readonly cartID: LooseNumber;
  /** Of the line. */
  readonly resourceID: LooseNumber;
  readonly basketStoreID?: Id;
  readonly quantity: LooseNumber;
  readonly getBasket: WholeBasket;
  readonly item?: { readonly promotion?: unknown; readonly comments?: string };
  readonly comments?: string | null;
  readonly isFromItemCommentsSubmit?: boolean;
  readonly fromBasketRecommendation?: boolean;
}

interface BasketUpdate {
  readonly cartID: LooseNumber;
  readonly basketStoreID?: Id;
  readonly data: BasketUpdateBody;
  readonly gift_card?: GiftCardBlock;
  /** Of the place search that found the address. */
  readonly sessiontoken?: string | null;
}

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

/** Add-ons and the lines of a deal change what the service has to work out. */
const hasDeal = ({ item, fromBasketRecommendation }: NewLine | LineChange) =>
  item?.promotion || fromBasketRecommendation ? true : undefined;

function noteOf({ comments, item, isFromItemCommentsSubmit }: LineChange) {
  const isChanged = isNonEmptyString(comments) && comments !== item?.comments;
  return isFromItemCommentsSubmit || isChanged ? { comments } : {};
}

const cartRequests = {
  makeCreateBasketCall: ({
    storeID,
    orderType,
    dine_user_id,
  }: {
    readonly storeID?: Id;
    readonly orderType?: string | null;
    readonly dine_user_id?: Id;
  }): ApiRequest<CreatedBasket> => ({
    method: POST,
    url: '/consumer/cart',
    data: {
      ...APP,
      online_offline: 'online',
      service_type: orderType,
      ...deviceInformation,
      ...(dine_user_id && { dine_user_id }),
    },
    config: { headers: { store: storeID } },
    isAuthRequired: false,
  }),

  makeAddOrRemoveItemToBasketCall: (line: NewLine): ApiRequest<BasketUpdateAnswer> => ({
    method: POST,
    url: apiUrl('/consumer/cart/{cartID}/item/{id}', { cartID: line.cartID, id: line.id, ...APP }),
    data: {
      quantity: String(line.quantity),
      sequence: String(line.sequence),
      addons: line.addOns ?? [],
      recommendation_id: line.recommendation_id,
      recommendation_ref_id: line.recommendation_ref_id,
      comments: line.comments,
      service_type: line.service_type,
      ...line.getBasket,
      is_selections: line.is_selections ?? false,
      ...(line.isFromUpsell && {
        upselling_reference_id: line.fromBasketRecommendation
          ? 'basket'
          : line.upselling_reference_id,
      }),
      ...(line.groupParticipantID && { guest_id: line.groupParticipantID }),
      isDealEnabled: hasDeal(line),
    },
    config: { headers: { store: line.basketStoreID } },
    isAuthRequired: false,
  }),

  updateQuantity: (change: LineChange): ApiRequest<BasketUpdateAnswer> => ({
    method: PUT,
    url: apiUrl('/consumer/cart/{cartID}/item/{resourceID}', {
      cartID: change.cartID,
      resourceID: change.resourceID,
      ...APP,
    }),
    data: {
      quantity: String(change.quantity),
      ...change.getBasket,
      ...noteOf(change),
      isDealEnabled: hasDeal(change),
    },
    config: { headers: { store: change.basketStoreID } },
    isAuthRequired: false,
  }),

  makeDeleteItem: ({
    cartID,
    id,
    storeID,
    getBasket,
  }: {
    readonly cartID: LooseNumber;
    /** Of the line. */
    readonly id: LooseNumber;
    readonly storeID?: Id;
    readonly getBasket: WholeBasket;
  }): ApiRequest<BasketUpdateAnswer> => ({
    method: DELETE,
    url: apiUrl('/consumer/cart/{cartID}/item/{id}', { cartID, id, ...APP }),
    config: { headers: { store: storeID }, data: getBasket },
    isAuthRequired: false,
  }),

  bulkRemoveItem: ({
    cartID,
    storeID,
    item_ids,
  }: {
    readonly cartID: LooseNumber;
    readonly storeID?: Id;
    /** Of the lines. */
    readonly item_ids: readonly BasketLine['id'][];
  }): ApiRequest<BasketUpdateAnswer> => ({
    method: DELETE,
    url: apiUrl('/consumer/cart/{cartID}/bulk/item', { cartID, basket: true, ...APP }),
    config: { headers: { store: storeID }, data: { item_ids } },
    isAuthRequired: false,
  }),

  makeViewBasketCall: ({
    cartID,
    isDealEnabled,
  }: {
    readonly cartID: LooseNumber;
    readonly isDealEnabled?: boolean;
  }): ApiRequest<BasketRecord> => ({
    method: GET,
    url: apiUrl('/consumer/cart/{cartID}/view', {
      cartID,
      ...APP,
      isDealEnabled: isDealEnabled || undefined,
    }),
    isAuthRequired: false,
  }),

  makeUpdateBasketCall: ({
    cartID,
    basketStoreID,
    data,
    gift_card,
    sessiontoken,
  }: BasketUpdate): ApiRequest<BasketUpdateAnswer> => ({
    method: PUT,
    url: apiUrl('/consumer/cart/{cartID}', { cartID, ...APP }),
    data: { sessiontoken: sessiontoken || randomSessionToken(), ...data, gift_card },
    config: { headers: { store: basketStoreID } },
    isAuthRequired: false,
  }),

  makeOrderChange: ({
    cartID,
    serviceType,
    is_selections = false,
  }: {
    readonly cartID: LooseNumber;
    readonly serviceType?: string | null;
    readonly is_selections?: boolean;
  }): ApiRequest<OrderChangeAnswer> => ({
    method: POST,
    url: apiUrl('consumer/order/change/{cartID}', { cartID }),
    data: { ...APP, service_type: serviceType, is_selections, ...deviceInformation },
    isAuthRequired: false,
  }),

  makeValidateTaggedItem: ({
    cartId,
  }: {
    readonly cartId: LooseNumber;
  }): ApiRequest<TaggedItemsAnswer> => ({
    method: POST,
    url: apiUrl('consumer/item/tag/order/{cartId}', { cartId, ...APP }),
  }),
};

const couponRequests = {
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

  makeRedeemCall: ({
    cartID,
    canRedeem,
    payment_mode,
  }: {
    readonly cartID: LooseNumber;
    readonly canRedeem?: boolean;
    readonly payment_mode: WholeBasket['payment_mode'];
  }): ApiRequest<BasketUpdateAnswer> => ({
    method: PUT,
    url: apiUrl('/consumer/cart/{cartID}', { cartID }),
    data: { ...APP, redeem: canRedeem ? '1' : '0', payment_mode, basket: true },
    isAuthRequired: false,
  }),

  makeLookupLoyaltyPointsCall: (): ApiRequest<LoyaltyPoints> => ({
    method: POST,
    url: apiUrl('/consumer/lookup/loyalty_points', APP),
    isAuthRequired: true,
    ignoreLog: true,
  }),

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
  makePaymentProviderLookupCall: ({
    storeID,
  }: {
    readonly storeID?: Id;
  }): ApiRequest<PaymentProviderAnswer> => ({
    method: GET,
    url: apiUrl('consumer/wallet/provider', { ...APP, v2_enabled: true }),
    config: { headers: { store: storeID } },
  }),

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

export const BasketNetwork = {
  ...cartRequests,
  ...couponRequests,
  ...storeRequests,
  ...groupOrderRequests,
  ...paymentRequests,
};
