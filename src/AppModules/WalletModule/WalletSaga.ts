/*
 * Connects wallet actions, and the placing of an order, to the workers that talk to the service.
 * Workers sit behind dynamic imports, in two groups.
 */
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { late } from '#/K3VBaseModule/Store/late';
import { every, latest } from '#/K3VBaseModule/Store/policies';
import { WALLET_TYPE as TYPE } from './WalletActions';

/**
 * Kept apart from the other workers: a balance check, also the one after an order, needs none of
 * the history or transfer code.
 */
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
  // Each tells how it ended, also once the next one has begun.
  yield* every(TYPE.POST_WALLET_WITHDRAWAL, walletWorkers('makePostWalletWithdrawalCall'));
  yield* latest(
    TYPE.GET_TRANSFERRED_TRANSACTION_DETAIL,
    walletWorkers('getTransferredTransactionDetailAndUpdateHistorySaga'),
    'background',
  );
}
