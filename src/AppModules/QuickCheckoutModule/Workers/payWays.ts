/*
 * Finds the worker for a way to pay in a table that has two sides, one for the basket and one for
 * an order made by a takeaway. `workOf` only looks the entry up and leaves the choice of side to
 * its caller. All workers take the order and the chosen payment, so ways that are handled alike
 * can share one entry.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { select } from '#/K3VBaseModule/Store/effects';
import { selectChargesBySdk } from '../GatewaySelectors';
import type { ChosenPayment, PaidOrder } from '../QuickCheckoutModels';
import { isWay, type Way } from '../Utils/waysToPay';
import { makeCardPayment } from './cardPayments';
import { openLinkPage, proceedNewCardPayment } from './linkCardPayments';
import { makePBLCheckout, makePBLCheckoutPayment } from './linkSheetPayments';
import { makeCashPayment } from './makeCashPayment';
import { makeStripePayment } from './makeStripePayment';
import { makeNewCardPayment } from './newCardPayments';
import { sayNotSupported } from './notSupported';
import { makeCheckoutPayment } from './sheetPayments';
import { swipeBack } from './swipeBack';
import {
  makeWalletFullPayment,
  makeWalletPartialPayment,
  proccedWalletPartialPayment,
  proceedWalletFullPayment,
} from './walletPayments';

type Pay = (order: PaidOrder, payment: ChosenPayment) => Generator<unknown, void>;

/** What a way to pay does with the basket, and with an order that a takeaway has made. */
interface WayWork {
  readonly basket: Pay;
  readonly linked: Pay;
}

function* payBySheet(order: PaidOrder, payment: ChosenPayment) {
  // Only an explicit false leads to this branch; when `isLoggedUser` is undefined, the choice is
  // between the SDK and the checkout payment.
  if (payment.isLoggedUser === false) yield* makePBLCheckoutPayment(order, payment);
  else if (yield* select(selectChargesBySdk)) yield* makeStripePayment(order, payment);
  else yield* makeCheckoutPayment(order, payment);
}

function* sayWrong() {
  showPaymentErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  yield* swipeBack();
}

/** On the link's own page everybody can pay; a kiosk's order has none. */
function* payOnItsPage({ id }: PaidOrder, { appLink }: ChosenPayment) {
  // `openLinkPage` is a plain call and not a generator, so there is nothing to wait for.
  if (appLink) openLinkPage(appLink, id);
  else yield* sayNotSupported();
}

/** A kiosk's order isn't shared between wallet and card. */
function* shareLinked(order: PaidOrder, payment: ChosenPayment) {
  // `yield*` applies to the whole choice, so just the chosen generator is created and run.
  yield* order.origin === 'link'
    ? proccedWalletPartialPayment(order, payment)
    : payOnItsPage(order, payment);
}

const newCard = { basket: makeNewCardPayment, linked: proceedNewCardPayment };
const sheet = { basket: payBySheet, linked: makePBLCheckout };
/**
 * For ways that can't be paid directly: the basket shows an error, while a linked order can still
 * go to its own page.
 */
const none = { basket: sayWrong, linked: payOnItsPage };

/**
 * The `Record` type demands an entry for each `Way`, so a way added without its work doesn't
 * compile.
 */
const WORK: Readonly<Record<Way, WayWork>> = {
  WALLET: { basket: makeWalletFullPayment, linked: proceedWalletFullPayment },
  PARTIAL_PAYMENT: { basket: makeWalletPartialPayment, linked: shareLinked },
  CARD_FROM_LIST: { basket: makeCardPayment, linked: makeCardPayment },
  NEW_CARD: newCard,
  CARD: newCard,
  CASH: { basket: makeCashPayment, linked: payOnItsPage },
  APPLE_PAY: sheet,
  GOOGLE_PAY: sheet,
  WALLET_TO_CARD: none,
  OTHERS: none,
};

/**
 * A text that isn't a known way gets `none` instead of undefined, so a caller can use either side
 * without a check.
 */
export const workOf = (way: Text): WayWork => (isWay(way) ? WORK[way] : none);
