/*
 * Sends a log entry with the store's configuration when a takeaway has at least one enabled order
 * type that is closed. The saga reads the country's feature gate and the customer's store, and
 * ends without a call if the gate is off, no store is loaded or nothing is closed.
 */
import { call } from 'typed-redux-saga';
import { ORDER_TYPE_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { getLogCloseTakeawayEnabled } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { getGraphQlQuery } from '#/K3VBaseModule/Logs/getGraphQlQuery';
import { YV_LOG_ERROR_CODE, YV_LOG_TYPE } from '#/K3VBaseModule/Logs/LogConstants';
import { makeYVLogApiCall } from '#/K3VBaseModule/Logs/makeYVLogApiCall';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectCustomerStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import {
  getStoreStatusCollection,
  getStoreStatusDelivery,
  isOrderTypeEnabled,
} from '#/K3VBaseModule/Utils/openStatus';
import { logStoreConfigObject } from '#/K3VBaseModule/Utils/StoreStatus';

/** Offers an order type that is closed now. */
const isPartlyClosed = (store: StoreConfiguration): boolean =>
  (isOrderTypeEnabled(store.show_delivery) &&
    getStoreStatusDelivery(store) === ORDER_TYPE_STATUS.CLOSED) ||
  (isOrderTypeEnabled(store.show_collection) &&
    getStoreStatusCollection(store) === ORDER_TYPE_STATUS.CLOSED);

/** Tells the makers why a takeaway shows as closed, where the country wants to know. */
export function* logStoreConfigResponse() {
  const isWanted = getLogCloseTakeawayEnabled(yield* select(selectCountryBaseFeatureGateSelector));
  const store = yield* select(selectCustomerStoreConfigResponse);
  // Delivery and collection are judged apart, and one is enough: a store with open collection but
  // closed delivery is logged. A closed order type that isn't enabled doesn't count, so a store
  // that never delivers causes no entry for it.
  if (!isWanted || !store || !isPartlyClosed(store)) return;
  const graphqlQuery = getGraphQlQuery(
    YV_LOG_TYPE.STORE_CONFIG_RESPONSE,
    logStoreConfigObject(store) ?? {},
    YV_LOG_ERROR_CODE.CLOSED_STORE_CONFIG_ERROR_CODE,
  );
  yield* call(makeYVLogApiCall, { graphqlQuery });
}
