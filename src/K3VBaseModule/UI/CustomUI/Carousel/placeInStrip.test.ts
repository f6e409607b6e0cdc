import { placeInStrip } from './placeInStrip';

// Five slides, two of them in view in a strip of 400 on a page of any width.
it.each([
  [0, { index: 0, isStart: true, isEnd: false }],
  [200, { index: 1, isStart: false, isEnd: false }],
  [400, { index: 2, isStart: false, isEnd: false }],
  [599.6, { index: 3, isStart: false, isEnd: true }],
])('scrolled to %d', (offset, place) => {
  expect(placeInStrip(offset, 1000, 400, 200)).toEqual(place);
});
