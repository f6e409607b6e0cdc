/*
 * Brings the outcome of a transfer into the wallet. takeTransferOver fetches the movement, clears
 * the transfer mark and copies the service's date into the matching row, both in the list and in
 * the opened details. The withdrawal worker calls it directly and handles its failures; polls come
 * through the saga at the end, which only reports them.
 */
import type { RootState } from '#/App/rootReducer';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectWalletTransactionList } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isOfTransfer, isSameTransfer } from '../Utils/transfers';
import {
  getTransactionDetailsSuccessAction,
  type getTransferredTransactionDetailAndUpdateHistoryAction,
  updateTransactionListAction,
  updateTransferTriggeredTransaction,
} from '../WalletActions';
import { WALLET_TYPE } from '../WalletConstants';
import type { WalletTransferRequest } from '../WalletModels';
import { fetchTransaction } from './fetchTransaction';

const selectOpenRow = ({ walletState }: RootState) => walletState.transactionDetails;

const selectTransfer = ({ walletState }: RootState) => walletState.transferTriggeredTransaction;

/** The next one may have begun since. */
export function* endTransfer(transfer: WalletTransferRequest) {
  const current = yield* select(selectTransfer);
  if (current && isSameTransfer(current, transfer))
    yield* put(updateTransferTriggeredTransaction({ transaction: null }));
}

type Step = ReturnType<typeof getTransferredTransactionDetailAndUpdateHistoryAction>;

/** Takes over when the money moved. A poll leaves everything as it is until the service has moved it. */
export function* takeTransferOver(step: Partial<Step>) {
  const { date, type } = yield* fetchTransaction(step);
  // Leaving before endTransfer keeps the transfer marked as under way, so the next poll finds
  // everything unchanged.
  if (step.checkTransferDate && type !== WALLET_TYPE.WALLET_TO_CARD) return;
  // Ended before the row is looked up, because the row may be on a page that isn't loaded.
  yield* endTransfer(step);
  // Read after the fetch, so that rows which arrived meanwhile aren't lost when the list is
  // written back.
  const rows = yield* select(selectWalletTransactionList);
  const row = rows.find((one) => isOfTransfer(one, step));
  if (!row) return;
  const dated = { ...row, date };
  // The customer may look at another row by now.
  if (isOfTransfer(yield* select(selectOpenRow), step))
    yield* put(getTransactionDetailsSuccessAction(dated));
  yield* put(updateTransactionListAction(rows.map((one) => (one === row ? dated : one))));
}

export function* getTransferredTransactionDetailAndUpdateHistorySaga(step: Step) {
  try {
    yield* takeTransferOver(step);
  } catch (failure) {
    // The next poll asks again.
    reportUnexpected(failure);
  }
}
