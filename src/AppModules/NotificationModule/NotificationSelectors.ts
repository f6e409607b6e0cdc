/*
 * Derives from the store what the inbox shows and what its requests need. Service rows and
 * marketing rows meet in selectInboxRows, which also hides the rows under deletion.
 * selectInboxLook then sums up rows, registration, load state and network in one word for the
 * screen, and the order of its checks decides which of them wins.
 */
import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { selectRegistrationState } from '#/AppModules/PushNotificationModule/PushNotificationSelectors';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { getNextPage } from '#/K3VBaseModule/Network/paging';
import {
  getNetworkStatus,
  selectBrazeNotificationList,
  selectPushNotificationToken,
} from '#/K3VBaseModule/Selectors/SliceSelectors';
import { getAllNotificationList, isInboxRow, withoutRepeats } from './Utils/inboxRows';

const { LOADING, FAILURE, SUCCESS, EMPTY } = UI_STATE_TYPES;

const selectServiceRows = (state: RootState) => state.notificationState.notificationsList;
const selectDeletingIds = (state: RootState) => state.notificationState.deletingIds;
const selectLoadState = (state: RootState) => state.notificationState.loadState;
const selectLastPage = (state: RootState) => state.notificationState.totalPage;
const selectHost = (state: RootState) => state.appState.storeConfigResponse?.host;
export const selectCurrentPage = (state: RootState) => state.notificationState.currentPage;

/**
 * Memoized, so the same object comes back while host and token stay the same; a fresh object on
 * each call would look like a change to subscribers.
 */
export const selectInboxOwner = createSelector(
  [selectHost, selectPushNotificationToken],
  (host, token) => ({ host, token }),
);

/** Both sources in one list, the newest first. Stored rows may be damaged, so each is checked. */
export const selectInboxRows = createSelector(
  [selectServiceRows, selectBrazeNotificationList, selectDeletingIds],
  (fromService, fromMarketing, deletingIds) => {
    // Only service rows are matched against the ids under deletion: rows 1, 2 and 3 with the
    // deleting ids [2] leave 1 and 3.
    const kept = (fromService ?? []).filter(
      (row) => isInboxRow(row) && !deletingIds.includes(row.id),
    );
    // Both arguments are arrays here, so the fallback to an empty list only satisfies the type.
    return withoutRepeats(getAllNotificationList(kept, fromMarketing.filter(isInboxRow)) ?? []);
  },
);

export const selectHasInboxRows = (state: RootState) => selectInboxRows(state).length > 0;

/** -1 when no page is left. */
export const selectNextPage = (state: RootState) =>
  getNextPage(selectCurrentPage(state), selectLastPage(state));

export const selectIsLoadingMore = (state: RootState) =>
  selectLoadState(state) === LOADING && selectNextPage(state) !== -1;

/**
 * A failure on the last page, such as a failed reload, leaves no further page to miss, hence the
 * second condition.
 */
export const selectIsMoreMissing = (state: RootState) =>
  selectLoadState(state) === FAILURE && selectNextPage(state) !== -1;

/** The inbox is empty only when the service has said so, or can't have anything for this device. */
export function selectInboxLook(state: RootState): 'loading' | 'failed' | 'empty' | 'filled' {
  // Rows at hand win over everything else, so a failed reload or a lost connection doesn't take
  // them off the screen.
  if (selectHasInboxRows(state)) return 'filled';
  const registration = selectRegistrationState(state);
  const loadState = selectLoadState(state);
  // Stands before the network check, so this inbox is called empty even while offline.
  if (registration === EMPTY) return 'empty';
  if (registration === FAILURE || loadState === FAILURE || !getNetworkStatus(state))
    return 'failed';
  // A row under deletion may still come back. If the only row is being deleted, the list is empty
  // but not settled, and the look is 'loading' until the deletion has ended.
  const isSettled = loadState === SUCCESS && selectDeletingIds(state).length === 0;
  return registration === SUCCESS && isSettled ? 'empty' : 'loading';
}
