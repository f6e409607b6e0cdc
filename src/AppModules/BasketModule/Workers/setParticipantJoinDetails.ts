import { updateBasketOrderTypeAction } from '#/AppModules/AddressModule/AddressResultActions';
import { setShowDineInFlag } from '#/AppModules/DineInModule/DineInActions';
import { hasSatDownSince, IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { resetPreorderSlot } from '#/AppModules/PreorderModule/PreorderActions';
import {
  selectTimeChosenAt,
  selectUserSelectedPreorderSlot,
} from '#/AppModules/PreorderModule/PreorderSelectors';
import { showMenuForSlot } from '#/AppModules/PreorderModule/Workers/showMenuForSlot';
import { updatePreorderSlots } from '#/AppModules/PreorderModule/Workers/validateSlotAndResetIfExpired';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { appBase } from '#/AppModules/StartupModule/AppNetwork';
import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { prevStoreConfigResponseAction } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isApiError, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { createBasketSuccessAction, resetBasket, updateBasketAction } from '../BasketActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import type { setParticipantJoin } from '../BasketGroupActions';
import type { GroupOrderRecord } from '../BasketModels';
import { BasketNetwork } from '../BasketNetwork';
import { setGroupOrderIdAction, updateGroupOrderDataAction } from '../BasketResultActions';
import { selectBasketState } from '../BasketSelectors';
import { isBasketFreeze } from '../Utils/basketStatus';
import { isSameStore } from '../Utils/basketStore';
import { typeOfGroup } from '../Utils/isDelivery';
import { selectHasOrder, tellOfLeftBasket } from '../Utils/leftBasket';
import { slotOfCart } from '../Utils/slotOfCart';
import { readGroupOrder } from './readGroupOrder';
import { takeOtherTabsBasket } from './takeOtherTabsBasket';

/**
 * Nothing of the user's earlier order may show in the group's, nor does that go to his table. Tells
 * whether he had one.
 */
export function* leaveEarlierOrder(groupId: string) {
  yield* takeOtherTabsBasket();
  const isGroups = isSameId(yield* select(selectBasketID), groupId);
  if (!isGroups && (yield* select(selectHasOrder))) {
    tellOfLeftBasket(yield* select());
    yield* put(resetBasket());
  }
  if (!(yield* select(IsDineInEnabled))) return false;
  yield* put(setShowDineInFlag(false));
  return true;
}

function* readSlot(cartID: string) {
  try {
    const cart = yield* apiCall(BasketNetwork.makeViewBasketCall, { cartID });
    return cart ? slotOfCart(cart) : null;
  } catch (failure) {
    reportUnexpected(failure);
    return null;
  }
}

/**
 * The menu would stay that of his table, of now, or of a time which he chose for himself: the
 * group's is its creator's choice.
 */
function* showMenuOfGroup(
  groupId: string,
  storeID: LooseNumber | undefined,
  before: string | null,
  wasAtTable: boolean,
) {
  const slot = yield* readSlot(groupId);
  // Meanwhile he may have left the group, or its takeaway.
  if (!isSameId(yield* select(selectBasketID), groupId)) return;
  if (!isSameStore(storeID, yield* select(selectStoreId))) return;
  if (!before && !wasAtTable && !slot) return;
  yield* updatePreorderSlots({ storeID });
  yield* showMenuForSlot(slot ?? (yield* select(selectUserSelectedPreorderSlot)), before);
}

/** From a list the way to the basket leads over its takeaway, which a link may not have shown yet. */
function* fetchTakeaway({ groupId, storeId: store }: GroupOrderRecord) {
  try {
    const answer = yield* apiCall(appBase.makeStoreConfigCallWithStoreID, { store });
    const takeaway = usableRecord(answer);
    if (takeaway && isSameId(yield* select(selectBasketID), groupId))
      yield* put(prevStoreConfigResponseAction(takeaway));
  } catch (failure) {
    // The first dish that he adds tells it too.
    reportUnexpected(failure);
  }
}

/** Puts the basket of somebody else's group in the place of the user's own. */
export function* setParticipantJoinDetails({
  groupId,
  participantName,
  participantID,
}: ReturnType<typeof setParticipantJoin>) {
  if (!groupId) return;
  const before = yield* select();
  try {
    const group = yield* readGroupOrder(groupId);
    if (!group) throw unreadableAnswer();
    // Nothing can be added to it any more, so his own basket stays.
    if (isBasketFreeze(group.status)) {
      showFailedPress(LOCALIZATION_STRINGS.GO_BASKET_LOCK_MSG);
      return;
    }
    // Meanwhile he has begun to order at a table.
    if (yield* select(hasSatDownSince, before)) return;
    const shownFor = yield* select(selectUserSelectedPreorderSlot);
    const wasAtTable = yield* leaveEarlierOrder(groupId);
    // The time that he has chosen at its takeaway for himself isn't the group's.
    if (yield* select(selectTimeChosenAt, group.storeId)) yield* put(resetPreorderSlot());
    yield* put(updateGroupOrderDataAction(group));
    const orderType = typeOfGroup(group);
    // The menu follows only while the order type is still the one before.
    yield* put(updateChangeOrdertypeAction(orderType));
    yield* put(updateBasketOrderTypeAction(orderType));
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
      yield* beside(showMenuOfGroup, groupId, shown?.id, shownFor, wasAtTable);
    } else yield* beside(fetchTakeaway, group);
    yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
    trackEvent('group_order_participant', { groupId, user_id: yield* select(selectUserID) });
  } catch (failure) {
    // Once it is paid, the group is gone with its cart.
    if (isApiError(failure) && Number(failure.status) === 404) {
      showFailedPress(LOCALIZATION_STRINGS.GO_BASKET_LOCK_MSG);
      return;
    }
    showFailedPress(failure);
    // The press has closed the invitation, without which nobody can try again.
    const { groupOrderData: held } = yield* select(selectBasketState);
    const groupData = { group_name: isSameId(held?.groupId, groupId) ? held?.name : undefined };
    handleNavigation('group_ordering_modal', { groupId, groupParticipant: true, groupData });
  }
}
