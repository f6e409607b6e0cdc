import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { BASKET_TYPE } from './BasketActions';
import type { BasketLine, ItemCause, UnavailableItems } from './BasketModels';

// Another order type or time, and the lines that it leaves out

/** Switches the order type of the service's cart; `value` shows the loader meanwhile. */
export const makeChangeAction = (
  orderType: string,
  value = false,
  prevCartID: LooseNumber | null = null,
  isBasketScreenOrderTypeChanged = false,
) => ({
  type: BASKET_TYPE.CHANGE_API_ACTION,
  orderType,
  value,
  prevCartID,
  isBasketScreenOrderTypeChanged,
});

export const setOrderTypeLoader = (value: boolean) => ({
  type: BASKET_TYPE.SET_ORDER_TYPE_CHANGE_LOADER,
  value,
});

export const updateOrderTypeLoader = (loading = false) => ({
  type: BASKET_TYPE.IS_SWITCHING_ORDER_TYPE_LOADING,
  loading,
});

export const updatePersistOrderType = (orderType: string | null) => ({
  type: BASKET_TYPE.PERSIST_ORDER_TYPE_ACTION,
  orderType,
});

export const resetCartID = () => ({ type: BASKET_TYPE.RESET_CART_ID });

export const resetPreviousOrderIdAction = () => ({ type: BASKET_TYPE.RESET_PREVIOUS_CART_ID });

export const resetNewBasketResponse = () => ({ type: BASKET_TYPE.RESET_BASKET_NEW_RESPONSE });

/** Goes on without the lines that can't be had, or undoes the choice that leaves them out. */
export const answerItemQuestionAction = (cause: ItemCause, answer: 'yes' | 'no') => ({
  type: BASKET_TYPE.ANSWER_ITEM_QUESTION,
  cause,
  answer,
});

/** What the chosen time leaves out is asked about, or no longer. */
export const setMissingItemStatusAction = (
  status: string | null,
  oldPreorderSlot?: string | null,
) => ({ type: BASKET_TYPE.SET_MISSING_ITEM_STATUS, payload: { status, oldPreorderSlot } });

export const basketUnavailableStatusAction = (payload: UnavailableItems | null) => ({
  type: BASKET_TYPE.UPDATE_BASKET_UNAVAILABLE_STATUS,
  payload,
});

/** The lines that the menu doesn't offer at the chosen time. */
export const setMissingItemOnScheduleAction = (payload: readonly BasketLine[] | null) => ({
  type: BASKET_TYPE.CART_MISSING_ITEM_ON_SCHEDULE,
  payload,
});

export const updateBasketOnScheduleAction = () => ({ type: BASKET_TYPE.UPDATE_BASKET_ON_SCHEDULE });

export const clearUnavailableAndBackToMenuAction = () => ({
  type: BASKET_TYPE.CLEAR_UNAVAILABLE_AND_BACK_TO_MENU,
});

export const setIsOrderWaitingTimeUpdated = (payload: boolean) => ({
  type: BASKET_TYPE.SET_IS_ORDER_WAITING_TIME_UPDATED,
  payload,
});

export const setLogSentForDelayTime = (payload: boolean) => ({
  type: BASKET_TYPE.SET_LOG_SENT_FOR_DELAY_TIME,
  payload,
});

export const setPreOrderDate = (date?: ServerRecord | string | number | false | null) => ({
  type: BASKET_TYPE.SET_PRE_ORDER_DATE,
  payload: date || null,
});

export const resetPreOrderDate = () => ({ type: BASKET_TYPE.RESET_PRE_ORDER_DATE });

export const updatePreorderDateOnReorderAction = (payload: string | null) => ({
  type: BASKET_TYPE.UPDATE_PREORDER_DATE_ON_REORDER,
  payload,
});
