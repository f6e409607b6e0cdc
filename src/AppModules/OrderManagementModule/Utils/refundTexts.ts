/*
 * Words where the money of a cancelled order goes and what can still be chosen. `movableToCard`
 * decides whether a wallet refund may go on to the card, and `getRefundDestinationMessage` uses
 * that answer to end the wallet's sentence. A logged-in customer's message waits for the refund
 * options, while a guest's is worked out from the order's totals.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import {
  isGreaterThanFloatZero,
  isValidElement,
  isValidNotEmptyString,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import type { OrderRecord } from '../OrderManagementModels';
import type { RefundOptions } from '../RefundModels';
import { isWalletOrder } from './helpRules';

interface Refund {
  readonly refundOptions: RefundOptions | Missing;
  readonly currencySymbol?: Text;
  readonly isWalletToCardRefundEnabled?: boolean;
  readonly isFromViewOrder?: boolean;
  readonly giftCardAmount?: LooseNumber | null;
  readonly isUserLoggedIn: boolean;
  readonly isCashOrder?: boolean;
  readonly totalAmount?: LooseNumber | null;
  readonly totalPaidByWallet?: LooseNumber | null;
}

/** What of a refund to the wallet can go on to the card: only what that had paid. */
export function movableToCard({
  refundOptions,
  isWalletToCardRefundEnabled,
  isFromViewOrder,
  totalPaidByWallet,
}: Refund): 'all' | 'a part' | 'nothing' {
  const option = refundOptions?.data?.[0];
  // The view of an order offers no move to the card, even where the feature is on.
  const isOn = isWalletToCardRefundEnabled && !isFromViewOrder;
  if (!isOn || isWalletOrder(option) || !isGreaterThanFloatZero(option?.destination?.WALLET))
    return 'nothing';
  // With 10 refunded to the wallet, a wallet that had paid 4 makes only a part movable. If it had
  // paid nothing, all of it came from elsewhere and can go on.
  return isGreaterThanFloatZero(totalPaidByWallet) ? 'a part' : 'all';
}

const TO_WALLET = {
  all: 'CREDITED_TO_WALLET',
  'a part': 'CREDITED_TO_WALLET_IN_PART',
  nothing: 'USE_FROM_WALLET',
} as const;

/** Where the money of a cancelled order goes; empty while that isn't known. */
export function getRefundDestinationMessage(refund: Refund): string {
  const { refundOptions, currencySymbol, giftCardAmount, isUserLoggedIn, isCashOrder } = refund;
  // A cash order has no refund to announce. A guest passes without refund options, as none are
  // awaited for him.
  if (isCashOrder || (isUserLoggedIn && !isValidElement(refundOptions))) return '';
  const texts = LOCALIZATION_STRINGS;
  const destination = refundOptions?.data?.[0]?.destination;
  // Nobody looked up where a guest's refund goes: what no wallet paid goes back to the card.
  const wholeTotal = safeFloatValue(refund.totalPaidByWallet) === 0 ? refund.totalAmount : null;

  // Each pair is an amount and the ending of its sentence, in the order they are read. A gift card
  // amount of 2, a card amount of 5 and nothing for the wallet give two sentences, the gift card's
  // first.
  const parts = [
    [giftCardAmount, texts.REFUND_TO_GIFTCARD_TEXT],
    [destination ? destination.CARD : wholeTotal, texts.REFUND_TO_CARD_TEXT],
    [destination?.WALLET, texts[TO_WALLET[movableToCard(refund)]]],
  ] as const;
  const sentences = parts
    .filter(([amount]) => isGreaterThanFloatZero(amount))
    .map(
      ([amount, ending]) =>
        `${texts.REFUND_OF} ${currencySymbol ?? ''}${getRoundedAmount(amount)} ${ending}`,
    );
  // With no amount above zero, a general text stands in, so an empty message keeps its meaning of
  // "not known or not needed".
  return sentences.join(' ') || texts.GENERIC_REFUND_TEXT;
}

/** Asks where the card's part of an order goes that card and wallet paid together. */
export function getRefundAdditionalMessage(
  currencySymbol: unknown,
  order: OrderRecord | Missing,
): string {
  const { total_paid_by_card: byCard, total_paid_by_wallet: byWallet } = order ?? {};
  // The question makes sense only if both had paid. When one amount is zero or missing, there is
  // nothing to ask.
  if (!isGreaterThanFloatZero(byCard) || !isGreaterThanFloatZero(byWallet)) return '';
  const texts = LOCALIZATION_STRINGS;
  const symbol = isValidNotEmptyString(currencySymbol) ? currencySymbol : '';
  const wallet = `${symbol}${getRoundedAmount(byWallet)} ${texts.WILL_BE_CREDITED_TO_YOUR_WALLET}`;
  const card = `${symbol}${getRoundedAmount(byCard)} ${texts.WAS_PAID_THROUGH_CARD}`;
  return `${wallet} ${card}  ${texts.HOW_WOULD_YOU_LIKE_TO_GET_IT_REFUNDED}`;
}

/**
 * Zero and missing amounts give an empty text, not a rounded zero.
 */
export const getRefundAmount = (amount: Text): string =>
  isGreaterThanFloatZero(amount) ? getRoundedAmount(amount) : '';
