import type { RootState } from '#/App/rootReducer';

/** What the wallet shows below its balance. */
export function selectWalletLook({ walletState }: RootState) {
  const { walletLoading, walletTransactionList, transferTriggeredTransaction } = walletState;
  if (walletLoading) return 'loading';
  if (walletTransactionList.length > 0) return 'filled';
  // Opened by a link to a refund that is on its way now: the history comes after that.
  if (transferTriggeredTransaction) return 'loading';
  return walletState.hasHistoryFailed ? 'failed' : 'empty';
}

/** Nothing until it is known: 0.00 would frighten. */
export function selectShownBalance(state: RootState) {
  const { walletTransactionList, walletBalance } = state.walletState;
  const isKnown = walletTransactionList.length > 0 || selectWalletLook(state) === 'empty';
  return isKnown && walletBalance;
}

/** The end of the loaded pages. */
export function selectWalletEnd({ walletState }: RootState) {
  const { has_more, hasHistoryFailed, isFetchingPage } = walletState;
  if (!has_more) return 'last';
  if (isFetchingPage) return 'loading';
  return hasHistoryFailed ? 'failed' : 'more';
}
