/*
 * Opens a group order at the current takeaway and makes it the basket. A basket from another tab
 * is taken over first, and if that brings a group of the user's own here, no new one is requested.
 * Otherwise the service creates the group, the old basket is cleared, and the group's id is stored
 * as the cart's id before gateway, slot and group status are dealt with. The outer saga handles
 * failures and switches the loader off at the end.
 */
import type { RootState } from '#/App/rootReducer';
import {
  updateBasketOrderTypeAction,
  updateNonBasketOrderTypeOnStoreLoadAction,
} from '#/AppModules/AddressModule/AddressResultActions';
import { setShowDineInFlag } from '#/AppModules/DineInModule/DineInActions';
import { hasSatDownSince, IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import { filterMenu } from '#/AppModules/MenuModule/Workers/filterMenu';
import { findFirstTime } from '#/AppModules/PreorderModule/Workers/validateSlotAndResetIfExpired';
import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  createBasketSuccessAction,
  resetBasket,
  setGroupOrderCreationAction,
} from '../BasketActions';
import type { createGroupOrder } from '../BasketGroupActions';
import { BasketNetwork } from '../BasketNetwork';
import { showCreateGroupLoaderAction } from '../BasketResultActions';
import { selectBasketState } from '../BasketSelectors';
import { selectOwnGroupHere } from '../Screens/GroupOrder/invitation';
import { selectHasOrder, tellOfLeftBasket } from '../Utils/leftBasket';
import { closeInTheEnd } from './closeLeftGroups';
import { learnGateway } from './learnGateway';
import { sendSlot } from './makeCreateBasketCall';
import { makeGetGroupOrderStatus } from './makeGetGroupOrderStatus';
import { takeOtherTabsBasket, tellOfOtherTab } from './takeOtherTabsBasket';

type Create = ReturnType<typeof createGroupOrder>;

/** Tells whether another tab has opened a group here, which is then this one's too. */
function* joinOtherTab(before: RootState) {
  // False means that the caller has to create a group, even when a basket was taken over but holds
  // no group here.
  if (!(yield* takeOtherTabsBasket())) return false;
  yield* put(showCreateGroupLoaderAction(true));
  if (!(yield* select(selectOwnGroupHere))) return false;
  yield* tellOfOtherTab(before);
  return true;
}

function* create({ url, groupName: name }: Create) {
  const storeResponse = yield* select(selectStoreConfigResponse);
  const orderType = yield* select(selectOrderType);
  const userSelectedPreorderSlot = yield* findFirstTime(storeResponse?.id);
  const hasUserGone = watchDeparture();
  // The argument is evaluated first, so joinOtherTab gets the state from before the takeover. The
  // departure check runs after it and stops the request if the user has gone meanwhile.
  if ((yield* joinOtherTab(yield* select())) || hasUserGone()) return;
  // A fresh snapshot after the takeover, so that hasSatDownSince measures only from the start of
  // the request.
  const before = yield* select();
  const data = yield* apiCall(BasketNetwork.makeCreateGroupCall, {
    storeID: storeResponse?.id,
    orderType,
    url,
    name,
    environment: yield* select(getConfiguration),
  });
  // Without this id there is neither a cart nor a group to store, so it counts as a failure before
  // any state of the basket is touched.
  if (!data?.resourceId) throw unreadableAnswer();
  // Meanwhile he has begun to order at a table.
  if (yield* select(hasSatDownSince, before)) {
    // The service has the group already, but the app doesn't adopt it: it is handed over for
    // closing, and the current basket stays.
    const group = { groupId: data.resourceId, storeID: storeResponse?.id };
    yield* beside(closeInTheEnd, { group });
    return;
  }

  // How the basket was ordered is how the group is, which was opened with it.
  yield* put(updateNonBasketOrderTypeOnStoreLoadAction(orderType));
  yield* put(updateBasketOrderTypeAction(orderType));
  // A group starts empty, but until now the basket was all that the user had.
  if (yield* select(selectHasOrder)) {
    // Has to come before the reset, as it reads the order that the reset removes.
    tellOfLeftBasket(yield* select());
    yield* put(resetBasket(true));
    // The work goes on after the reset, so the loader is requested again.
    yield* put(showCreateGroupLoaderAction(true));
  }
  // Enough to share the link, should the group's own record not come.
  const group = { ...data, groupId: data.resourceId, storeId: storeResponse?.id };
  yield* put(setGroupOrderCreationAction({ value: true, data: group, name }));
  // The payload carries only the id. The steps below read the store and the slot from the basket,
  // so this has to come before them.
  yield* put(
    createBasketSuccessAction({
      payload: { resource_id: data.resourceId },
      orderType,
      storeResponse,
      userSelectedPreorderSlot,
    }),
  );
  // The table that another tab's basket has brought goes with it.
  if (yield* select(IsDineInEnabled)) {
    yield* put(setShowDineInFlag(false));
    yield* beside(filterMenu);
  }
  yield* learnGateway(yield* select(selectBasketStoreID));
  yield* sendSlot(data.resourceId, storeResponse?.id);
  const { resource_id, userId, shortUrl } = data;
  trackEvent('create_group_order', { groupId: resource_id, user_id: userId, url: shortUrl });
  yield* makeGetGroupOrderStatus();
}

/** Opens a basket that others fill too; its id is the group's. */
export function* makeCreateGroupCall(action: Create) {
  try {
    yield* create(action);
  } catch (failure) {
    // A failure can also come after the group was stored. The flag is then set and the group is
    // kept; only without it is the creation marked as failed. The user gets the message in both
    // cases.
    const { groupOrdering } = yield* select(selectBasketState);
    if (!groupOrdering)
      yield* put(setGroupOrderCreationAction({ value: false, data: {}, name: null }));
    showFailedPress(failure);
  } finally {
    // Runs on the early returns of create as well, and when the saga is cancelled.
    yield* put(showCreateGroupLoaderAction(false));
  }
}
