import type { PayByLinkTarget } from '#/AppModules/BasketModule/BasketPaymentModels';
import {
  ORDER_STATUS,
  PAY_BY_LINK_STATUS,
} from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type { NativePayment } from '#/AppModules/QuickCheckoutModule/GatewaySelectors';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { Way } from '#/AppModules/QuickCheckoutModule/Utils/waysToPay';
import { isPaySite } from '#/AppModules/RouterModule/Links/isPageOfApp';
import { parseLink } from '#/AppModules/RouterModule/Links/parseLink';
import { ROUTER_LIST_IDENTIFIER } from '#/K3VBaseModule/Navigation/RouterConstants';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  isArrayNonEmpty,
  isGreaterThanFloatZero,
  isValidElement,
  safeFloatRoundedValue,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';

/** The rules of an order that is paid by a link. */

interface PayByLinkOffer {
  readonly cardEnabled?: boolean;
  readonly walletEnabled?: boolean;
  readonly buyWithPayEnabled?: boolean;
  /** The device's own wallet, where it is offered. */
  readonly nativePayment?: NativePayment;
  /** Whether the signed-in user placed the order; absent when that isn't known. */
  readonly loggedUser?: boolean | null;
  readonly savedCardDetails?: readonly SavedCard[] | null;
  readonly walletBalance?: LooseNumber | null;
  readonly total?: LooseNumber | null;
}

/** Below zero when the wallet can't pay the order; nothing while an amount is missing. */
const walletSurplus = ({ walletBalance, total }: PayByLinkOffer): number | undefined =>
  isValidElement(walletBalance) && isValidElement(total)
    ? safeFloatRoundedValue(walletBalance) - safeFloatRoundedValue(total)
    : undefined;

/** The way to pay that the link's page starts with. */
export function getDefaultPBLPaymentType(offer: PayByLinkOffer): Way {
  const { cardEnabled, walletEnabled, buyWithPayEnabled, loggedUser, walletBalance } = offer;
  if (buyWithPayEnabled) return offer.nativePayment ?? PAYMENT_TYPE.GOOGLE_PAY;
  if (loggedUser === false) return cardEnabled ? PAYMENT_TYPE.CARD : PAYMENT_TYPE.OTHERS;
  const surplus = walletSurplus(offer);
  const hasCards = isArrayNonEmpty(offer.savedCardDetails);
  if (walletEnabled && surplus !== undefined) {
    if (surplus >= 0) return PAYMENT_TYPE.WALLET;
    if (cardEnabled && hasCards && isGreaterThanFloatZero(walletBalance))
      return PAYMENT_TYPE.PARTIAL_PAYMENT;
  }
  if (!cardEnabled) return PAYMENT_TYPE.OTHERS;
  return hasCards ? PAYMENT_TYPE.CARD_FROM_LIST : PAYMENT_TYPE.NEW_CARD;
}

/** How many ways to pay the link's page shows. */
export function getAvailablePaymentCount(offer: PayByLinkOffer): number {
  const { cardEnabled = false, walletEnabled, buyWithPayEnabled = false, loggedUser } = offer;
  const ways = Number(buyWithPayEnabled) + Number(cardEnabled);
  if (loggedUser === false) return ways;
  const hasCards = cardEnabled && isArrayNonEmpty(offer.savedCardDetails);
  const surplus = walletSurplus(offer);
  // A card can pay what the wallet lacks; alone, the wallet has to have more than enough.
  const isWalletUsable = surplus !== undefined && (hasCards ? surplus <= 0 : surplus > 0);
  return ways + Number(Boolean(walletEnabled) && isWalletUsable) + Number(hasCards);
}

/** The order that a link names. Only the payment site's own links can give a short code. */
export function getPBLParams(url: Text): PayByLinkTarget {
  const link = parseLink(url ?? '');
  if (!link) return {};
  if (isPaySite(link)) return { short_code: link.words[1] };
  return link.path.includes(ROUTER_LIST_IDENTIFIER.PAY_BY_LINK) ? { order_id: link.words[2] } : {};
}

export function isPBLPaidOrder(
  payment: LooseNumber | Missing,
  status: LooseNumber | Missing,
): boolean {
  if (PAY_BY_LINK_STATUS.some((paid) => paid === safeFloatValue(payment))) return true;
  const reached = safeFloatValue(status);
  return reached >= Number(ORDER_STATUS.HIDDEN) && reached !== Number(ORDER_STATUS.NOT_USED);
}
