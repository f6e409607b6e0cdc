import {
  updateBasketOrderTypeAction,
  updateNonBasketOrderTypeOnStoreLoadAction,
} from '#/AppModules/AddressModule/AddressResultActions';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID, selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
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
import { learnGateway } from './learnGateway';
import { sendSlot } from './makeCreateBasketCall';
import { makeGetGroupOrderStatus } from './makeGetGroupOrderStatus';

type Create = ReturnType<typeof createGroupOrder>;

function* create({ url, groupName: name }: Create) {
  const storeResponse = yield* select(selectStoreConfigResponse);
  const orderType = yield* select(selectOrderType);
  const userSelectedPreorderSlot = yield* select(selectUserSelectedPreorderSlot);
  const data = yield* apiCall(BasketNetwork.makeCreateGroupCall, {
    storeID: storeResponse?.id,
    orderType,
    url,
    name,
    environment: yield* select(getConfiguration),
  });
  if (!data?.resourceId) throw unreadableAnswer();

  // How the basket was ordered is how the group is, which was opened with it.
  yield* put(updateNonBasketOrderTypeOnStoreLoadAction(orderType));
  // A group starts empty, but until now the basket was all that the user had.
  if (yield* select(selectBasketID)) {
    yield* put(resetBasket(true));
    yield* put(showCreateGroupLoaderAction(true));
  }
  // Enough to share the link, should the group's own record not come.
  const group = { ...data, groupId: data.resourceId, storeId: storeResponse?.id };
  yield* put(setGroupOrderCreationAction({ value: true, data: group, name }));
  yield* put(
    createBasketSuccessAction({
      payload: { resource_id: data.resourceId },
      orderType,
      storeResponse,
      userSelectedPreorderSlot,
    }),
  );
  yield* learnGateway(yield* select(selectBasketStoreID));
  yield* put(updateBasketOrderTypeAction());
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
    const { groupOrdering } = yield* select(selectBasketState);
    if (!groupOrdering)
      yield* put(setGroupOrderCreationAction({ value: false, data: {}, name: null }));
    showFailedPress(failure);
  } finally {
    yield* put(showCreateGroupLoaderAction(false));
  }
}
