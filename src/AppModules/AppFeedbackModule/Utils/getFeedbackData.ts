/*
 * Gathers the details that go with feedback from the store, the browser and the device, as they
 * are at the moment of the call.
 */
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { getCurrentDateTime } from '#/K3VBaseModule/Utils/Dates';
import { getBrowserDetails } from '#/K3VBaseModule/Utils/getBrowserDetails';
import { getAppTag, getWebHost } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';

/**
 * An id of 42 becomes '42'; null, undefined and 0 become empty text, so the word "undefined" isn't
 * sent.
 */
const textOf = (value: unknown) => (value ? String(value) : '');

/** Where somebody was who sends feedback, and in which app. */
export function getFeedbackData(location = '') {
  const { appState, profileState, orderManagementState, basketState } = getStore().getState();
  // May be missing before the configuration has arrived; the optional chains below then give empty
  // ids instead of throwing.
  const { s3ConfigResponse } = appState;
  return {
    app_version: textOf(appState.appVersion),
    store_id: textOf(appState.storeConfigResponse?.id),
    app_tag: `online_${getAppTag()}`,
    product_id: textOf(s3ConfigResponse?.product_id),
    franchise_id: textOf(s3ConfigResponse?.config?.franchise?.id),
    email: textOf(profileState.profileResponse?.email),
    date_time: getCurrentDateTime(),
    browser: getBrowserDetails(),
    device: device.osName,
    order_id: textOf(orderManagementState.orderID),
    basket_id: textOf(basketState.createBasketResponse?.resource_id),
    device_location: location,
    host: getWebHost(),
    blob: '',
  };
}
