import type {
  BasketRecord,
  CartDiscount,
  CouponAnswer,
} from '#/AppModules/BasketModule/BasketModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  isGreaterThanFloatZero,
  isValidNumber,
  safeFloatRoundedValue,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';

const { WALLET, CARD_FROM_LIST, CASH, PARTIAL_PAYMENT } = PAYMENT_TYPE;

type Amount = LooseNumber | Missing;

/** What is left of an amount, as "6.50"; null unless both are known. */
export const findBalance = (amount: Amount, paid: Amount): string | null =>
  isValidNumber(amount) && isValidNumber(paid)
    ? ((safeFloatRoundedValue(amount) - safeFloatRoundedValue(paid)) / 10_000).toFixed(2)
    : null;

/** A wallet that is short can only pay a part. */
export const isWalletShort = ({
  totalAmount,
  walletBalance,
}: {
  readonly totalAmount?: Amount;
  readonly walletBalance?: Amount;
}): boolean => safeFloatValue(totalAmount) > safeFloatValue(walletBalance);

/** What the wallet leaves to pay. */
export const getRemaining = (
  mode: Text,
  total: Amount,
  walletBalance: Amount,
  isWalletOn = false,
): string | null =>
  isWalletOn || mode === WALLET || mode === PARTIAL_PAYMENT
    ? findBalance(total, walletBalance)
    : null;

interface PaymentRow {
  /** The row's way to pay, and its card. */
  readonly type: Text;
  readonly id?: LooseNumber | Missing;
  readonly selected: Text;
  readonly selectedId?: LooseNumber | Missing;
  readonly walletBalance: Amount;
  readonly totalAmount: Amount;
  readonly walletOption?: boolean;
}

/** The amount beside a way to pay; null for none. */
export function getAmount({
  type,
  id,
  selected,
  selectedId,
  walletBalance,
  totalAmount,
  walletOption = false,
}: PaymentRow): Amount {
  const isSelected = type === selected;
  const isOfCard = selectedId === id;
  if (isSelected && type !== CARD_FROM_LIST && type !== WALLET && !walletOption) return totalAmount;
  if (type === WALLET) return walletBalance;
  const paysRest = selected === PARTIAL_PAYMENT && type === CARD_FROM_LIST && isOfCard;
  if (paysRest || walletOption) return findBalance(totalAmount, walletBalance);
  return isSelected && isOfCard ? totalAmount : null;
}

interface PaymentOption extends Pick<PaymentRow, 'type' | 'walletBalance' | 'totalAmount'> {
  /** The chosen way can pay what the wallet leaves. */
  readonly takesRest?: boolean;
  readonly isAlcoholOrderWithCashPayment?: boolean;
  readonly isCashApplicable?: boolean;
}

export function checkIsPaymentDisabled({
  type,
  takesRest = true,
  walletBalance,
  totalAmount,
  isAlcoholOrderWithCashPayment = false,
  isCashApplicable = true,
}: PaymentOption): boolean {
  if (type === CASH) return isAlcoholOrderWithCashPayment || !isCashApplicable;
  if (type !== WALLET || !isValidNumber(walletBalance)) return false;
  const isShort = isWalletShort({ totalAmount, walletBalance });
  return !isGreaterThanFloatZero(walletBalance) || (isShort && !takesRest);
}

export const getBasketTotal = (basket: BasketRecord | Missing): number =>
  safeFloatValue(basket?.total?.value);

export const getCartDiscountTotal = (discounts: readonly CartDiscount[] | Missing): number =>
  (discounts ?? []).reduce((sum, { value }) => sum + safeFloatRoundedValue(value), 0) / 10_000;

/** The platform pays for it, so cash can't. */
export const isUniversalCoupon = (coupon: CouponAnswer | Missing): boolean => {
  const kind = Number(coupon?.coupon_type_id);
  return kind === 3 || (Boolean(coupon?.is_reseller_masking) && kind === 5);
};

/** Why the order can't be paid in cash; the empty text when it can. */
export function renderCashError(
  hasUniversalCoupon: boolean,
  driverTip: Amount,
  isCashApplicable = true,
  isFake = false,
): string {
  const texts = LOCALIZATION_STRINGS;
  const hasTip = isGreaterThanFloatZero(driverTip);
  if (isFake) return texts.FAKE_ORDER_MSG;
  if (!isCashApplicable) return texts.PAYMENT_NOT_AVAILABLE_AT_MOMENT;
  if (hasUniversalCoupon)
    return hasTip
      ? texts.COUPONS_TIPS_FOR_CASH_ORDER_ERROR_STATUS
      : texts.COUPONS_FOR_CASH_ORDER_ERROR_STATUS;
  return hasTip ? texts.TIPS_FOR_CASH_ORDER_ERROR_STATUS : '';
}
