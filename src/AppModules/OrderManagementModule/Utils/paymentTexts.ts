/*
 * Words how an order was paid, and tells whether a discount or saving is worth showing. The
 * amounts paid by card and by wallet decide first; the payment code serves where neither is above
 * zero, and tells a card payment still in process from a finished one. Texts can be handed in,
 * with the app's own as the default.
 */
import { TRANSACTION_MODES } from '#/AppModules/WalletModule/WalletConstants';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNumber, isValidString, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_STATUS } from '../OrderManagementConstants';
import type { OrderRecord } from '../OrderManagementModels';

const CARD_IS_PROCESSING = '1';

/**
 * The keys are text because codes arrive as numbers or strings: 3 and "3" both find `CARD`.
 */
const PAYMENT_TEXTS = {
  '0': 'CASH',
  [CARD_IS_PROCESSING]: 'CARD_PROCESSING',
  '3': 'CARD',
  '3.5': 'CARD',
  '7': 'APPLE_PAY',
  '8': 'WALLET',
  '12': 'CARD_WALLET_PARTIAL_PAYMENT',
} as const satisfies Readonly<Record<string, keyof Texts>>;

const isKnownCode = (code: string): code is keyof typeof PAYMENT_TEXTS => code in PAYMENT_TEXTS;

/** How an order was paid, by its payment code. */
export function getPaymentType(
  payment: LooseNumber | Missing,
  texts: Texts = LOCALIZATION_STRINGS,
): string {
  // A missing code becomes "undefined" or "null", which is no key here, and so gives an empty
  // text.
  const code = String(payment);
  return isKnownCode(code) ? texts[PAYMENT_TEXTS[code]] : '';
}

/**
 * A missing amount counts as "0", so it reads as not having paid.
 */
const amountOf = (amount: LooseNumber | Missing) =>
  isValidString(amount) ? safeFloatValue(amount, 2) : '0';

/** What paid the order, with both amounts if it was card and wallet; or only which mode it was. */
export function getPaymentTypeBasedTotalPaidBy(
  paidByCard: LooseNumber | Missing,
  paidByWallet: LooseNumber | Missing,
  payment: LooseNumber | Missing,
  currencySymbol: Text,
  isModeWanted = false,
  texts: Texts = LOCALIZATION_STRINGS,
): string {
  const { CARD, CARD_PROCESSING, YUMVIAWALLET } = texts;
  const [card, wallet] = [amountOf(paidByCard), amountOf(paidByWallet)];
  // The amounts are text, so they are turned into numbers before the comparison; "0.00" is then no
  // payment.
  const [hasCard, hasWallet] = [Number(card) > 0, Number(wallet) > 0];
  if (hasCard && hasWallet) {
    if (isModeWanted) return TRANSACTION_MODES.CARD_AND_WALLET;
    const symbol = currencySymbol ?? '';
    const part = (purse: string, amount: string) =>
      texts.formatString(texts.LABELLED, purse, `${symbol}${amount}`);
    // With the symbol "£", 2.50 from the wallet and 5 by card, the wallet's part comes first and
    // the card's second, in one pair of brackets.
    return `(${part(YUMVIAWALLET, wallet)}, ${part(CARD, card)})`;
  }
  if (hasCard) {
    if (isModeWanted) return TRANSACTION_MODES.CARD;
    // Compared as text, so the codes 1 and "1" both mean a card payment that isn't through yet.
    return String(payment) === CARD_IS_PROCESSING ? CARD_PROCESSING : CARD;
  }
  if (hasWallet) return isModeWanted ? TRANSACTION_MODES.WALLET : YUMVIAWALLET;
  return getPaymentType(payment, texts);
}

/** A cancelled order saved nothing. */
export const isValidDiscount = (order: OrderRecord | Missing): boolean =>
  isValidString(order?.online_discount_value) &&
  safeFloatValue(order.online_discount_value) > 0 &&
  order.status !== ORDER_STATUS.CANCEL_ORDER;

/**
 * Zero is a valid number but no saving, hence the second condition.
 */
export const isValidTotalSavings = (amount: unknown): boolean =>
  isValidNumber(amount) && safeFloatValue(amount) > 0;
