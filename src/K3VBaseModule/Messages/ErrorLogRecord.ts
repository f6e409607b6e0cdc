import { FRANCHISE_WEB_VERSION } from '#/K3VBaseModule/Config/AppConfig';
import { withoutSecrets } from '#/K3VBaseModule/Network/redact';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { getCurrentDateTime } from '#/K3VBaseModule/Utils/Dates';
import { getBrowserDetails } from '#/K3VBaseModule/Utils/getBrowserDetails';
import { getAppTag, getWebHost, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getUserAgent } from '#/K3VBaseModule/Utils/WebPage';

const textOf = (value: unknown) => (value ? String(value) : '');

/** Describes a failure and where in the app it happened. */
export function getRequiredDataForLog(
  message: unknown = '',
  errorRecord: unknown = {},
  priority: string = 'moderate',
) {
  const state = getStore().getState();
  const { appState, profileState, orderManagementState, basketState } = state;
  const { s3ConfigResponse } = appState;
  return {
    priority: String(priority),
    appVersion: isWeb() ? FRANCHISE_WEB_VERSION : String(appState.appVersion ?? ''),
    appName: isWeb() ? 'co-web' : 'co-app',
    appTag: `online_${getAppTag()}`,
    storeId: textOf(appState.storeConfigResponse?.id),
    productId: textOf(s3ConfigResponse?.product_id),
    franchiseId: textOf(s3ConfigResponse?.config?.franchise?.id),
    email: textOf(profileState.profileResponse?.email),
    timeStamp: getCurrentDateTime(),
    browser: getBrowserDetails(),
    device: getUserAgent(),
    orderId: textOf(orderManagementState.orderID),
    basketId: textOf(basketState.createBasketResponse?.resource_id),
    hostName: String(getWebHost()),
    errorMessage: String(message),
    sessionId: appState.userSessionId,
    data: withoutSecrets(errorRecord),
  };
}

export type ErrorLogRecord = ReturnType<typeof getRequiredDataForLog>;
