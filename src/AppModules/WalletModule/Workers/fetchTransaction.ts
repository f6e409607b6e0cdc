/*
 * Fetches one movement for the store of the session and hands it back without touching the
 * wallet's state. Opening a row, following a transfer and checking a lost withdrawal all go
 * through it.
 */
import { getYumviaStoreId } from '#/AppModules/AuthModule/Utils/getYumviaStoreId';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { select } from '#/K3VBaseModule/Store/effects';
import type { TransactionQuery } from '../WalletModels';
import { WalletNetwork } from '../WalletNetwork';

export function* fetchTransaction({ orderId, amount, transactionType }: TransactionQuery) {
  const storeId = yield* select(getYumviaStoreId);
  const wanted = { storeId, orderId, amount, transactionType };
  const answer = yield* apiCall(WalletNetwork.makeGetTransactionDetailsCall, wanted);
  const transaction = usableRecord(answer);
  // Callers read fields straight from the result, so an unusable answer has to fail here.
  if (!transaction) throw unreadableAnswer();
  return transaction;
}
