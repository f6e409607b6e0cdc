/*
 * Gives screens and workers their view of the event order's state. The plain selectors hand back
 * the stored field itself, so its reference changes only when the reducer replaces it. Others
 * derive an answer, such as whether just the table is being changed or whether the event is over.
 * The tables go through createSelector, so usableTables runs again only when the list it is given
 * changes.
 */
import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventId } from '#/K3VBaseModule/Selectors/EventSelectors';
import { boolValue, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isEventExpired } from './Utils/isEventExpired';
import { usableTables } from './Utils/tables';

/**
 * Null until a table is chosen, and again after RESET_EVENT_ID.
 */
export const selectSelectedTableId = (state: RootState) => state.eventOrderState.selectedTableId;

export const selectSelectedTableName = (state: RootState) =>
  state.eventOrderState.selectedTableName;

export const selectEventOrderList = (state: RootState) => state.eventOrderState.eventOrderList;

export const selectSelectedEventDate = (state: RootState) =>
  state.eventOrderState.selectedEventDate;

export const selectselectedTimeInterval = (state: RootState) =>
  state.eventOrderState.selectedTimeInterval;

/**
 * An empty object, not null, while no slot has changed the configuration.
 */
export const selectSelectedDataToModify = (state: RootState) =>
  state.eventOrderState.dataToModifyStoreConfigResponse;

/** The table is only changed: an order that has a slot yet to be chosen needs both. */
export const selectIsfromBasketFlow = ({ eventOrderState }: RootState): boolean =>
  eventOrderState.isFromBasket && Boolean(eventOrderState.selectedSlotTime);

export const selectIsASAPSlot = (state: RootState) => state.eventOrderState.isASAPSlot;

/**
 * While no configuration has loaded, boolValue is given undefined.
 */
export const selectRedirectEventOrderEnabled = ({ appState }: RootState): boolean =>
  boolValue(appState.storeConfigResponse?.is_event_ordering_enabled);

/**
 * Can be "24:00", which as text still sorts after "23:59".
 */
export const selectselectedEventEndTime = (state: RootState) =>
  state.eventOrderState.selectedEventEndTime;

export const selectSelectedEventType = (state: RootState) => state.eventOrderState.selectEventType;

export const selectSelectedSlots = (state: RootState) => state.eventOrderState.eventSlots;

/**
 * Kept apart from eventSlots: SET_CURRENT_SLOTS replaces those and leaves these as
 * SAVE_EVENT_DETAILS set them.
 */
export const selectselectedBasketPreOrderSlots = (state: RootState) =>
  state.eventOrderState.selectedBasketPreOrderSlots;

export const selectSelectedSlotTime = (state: RootState) => state.eventOrderState.selectedSlotTime;

/** Also true before an event is chosen. */
export const selectSelectedEventExpired = (state: RootState): boolean =>
  !isValidElement(selectSelectedEventId(state)) ||
  isEventExpired(
    selectselectedEventEndTime(state),
    selectTimeZone(state),
    selectSelectedEventDate(state),
  );

/** The takeaway's tables: those that came with the page, else those of its configuration. */
export const selectTableDetailsInStoreConfig = createSelector(
  ({ appState }: RootState) =>
    appState.preRenderedStoreData?.table_selections ??
    appState.storeConfigResponse?.table_selections,
  usableTables,
);
