export { makePostWalletDetailsCall } from './Workers/history';
export { makeGetTransactionDetails } from './Workers/makeGetTransactionDetails';
export { makePostWalletWithdrawalCall } from './Workers/makePostWalletWithdrawalCall';
export { getTransferredTransactionDetailAndUpdateHistorySaga } from './Workers/transferStep';
