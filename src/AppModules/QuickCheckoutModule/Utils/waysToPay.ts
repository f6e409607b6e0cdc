import type { ImageRequireSource } from 'react-native';
import { ANALYTICS_EVENTS as EVENT } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import applePay from '../Images/apple_pay.png';
import googlePay from '../Images/g_pay.png';
import type { PAYMENT_TYPE as WAY } from '../QuickCheckoutConstants';

export type Way = (typeof WAY)[keyof typeof WAY];

/** How a way to pay looks to payers, and what analytics calls it. */
interface WayLook {
  /** None where the card has to be named. */
  readonly name: StringKey | null;
  readonly mark: IconName | ImageRequireSource | null;
  /** Above its row, where it has a group of its own. */
  readonly heading: 'YUMVIAWALLET' | 'CARDS' | 'EASY_PAY_OPTIONS' | null;
  /** On the pay button of a payment link, after "Pay by". */
  readonly payBy: StringKey | null;
  readonly chosen: string | null;
  readonly failed: string | null;
}

const nameless = { name: null, mark: null, heading: null, payBy: null, chosen: null, failed: null };

const newCard = {
  ...nameless,
  name: 'NEW_CARD',
  payBy: 'CARD',
  failed: EVENT.NEW_CARD_PAYMENT_ORDER_CONFIRMATION_FAIL,
} as const;

const LOOKS: Readonly<Record<Way, WayLook>> = {
  WALLET: {
    name: 'YUMVIA_WALLET',
    mark: FONT_ICON.PAY,
    heading: 'YUMVIAWALLET',
    payBy: 'YUMVIAWALLET',
    chosen: null,
    failed: EVENT.WALLET_ORDER_CONFIRMATION_FAIL,
  },
  CARD_FROM_LIST: {
    name: null,
    mark: FONT_ICON.CARD,
    heading: 'CARDS',
    payBy: 'CARD',
    chosen: EVENT.PAYMENT_CARD_CLICK,
    failed: EVENT.CARD_ORDER_CONFIRMATION_FAIL,
  },
  NEW_CARD: { ...newCard, mark: FONT_ICON.ADD },
  CARD: { ...newCard, mark: FONT_ICON.CARD, chosen: EVENT.PAYMENT_CARD_CLICK },
  CASH: {
    ...nameless,
    name: 'CASH',
    chosen: EVENT.PAYMENT_CASH_CLICK,
    failed: EVENT.CASH_ORDER_CONFIRMATION_FAIL,
  },
  APPLE_PAY: {
    ...nameless,
    name: 'APPLE_PAY',
    mark: applePay,
    heading: 'EASY_PAY_OPTIONS',
    failed: EVENT.APPLE_PAY_ORDER_FAILED,
  },
  GOOGLE_PAY: {
    ...nameless,
    name: 'GOOGLE_PAY',
    mark: googlePay,
    heading: 'EASY_PAY_OPTIONS',
    failed: EVENT.ANDROID_PAY_ORDER_FAILED,
  },
  PARTIAL_PAYMENT: {
    ...nameless,
    chosen: EVENT.PAYMENT_WALLET_CLICK,
    failed: EVENT.PARTIAL_ORDER_CONFIRMATION_FAIL,
  },
  WALLET_TO_CARD: nameless,
  OTHERS: nameless,
};

export const isWay = (word: Text): word is Way =>
  typeof word === 'string' && Object.hasOwn(LOOKS, word);

/** A stored choice or the service may name a way that this version doesn't know. */
export const lookOf = (word: Text): WayLook => (isWay(word) ? LOOKS[word] : nameless);
