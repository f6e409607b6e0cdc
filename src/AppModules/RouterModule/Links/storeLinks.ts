/*
 * Opens the pages that a takeaway offers only when its configuration says so: bookings, event
 * orders and tables. Each handler passes a yes-or-no selector to `askOfStore`, which loads the
 * configuration if the held one says no, and then acts on the second answer. A refused event or
 * table page is replaced by the home screen, while a refused booking link opens nothing.
 */
import type { RootState } from '#/App/rootReducer';
import { setDineInASOrderType } from '#/AppModules/DineInModule/DineInActions';
import { selectTableDetailsInStoreConfig } from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { getEventOrderInfo } from '#/AppModules/EventOrderModule/Workers/getEventOrderInfo';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { isTableReservationEnabled } from '#/AppModules/TableReservationModule/Utils/isTableReservationEnabled';
import { makeStoreConfigCall } from '#/AppModules/TakeawayDetailsModule/Workers/makeStoreConfigCall';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { later, open, replaceWith } from './openScreen';
import type { Link } from './parseLink';

/** The takeaway may not be known yet, or be held from before it had what the link is to. */
function* askOfStore<T>(selectWanted: (state: RootState) => T) {
  // A truthy answer costs no request; a falsy one costs a single request, after which the new
  // answer is final. Selectors given here must therefore be falsy when the thing is lacking.
  if (!(yield* select(selectWanted))) yield* makeStoreConfigCall();
  return yield* select(selectWanted);
}

const selectTakesBookings = (state: RootState) =>
  isTableReservationEnabled(selectStoreConfigResponse(state)?.booking_page);
const selectHasEvents = (state: RootState) =>
  boolValue(selectStoreConfigResponse(state)?.is_event_ordering_enabled);
/**
 * Compares the length because an empty array is truthy and would pass for tables.
 */
const selectHasTables = (state: RootState) => selectTableDetailsInStoreConfig(state).length > 0;

export function* openTableBooking() {
  if (yield* askOfStore(selectTakesBookings)) open('TABLE_BOOKING');
}

export function* openEventOrder() {
  if (yield* askOfStore(selectHasEvents)) {
    yield* beside(getEventOrderInfo);
    yield* later(100, () => open('EVENT_ORDER'));
  } else {
    // Replacing keeps the event page, which this takeaway doesn't have, from staying behind the
    // home screen.
    yield* later(100, () => replaceWith('HOME_SCREEN'));
  }
}

/** With "tN" the link already names the table, and the page does the rest. */
export function* openDineIn({ query }: Link) {
  // Asked before looking at "tN", so that a link naming a table also gets the configuration loaded
  // when no tables are held.
  const hasTables = yield* askOfStore(selectHasTables);
  if (query.has('tN')) return;
  // With tables there is nothing to navigate to here: the order type is set, in the app of one
  // takeaway, and the current page stays.
  if (hasTables && isCustomerApp()) yield* put(setDineInASOrderType(ORDER_TYPE.RESTAURANT));
  if (!hasTables) yield* later(100, () => replaceWith('HOME_SCREEN'));
}
