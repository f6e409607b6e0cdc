/*
 * Builds the requests for the service's cart and its lines; each builder only returns a
 * description of method, URL, body and config, and sends nothing itself. The cart has to be
 * created first, as every other builder here needs a cart id for its path. Mostly the ids and
 * `APP` go through `apiUrl`, while the store travels in a `store` header. The builders that add or
 * change a line share `hasDeal`, and spread `getBasket` into the body so that the answer can bring
 * the basket back.
 */
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { deviceInformation } from '#/K3VBaseModule/Utils/DeviceInfo';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import type {
  BasketAddOn,
  BasketLine,
  BasketRecord,
  BasketUpdateAnswer,
  CreatedBasket,
  OrderChangeAnswer,
} from './BasketModels';
import type { TaggedItemsAnswer } from './BasketPaymentModels';
import type { BasketUpdateBody, GiftCardBlock } from './BasketUpdateModels';

const { GET, POST, PUT, DELETE } = NETWORK_METHOD;

/**
 * An id that may be lacking. `dine_user_id` and `groupParticipantID` are sent only when truthy, so
 * 0 is left out just like null; store ids and `upselling_reference_id` are handed on unchecked.
 */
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
  /**
   * Opens the way for `upselling_reference_id`: without this flag the reference isn't sent, even
   * when it is set.
   */
  readonly isFromUpsell?: boolean;
  /**
   * Works in two places: it asks for deals even if the item has no promotion, and for an upsell it
   * puts 'basket' in the place of the caller's reference.
   */
  readonly fromBasketRecommendation?: boolean;
  readonly upselling_reference_id?: Id;
  /** Of a guest in a group order. */
  readonly groupParticipantID?: Id;
  /**
   * Only whether `promotion` is truthy counts, in `hasDeal`; its content isn't sent.
   */
  readonly item?: { readonly promotion?: unknown };
}

interface LineChange {
  readonly cartID: LooseNumber;
  /** Of the line. */
  readonly resourceID: LooseNumber;
  readonly basketStoreID?: Id;
  readonly quantity: LooseNumber;
  readonly getBasket: WholeBasket;
  /**
   * The item as known before the change: `noteOf` compares its `comments` with the new ones.
   */
  readonly item?: { readonly promotion?: unknown; readonly comments?: string };
  readonly comments?: string | null;
  /**
   * Sends the note even when it is empty or unchanged, which is what lets a user clear one.
   */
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

/** The service works deals out only when it is asked to. */
const hasDeal = ({ item, fromBasketRecommendation }: NewLine | LineChange) =>
  item?.promotion || fromBasketRecommendation ? true : undefined;

/**
 * Gives a body part with the note, or an empty one, so that a mere change of quantity doesn't
 * mention the note. With 'No onions' already on the item, 'No onions' gives {} and 'Extra hot'
 * gives { comments: 'Extra hot' }. An empty note gives {} too, unless it was submitted from the
 * comments form.
 */
function noteOf({ comments, item, isFromItemCommentsSubmit }: LineChange) {
  const isChanged = isNonEmptyString(comments) && comments !== item?.comments;
  return isFromItemCommentsSubmit || isChanged ? { comments } : {};
}

/** The cart and its lines. */
export const cartRequests = {
  // `APP` goes into the body here, as the URL is a fixed path that doesn't pass through `apiUrl`.
  // The store is named only in the header, not in the body.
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
    isPersonal: true,
  }),

  // Quantity and sequence go as text, so 2 becomes '2', and missing or null add-ons become an
  // empty list. For an upsell with reference 7, the body carries 7, or 'basket' if the item came
  // from the basket's recommendations. `is_selections` is written after `getBasket` and falls back
  // to false, so it is present in each request.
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

  // Addresses the line by its own id, not by that of the menu item as adding does. The quantity is
  // sent as the caller gives it; nothing is added up here, so pass the result and not the step.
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

  // The body sits in `config.data`, beside the headers, and not in a `data` of the request as with
  // POST and PUT. Moving it would change where the sender has to look for `getBasket`.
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

  // Asks for the basket by `basket: true` among the URL's parameters, so unlike `makeDeleteItem`
  // it names no payment mode. The body holds just the ids of the lines, and an empty list is sent
  // as it is.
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

  // A false `isDealEnabled` is turned into undefined, as in `hasDeal`: the flag is either true or
  // not given, never false.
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

  // The order in the body matters. The session token stands before `data`, so one inside `data`
  // would win, and a null or empty token is replaced by a new random one. `gift_card` stands last
  // and therefore overrides one in `data`, even when it is undefined.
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

  // `apiUrl` gets only the cart id here, so `APP` has to travel in the body. No store header is
  // set.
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

  // The one builder here that doesn't set `isAuthRequired` to false, so the sender's default
  // applies. It has no body, and its parameter must keep the spelling `cartId` to match the
  // placeholder in the path.
  makeValidateTaggedItem: ({
    cartId,
  }: {
    readonly cartId: LooseNumber;
  }): ApiRequest<TaggedItemsAnswer> => ({
    method: POST,
    url: apiUrl('consumer/item/tag/order/{cartId}', { cartId, ...APP }),
    config: { hasOwnOutcomes: true },
  }),
};
