/*
 * Carries out a transfer from the wallet to the card. It keeps the wallet as it was (before),
 * shows the wallet as it should become (ahead), and then asks the service. A refusal leads to
 * giveUp, which restores the old wallet, while success leads to confirm, which fetches the
 * transfer's date and checks the result. The transfer stays marked in the store all the while,
 * which keeps a second one out, and both ends have to clear that mark.
 */
import type { RootState } from '#/App/rootReducer';
import { getYumviaStoreId } from '#/AppModules/AuthModule/Utils/getYumviaStoreId';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showInfoMessage, showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { isUnanswered, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isEligible, isOfTransfer, isTransferred } from '../Utils/transfers';
import {
  type postWalletWidthrawal,
  resetTransactionDetailAction,
  updateTransferTriggeredTransaction,
  updateWalletOnWithdrawalAction,
} from '../WalletActions';
import { TRANSACTION_STATUS_CODE, WALLET_TYPE } from '../WalletConstants';
import type { WalletState, WalletTransferRequest } from '../WalletModels';
import { WalletNetwork } from '../WalletNetwork';
import { selectIsTransferring } from '../WalletSelectors';
import { fetchTransaction } from './fetchTransaction';
import { reloadHistory } from './history';
import { endTransfer, takeTransferOver } from './transferStep';

type Wallet = Pick<WalletState, 'walletTransactionList' | 'walletBalance'>;

const selectWallet = ({ walletState }: RootState) => walletState;

const toCard = (transfer: WalletTransferRequest) => ({
  ...transfer,
  transactionType: WALLET_TYPE.WALLET_TO_CARD,
});

/** The wallet as it will be once the money has moved. */
function walletAfter(transfer: WalletTransferRequest, wallet: Wallet): Wallet {
  // At most one row is marked, even if several match. With no match the rows stay the same, but
  // map still makes a new array, which giveUp relies on.
  const moved = wallet.walletTransactionList.find(
    (row) => isOfTransfer(row, transfer) && isEligible(row),
  );
  // A balance of '6.50' less 5 gives '1.50'. An unknown balance is false and counts as 0, and the
  // floor keeps the result at '0.00' instead of below zero.
  return {
    walletTransactionList: wallet.walletTransactionList.map((row) =>
      row === moved ? { ...row, withdrawal_status: TRANSACTION_STATUS_CODE.COMPLETED } : row,
    ),
    walletBalance: Math.max(0, Number(wallet.walletBalance) - Number(transfer.amount)).toFixed(2),
  };
}

const showWallet = ({ walletTransactionList, walletBalance }: Wallet) =>
  put(updateWalletOnWithdrawalAction(walletTransactionList, walletBalance || '0.00'));

/** An answer that got lost isn't a refusal: the money may have moved. */
function* hasMoved(transfer: WalletTransferRequest) {
  try {
    // Asks for the movement as a transfer to the card; only an answer of that type proves it. If
    // this question fails too, the withdrawal counts as failed.
    return (yield* fetchTransaction(toCard(transfer))).type === WALLET_TYPE.WALLET_TO_CARD;
  } catch (failure) {
    reportUnexpected(failure);
    return false;
  }
}

/**
 * Returns if the money has moved and throws if not, so the caller needs no result to look at.
 */
function* withdraw(transfer: WalletTransferRequest) {
  try {
    const storeId = yield* select(getYumviaStoreId);
    const order = { ...transfer, storeId };
    const answer = yield* apiCall(WalletNetwork.makePostWalletWitdhrawalCall, order);
    if (answer?.outcome === Constants.SUCCESS) return;
    throw answer?.message ?? unreadableAnswer();
  } catch (failure) {
    // The service is asked again only when no answer came; a refusal it did give is passed on as
    // it is.
    if (!isUnanswered(failure) || !(yield* hasMoved(transfer))) throw failure;
  }
}

/** Only the service knows what the wallet holds now. */
function* giveUp(transfer: WalletTransferRequest, before: Wallet, ahead: Wallet, failure: unknown) {
  // The same array as in ahead means nobody has replaced the list since. If a page or a poll has,
  // the old wallet would overwrite newer rows, so it isn't put back.
  const { walletTransactionList } = yield* select(selectWallet);
  if (walletTransactionList === ahead.walletTransactionList) yield* showWallet(before);
  yield* endTransfer(transfer);
  showPaymentErrorMessage(failure);
  yield* reloadHistory();
}

/** The money has moved, whatever becomes of this. */
function* confirm(transfer: WalletTransferRequest, ahead: Wallet) {
  // A failure here must not look like a failed transfer: it is reported, the mark is cleared, and
  // the history is loaded afresh.
  try {
    yield* takeTransferOver(toCard(transfer));
    // Read again, since taking the transfer over has changed the list. A row that is missing, not
    // marked as transferred, or beside another balance leads to a reload.
    const { walletTransactionList, walletBalance, loadingPage } = yield* select(selectWallet);
    const row = walletTransactionList.find((one) => isOfTransfer(one, transfer));
    const isShown = row && isTransferred(row) && walletBalance === ahead.walletBalance;
    // A page of the history that was on its way may bring the wallet as it was before.
    if (isShown && loadingPage === null) return;
  } catch (failure) {
    reportUnexpected(failure);
    yield* endTransfer(transfer);
  }
  yield* reloadHistory();
}

/** Moves money from the wallet to the card. The wallet shows it at once, the message waits. */
export function* makePostWalletWithdrawalCall({
  transactionDetails: transfer,
}: ReturnType<typeof postWalletWidthrawal>) {
  // A double press, which the screens don't offer.
  if (yield* select(selectIsTransferring)) return;
  // Has to be read before anything is dispatched, as this is what a failed transfer returns to.
  const before = yield* select(selectWallet);
  const ahead = walletAfter(transfer, before);
  yield* put(resetTransactionDetailAction());
  // Marked before the first request, so that a second press finds it and stops above.
  yield* put(updateTransferTriggeredTransaction({ transaction: transfer }));
  yield* showWallet(ahead);
  try {
    yield* withdraw(transfer);
  } catch (failure) {
    yield* giveUp(transfer, before, ahead, failure);
    return;
  }
  // confirm stays outside the try: once the money has moved, no later failure may lead to giveUp.
  showInfoMessage(LOCALIZATION_STRINGS.TRANSFER_SUCCESS_MSG);
  yield* confirm(transfer, ahead);
}
