import type { RootState } from '#/App/rootReducer';

/** Whether money is on its way to the card: one transfer at a time. */
export const selectIsTransferring = ({ walletState }: RootState) =>
  walletState.transferTriggeredTransaction !== null;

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
  const { has_more, hasHistoryFailed, loadingPage } = walletState;
  if (!has_more) return 'last';
  if (loadingPage !== null) return loadingPage > 1 ? 'loading' : 'more';
  return hasHistoryFailed ? 'failed' : 'more';
}
