/*
 * Checks which way to pay is taken, one row for each rule. A row names only the fields that differ
 * from RECORD, which by itself leads to the saved card, so the changed fields alone explain the
 * result.
 */
import { loadBuild } from '#/testing/loadBuild';
import type { PaymentModeRecord } from '../BasketPaymentModels';

const GATES = { yumvia_wallet: { status: 'ENABLED' } };
const CARDS = [{ id: 1, expiry_date: '0940' }];

/**
 * Cards and cash are on and the saved card is valid, while the wallet is empty, the user has
 * picked nothing and no device sheet is shown.
 */
const RECORD: PaymentModeRecord = {
  storeResponse: { card_payment: 'YES', cash_payment: 'YES' },
  countryBaseFeatureGateResponse: GATES,
  walletBalance: 0,
  totalAmount: '15.00',
  userPaymentMode: null,
  savedCardDetails: CARDS,
  isValidCardId: true,
  isGiftCard: '',
};
/**
 * Equals the total of 15.00 exactly, which pins that an equal balance is enough; another row falls
 * short by 0.01.
 */
const wallet = { walletBalance: '15.00', walletOption: true };
/**
 * Cash is written differently here than in RECORD and still has to count as on.
 */
const noCards = { storeResponse: { card_payment: 'NO', cash_payment: 'Enabled' } };

test.each<[string, Partial<PaymentModeRecord>, string | null]>([
  ['a saved card', {}, 'CARD_FROM_LIST'],
  ['a new card without a saved one', { savedCardDetails: [] }, 'NEW_CARD'],
  ['a new card when the saved one has expired', { isValidCardId: false }, 'NEW_CARD'],
  ['the choice before all else', { userPaymentMode: 'CASH', ...wallet }, 'CASH'],
  [
    'another way for an expired choice',
    { userPaymentMode: 'CARD_FROM_LIST', isValidCardId: false },
    'NEW_CARD',
  ],
  [
    'another way where the device has no wallet sheet',
    { userPaymentMode: 'GOOGLE_PAY' },
    'CARD_FROM_LIST',
  ],
  ['the wallet that covers the total', wallet, 'WALLET'],
  ['no wallet that falls short', { ...wallet, walletBalance: '14.99' }, 'CARD_FROM_LIST'],
  [
    'the profile’s way',
    { defaultPaymentMode: 'GOOGLE_PAY', showGooglePay: true, showApplePay: true },
    'GOOGLE_PAY',
  ],
  ['the device’s sheet before a card', { showApplePay: true }, 'APPLE_PAY'],
  ['cash where cards are off', noCards, 'CASH'],
  ['nothing where all is off', { storeResponse: {} }, null],
  [
    'a card when a gift card paid it all',
    { isGiftCard: 'YV25', totalAmount: '0.00', ...wallet },
    'NEW_CARD',
  ],
])('takes %s', async (_, changes, mode) => {
  // The build comes first and the import after it: a static import would be evaluated before the
  // flavour is set.
  loadBuild({ flavour: 'market' });
  const { getDefaultPaymentMode } = await import('./getDefaultPaymentMode');
  expect(getDefaultPaymentMode({ ...RECORD, ...changes })).toBe(mode);
});
