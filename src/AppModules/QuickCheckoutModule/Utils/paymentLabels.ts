import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { getCardItem } from './savedCards';
import { lookOf } from './waysToPay';

/** What the ways to pay are called. */

type Card = SavedCard | Missing;

const textsOf = (card: SavedCard, texts: Texts = LOCALIZATION_STRINGS) => ({
  type: safeStringValue(card.card_type),
  digits: safeStringValue(card.last_4_digits),
  mask: texts.MASKED_CARD_NUMBER,
});

/** A way's plain name, which needs no card. */
function nameOf(mode: Text, texts: Texts = LOCALIZATION_STRINGS): string {
  const { name } = lookOf(mode);
  return name ? texts[name] : '';
}

export function getOptionLabel(texts: Texts, mode: Text, card?: Card): string {
  if (mode !== PAYMENT_TYPE.CARD_FROM_LIST && mode !== PAYMENT_TYPE.WALLET_TO_CARD)
    return nameOf(mode, texts);
  if (!card) return '';
  const { type, digits, mask } = textsOf(card, texts);
  return mode === PAYMENT_TYPE.CARD_FROM_LIST
    ? `${type} ${mask}${digits} `
    : `${type} ${texts.ETEXTENDED_MASKED_CARD_NUMBER} ${digits} `;
}

/** On the page of a payment link: in its summary the chosen way, else an option of the list. */
export function getOptionPBLLabel(
  texts: Texts,
  mode: Text,
  card?: Card,
  isSummary = false,
): string {
  if (mode === PAYMENT_TYPE.NEW_CARD) return isSummary ? texts.CARD : texts.ADD_NEW;
  if (mode !== PAYMENT_TYPE.CARD_FROM_LIST) return nameOf(mode, texts);
  if (!isSummary) return texts.SAVED_CARDS;
  if (!card) return '';
  const { type, digits, mask } = textsOf(card, texts);
  return `${type} ${mask} ${mask} ${digits} `;
}

export function getPBLCheckoutButtonText(texts: Texts, mode: Text, amount: Text): string {
  if (mode === PAYMENT_TYPE.PARTIAL_PAYMENT) return `${texts.PAY} ${getRoundedAmount(amount)}`;
  const { payBy } = lookOf(mode);
  return payBy ? `${texts.PAY_BY} ${texts[payBy]}` : '';
}

export function getCardDetails(
  cards: readonly SavedCard[] | Missing,
  id: LooseNumber | Missing,
): string {
  const card = getCardItem(cards, id);
  if (!card) return '';
  const { type, digits, mask } = textsOf(card);
  return `${type}  ${mask}${digits}`;
}

interface ChosenPayment {
  readonly currency?: Text;
  readonly walletBalance?: LooseNumber | null;
  readonly savedCardDetails?: readonly SavedCard[] | null;
  readonly user_selected_card_id?: LooseNumber | null;
}

/** The basket's chosen way to pay, in one line; two when wallet and card share the total. */
export function getSelectedPaymentTypeValue(mode: Text, chosen: ChosenPayment | Missing): string {
  if (!chosen) return LOCALIZATION_STRINGS.CASH;
  const { currency, walletBalance, savedCardDetails, user_selected_card_id } = chosen;
  const balance = `${isValidString(currency) ? currency : ''}${getRoundedAmount(walletBalance)}`;
  const wallet = `${LOCALIZATION_STRINGS.YUMVIA_WALLET} (${balance})`;
  const card = getCardDetails(savedCardDetails, user_selected_card_id);
  const way = mode?.toUpperCase();
  switch (way) {
    case PAYMENT_TYPE.WALLET:
      return wallet;
    case PAYMENT_TYPE.CARD_FROM_LIST:
      return card;
    case PAYMENT_TYPE.PARTIAL_PAYMENT:
      return `${wallet}\n${card}`;
    case PAYMENT_TYPE.CARD:
      return LOCALIZATION_STRINGS.CARD;
    default:
      return nameOf(way) || LOCALIZATION_STRINGS.CASH;
  }
}
