/*
 * Asks the service to change the group's status and then reads the status back, so that the app
 * holds what the service says. A clear refusal ends in false; after any other failure the outcome
 * is unknown, and learnStatus finds it out. The group's id is the basket's id.
 */
import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { isRefused } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId, isSameString } from '#/K3VBaseModule/Utils/Guards';
import { selectGroupOrderData } from '../BasketGroupSelectors';
import { BasketNetwork } from '../BasketNetwork';
import { updateGroupOrderDataAction } from '../BasketResultActions';
import { makeGetGroupOrderStatus } from './makeGetGroupOrderStatus';

/** The service may have done it all the same. */
function* learnStatus(groupId: LooseNumber, status: string) {
  // The basket may have changed during the call, and the old group's status must not land in the
  // new one.
  if (!isSameId(groupId, yield* select(selectBasketID))) return;
  // Till it says otherwise: whoever comes back to a locked group opens it again.
  if (isSameString(status, GROUP_ORDER_STATUS.LOCKED)) {
    const group = yield* select(selectGroupOrderData);
    // Written before the reading below, so that "LOCKED" stands even if that reading brings
    // nothing.
    yield* put(updateGroupOrderDataAction({ ...group, status }));
  }
  yield* makeGetGroupOrderStatus();
}

/** Opens, locks or cancels the user's group. Tells whether the service did. */
export function* updateGroupOrderStatus({
  status,
  unlock = false,
}: {
  /** In capitals, as "LOCKED". */
  readonly status: string;
  /** The creator is told that the basket can be changed again. */
  readonly unlock?: boolean;
}) {
  const groupId = yield* select(selectBasketID);
  // Without a basket there is no group, and nothing is sent.
  if (!groupId) return false;
  try {
    const answer = yield* apiCall(BasketNetwork.makeUpdateGroupOrderStatus, {
      groupId,
      status,
      storeID: yield* select(selectStoreIdOfCart),
      environment: yield* select(getConfiguration),
    });
    // An answer without success gives false silently; messages are left to the caller.
    if (answer?.outcome !== Constants.SUCCESS) return false;
    const { resource_id, userId } = answer;
    trackEvent('update_group_order', { groupId: resource_id, user_id: userId, status });
    if (unlock) showErrorMessage(LOCALIZATION_STRINGS.GO_UNLOCK_BASKET);
    yield* makeGetGroupOrderStatus();
    return true;
  } catch (failure) {
    reportUnexpected(failure);
    // A refused change was surely not made, so there is nothing to find out.
    if (!isRefused(failure)) yield* learnStatus(groupId, status);
    return false;
  }
}
