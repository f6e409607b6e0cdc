import {
  createBasketSuccessAction,
  setGroupOrderCreationAction,
  updateBasketAction,
} from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { setParticipantJoin } from '#/AppModules/BasketModule/BasketGroupActions';
import type { GroupOrderRecord } from '#/AppModules/BasketModule/BasketModels';
import { isDelivery } from '#/AppModules/BasketModule/Utils/isDelivery';
import { readGroupOrder } from '#/AppModules/BasketModule/Workers/readGroupOrder';
import {
  leaveEarlierBasket,
  setParticipantJoinDetails,
} from '#/AppModules/BasketModule/Workers/setParticipantJoinDetails';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';

function* takeBackOwnGroup(groupId: string, group: GroupOrderRecord) {
  const { DELIVERY, COLLECTION } = ORDER_TYPE;
  yield* leaveEarlierBasket(groupId);
  yield* put(updateChangeOrdertypeAction(isDelivery(group.serviceType) ? DELIVERY : COLLECTION));
  yield* put(setGroupOrderCreationAction({ value: true, data: group, name: group.name ?? null }));
  yield* put(
    createBasketSuccessAction({
      payload: { resource_id: groupId },
      orderType: yield* select(selectOrderType),
      storeResponse: yield* select(selectStoreConfigResponse),
      userSelectedPreorderSlot: yield* select(selectUserSelectedPreorderSlot),
    }),
  );
  yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
}

function* readGroup(groupId: string) {
  try {
    return yield* readGroupOrder(groupId);
  } catch (failure) {
    // Joining asks again, and tells what is wrong.
    reportUnexpected(failure);
    return undefined;
  }
}

/** Goes on where the invitation asked for a sign-in; it may be the user's own. */
export function* joinGroupOrder(groupId: string) {
  const group = yield* readGroup(groupId);
  if (group && isSameId(group.userId, yield* select(selectUserID)))
    yield* takeBackOwnGroup(groupId, group);
  else yield* setParticipantJoinDetails(setParticipantJoin({ groupId }));
}
