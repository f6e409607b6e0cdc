import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRefused } from '#/K3VBaseModule/Network/ApiErrors';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId, isSameString } from '#/K3VBaseModule/Utils/Guards';
import { resetBasket } from '../BasketActions';
import { updateGroupOrderDataAction } from '../BasketResultActions';
import { leaveClosedGroup } from './leaveClosedGroup';
import { makeViewBasketCall } from './makeViewBasketCall';
import { readGroupOrder } from './readGroupOrder';

/**
 * Its creator may have cancelled it on another device. To those who have joined, the basket and a
 * dish's sheet say so themselves; the menu doesn't.
 */
function* leaveCancelledGroup() {
  if (!(yield* select(selectGroupParticipant))) yield* put(resetBasket(true));
  else if (getCurrentPageFromNavigation() === 'menu_screen') yield* leaveClosedGroup();
}

/** Brings the group's record up to date: that of the given group, else that of the held cart. */
export function* makeGetGroupOrderStatus({
  groupId,
}: {
  readonly groupId?: LooseNumber | null;
} = {}) {
  const cartID = yield* select(selectBasketID);
  const id = groupId ?? cartID;
  if (!id) return;
  try {
    const group = yield* readGroupOrder(id);
    // The user may have left the group meanwhile, and an invitation isn't the group that he is in.
    const isHeld = isSameId(id, yield* select(selectBasketID));
    const isInvitation = groupId && !(yield* select(selectGroupOrdering));
    if (group && (isHeld || isInvitation)) yield* put(updateGroupOrderDataAction(group));
    if (isHeld && isSameString(group?.status, GROUP_ORDER_STATUS.CANCELLED))
      yield* leaveCancelledGroup();
  } catch (failure) {
    reportUnexpected(failure);
    // Once it is paid, the group is gone with its cart.
    const isJoined = yield* select(selectGroupParticipant);
    if (isJoined && isRefused(failure) && isSameId(id, yield* select(selectBasketID)))
      yield* makeViewBasketCall();
  }
}
