import type { Flavour, Kind } from '../loadBuild';
import { SHORT_LIST } from './shortList';

/** An app in which people order. */
export interface Visit {
  readonly flavour: Flavour;
  readonly kind: Kind;
  /** What leads to a takeaway. */
  readonly takeaways: RegExp;
  /** Where a friend orders with the same app. */
  readonly friendsTakeaway: string;
  /** That one's menu, to which a group's link leads. */
  readonly groupPage: string;
  /** Its takeaways send links to orders that they took themselves. */
  readonly hasPaymentLinks: boolean;
  /** As on a good line: what a press asks for comes after what it shows. */
  readonly answersTakeTime?: boolean;
}

const MARKET: Visit = {
  flavour: 'market',
  kind: 'phone',
  takeaways: new RegExp(`^(${SHORT_LIST.join('|')})$`),
  friendsTakeaway: 'Night Owl Pizza',
  groupPage: 'https://yumvia.test/york/night-owl-pizza/ordernow',
  hasPaymentLinks: true,
};
const CHAIN: Visit = {
  flavour: 'franchise',
  kind: 'phone',
  takeaways: /^Munchara (York|Leeds) [\w ]+$/,
  friendsTakeaway: 'Munchara York Coney Street',
  groupPage: 'https://munchara.test/york/munchara-york-coney-street/ordernow',
  hasPaymentLinks: false,
};
const OWN_APP: Visit = {
  flavour: 'customer',
  kind: 'phone',
  // Offers lead there too, also one of what is no longer sold.
  takeaways: /^(View menu|Pasta|Winter Specials)$/,
  friendsTakeaway: 'Tavola',
  groupPage: 'https://tavola.test/order-now',
  hasPaymentLinks: true,
};

/** Its links load a page by its address, which walks do without. */
const SITE = { kind: 'site', hasPaymentLinks: false } as const;
const MARKET_SITE: Visit = { ...MARKET, ...SITE };
const OWN_SITE: Visit = { ...OWN_APP, ...SITE };

const OTHERS = [CHAIN, OWN_APP, MARKET_SITE, OWN_SITE] as const;

/** Two of three people order in the marketplace's phone app. */
export const visitOf = (seed: number): Visit => ({
  ...((seed % 3 === 2 && OTHERS[Math.floor(seed / 3) % OTHERS.length]) || MARKET),
  answersTakeTime: seed % 2 === 0,
});
