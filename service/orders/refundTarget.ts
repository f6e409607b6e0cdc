import { countryOf } from '../data/countries.ts';
import { CUSTOMER_STORE_ID } from '../data/stores.ts';
import { TOWNS } from '../data/towns.ts';
import type { Settings } from '../settings.ts';
import type { CardOrWallet, PlacedOrder } from '../state/orders.ts';

/** Whether somebody waits for money that he has asked for. */
export const isClaimOpen = ({ cancelled, claim }: PlacedOrder) =>
  claim !== undefined && !claim.paid && !cancelled;

/** A takeaway's or a franchise's own app gives no choice. */
export const isMarketplaceCustomers = ({ customerId, cart: { store } }: PlacedOrder) =>
  customerId !== null && store.id !== CUSTOMER_STORE_ID && store.franchiseId === undefined;

const goesToWallet = ({ cart }: PlacedOrder, settings: Settings) =>
  settings.country(countryOf(TOWNS[cart.store.town].countryId)).enable_paylorn_wallet_to_card
    ?.status === 'ENABLED';

export const cardGoesToWallet = (order: PlacedOrder, settings: Settings) =>
  isMarketplaceCustomers(order) && goesToWallet(order, settings);

/** Where the first of a refund goes when nobody is asked. */
export const targetOf = (order: PlacedOrder, settings: Settings): CardOrWallet =>
  order.paid.card === 0 || cardGoesToWallet(order, settings) ? 'WALLET' : 'CARD';
