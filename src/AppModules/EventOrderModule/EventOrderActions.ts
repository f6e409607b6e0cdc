/*
 * Builds the plain actions of the event order: asking for the events, storing the chosen event,
 * table and slot, and clearing them again. The functions only pack their arguments together with a
 * type and neither check nor convert them. Many arguments default to null or to an empty value, so
 * a call without them carries a cleared state.
 */
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LoadState } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { EventRecord, FormattedSlot, StoreConfigOverride } from './EventOrderModels';

/**
 * `as const` keeps the strings as literal types, which lets code that handles the actions tell
 * their shapes apart by `type`.
 */
export const EVENT_ORDER_TYPE = {
  GET_EVENT_ORDER_INFO: 'get_event_order_info',
  EVENT_ORDER_LOAD: 'event_order_load',
  EVENT_ORDER_INFO: 'event_order_info',
  SET_EVENT_DETAILS: 'set_event_details',
  SAVE_EVENT_DETAILS: 'save_event_details',
  SELECTED_TABLE_ID: 'selected_table_id',
  RESET_EVENT_ID: 'reset_event_id',
  SET_SLOT_TIME: 'set_slot_time',
  DATA_TO_MODIFY_STORE_CONFIG_RESPONSE: 'data_to_modify_store_config_response',
  IS_FROM_BASKET: 'is_from_basket',
  CALL_EVENT_CONFIRMATION: 'call_event_confirmation',
  SET_CURRENT_SLOTS: 'set_current_slots',
  SET_ISASAP_SLOT: 'set_isasap_slot',
  SET_EVENT_ORDER_SLOT_DETAILS: 'set_event_order_slot_details',
  RESET_EVENT_ORDER_DETAILS: 'reset_event_order_details',
} as const;

export const getEventOrderInfo = () => ({ type: EVENT_ORDER_TYPE.GET_EVENT_ORDER_INFO });

/**
 * Without arguments both fields are null, which stands for no event. The defaults replace only
 * `undefined`; an id of 0 or an empty type passes through as given.
 */
export const setEventDetails = (id: number | null = null, eventType: string | null = null) => ({
  type: EVENT_ORDER_TYPE.SET_EVENT_DETAILS,
  id,
  eventType,
});

/**
 * Id and name travel together, so a caller who changes one has to pass the other too: leaving out
 * the name sends null for it, not the earlier name.
 */
export const selectedTableID = (
  tableId: number | null = null,
  tableName: string | null = null,
) => ({ type: EVENT_ORDER_TYPE.SELECTED_TABLE_ID, tableId, tableName });

export const resetEventIds = () => ({ type: EVENT_ORDER_TYPE.RESET_EVENT_ID });

export const setSlotTime = (time: FormattedSlot | null) => ({
  type: EVENT_ORDER_TYPE.SET_SLOT_TIME,
  time,
});

export const dataToModifyStoreConfigResponse = (payload: StoreConfigOverride) => ({
  type: EVENT_ORDER_TYPE.DATA_TO_MODIFY_STORE_CONFIG_RESPONSE,
  payload,
});

export const isEventTableFromBasketFlag = (payload: boolean) => ({
  type: EVENT_ORDER_TYPE.IS_FROM_BASKET,
  payload,
});

/**
 * Left out, the slots become an empty list, not null, so a reader can go through them without a
 * check.
 */
export const setCurrentSlots = (slots: readonly FormattedSlot[] = []) => ({
  type: EVENT_ORDER_TYPE.SET_CURRENT_SLOTS,
  slots,
});

export const setIsASAPSlot = (isASAPSlot: boolean) => ({
  type: EVENT_ORDER_TYPE.SET_ISASAP_SLOT,
  isASAPSlot,
});

/**
 * The empty values differ: a missing slot, list of slots or pre-order record is null, while the
 * two configuration objects become `{}`. The arguments go by position, so to leave out an earlier
 * one but give a later one, pass `undefined`.
 */
export const setEventOrderSlotDetails = (
  timeSlot: FormattedSlot | null = null,
  selectedTimeSlots: readonly FormattedSlot[] | null = null,
  overridingCollectionData: StoreConfigOverride = {},
  preOrderData: ServerRecord | null = null,
  storeResponseData: StoreConfiguration = {},
) => ({
  type: EVENT_ORDER_TYPE.SET_EVENT_ORDER_SLOT_DETAILS,
  timeSlot,
  selectedTimeSlots,
  overridingCollectionData,
  preOrderData,
  storeResponseData,
});

export const resetEventOrderDetails = () => ({ type: EVENT_ORDER_TYPE.RESET_EVENT_ORDER_DETAILS });

export const eventOrderLoadAction = (loadState: LoadState) => ({
  type: EVENT_ORDER_TYPE.EVENT_ORDER_LOAD,
  loadState,
});

/**
 * `eventOrderFlow` is sent beside the events, not derived from them, so an empty list says nothing
 * about it by itself.
 */
export const eventOrderInfoAction = (payload: readonly EventRecord[], eventOrderFlow: boolean) => ({
  type: EVENT_ORDER_TYPE.EVENT_ORDER_INFO,
  payload,
  eventOrderFlow,
});

/**
 * The fields are required, though several may be null, so a caller can't forget one and leave it
 * undefined. `type` stands after the spread, so a field of that name in the argument could not
 * replace it.
 */
export const saveEventDetailsAction = (fields: {
  readonly eventId: number | null;
  readonly eventSlots: readonly FormattedSlot[];
  readonly eventType: string | null;
  readonly eventDate: string | null;
  readonly slotInterval: number | null;
  readonly endTime: string | null;
  readonly basketPreOrderSlots: readonly FormattedSlot[];
}) => ({ ...fields, type: EVENT_ORDER_TYPE.SAVE_EVENT_DETAILS });

/**
 * Both ids are of the loose number type and are passed on unchanged; whoever handles the action
 * has to deal with the forms that type allows.
 */
export const callEventConfirmationAction = (cartID: LooseNumber, selectStoreID: LooseNumber) => ({
  type: EVENT_ORDER_TYPE.CALL_EVENT_CONFIRMATION,
  cartID,
  selectStoreID,
});
