/*
 * Checks where a menu opens, left to right and right to left, and how wide it gets. On the phone
 * used here the margin of 8 leaves 382 as the furthest right edge and 792 as the lowest bottom
 * edge.
 */
import { menuWidthFor, placeMenu } from './placeMenu';

const phone = { width: 390, height: 800 };
const menu = { width: 340, height: 200 };
const button = { left: 16, top: 100, width: 358, height: 40 };

// From 200 the menu would end at 540, past 382, so it ends with its button instead: 370 - 340 =
// 30. Near the bottom, 792 - 200 gives 592.
it.each([
  ['over its button', button, { left: 16, top: 100, origin: 'left top' }],
  ['not beyond the left edge', { ...button, left: 4 }, { left: 8, top: 100, origin: 'left top' }],
  [
    'up to the button’s right edge where it would not fit',
    { ...button, left: 200, width: 170 },
    { left: 30, top: 100, origin: 'right top' },
  ],
  [
    'inside the window where neither edge fits',
    { ...button, left: 60, width: 80 },
    { left: 8, top: 100, origin: 'right top' },
  ],
  [
    'upwards near the bottom',
    { ...button, top: 700 },
    { left: 16, top: 592, origin: 'left bottom' },
  ],
])('opens %s', (_, anchor, place) => {
  expect(placeMenu(anchor, menu, phone)).toEqual(place);
});

it.each([
  ['up to its button’s right edge', button, { left: 34, origin: 'right top' }],
  [
    'from its left edge where it would not fit',
    { ...button, width: 80 },
    { left: 16, origin: 'left top' },
  ],
  ['inside the window where neither edge fits', { ...button, left: 200, width: 80 }, { left: 42 }],
])('opens right to left %s', (_, anchor, place) => {
  // Compares only the listed fields; `top` doesn't depend on the direction.
  expect(placeMenu(anchor, menu, phone, true)).toMatchObject(place);
});

it('is as wide as a long button, and leaves 50 points of a phone', () => {
  expect(menuWidthFor(phone, button)).toBe(340);
  // 308 counts as long, being over half of 390, and is below the limit of 340.
  expect(menuWidthFor(phone, { ...button, width: 308 })).toBe(308);
  expect(menuWidthFor(phone, { ...button, width: 80 })).toBe(340);
  expect(menuWidthFor({ width: 1440, height: 900 }, { ...button, width: 620 })).toBe(620);
});
