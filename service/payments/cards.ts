import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import { testCard } from '../data/testCards.ts';
import type { Verdict } from './pay.ts';

/** "0929": valid until September 2029 has passed. */
function hasExpired({ expiry_date }: SavedCard, now: number) {
  const [month, year] = [Number(expiry_date?.slice(0, 2)), Number(expiry_date?.slice(2))];
  return Date.UTC(2000 + year, month) <= now;
}

/** What the bank says of a saved card and the code on its back. */
export function askBank(card: SavedCard, cvv: string, now: number): Verdict {
  if (hasExpired(card, now)) return { outcome: 'declined', reason: 'Your card has expired.' };
  const known = testCard(card.last_4_digits);
  if (cvv !== known?.cvv) {
    return { outcome: 'challenged', reason: 'The security code (CVV) is not right.' };
  }
  if (known.temper === 'declines') {
    return { outcome: 'declined', reason: 'Your card was declined. Please try another one.' };
  }
  return { outcome: known.temper === 'asks' ? 'pending' : 'paid' };
}
