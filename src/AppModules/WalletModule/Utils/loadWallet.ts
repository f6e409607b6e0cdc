import type { AppStore } from '#/App/createAppStore';
import { safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { getWalletDetailsAction, toggleWalletLoadingAction } from '../WalletActions';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/** Loads the first page of the history. */
export function loadWallet({ dispatch, getState }: Store) {
  // It flips, and whoever led here may have switched it on.
  if (!getState().walletState.walletLoading) dispatch(toggleWalletLoadingAction());
  dispatch(getWalletDetailsAction());
}

/** Loads the page that follows the last one, if there is one. It would cancel a load under way. */
export function loadNextPage({ dispatch, getState }: Store) {
  const { loadingPage, has_more, current_page } = getState().walletState;
  if (loadingPage === null && has_more)
    dispatch(getWalletDetailsAction(safeIntValue(current_page) + 1));
}
