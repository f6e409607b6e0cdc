import type { WalletMovement } from '../state/wallets.ts';
import { DEMO_ID, SAVER_ID } from './people.ts';

type WalletSeed = WalletMovement & { readonly minutesAgo: number };

const DAY = 24 * 60;
const ofNoOrder = { orderId: 0, name: 'Yumvia' };

/** By customer, the newest first; everybody else's wallet is empty. */
export const WALLET_SEEDS: Readonly<Record<number, readonly WalletSeed[]>> = {
  [DEMO_ID]: [
    { ...ofNoOrder, type: 'wallet_topup_referrer', amount: 250, minutesAgo: 3 * DAY },
    { ...ofNoOrder, type: 'wallet_deposit', amount: 400, minutesAgo: 20 * DAY },
  ],
  [SAVER_ID]: [{ ...ofNoOrder, type: 'wallet_deposit', amount: 15_000, minutesAgo: 9 * DAY }],
};
