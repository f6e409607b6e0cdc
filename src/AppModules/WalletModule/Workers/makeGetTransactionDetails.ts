/*
 * Loads the row the customer opened. The request itself has raised fetchingDetails, and the worker
 * stores its result or lowers the flag only if it is still up.
 */
import type { RootState } from '#/App/rootReducer';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  type getTransactionDetailsAction,
  getTransactionDetailsSuccessAction,
  toggleDetailsFetchingLoaderAction,
} from '../WalletActions';
import { fetchTransaction } from './fetchTransaction';

/** Another row may have been opened meanwhile, from the list that held it. */
const selectIsAwaited = ({ walletState }: RootState) => walletState.fetchingDetails;

export function* makeGetTransactionDetails(action: ReturnType<typeof getTransactionDetailsAction>) {
  try {
    const transaction = yield* fetchTransaction(action);
    if (yield* select(selectIsAwaited)) yield* put(getTransactionDetailsSuccessAction(transaction));
  } catch (failure) {
    reportUnexpected(failure);
    // The action flips the flag: sent after the wait had ended, it would start a loader that
    // nothing stops.
    if (yield* select(selectIsAwaited)) yield* put(toggleDetailsFetchingLoaderAction());
  }
}
