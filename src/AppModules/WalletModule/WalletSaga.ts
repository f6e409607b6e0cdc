import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { late } from '#/K3VBaseModule/Store/late';
import { latest, leading } from '#/K3VBaseModule/Store/policies';
import { WALLET_TYPE as TYPE } from './WalletActions';

const balanceWorkers = late(() => import('./Workers/makeGetWalletBalanceCall'));
export const walletWorkers = late(() => import('./WalletWorkers'));

export function* WalletSaga() {
  yield* latest(TYPE.GET_WALLET_BALANCE, balanceWorkers('makeGetWalletBalanceCall'), 'background');
  yield* latest(
    BASKET_TYPE.ORDER_PLACED_SUCCESSFULLY,
    balanceWorkers('refreshAfterOrder'),
    'background',
  );
  yield* latest(TYPE.GET_WALLET_DETAILS, walletWorkers('makePostWalletDetailsCall'));
  yield* latest(TYPE.GET_TRANSACTION_DETAILS, walletWorkers('makeGetTransactionDetails'));
  // A second one would take the first one's answer from it, but not its request.
  yield* leading(TYPE.POST_WALLET_WITHDRAWAL, walletWorkers('makePostWalletWithdrawalCall'));
  yield* latest(
    TYPE.GET_TRANSFERRED_TRANSACTION_DETAIL,
    walletWorkers('getTransferredTransactionDetailAndUpdateHistorySaga'),
    'background',
  );
}
