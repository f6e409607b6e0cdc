import type { AppStore } from '#/App/createAppStore';
import { getWalletDetailsAction, toggleWalletLoadingAction } from '../WalletActions';

/** Loads the first page of the history. */
export function loadWallet({ dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>) {
  // It flips, and whoever led here may have switched it on.
  if (!getState().walletState.walletLoading) dispatch(toggleWalletLoadingAction());
  dispatch(getWalletDetailsAction());
}
