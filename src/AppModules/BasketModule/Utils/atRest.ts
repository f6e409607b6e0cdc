import type { BasketState } from '../BasketState';

/** What was under way for a basket is over when it comes back, and no card's code is kept with it. */
export const AT_REST = {
  actionParams: null,
  showGroupOrderPrompt: false,
  showGroupOrderLoader: false,
  showVerifyCVV: false,
  isPblPaymentLoading: false,
  showWebViewForPBL: null,
  basketIDProgress: false,
  isBasketLoading: false,
  basketLoader: false,
  isCartFetching: false,
  isCouponLoading: false,
  orderTypeLoader: false,
  isSwitchingOrderTypeLoading: false,
} satisfies Partial<BasketState>;
