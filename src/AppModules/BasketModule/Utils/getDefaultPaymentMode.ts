/*
 * Decides how the basket is paid, from one record and without keeping anything. The order of the
 * checks is the rule: a gift card that left nothing to pay, the user's pick, a wallet that covers
 * the total, the profile's way, then the first way on offer. Null means that none works.
 */
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import {
  isApplePayEnabled,
  isCardPaymentEnabled,
  isCashOptionEnabled,
  isGooglePayEnabled,
} from '#/AppModules/QuickCheckoutModule/Utils/paymentOptions';
import { getSavedCardStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { isNonEmptyString, safeFloatRoundedValue } from '#/K3VBaseModule/Utils/Guards';
import type { PaymentModeRecord } from '../BasketPaymentModels';
import { isSavedCardAvailable, isWalletPaymentAvailable } from './paymentChoices';

const { WALLET, CARD_FROM_LIST, NEW_CARD, APPLE_PAY, GOOGLE_PAY, CASH } = PAYMENT_TYPE;

/** Goes with the basket's requests, since charges and discounts hang on it. */
export const pricedFor = (mode: string | null): 'CASH' | 'WALLET' | 'CARD' =>
  mode === CASH || mode === WALLET ? mode : 'CARD';

/**
 * The wallet pays all or nothing: 15.00 covers a total of 15.00, 14.99 does not. Both sides must
 * be numbers, since as texts '9.00' would rank above '15.00'.
 */
const canWalletPay = (record: PaymentModeRecord) =>
  isWalletPaymentAvailable(record) &&
  safeFloatRoundedValue(record.walletBalance) >= safeFloatRoundedValue(record.totalAmount) &&
  Boolean(record.walletOption);

const canSavedCardPay = ({ storeResponse, savedCardDetails, isValidCardId }: PaymentModeRecord) =>
  isValidCardId &&
  isSavedCardAvailable({ storeConfigCardPayment: storeResponse?.card_payment, savedCardDetails });

/** Of what device, takeaway and account offer. */
function waysToPay(record: PaymentModeRecord) {
  const { storeResponse, showApplePay = false, showGooglePay = false } = record;
  const cards = storeResponse?.card_payment;
  return {
    apple: isApplePayEnabled(cards, showApplePay),
    google: isGooglePayEnabled(cards, showGooglePay),
    card: getSavedCardStatus(record.countryBaseFeatureGateResponse) && isCardPaymentEnabled(cards),
    cash: isCashOptionEnabled(storeResponse?.cash_payment),
  };
}

/** The first way that works, where neither the user nor his profile names one. */
function getPaymentMethod(record: PaymentModeRecord): string | null {
  // The order of these lines is the preference: a device sheet before a card, a saved card before
  // a new one, cash last.
  const { apple, google, card, cash } = waysToPay(record);
  if (apple) return APPLE_PAY;
  if (google) return GOOGLE_PAY;
  if (card) return canSavedCardPay(record) ? CARD_FROM_LIST : NEW_CARD;
  return cash ? CASH : null;
}

/**
 * A pick may have stopped working since it was made, as when the saved card expires. It is then
 * passed over, and the later rules choose.
 */
function isPickUsable({
  userPaymentMode: pick,
  showApplePay,
  showGooglePay,
  isValidCardId,
}: PaymentModeRecord) {
  if (pick === APPLE_PAY || pick === GOOGLE_PAY) return Boolean(showApplePay || showGooglePay);
  return pick !== CARD_FROM_LIST || isValidCardId;
}

/** How the basket is paid: as the user chose, else as his profile says, else by what works. */
export function getDefaultPaymentMode(record: PaymentModeRecord): string | null {
  const { userPaymentMode, defaultPaymentMode, totalAmount } = record;
  const isPaid = safeFloatRoundedValue(totalAmount) === 0;
  // Has to come before the wallet: a balance of 0 covers a total of 0 too, so with the wallet
  // switched on the answer would be WALLET.
  if (isNonEmptyString(record.isGiftCard) && isPaid) return NEW_CARD;
  if (userPaymentMode && isPickUsable(record)) return userPaymentMode;
  if (canWalletPay(record)) return WALLET;
  const { apple, google, card } = waysToPay(record);
  // Only these three ways are honoured as a default, and only while they are on offer. Any other
  // default leads on to getPaymentMethod.
  const isDefaultUsable =
    (defaultPaymentMode === CARD_FROM_LIST && card && canSavedCardPay(record)) ||
    (defaultPaymentMode === APPLE_PAY && apple) ||
    (defaultPaymentMode === GOOGLE_PAY && google);
  return isDefaultUsable ? defaultPaymentMode : getPaymentMethod(record);
}
