import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { makeGetOrderListCall } from '#/AppModules/OrderManagementModule/Workers/makeGetOrderListCall';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { put } from '#/K3VBaseModule/Store/effects';
import {
  type getBranchesAction,
  refreshTakeawayData,
  showBranchesAction,
} from '../TakeawayListActions';
import type { ShownList, TakeawayListItem } from '../TakeawayListModels';
import { FilterTakeawayNetwork } from '../TakeawayListNetwork';
import { getFilteredTakeawayList } from '../Utils/getFilteredTakeawayList';
import { splitTakeaways } from './splitTakeaways';

/** All of them, near the visitor or not, or those that a search has found. */
export function* showBranches(
  takeAwayList: readonly TakeawayListItem[],
  list: Pick<ShownList, 'takeawayList'> & Partial<ShownList>,
) {
  const orderType = ORDER_TYPE.DELIVERY;
  const partition = yield* splitTakeaways({ takeAwayList, orderType, hasMileresriction: false });
  const filteredTakeaways = getFilteredTakeawayList(partition);
  yield* put(showBranchesAction({ ...list, filteredTakeaways }));
}

export function* getBranches(retry: ReturnType<typeof getBranchesAction>) {
  try {
    const answer = yield* askForAnyone(FilterTakeawayNetwork.makeGetAllTakeawayListForFranchise);
    const takeawayList = answer?.data ?? [];
    yield* showBranches(takeawayList, { takeawayList });
  } catch (failure) {
    showFailedPress(failure);
    yield* put(showBranchesAction({ search: { progress: 'failed', retry } }));
  }
  yield* makeGetOrderListCall();
  // After a reload the visitor's own list, to which he goes back, is gone.
  yield* put(refreshTakeawayData());
}
