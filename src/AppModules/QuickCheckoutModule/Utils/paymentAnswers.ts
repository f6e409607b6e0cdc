import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { isStripe } from '../GatewaysConfig';
import { ADYEN_STATUS, CHECKOUT_STATUS } from '../QuickCheckoutConstants';
import { isSheetPayment } from './paymentOptions';

/** What a card gateway says of a payment by wallet sheet; each of the two has fields of its own. */
export interface GatewayAnswer {
  readonly data?: {
    readonly payments?: {
      readonly status?: string;
      readonly approved?: boolean;
      readonly response_summary?: string;
      readonly _links?: { readonly redirect?: { readonly href?: string } };
    };
  };
  readonly resultCode?: string;
  readonly url?: string;
  readonly message?: unknown;
  /** Signs a payer in who has just become a customer. */
  readonly verifyToken?: string;
}

type Answer = GatewayAnswer | Missing;

const oneOf = (word: unknown, words: readonly string[]) => words.some((one) => one === word);
const paymentOf = (answer: Answer) => answer?.data?.payments;
const pageOf = (answer: Answer) => paymentOf(answer)?._links?.redirect?.href;

/** The payer has still to do something, on a page of the bank's. */
export const isPaymentPending = (answer: Answer): boolean =>
  (paymentOf(answer)?.status === CHECKOUT_STATUS.PENDING && isNonEmptyString(pageOf(answer))) ||
  (oneOf(answer?.resultCode, ADYEN_STATUS.PENDING) && isNonEmptyString(answer?.url));

export const isPaymentSuccess = (answer: Answer): boolean =>
  paymentOf(answer)?.approved === true ||
  oneOf(paymentOf(answer)?.status, [CHECKOUT_STATUS.AUTHORIZED, CHECKOUT_STATUS.AUTHORISED]) ||
  paymentOf(answer)?.response_summary === CHECKOUT_STATUS.APPROVED ||
  oneOf(answer?.resultCode, [ADYEN_STATUS.AUTHORIZED, ADYEN_STATUS.AUTHORISED]);

export const isPaymentDeclined = (answer: Answer): boolean =>
  paymentOf(answer)?.status === CHECKOUT_STATUS.DECLINED ||
  answer?.resultCode === ADYEN_STATUS.REFUSED;

/** Takes an answer or a failure. */
export const isOrderAlreadyPaid = (answer: unknown): boolean =>
  String(valueAt(answer, ['message']) ?? '').includes('already paid');

/** The cart is gone because it has become an order. */
export const isOrdered = (failure: unknown): boolean =>
  valueAt(failure, ['message']) === 'Request Order resource cannot be found' ||
  isOrderAlreadyPaid(failure);

export const getPaymentRedirectURI = (answer: Answer): string =>
  (paymentOf(answer)?.status === CHECKOUT_STATUS.PENDING ? pageOf(answer) : answer?.url) ?? '';

interface Payer {
  readonly isUserLoggedIn: boolean;
  readonly isGuestUser: boolean;
  readonly paymentType: Text;
  /** The app's own gateway, not the takeaway's. */
  readonly gateway: unknown;
  readonly isDineInQuickOrder: boolean;
}

/** A wallet sheet tells who pays; but the payment SDK wants a customer. */
export function isGoingToLoginOnCheckout(payer: Payer): boolean {
  if (payer.isDineInQuickOrder || payer.isUserLoggedIn) return false;
  const isBySheet = isSheetPayment(payer.paymentType);
  return isBySheet ? isStripe(payer.gateway) : !payer.isGuestUser;
}
