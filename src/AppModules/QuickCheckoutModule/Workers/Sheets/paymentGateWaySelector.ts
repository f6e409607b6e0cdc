/*
 * Takes a wallet payment from the press to the gateway's charge. What the profile lacks, the risk
 * data and a Google token are gathered first; then the order is checked once more, its amount
 * worked out and the sheet opened. A sheet that returns a token leads on to the processing screen,
 * the payer's details and the payment request. Without a token the run ends in endWithoutToken,
 * and a failure after the token closes the processing screen before it is reported.
 */
import { call } from 'typed-redux-saga';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { select } from '#/K3VBaseModule/Store/effects';
import { isNonEmptyString, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { walletSheets } from '#/platform/services/walletSheets';
import type { SheetResult } from '#/platform/services/walletSheets/types';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import type { ChosenPayment, PaidOrder } from '../../QuickCheckoutModels';
import { getMissingProfileData, type MissingProfileData } from '../../Utils/missingProfileData';
import { selectSheetRequest } from '../../Utils/selectSheetRequest';
import { selectSheetAmount } from '../../Utils/sheetAmount';
import { logPaymentCancelled } from '../checkoutLogs';
import { reportPaymentErrorWithToast } from '../reportPaymentError';
import { isStillAsShown, tellOfNewTotal } from '../shownOrder';
import { swipeBack } from '../swipeBack';
import { completePayer } from './completePayer';
import { endFailedSheet } from './endFailedSheet';
import { makePaymentRequest } from './makePaymentRequest';
import { selectPayingProfile } from './payingProfile';
import { closeProcessingScreen, openProcessingScreen } from './processingScreen';
import { collectRiskData } from './riskData';
import { getGpayJwtToken, merchantValidation } from './walletService';

/**
 * The figures fixed just before the sheet opens. They are spread into the sheet request as they
 * stand, and amount is also what an Apple Pay session on the web is measured against.
 */
interface Sale {
  readonly amount: string;
  readonly missing: MissingProfileData;
  readonly googlePayToken: string | null;
}

/** Answers what opens the sheet; nothing when it was made for another amount, as the payer then hears. */
function* prepareSheet(order: PaidOrder, payment: ChosenPayment, sale: Sale) {
  // On the web an Apple Pay session comes in with the payment, already made for an amount; other
  // cases build their request here from the current state.
  const { paymentType: paymentMode, applePaySession } = payment;
  if (!isWeb() || paymentMode !== PAYMENT_TYPE.APPLE_PAY) {
    const request = yield* select(selectSheetRequest, { paymentMode, ...sale });
    return () => walletSheets.open(request);
  }
  // Amounts are strings and compared as such, so a session made for "12.50" is turned down when
  // the sale now says "13.00". The undefined answer makes the caller stop before any sheet opens.
  if (applePaySession && applePaySession.amount !== sale.amount) {
    yield* tellOfNewTotal(sale.amount);
    return undefined;
  }
  // Built before the sheet opens, so the session receives a ready function and the state is read
  // now, not when Apple asks.
  const validate = yield* select(merchantValidation, order);
  // Without a session this resolves to null, which ends like a failed sheet.
  return async () => applePaySession?.open(validate) ?? null;
}

/**
 * A sheet that throws becomes null after it is reported, so the caller has one check for a crash
 * and for a missing token.
 */
function* getPaymentResponse(
  open: () => Promise<SheetResult | null>,
): Generator<unknown, SheetResult | null> {
  try {
    return yield* call(open);
  } catch (failure) {
    reportUnexpected(failure);
    return null;
  }
}

/** Only the payer himself needs no explanation. */
function* endWithoutToken(order: PaidOrder, payment: ChosenPayment, result: SheetResult | null) {
  const { isFromInstantCheckout } = payment;
  // A null result leaves all three undefined, so it skips the cancelled branch and ends as a
  // failure.
  const { status, message, error } = result ?? {};
  if (status === Constants.CANCELLED) {
    yield* logPaymentCancelled(order, { message, isFromInstantCheckout });
    yield* swipeBack();
    return;
  }
  showPaymentErrorMessage(LOCALIZATION_STRINGS.PAYMENT_FAILED);
  // An empty message falls back to the fixed text as well, because of || rather than ??.
  yield* endFailedSheet(order, payment, {
    errorMessage: message || 'Payment processing failed in native',
    ...(isValidString(error) && { error: JSON.stringify(error) }),
  });
}

/** What was missing of the payer, and what the wallet and the profile say of him. */
function* detailsOf(payment: ChosenPayment, missing: MissingProfileData, result: SheetResult) {
  const { email, firstName, lastName, phoneNumber } = result;
  const profile = yield* select(selectPayingProfile);
  // Serialised here because the same string goes to analytics and to completePayer.
  return JSON.stringify({
    profileRequestData: missing,
    paymentResponse: { email, firstName, lastName, phoneNumber },
    profileResponse: {
      emailAddress: profile?.email,
      first_name: profile?.first_name,
      last_name: profile?.last_name,
      phone: profile?.phone,
    },
    isLoggedUser: payment.isLoggedUser,
  });
}

/** Opens the device's wallet, and has the gateway charge what its owner approves. */
export function* paymentGateWaySelector(order: PaidOrder, chosen: ChosenPayment) {
  // These defaults fill in undefined alone; the filled values go into payment, which all later
  // steps use instead of chosen.
  const { isLoggedUser = true, isFromInstantCheckout = false, total } = chosen;
  const payment = { ...chosen, isLoggedUser, isFromInstantCheckout };
  // Such an order belongs to whoever the takeaway has entered.
  const isLinked = order.origin !== 'basket';

  // Taken before the sheet opens, since the sheet request is built from what is missing.
  const missing = getMissingProfileData(yield* select(selectPayingProfile));
  const riskData = yield* collectRiskData();
  // Null for other payment types and on phones, so this costs a request just for Google Pay on the
  // web.
  const googlePayToken = yield* getGpayJwtToken(payment.paymentType);
  // From here to the sheet nothing waits.
  if (!(yield* isStillAsShown(order))) return;
  const sharing = { total, isFromPBL: isLinked, isFromInstantCheckout };
  // The amount is read after the last check of the order, so the sheet shows the total that was
  // just confirmed.
  const { amount, isShared } = yield* select(selectSheetAmount, sharing);
  const open = yield* prepareSheet(order, payment, { amount, missing, googlePayToken });
  if (!open) return;
  const result = yield* getPaymentResponse(open);
  const token = result?.token;
  // A result without a usable token can't be charged, whatever its status says.
  if (!result || !isNonEmptyString(token)) {
    yield* endWithoutToken(order, payment, result);
    return;
  }

  // From here the payer has approved, so any failure has to take the processing screen away and be
  // told.
  try {
    const profileDataString = yield* detailsOf(payment, missing, result);
    if (!isLinked) trackEvent(SEGMENT_EVENTS.PAYMENT_REQUEST_DETAILS, { profileDataString });
    openProcessingScreen(order.id);
    const told = { missing, result, profileDataString };
    // A linked order passes an empty object, which is truthy and goes on to the charge;
    // completePayer may answer nothing, and then no request is made.
    const payer = isLinked ? {} : yield* completePayer(order, payment, told);
    if (!payer) return;
    // The spread comes first, so token, payer and riskData win over fields of the same name in
    // payment. gatewayAmount is set just for a shared amount.
    yield* makePaymentRequest(order, {
      ...payment,
      ...{ token, payer, riskData },
      billingAddress: result.billingAddress,
      gatewayAmount: isShared ? amount : undefined,
    });
  } catch (failure) {
    // Closed before the error is shown, so that the message isn't left behind the processing
    // screen.
    closeProcessingScreen();
    yield* reportPaymentErrorWithToast(failure, order);
    const errorMessage = valueAt(failure, ['message']) || 'Payment failed';
    yield* endFailedSheet(order, payment, { errorMessage });
  }
}
