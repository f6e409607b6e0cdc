/*
 * Keeps the choices of an event order, from the loaded list through event, table and slot, in one
 * immutable state. A case copies the state and replaces the fields it is about, so the others keep
 * their references. An action that isn't listed gets the same object back, and a full reset
 * returns the initial one.
 */
import type { AppAction } from '#/App/allActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { EVENT_ORDER_TYPE } from './EventOrderActions';
import type { EventOrderState } from './EventOrderModels';

const initialState: EventOrderState = {
  eventOrderList: [],
  loadState: UI_STATE_TYPES.INITIAL,
  eventSlots: [],
  eventOrderFlow: false,
  selectedEventId: null,
  selectedTableId: null,
  selectedTableName: null,
  selectedSlotTime: null,
  selectEventType: null,
  selectedEventDate: null,
  selectedTimeInterval: null,
  selectedEventEndTime: null,
  dataToModifyStoreConfigResponse: {},
  isFromBasket: false,
  selectedBasketPreOrderSlots: [],
  isASAPSlot: false,
};

export function eventOrderReducer(state = initialState, action: AppAction): EventOrderState {
  switch (action.type) {
    case EVENT_ORDER_TYPE.EVENT_ORDER_LOAD:
      return { ...state, loadState: action.loadState };
    // The list and SUCCESS are set together, so an empty list after a finished load can be told
    // from one that hasn't been loaded.
    case EVENT_ORDER_TYPE.EVENT_ORDER_INFO:
      return {
        ...state,
        eventOrderList: action.payload,
        loadState: UI_STATE_TYPES.SUCCESS,
        eventOrderFlow: action.eventOrderFlow,
      };
    // Leaves the table and the slot alone, so saving the same event again doesn't undo them.
    case EVENT_ORDER_TYPE.SAVE_EVENT_DETAILS:
      return {
        ...state,
        selectedEventId: action.eventId,
        eventSlots: action.eventSlots,
        selectEventType: action.eventType,
        selectedEventDate: action.eventDate,
        selectedTimeInterval: action.slotInterval,
        selectedEventEndTime: action.endTime,
        selectedBasketPreOrderSlots: action.basketPreOrderSlots,
      };
    case EVENT_ORDER_TYPE.SELECTED_TABLE_ID:
      return { ...state, selectedTableId: action.tableId, selectedTableName: action.tableName };
    // Drops what was chosen within an event; selectedEventId and the loaded list stay.
    case EVENT_ORDER_TYPE.RESET_EVENT_ID:
      return {
        ...state,
        selectedTableId: null,
        selectedSlotTime: null,
        isASAPSlot: false,
        dataToModifyStoreConfigResponse: {},
      };
    case EVENT_ORDER_TYPE.SET_SLOT_TIME:
      return { ...state, selectedSlotTime: action.time };
    case EVENT_ORDER_TYPE.DATA_TO_MODIFY_STORE_CONFIG_RESPONSE:
      return { ...state, dataToModifyStoreConfigResponse: action.payload };
    case EVENT_ORDER_TYPE.IS_FROM_BASKET:
      return { ...state, isFromBasket: action.payload };
    case EVENT_ORDER_TYPE.SET_CURRENT_SLOTS:
      return { ...state, eventSlots: action.slots };
    case EVENT_ORDER_TYPE.SET_ISASAP_SLOT:
      return { ...state, isASAPSlot: action.isASAPSlot };
    // The list goes too and loadState returns to INITIAL, by which the page of events knows that
    // it must ask again.
    case EVENT_ORDER_TYPE.RESET_EVENT_ORDER_DETAILS:
      return initialState;
    default:
      return state;
  }
}
