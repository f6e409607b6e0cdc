/*
 * Asks for the balance and learns from the same call whether the customer is suspended.
 * loadBalance stores a good answer and lets failures through; its two callers differ in what they
 * do with them, one telling the customer and the other only reporting.
 */
import { getYumviaStoreId } from '#/AppModules/AuthModule/Utils/getYumviaStoreId';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isGreaterThanFloatZero, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { getWalletBalanceSuccessAction, getWalletBannedCustomerAction } from '../WalletActions';
import { WALLET_CONSTANTS } from '../WalletConstants';
import { WalletNetwork } from '../WalletNetwork';

function* loadBalance() {
  const storeId = yield* select(getYumviaStoreId);
  const answer = yield* apiCall(WalletNetwork.makeGetWalletBalanceCall, { storeId });
  // Without success or a usable balance nothing is stored: the old balance and the old suspension
  // both stand.
  if (answer?.outcome !== Constants.SUCCESS || !isValidElement(answer.balance)) return;
  yield* put(getWalletBalanceSuccessAction(answer.balance));
  // A balance that arrives also lifts an earlier suspension.
  yield* put(getWalletBannedCustomerAction(false));
}

/** Also tells whether the customer may order at all. */
export function* makeGetWalletBalanceCall() {
  try {
    yield* loadBalance();
  } catch (failure) {
    // A failure without a message becomes the text 'undefined', which doesn't match. Failures of
    // another kind leave the suspension as it was.
    if (String(valueAt(failure, ['message'])).includes(WALLET_CONSTANTS.BAN_CUSTOMER)) {
      yield* put(getWalletBannedCustomerAction(true));
      showErrorMessage(LOCALIZATION_STRINGS.BAN_CUSTOMER_DESCRIPTION);
    } else showErrorMessage(failure);
  }
}

/** The same without a word to the customer when it fails: he is busy with an order. */
export function* refreshWalletBalance() {
  try {
    yield* loadBalance();
  } catch (failure) {
    reportUnexpected(failure);
  }
}

/** The wallet may have paid it. */
export function* refreshAfterOrder() {
  // Judged by the balance held from before the order; if that isn't above zero, no request is
  // made.
  if (isGreaterThanFloatZero(yield* select(selectWalletBalance))) yield* refreshWalletBalance();
}
