import { loadBuild } from '#/testing/loadBuild';
import { isCashPaymentEnabled } from './paymentOptions';

test.each<[Parameters<typeof isCashPaymentEnabled>, boolean, string]>([
  [['NO', 'NO'], true, 'something must be offered'],
  [['YES', 'enabled', 3, 2], false, 'the customer is too new'],
  [['YES', 'enabled', '3', '3'], true, 'the customer has ordered often enough'],
  [['YES', 'enabled', 3, 2, true], true, 'the customer is trusted'],
  [['YES', 'enabled', 3], true, 'nobody has counted'],
  [['NO', 'Yes', 3, 3], false, 'the takeaway takes none'],
])('cash with the settings %j: %s, since %s', (settings, isEnabled) => {
  expect(isCashPaymentEnabled(...settings)).toBe(isEnabled);
});

test.each([
  ['market', ['1', 1, 'true', 'Enabled'], ['NO', null, '']],
  ['customer', [], ['1', 1, 'true', 'Enabled']],
] as const)('the wallet pays in the flavour %s with %j, not with %j', (flavour, on, off) => {
  loadBuild({ flavour });
  const options: typeof import('./paymentOptions') = require('./paymentOptions');
  const pays = (setting: unknown) =>
    options.isWalletPaymentEnabled(setting, { yumvia_wallet: { status: 'ENABLED' } });
  expect([on.every(pays), off.some(pays)]).toEqual([true, false]);
});
