/*
 * Checks which rows a bill shows, in what order, and when it shows none. One full bill is run
 * through different order types, and discounts are marked with a minus so that their type can be
 * read from the joined labels.
 */
import { getPriceSummary } from './priceSummary';

const row = (label: string, value: string | number) => ({ label, value });
const SUB_TOTAL = row('Subtotal', '10.00');
const TOTAL = row('Total', '10.00');

/**
 * The zero bag and the empty points must drop out, while the zero delivery and the zero deal must
 * stay.
 */
const FULL = {
  subTotal: SUB_TOTAL,
  vat: row('Vat (incl.)', '1.00'),
  deliveryCharge: row('Delivery', '0.00'),
  carryBag: row('Bag', '0.00'),
  serviceCharge: row('Service', 0.5),
  onlineDiscount: row('Online', '1.00'),
  redeemAmount: row('Points', ''),
  cashDiscount: [row('Deal', '0.00')],
  driverTips: row('Tip', '1.00'),
  total: TOTAL,
};

// In the second row the order's own type overrules the chosen delivery.
test.each([
  ['delivery', undefined, 'Subtotal, VAT (incl.), Delivery, Service, -Online, -Deal, Tip'],
  ['delivery', 'collection', 'Subtotal, VAT (incl.), Service, -Online, -Deal, Tip'],
  [undefined, 'to', 'Subtotal, VAT (incl.), Service, -Online, -Deal, Tip'],
])('a bill by %s, of an order by %s', (selectedOrderType, orderType, rows) => {
  const shown = getPriceSummary({ ...FULL, selectedOrderType, orderType });
  expect(shown.map(({ type, label }) => (type ? `-${label}` : label)).join(', ')).toBe(rows);
});

test('a subtotal that is the total goes without saying', () => {
  expect(getPriceSummary({ subTotal: SUB_TOTAL, total: TOTAL })).toEqual([]);
  expect(getPriceSummary({ subTotal: SUB_TOTAL, total: row('Total', '9.00') })).toHaveLength(1);
});
