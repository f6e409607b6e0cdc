/*
 * Decides, without touching the store, what a press on a way to pay leads to and whether the
 * wallet can be pressed. Both answers rest on isWalletShort: a wallet that covers the total stands
 * alone, a short one needs a saved card beside it.
 */
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { Way } from '#/AppModules/QuickCheckoutModule/Utils/waysToPay';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isArrayNonEmpty, isPriceZero, safeFloatRoundedValue } from '#/K3VBaseModule/Utils/Guards';

const { WALLET, CARD_FROM_LIST, NEW_CARD, APPLE_PAY, GOOGLE_PAY, PARTIAL_PAYMENT } = PAYMENT_TYPE;

/** Ways that a wallet can't give its part to. */
const STAND_ALONE: readonly Text[] = [GOOGLE_PAY, APPLE_PAY, NEW_CARD];

interface Wallet {
  readonly balance: LooseNumber | false | Missing;
  readonly total: LooseNumber | Missing;
}

/** A wallet that is short can only pay a part, and is ticked beside a saved card. */
export const isWalletShort = ({ balance, total }: Wallet): boolean =>
  safeFloatRoundedValue(total) > safeFloatRoundedValue(balance);

interface Offer extends Wallet {
  readonly current: Text;
  readonly cards: readonly SavedCard[] | Missing;
  readonly cardPaymentEnabled: boolean;
}

export function isWalletDisabled({ current, cards, cardPaymentEnabled, ...wallet }: Offer) {
  // A balance that is false or missing counts as zero, and an empty wallet is disabled even for a
  // total of zero.
  if (isPriceZero(wallet.balance || 0)) return true;
  if (!isWalletShort(wallet)) return false;
  // With 5 against 12 the wallet is open beside a saved card, but disabled while NEW_CARD is
  // current.
  return !cardPaymentEnabled || !isArrayNonEmpty(cards) || STAND_ALONE.includes(current);
}

interface Choice {
  readonly paymentType: Way;
  readonly card: SavedCard | null;
}

interface Chosen extends Wallet {
  readonly current: Text;
  readonly card: SavedCard | null;
  readonly cards: readonly SavedCard[] | Missing;
}

/** What a press on a way to pay makes of the chosen one. */
export function choosePaymentType(pressed: Way, chosen: Chosen): Choice {
  const { current, card, cards } = chosen;
  const isTicked = pressed === WALLET && isWalletShort(chosen);
  // Unticks the wallet and leaves its card to pay alone. This has to come before the partner is
  // picked, or a second press would share the payment again.
  if (pressed === WALLET && current === PARTIAL_PAYMENT)
    return { paymentType: CARD_FROM_LIST, card };
  if (!isTicked) return { paymentType: pressed, card: null };
  // Keeps the card already chosen, otherwise takes the first one, or null when there is none.
  const partner = current === CARD_FROM_LIST ? card : (cards?.[0] ?? null);
  return { paymentType: PARTIAL_PAYMENT, card: partner };
}
