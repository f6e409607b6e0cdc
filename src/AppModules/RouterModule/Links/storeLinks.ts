import type { RootState } from '#/App/rootReducer';
import { setDineInASOrderType } from '#/AppModules/DineInModule/DineInActions';
import { getEventOrderInfo } from '#/AppModules/EventOrderModule/EventOrderActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { makeStoreConfigCallWithStoreID } from '#/AppModules/StartupModule/Workers/storeConfiguration';
import { isTableReservationEnabled } from '#/AppModules/TableReservationModule/Utils/isTableReservationEnabled';
import { getConfiguration, getStoreId } from '#/K3VBaseModule/Config/Configuration';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { later, open, replaceWith } from './openScreen';
import type { Link } from './parseLink';

function* fetchStore() {
  const storeId = getStoreId(yield* select(getConfiguration));
  yield* makeStoreConfigCallWithStoreID({ storeId });
  return yield* select(selectStoreConfigResponse);
}

/** A link may open the app before its takeaway is known. */
function* findStore() {
  return (yield* select(selectStoreConfigResponse)) ?? (yield* fetchStore());
}

export function* openTableBooking() {
  const store = yield* findStore();
  if (isTableReservationEnabled(store?.booking_page)) open('TABLE_BOOKING');
}

export function* openEventOrder() {
  const store = yield* findStore();
  if (store?.is_event_ordering_enabled) {
    yield* put(getEventOrderInfo());
    later(100, () => open('EVENT_ORDER'));
  } else {
    later(100, () => replaceWith('HOME_SCREEN'));
  }
}

const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

const selectTables = ({ appState }: RootState) =>
  listOf(
    appState.preRenderedStoreData?.table_selections ??
      appState.storeConfigResponse?.table_selections,
  );

/** With "tN" the link already names the table, and the page does the rest. */
export function* openDineIn({ query }: Link) {
  const held = yield* select(selectTables);
  const tables = held.length ? held : listOf((yield* fetchStore())?.table_selections);
  if (query.has('tN')) return;
  if (tables.length && isCustomerApp()) yield* put(setDineInASOrderType(ORDER_TYPE.RESTAURANT));
  if (!tables.length) later(100, () => replaceWith('HOME_SCREEN'));
}
