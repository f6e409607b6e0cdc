import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { showMenuForSlot } from '#/AppModules/PreorderModule/Workers/showMenuForSlot';
import { updatePreorderSlots } from '#/AppModules/PreorderModule/Workers/validateSlotAndResetIfExpired';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { prevStoreConfigResponseAction } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { createBasketSuccessAction, resetBasket, updateBasketAction } from '../BasketActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import type { setParticipantJoin } from '../BasketGroupActions';
import { setGroupOrderIdAction, updateGroupOrderDataAction } from '../BasketResultActions';
import { selectBasketState } from '../BasketSelectors';
import { isBasketFreeze } from '../Utils/basketStatus';
import { isSameStore } from '../Utils/basketStore';
import { isDeliveryOrder } from '../Utils/isDelivery';
import { readGroupOrder } from './readGroupOrder';

/** Nothing of the user's earlier basket may show in the group's. */
export function* leaveEarlierBasket(groupId: string) {
  const cartID = yield* select(selectBasketID);
  if (cartID && String(cartID) !== groupId) yield* put(resetBasket());
}

/** The menu would stay that of a time which he chose for himself and can't change in the group. */
function* forgetOwnTime(storeID: LooseNumber | undefined) {
  const before = yield* select(selectUserSelectedPreorderSlot);
  if (!before) return;
  yield* updatePreorderSlots({ storeID });
  yield* showMenuForSlot(yield* select(selectUserSelectedPreorderSlot), before);
}

/** Puts the basket of somebody else's group in the place of the user's own. */
export function* setParticipantJoinDetails({
  groupId,
  participantName,
  participantID,
}: ReturnType<typeof setParticipantJoin>) {
  if (!groupId) return;
  try {
    const group = yield* readGroupOrder(groupId);
    if (!group) throw unreadableAnswer();
    // Nothing can be added to it any more, so his own basket stays.
    if (isBasketFreeze(group.status)) {
      showFailedPress(LOCALIZATION_STRINGS.GO_BASKET_LOCK_MSG);
      return;
    }
    yield* leaveEarlierBasket(groupId);
    yield* put(updateGroupOrderDataAction(group));
    const orderType = isDeliveryOrder(group.serviceType)
      ? ORDER_TYPE.DELIVERY
      : ORDER_TYPE.COLLECTION;
    yield* put(updateChangeOrdertypeAction(orderType));
    yield* put(
      setGroupOrderIdAction({
        groupParticipant: true,
        groupOrdering: true,
        participantName,
        participantID,
      }),
    );
    // The cart has no takeaway here: with one, its order type would be his to choose.
    yield* put(createBasketSuccessAction({ payload: { resource_id: groupId } }));
    const shown = yield* select(selectStoreConfigResponse);
    if (isSameStore(group.storeId, shown?.id)) {
      yield* put(prevStoreConfigResponseAction(shown));
      yield* beside(forgetOwnTime, shown?.id);
    }
    yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
    trackEvent('group_order_participant', { groupId, user_id: yield* select(selectUserID) });
  } catch (failure) {
    showFailedPress(failure);
    // The press has closed the invitation, without which nobody can try again.
    const { groupOrderData: held } = yield* select(selectBasketState);
    const groupData = { group_name: isSameId(held?.groupId, groupId) ? held?.name : undefined };
    handleNavigation('group_ordering_modal', { groupId, groupParticipant: true, groupData });
  }
}
