import { mapSearchAddress } from './mapSearchAddress';
import { splitAnchors } from './splitAnchors';

it.each([
  [
    { number: '12', street: 'High Street', town: 'York', city: '', postcode: 'YO1 7HH' },
    '12 High Street, York, YO1 7HH',
  ],
  [{ street: 'Salt & Pepper Lane', postcode: 'YO1 7HH' }, 'Salt & Pepper Lane, YO1 7HH'],
  [undefined, ''],
])('the map service is asked for the address alone: %#', (store, place) => {
  const address = mapSearchAddress(store);
  expect(decodeURIComponent(address.slice(address.indexOf('/search/') + 8))).toBe(place);
  expect(address).not.toMatch(/[ &]/);
});

it('only anchors become links, and no other mark is read as HTML', () => {
  expect(splitAnchors('Hungry? <a href="x">Order</a> or <b>call</b> <a>us</a>')).toEqual([
    { text: 'Hungry? ', isLink: false },
    { text: 'Order', isLink: true },
    { text: ' or <b>call</b> ', isLink: false },
    { text: 'us', isLink: true },
  ]);
});
