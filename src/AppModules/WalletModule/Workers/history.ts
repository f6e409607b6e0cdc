/*
 * Loads pages of the history and puts the result, or the failure, into the store. reloadHistory
 * only dispatches the request for page 1, so its caller goes on before the answer is there.
 */
import type { RootState } from '#/App/rootReducer';
import { getYumviaStoreId } from '#/AppModules/AuthModule/Utils/getYumviaStoreId';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { rowsOf } from '#/K3VBaseModule/Network/usableRecord';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  getWalletDetailsAction,
  getWalletDetailsSuccessAction,
  toggleWalletLoadingAction,
  walletLoadFailedAction,
} from '../WalletActions';
import { WalletNetwork } from '../WalletNetwork';

const selectWallet = ({ walletState }: RootState) => walletState;

/** One page of the history. */
export function* makePostWalletDetailsCall({
  page,
  isSilent,
}: ReturnType<typeof getWalletDetailsAction>) {
  try {
    const storeId = yield* select(getYumviaStoreId);
    const answer = yield* apiCall(WalletNetwork.makePostWalletDetailsCall, { storeId, page });
    // An answer without success takes the same way as a failed call, so the load is ended in the
    // store either way.
    if (answer?.outcome !== Constants.SUCCESS) throw unreadableAnswer();
    // data comes after the spread so that the rows from rowsOf replace whatever the answer held
    // there.
    yield* put(getWalletDetailsSuccessAction({ ...answer, data: rowsOf(answer) }));
  } catch (failure) {
    yield* put(walletLoadFailedAction());
    if (isSilent) reportUnexpected(failure);
    else showPaymentErrorMessage(failure);
  }
}

/** Asks what the service has after a transfer, whose own message has said all there is to say. */
export function* reloadHistory() {
  const { walletLoading, walletTransactionList } = yield* select(selectWallet);
  // The loader is for an empty list only; rows on show stay visible. The flag is checked first
  // because the action flips it and would otherwise switch a running loader off.
  if (!walletLoading && walletTransactionList.length === 0) yield* put(toggleWalletLoadingAction());
  yield* put(getWalletDetailsAction(1, true));
}
