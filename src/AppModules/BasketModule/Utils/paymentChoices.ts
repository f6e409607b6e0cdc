/*
 * Decides which ways to pay, and whether the redeeming of points, can be offered in the basket.
 * The functions are independent of each other and keep no state: each judges only the values
 * passed in. Missing details lead to a refusal or to null, not to an error.
 */
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { isCardPaymentEnabled } from '#/AppModules/QuickCheckoutModule/Utils/paymentOptions';
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import { getWalletStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import {
  isArrayNonEmpty,
  isGreaterThanFloatZero,
  isValidElement,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import type { LoyaltyPoints } from '../BasketModels';

type Amount = LooseNumber | Missing;

/** The way to pay that the profile names, in the basket's words. */
export function getDefaultPaymentType(paymentMode: Text) {
  // The names must match exactly; any other mode, or none, gives null, so no default is chosen.
  switch (paymentMode) {
    case 'card':
      return PAYMENT_TYPE.CARD_FROM_LIST;
    case 'applepay':
      return PAYMENT_TYPE.APPLE_PAY;
    case 'googlepay':
      return PAYMENT_TYPE.GOOGLE_PAY;
    default:
      return null;
  }
}

interface WalletPayment {
  readonly walletBalance?: Amount;
  readonly totalAmount?: Amount;
}

/**
 * The total only has to be present, while the balance has to be above zero. The two are not
 * compared: a balance of 2.00 is enough for a total of 15.00.
 */
export const isWalletPaymentAvailable = ({
  walletBalance,
  totalAmount,
  countryBaseFeatureGateResponse: gates,
}: WalletPayment & { readonly countryBaseFeatureGateResponse?: FeatureGateSet | null }): boolean =>
  isYumviaApp() &&
  getWalletStatus(gates) &&
  isValidElement(totalAmount) &&
  isGreaterThanFloatZero(walletBalance);

/**
 * A list of cards is not enough if the store does not take cards, nor the reverse.
 */
export const isSavedCardAvailable = ({
  storeConfigCardPayment,
  savedCardDetails,
}: {
  readonly storeConfigCardPayment?: Text;
  readonly savedCardDetails?: readonly SavedCard[] | null;
}): boolean => isCardPaymentEnabled(storeConfigCardPayment) && isArrayNonEmpty(savedCardDetails);

interface LoyaltyDetails {
  readonly points?: {
    readonly loyalty_point_available?: LooseNumber;
    /** The fewest that can be redeemed. */
    readonly redeemAt?: LooseNumber;
  } | null;
}

/**
 * Points already redeemed settle it first, whatever the loyalty status or the points left;
 * otherwise the button would vanish once they were used.
 */
export function isShowRedeemButton(
  redeemedPoints: Amount,
  loyalty: Pick<LoyaltyPoints, 'status'> | Missing,
  details: LoyaltyDetails | Missing,
): boolean {
  if (isGreaterThanFloatZero(redeemedPoints)) return true;
  const available = safeFloatValue(details?.points?.loyalty_point_available);
  // Reaching the threshold is enough: with a redeemAt of 100, 99 points hide the button and 100
  // show it.
  return (
    loyalty?.status === Constants.ENABLED &&
    available > 0 &&
    available >= safeFloatValue(details?.points?.redeemAt)
  );
}
