/*
 * Drives the carousel under fake timers and reads its behaviour from the offsets it asks the strip
 * to scroll to. Nothing is laid out in a test, so a layout event supplies the width and scroll
 * events are sent by hand. The cases cover turning by itself round a ring, holding still, and the
 * width of a slide.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import * as motion from '#/platform/ui/reducedMotion';
import { Carousel } from './Carousel';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

function measureStrip(width: number) {
  // The strip is drawn only once a width above zero is known, so the layout event has to come
  // before the list is looked up.
  const frame = screen.UNSAFE_root.findAll(({ props }) => typeof props.onLayout === 'function')[0];
  if (!frame) throw new Error('Nothing is measured');
  fireEvent(frame, 'layout', { nativeEvent: { layout: { width } } });
  return { frame, strip: screen.UNSAFE_getByType(FlatList) };
}

/** Three slides, one in view, on a page 100 wide; they turn every second. */
function drawSlides() {
  // Replaced by an empty function, so the strip never really moves; arriveAt has to report where
  // it got to.
  const moves = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(() => {});
  render(
    <Carousel
      data={['a', 'b', 'c']}
      noOfSlide={1}
      gutter="none"
      loop
      autoPlayInterval={1000}
      renderSlide={({ item }) => <Text>{item}</Text>}
    />,
  );
  const { frame, strip } = measureStrip(100);
  return {
    frame,
    wait: (ms: number) => act(() => jest.advanceTimersByTime(ms)),
    // 500 is five places of 100: the three slides and a copy at each end.
    arriveAt: (x: number) =>
      fireEvent.scroll(strip, {
        nativeEvent: { contentOffset: { x }, contentSize: { width: 500 } },
      }),
    // Empties the record as it reads it, so each call gives only the moves since the last one.
    offsets: () => moves.mock.calls.splice(0).map(([{ offset }]) => offset),
  };
}

it('turns by itself, and after the last slide comes the first', () => {
  const { wait, arriveAt, offsets } = drawSlides();
  wait(1000);
  wait(1000);
  // The ring starts at 100, as place 0 holds the copy of the last slide.
  expect(offsets()).toEqual([200, 300]);
  wait(1000);
  // The copy of the first slide; once it rests there, the strip jumps to the slide itself.
  expect(offsets()).toEqual([400]);
  arriveAt(400);
  // Longer than the 150 ms of rest after which the strip settles, and too short for another turn.
  wait(200);
  expect(offsets()).toEqual([100]);
});

it('stands still for who is at it, and for who asked for less movement', () => {
  const { frame, wait, offsets } = drawSlides();
  fireEvent(frame, 'pointerEnter');
  wait(3000);
  expect(offsets()).toEqual([]);
  fireEvent(frame, 'pointerLeave');
  // The pointer has left by now, so only this setting can hold the slides back.
  jest.spyOn(motion, 'prefersReducedMotion').mockReturnValue(true);
  wait(3000);
  expect(offsets()).toEqual([]);
});

it.each([
  [700, 350],
  [500, 500],
  [200, 200],
])('two slides share a strip of %d only where neither gets too narrow', (width, slideWidth) => {
  render(
    <Carousel
      data={['a', 'b', 'c']}
      noOfSlide={2}
      leastSlideWidth={300}
      renderSlide={({ item }) => <Text>{item}</Text>}
    />,
  );
  const { strip } = measureStrip(width);
  // At 700 both get 350; at 500 two would get 250, less than 300, so one takes all; at 200 not
  // even one fits, but one is still shown.
  expect(strip.props.getItemLayout(null, 0).length).toBe(slideWidth);
});
