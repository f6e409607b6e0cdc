/*
 * Defines the action types and creators through which the gift card state is changed. The creators
 * only build plain objects and send nothing themselves; a caller has to dispatch them.
 */
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { GiftCardBalance, GiftCardCartData, GiftCardState } from './GiftCardModels';

/**
 * `as const` keeps each value a literal type, which lets a reducer narrow an action by its `type`.
 */
export const GIFT_CARD_TYPE = {
  GIFT_CARD_ENABLED: 'gift_card_enabled',
  GIFT_CARD_SUCCESS: 'gift_card_success',
  APPLY_GIFT_CARD_CODE: 'apply_gift_card_code',
  GET_GIFT_CARD_CODE_ACTION: 'get_gift_card_code_action',
  GIFT_CARD_BALANCE: 'gift_card_balance',
  GIFT_CARD_CART_DATA: 'gift_card_cart_data',
  RESET_GIFT_CARD_RESP: 'reset_gift_card_resp',
  UPDATE_LOADER_STATE: 'update_loader_state',
} as const;

export const getGiftCardCode = (payload: string) => ({
  type: GIFT_CARD_TYPE.APPLY_GIFT_CARD_CODE,
  payload,
});

/**
 * The token travels beside the payload, not in it, and is undefined when the caller gives none.
 */
export const giftCardAction = (
  payload: { readonly setGiftCardCode: string; readonly total?: LooseNumber },
  recaptchaToken?: string,
) => ({ type: GIFT_CARD_TYPE.GET_GIFT_CARD_CODE_ACTION, payload, recaptchaToken });

/**
 * Clearing reuses the success type with an empty string, so no separate type has to be handled.
 */
export const clearGiftCardResp = () => ({ type: GIFT_CARD_TYPE.GIFT_CARD_SUCCESS, payload: '' });

/**
 * The literal `''` matches the empty case that `giftCardBalanceAction` also allows.
 */
export const clearGiftCardBalance = () => ({
  type: GIFT_CARD_TYPE.GIFT_CARD_BALANCE,
  payload: '' as const,
});

export const resetGiftCardToInit = () => ({ type: GIFT_CARD_TYPE.RESET_GIFT_CARD_RESP });

export const updateLoaderState = (payload: boolean) => ({
  type: GIFT_CARD_TYPE.UPDATE_LOADER_STATE,
  payload,
});

/**
 * The payload is `unknown`, so whoever reads it must check its shape first.
 */
export const giftCardEnabledAction = (payload: unknown) => ({
  type: GIFT_CARD_TYPE.GIFT_CARD_ENABLED,
  payload,
});

export const giftCardSuccessAction = (payload: GiftCardState['giftCardResp']) => ({
  type: GIFT_CARD_TYPE.GIFT_CARD_SUCCESS,
  payload,
});

export const giftCardBalanceAction = (payload: GiftCardBalance | '') => ({
  type: GIFT_CARD_TYPE.GIFT_CARD_BALANCE,
  payload,
});

/**
 * Carries its content under `data`, unlike the other actions here, which use `payload`.
 */
export const giftCardCartDataAction = (data: GiftCardCartData) => ({
  type: GIFT_CARD_TYPE.GIFT_CARD_CART_DATA,
  data,
});
