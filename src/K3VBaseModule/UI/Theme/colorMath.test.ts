/*
 * Pins the colour arithmetic at its limits: where text turns from white to black, and what odd or
 * unreadable input gives.
 */
import { getTextColorBasedOnBackground } from './Colors';
import { contrast, convertToSixDigit, getDarkColor, hexToRgba, lighten } from './colorMath';

// The limit is 0.62: 159 / 255 is 0.624 and 158 / 255 is 0.6196. Names and missing colours can't
// be measured and get black.
it.each([
  ['#9f9f9f', 'black'],
  ['#9e9e9e', 'white'],
  ['#FEBE1B', 'black'],
  ['#ED515B', 'white'],
  ['#fff', 'black'],
  ['#eee', 'white'],
  ['rgb(255, 255, 255)', 'black'],
  ['rgb(250 240 230)', 'black'],
  ['rgba(0, 20, 90, 0.9)', 'white'],
  ['papayawhip', 'black'],
  ['null', 'black'],
  [undefined, 'black'],
])('text on %s is %s', (background, text) => {
  expect(getTextColorBasedOnBackground(background)).toBe(text === 'black' ? '#111111' : '#ffffff');
});

it('turns one colour into another', () => {
  expect(['#009A90', '#fff', '#202020'].map(getDarkColor)).toEqual([
    '#005e4a',
    '#d2c3b9',
    '#000000',
  ]);
  expect(['#AbC', '#abcd', 'abc', '#ggg'].map(convertToSixDigit)).toEqual([
    '#AAbbCC',
    '#abcd',
    'abc',
    '#ggg',
  ]);
  expect(hexToRgba('#ED515B', 0.15)).toBe('rgba(237, 81, 91, 0.15)');
  expect(hexToRgba('#fff', 2)).toBe('rgba(255, 255, 255, 1)');
  expect(hexToRgba('')).toBeUndefined();
  // Lightness goes from 0.5 to 0.8, which leaves a spread of 0.4: channels from 0.6 (99) to 1
  // (ff).
  expect(lighten('#ff0000', 30)).toBe('#ff9999');
  expect(contrast('#ffffff', '#000000')).toBeCloseTo(21);
});
