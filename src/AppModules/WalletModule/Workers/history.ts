import type { RootState } from '#/App/rootReducer';
import { getYumviaStoreId } from '#/AppModules/AuthModule/Utils/getYumviaStoreId';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  type getWalletDetailsAction,
  getWalletDetailsSuccessAction,
  toggleWalletLoadingAction,
  walletLoadFailedAction,
} from '../WalletActions';
import { WalletNetwork } from '../WalletNetwork';

const selectWallet = ({ walletState }: RootState) => walletState;

function* loadPage(page: number) {
  try {
    const storeId = yield* select(getYumviaStoreId);
    const answer = yield* apiCall(WalletNetwork.makePostWalletDetailsCall, { storeId, page });
    const { outcome, data } = answer ?? {};
    if (outcome !== Constants.SUCCESS || !Array.isArray(data)) throw unreadableAnswer();
    yield* put(getWalletDetailsSuccessAction({ ...answer, data }));
  } catch (failure) {
    yield* put(walletLoadFailedAction());
    throw failure;
  }
}

export function* makePostWalletDetailsCall({ page }: ReturnType<typeof getWalletDetailsAction>) {
  try {
    yield* loadPage(page);
  } catch (failure) {
    showPaymentErrorMessage(failure);
  }
}

/** What the service has after a transfer; its own message has said all there is to say. */
export function* reloadHistory() {
  const { walletLoading, walletTransactionList } = yield* select(selectWallet);
  if (!walletLoading && walletTransactionList.length === 0) yield* put(toggleWalletLoadingAction());
  try {
    yield* loadPage(1);
  } catch (failure) {
    reportUnexpected(failure);
  }
}
