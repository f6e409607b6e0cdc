import { searchable } from './searchable';

it.each([
  ["Luigi's", 'luigi’s '],
  ['Luigi’s', 'luigis'],
  ['Café Rouge', 'cafe'],
  // As a Mac writes it.
  ['Cafe\u0301 Rouge', 'café'],
  ['Smørrebrød', 'smorrebrod'],
  ['Łosoś', 'losos'],
  ['Weißwurst', 'weisswurst'],
  ['Chicken  Burger', 'chicken burger'],
  ['Coca-Cola', 'coca cola'],
  ['Salt – Pepper', 'Salt - Pepper'],
  ['Dr Pepper', 'Dr. Pepper'],
  ['Fish & Chips', 'fish and chips'],
  ['½ Chicken', '1/2 chicken'],
  ['Pepsi Max® 330ml', 'pepsi max 330'],
  // Copied names bring signs that nobody sees.
  ['Soft\u00ADshell\u00A0Crab', 'softshell crab'],
  // Two presses on the space bar write a full stop.
  ['Chicken Burger', 'burger. '],
  ['Kung Po 宫保鸡丁', '鸡丁 '],
  ['Σουβλάκι', 'σουβλακι'],
  ['ผัดไทย', 'ผัดไทย'],
])('"%s" is found by "%s"', (shown, typed) => {
  expect(searchable(shown)).toContain(searchable(typed));
});

it('leaves words apart, and other scripts as they are', () => {
  expect(searchable(' Wings, with amber sauce ')).toBe('wings with amber sauce');
  expect(searchable('🍕 披萨')).toBe('🍕 披萨');
});

it('finds nothing by a sign alone', () => {
  expect(searchable('Mr. Chips!')).not.toContain(searchable('!'));
});
