import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import type { GroupOrderRecord } from '../BasketModels';
import { BasketNetwork } from '../BasketNetwork';
import { makeGetGroupOrderStatus } from './makeGetGroupOrderStatus';

/** Opens, locks or cancels the user's group. Tells whether the service did. */
export function* updateGroupOrderStatus({
  status,
  unlock = false,
  group,
}: {
  /** In capitals, as "LOCKED". */
  readonly status: string;
  /** The creator is told that the basket can be changed again. */
  readonly unlock?: boolean;
  /** One whose cart the app no longer holds. */
  readonly group?: GroupOrderRecord;
}) {
  const groupId = group?.groupId ?? (yield* select(selectBasketID));
  if (!groupId) return false;
  try {
    const answer = yield* apiCall(BasketNetwork.makeUpdateGroupOrderStatus, {
      groupId,
      status,
      storeID: group?.storeId ?? (yield* select(selectStoreId)),
      environment: yield* select(getConfiguration),
    });
    if (answer?.outcome !== Constants.SUCCESS) return false;
    const { resource_id, userId } = answer;
    trackEvent('update_group_order', { groupId: resource_id, user_id: userId, status });
    if (unlock) showErrorMessage(LOCALIZATION_STRINGS.GO_UNLOCK_BASKET);
    if (!group) yield* makeGetGroupOrderStatus();
    return true;
  } catch (failure) {
    reportUnexpected(failure);
    return false;
  }
}
