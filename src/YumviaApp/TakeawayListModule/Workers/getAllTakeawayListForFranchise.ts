import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { makeGetOrderListCall } from '#/AppModules/OrderManagementModule/Workers/makeGetOrderListCall';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getAllTakeawayListForFranchise as loadAllAction } from '../TakeawayListActions';
import type { TakeawaySearchResponse } from '../TakeawayListModels';
import { FilterTakeawayNetwork } from '../TakeawayListNetwork';
import { getTakeawayListSuccessAction, setSelectedAddressAction } from '../TakeawaySearchActions';
import { beginSearch } from './beginSearch';
import { endFailedSearch, endWithoutTakeaways } from './endSearch';
import { getFilterTakeawayList } from './getFilterTakeawayList';
import { storeOffers } from './Search/storeFoundLists';

export function* storeAll({ data, cuisines }: TakeawaySearchResponse) {
  if (!data?.length) return yield* endWithoutTakeaways();
  yield* put(
    getTakeawayListSuccessAction({
      payload: data,
      listOrigin: { foundAt: Date.now() },
      cuisinesResponse: cuisines,
      listDetail: null,
      filterDataType: null,
      takeAwayListLocation: null,
      selectedAddress: null,
      isSavedAddress: false,
      searchAddress: null,
      isMissingGoogleListingPostcode: false,
      actionItems: null,
    }),
  );
  yield* getFilterTakeawayList({
    takeAwayList: data,
    orderType: ORDER_TYPE.DELIVERY,
    isForMap: true,
  });
  const showsOffers = yield* select((state) => state.appConfiguratorState.show_offer_tab_option);
  if (showsOffers !== false) yield* storeOffers(data);
}

/** Every branch, for a listing that asks for no place. */
export function* getAllTakeawayListForFranchise() {
  const isNewest = beginSearch();
  yield* put(setSelectedAddressAction(null));
  try {
    const answer = yield* askForAnyone(FilterTakeawayNetwork.makeGetAllTakeawayListForFranchise);
    if (isNewest()) yield* storeAll(answer ?? {});
  } catch (failure) {
    if (isNewest()) yield* endFailedSearch(failure, loadAllAction());
  }
  yield* makeGetOrderListCall();
}
