import type { Call } from '../endpoints.ts';
import type { Cart } from '../state/carts.ts';
import type { Guest } from '../state/orders.ts';
import type { PageEnds } from '../state/paymentPages.ts';

/** The stand-ins for the pages of banks; each bears that it is one. */
export const PAGE_HOST = 'https://secure.paylorn.test';

/** As `reachable` in the apps does it: every host is on the page's own origin. */
export const here = (address: string) => address.replace(/^https:\//, '');

/** A phone names no address of its own, or one that tells it of a cancelled payment. */
const isSite = (redirectUrl: string) =>
  URL.canParse(redirectUrl) && !redirectUrl.includes('do=cancel');

/** On the site that the page is shown on: no request can send its payer anywhere else. */
function ownPath(address: string) {
  const { pathname, search } = new URL(address);
  return pathname.replace(/^\/+/, '/') + search;
}

/** An order's page on the site; its address tells that the order has just been placed. */
function trackingPath(call: Call, { id, store }: Cart, guest: Guest | undefined) {
  // In addresses a takeaway's id is five times what it is.
  const order = call.req.query('app_name') === 'CUSTOMER' ? id : `${store.id * 5}/${id}`;
  return `/order-tracking/${order}?c${guest ? `&token=${guest.token}` : ''}`;
}

interface Leaving {
  readonly cart: Cart;
  readonly guest?: Guest;
  readonly redirectUrl: string;
}

/** Where the payer goes on from a bank's page. */
export function endsFor(call: Call, { cart, guest, redirectUrl }: Leaving): PageEnds {
  if (isSite(redirectUrl)) {
    return { success: trackingPath(call, cart, guest), cancelled: ownPath(redirectUrl) };
  }
  return {
    success: `${PAGE_HOST}/ended/order-tracking/${cart.id}`,
    cancelled: `${PAGE_HOST}/ended/do=cancel`,
    declined: `${PAGE_HOST}/ended/payment/cancelled`,
    error: `${PAGE_HOST}/ended/error`,
  };
}

export const cardEndsFor = (redirectUrl: string): Pick<PageEnds, 'success' | 'cancelled'> =>
  isSite(redirectUrl) && !redirectUrl.includes('status=success')
    ? { success: ownPath(redirectUrl), cancelled: ownPath(redirectUrl) }
    : {
        success: `${PAGE_HOST}/ended/saved_card?status=success`,
        cancelled: `${PAGE_HOST}/ended/do=cancel`,
      };
