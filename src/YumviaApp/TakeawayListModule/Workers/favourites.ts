import type { Task } from 'redux-saga';
import { fork, join } from 'typed-redux-saga';
import { convertArrayToObject } from '#/AppModules/NotificationModule/Utils/keyedLists';
import { showUserErrorMessage } from '#/K3VBaseModule/Messages/errorLogWorkers';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { rowsOf } from '#/K3VBaseModule/Network/usableRecord';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import {
  getAssociateTakeawaySuccessAction,
  getFavouriteTakeawayListFailureAction,
  getFavouriteTakeawayListSuccessAction,
  getFavouriteTakeawaySuccessAction,
  type postFavouriteTakeawayAction,
  updateLocalTakeawayListFavoriteAction,
} from '../TakeawayFavouriteActions';
import type { TakeawayListItem } from '../TakeawayListModels';
import { FilterTakeawayNetwork } from '../TakeawayListNetwork';
import { selectTakeawayListState } from '../TakeawayListSelectors';
import { filterTakeawayList } from '../Utils/filterTakeawayList';

type Press = ReturnType<typeof postFavouriteTakeawayAction>;

export function* getFavouriteTakeaway() {
  try {
    const answer = yield* apiCall(FilterTakeawayNetwork.makeGetFavouriteTakeawayCall);
    const stores = answer?.customer?.stores;
    if (stores) yield* put(getFavouriteTakeawaySuccessAction(stores));
  } catch (failure) {
    yield* showUserErrorMessage(failure);
  }
}

const storeWishList = (takeAwayList: readonly TakeawayListItem[]) =>
  put(getFavouriteTakeawayListSuccessAction(filterTakeawayList({ takeAwayList }), takeAwayList));

export function* getFavouriteTakeawayList() {
  try {
    const answer = yield* apiCall(FilterTakeawayNetwork.makeGetFavouriteTakeawayListCall);
    yield* storeWishList(rowsOf(answer && { ...answer, data: answer.wishlist }));
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(getFavouriteTakeawayListFailureAction());
  }
}

/** The card went ahead of the answer. It comes back at once, for the reload may fail too. */
function* restoreFavourites(storeId: LooseNumber) {
  const {
    favouriteTakeaways: known,
    favouriteTakeawayList: shown,
    favouriteTakeawayListResponse: loaded,
  } = yield* select(selectTakeawayListState);
  // So did the hearts, which go by the list again when it is a new one.
  yield* put(getFavouriteTakeawaySuccessAction([...(known ?? [])]));
  if (shown && loaded) {
    const kept = new Set([storeId, ...shown.map(({ id }) => id)]);
    yield* storeWishList(loaded.filter(({ id }) => kept.has(id)));
  }
  yield* getFavouriteTakeaway();
  if (shown) yield* getFavouriteTakeawayList();
}

function* sendFavourite({ storeId, favourite }: Press, before: Task | undefined) {
  const hasUserGone = watchDeparture();
  if (before) yield* join(before);
  if (hasUserGone()) return;
  try {
    if (isValidElement(storeId) && isValidElement(favourite))
      yield* apiCall(FilterTakeawayNetwork.makePostFavouriteTakeawayCall, { storeId, favourite });
    yield* put(updateLocalTakeawayListFavoriteAction(storeId, favourite));
  } catch (failure) {
    showFailedPress(failure);
    if (yield* select(selectHasUserLoggedIn)) yield* restoreFavourites(storeId);
  }
}

let lastPress: Task | undefined;

/** Presses are sent one after another, so that the last one on a heart is the one that holds. */
export function* postFavouriteTakeaway(press: Press) {
  lastPress = yield* fork(sendFavourite, press, lastPress?.isRunning() ? lastPress : undefined);
}

/** The takeaways that know the customer; one that has blocked him says so. */
export function* getAssociateTakeawayList() {
  try {
    const answer = yield* apiCall(FilterTakeawayNetwork.makeAssociateTakeawayCall);
    const stores = answer?.customer?.stores;
    if (stores) yield* put(getAssociateTakeawaySuccessAction(convertArrayToObject(stores) ?? {}));
  } catch (failure) {
    reportUnexpected(failure);
  }
}
