import { checkIsPaymentDisabled, findBalance, getAmount, renderCashError } from './paymentAmounts';

test.each([
  [10, 3.5, '6.50'],
  ['3', 10, '-7.00'],
  ['0.30', 0.1, '0.20'],
  ['ten', 1, null],
])('%s less %s is %s', (amount, paid, rest) => {
  expect(findBalance(amount, paid)).toBe(rest);
});

const order = { walletBalance: '5.00', totalAmount: '12.00' };

test.each([
  [{ type: 'WALLET', selected: 'CASH' }, '5.00'],
  [{ type: 'NEW_CARD', selected: 'NEW_CARD' }, '12.00'],
  [{ type: 'CARD_FROM_LIST', selected: 'PARTIAL_PAYMENT', id: 1, selectedId: 1 }, '7.00'],
  [{ type: 'CARD_FROM_LIST', selected: 'PARTIAL_PAYMENT', id: 2, selectedId: 1 }, null],
  [{ type: 'CARD_FROM_LIST', selected: 'CARD_FROM_LIST', id: 1, selectedId: 1 }, '12.00'],
  [{ type: 'NEW_CARD', selected: 'NEW_CARD', walletOption: true }, '7.00'],
])('the row %j shows %s', (row, amount) => {
  expect(getAmount({ ...order, ...row })).toBe(amount);
});

test.each([
  [{ type: 'WALLET', takesRest: false }, true],
  [{ type: 'WALLET', takesRest: false, walletBalance: '12.00' }, false],
  [{ type: 'WALLET', takesRest: true }, false],
  [{ type: 'WALLET', walletBalance: 0 }, true],
  [{ type: 'CASH', isAlcoholOrderWithCashPayment: true }, true],
  [{ type: 'CASH', isCashApplicable: false }, true],
  [{ type: 'CARD', isCashApplicable: false }, false],
])('the option %j is disabled: %s', (option, isDisabled) => {
  expect(checkIsPaymentDisabled({ ...order, ...option })).toBe(isDisabled);
});

it('names everything that speaks against cash', () => {
  const reasons = [
    renderCashError(true, 2, true, true),
    renderCashError(true, 2, false),
    renderCashError(true, '2.00'),
    renderCashError(true, 0),
    renderCashError(false, 2),
  ];
  expect(new Set(reasons).size).toBe(5);
  expect(renderCashError(false, '0.00')).toBe('');
});
