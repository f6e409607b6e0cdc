import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';

/** What a card's bank does when it is asked for money: pays, refuses, or wants to ask the payer. */
export type CardTemper = 'pays' | 'declines' | 'asks';

export interface TestCard {
  readonly last4: string;
  readonly brand: 'VISA' | 'MASTERCARD';
  readonly cvv: string;
  readonly temper: CardTemper;
  /** Month and year, as "0929". */
  readonly expiry: string;
  /** For the start page, which lists them. */
  readonly about: string;
}

const VALID = '0935';
const PAST = '0124';

/** Every card that a local run knows; a customer's saved card is one of them by its last digits. */
export const TEST_CARDS: readonly TestCard[] = [
  { last4: '4242', brand: 'VISA', cvv: '123', temper: 'pays', expiry: VALID, about: 'pays' },
  {
    last4: '5100',
    brand: 'MASTERCARD',
    cvv: '321',
    temper: 'pays',
    expiry: PAST,
    about: 'has expired',
  },
  {
    last4: '0002',
    brand: 'MASTERCARD',
    cvv: '456',
    temper: 'declines',
    expiry: VALID,
    about: 'is declined',
  },
  {
    last4: '3155',
    brand: 'VISA',
    cvv: '789',
    temper: 'asks',
    expiry: VALID,
    about: 'asks on a page (3-D Secure)',
  },
];

export const testCard = (last4: unknown) => TEST_CARDS.find((card) => card.last4 === last4);

export const savedAs = ({ brand, last4, expiry }: TestCard): Omit<SavedCard, 'id'> => ({
  card_type: brand,
  last_4_digits: last4,
  expiry_date: expiry,
});
