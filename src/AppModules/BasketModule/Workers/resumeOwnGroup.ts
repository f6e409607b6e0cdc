import {
  updateBasketOrderTypeAction,
  updateNonBasketOrderTypeOnStoreLoadAction,
} from '#/AppModules/AddressModule/AddressResultActions';
import { hasSatDownSince } from '#/AppModules/DineInModule/DineInSelectors';
import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { setUIPreorderSlotAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { showMenuForSlot } from '#/AppModules/PreorderModule/Workers/showMenuForSlot';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { groupOrderPaymentAction } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { unlockGroup } from '#/AppModules/QuickCheckoutModule/Workers/swipeBack';
import { appBase } from '#/AppModules/StartupModule/AppNetwork';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId, isSameString } from '#/K3VBaseModule/Utils/Guards';
import {
  createBasketSuccessAction,
  setGroupOrderCreationAction,
  viewBasketAction,
} from '../BasketActions';
import { basketUnavailableStatusAction } from '../BasketChangeActions';
import { setOrderInstructionsAction } from '../BasketCheckoutActions';
import { resetGroupOrdering } from '../BasketGroupActions';
import type { GroupOrderRecord } from '../BasketModels';
import { BasketNetwork } from '../BasketNetwork';
import { isSameStore } from '../Utils/basketStore';
import { extractBasketCommands } from '../Utils/instructions';
import { typeOfGroup } from '../Utils/isDelivery';
import { selectUnavailable } from '../Utils/selectUnavailable';
import { slotOfCart } from '../Utils/slotOfCart';
import { groupClosings } from './closeLeftGroups';
import { learnGateway } from './learnGateway';
import { readGroupOrder } from './readGroupOrder';
import { leaveEarlierOrder } from './setParticipantJoinDetails';

/** How, when and where the group orders is what the service holds, whatever this device showed last. */
function* readOrder(groupId: string, group: GroupOrderRecord) {
  const cart = yield* apiCall(BasketNetwork.makeViewBasketCall, { cartID: groupId });
  const answer = yield* apiCall(appBase.makeStoreConfigCallWithStoreID, { store: group.storeId });
  const store = usableRecord(answer);
  if (!cart || !store) throw unreadableAnswer();
  return {
    store,
    orderType: typeOfGroup(group),
    slot: slotOfCart(cart),
    instructions: extractBasketCommands(cart).comments ?? '',
    isEmpty: !cart.item?.length,
  };
}

function* findOwnGroup(groupId: string) {
  try {
    // He may have left it a moment ago.
    yield* groupClosings.ended();
    const group = yield* readGroupOrder(groupId);
    const isOwn = isSameId(group?.userId, yield* select(selectUserID));
    return isOwn && !isSameString(group?.status, GROUP_ORDER_STATUS.CANCELLED) ? group : undefined;
  } catch (failure) {
    reportUnexpected(failure);
    return undefined;
  }
}

/** Asks about dishes that aren’t sold at that time: unasked, they would keep him from paying. */
function* showMenu(...times: Parameters<typeof showMenuForSlot>) {
  yield* showMenuForSlot(...times);
  yield* put(basketUnavailableStatusAction(yield* select(selectUnavailable)));
}

function* resume(groupId: string, group: GroupOrderRecord) {
  const before = yield* select();
  const { store, orderType, slot, instructions, isEmpty } = yield* readOrder(groupId, group);
  // Meanwhile he has begun to order at a table.
  if (yield* select(hasSatDownSince, before)) return;
  const wasAtTable = yield* leaveEarlierOrder(groupId);
  yield* put(updateNonBasketOrderTypeOnStoreLoadAction(orderType));
  yield* put(updateBasketOrderTypeAction());
  // He may have joined it signed out.
  yield* put(resetGroupOrdering());
  yield* put(setGroupOrderCreationAction({ value: true, data: group, name: group.name ?? null }));
  yield* put(
    createBasketSuccessAction({
      payload: { resource_id: groupId },
      orderType,
      storeResponse: store,
      userSelectedPreorderSlot: slot,
    }),
  );
  // Every update of the whole basket names them.
  yield* put(setOrderInstructionsAction(instructions));
  // The basket opens a group again that another device has left locked.
  const isLocked = isSameString(group.status, GROUP_ORDER_STATUS.LOCKED);
  yield* put(groupOrderPaymentAction(isLocked));
  yield* put(setUIPreorderSlotAction({ slot, storeID: store.id }));
  yield* put(viewBasketAction());
  // The menu would stay that of his table, or of what he had chosen before.
  const shownFor = wasAtTable ? null : selectUserSelectedPreorderSlot(before);
  const isShown = isSameStore(store.id, yield* select(selectStoreId));
  if (isShown) yield* beside(showMenu, slot, shownFor);
  yield* learnGateway(store.id);
  // An empty basket can't be opened.
  if (isLocked && isEmpty) yield* unlockGroup();
}

/**
 * The user goes on with a group that he has opened, maybe on another device. Tells whether the
 * service knows it as his.
 */
export function* resumeOwnGroup(groupId: string) {
  const group = yield* findOwnGroup(groupId);
  if (!group) return false;
  try {
    yield* resume(groupId, group);
  } catch (failure) {
    showFailedPress(failure);
  }
  return true;
}
