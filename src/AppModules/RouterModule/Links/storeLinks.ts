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
import { later, open, replaceWith } from './openScreen';
import type { Link } from './parseLink';

/** A link may open the app before its takeaway is known. */
function* findStore() {
  if (!(yield* select(selectStoreConfigResponse))) yield* makeStoreConfigCall();
  return yield* select(selectStoreConfigResponse);
}

export function* openTableBooking() {
  const store = yield* findStore();
  if (isTableReservationEnabled(store?.booking_page)) open('TABLE_BOOKING');
}

export function* openEventOrder() {
  const store = yield* findStore();
  if (store?.is_event_ordering_enabled) {
    yield* beside(getEventOrderInfo);
    yield* later(100, () => open('EVENT_ORDER'));
  } else {
    yield* later(100, () => replaceWith('HOME_SCREEN'));
  }
}

/** With "tN" the link already names the table, and the page does the rest. */
export function* openDineIn({ query }: Link) {
  if (!(yield* select(selectTableDetailsInStoreConfig)).length) yield* makeStoreConfigCall();
  const tables = yield* select(selectTableDetailsInStoreConfig);
  if (query.has('tN')) return;
  if (tables.length && isCustomerApp()) yield* put(setDineInASOrderType(ORDER_TYPE.RESTAURANT));
  if (!tables.length) yield* later(100, () => replaceWith('HOME_SCREEN'));
}
