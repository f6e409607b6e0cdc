import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, View, type ViewInstance } from 'react-native';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import type { SpacingToken } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { Box } from '../Box/Box';
import { CarouselNav } from './CarouselNav';
import { placeInStrip } from './placeInStrip';
import { useAutoPlay } from './useAutoPlay';
import { useStripDrag } from './useStripDrag';
import { useStripMotion } from './useStripMotion';

interface CarouselProps<Item> {
  readonly data?: readonly Item[] | null;
  readonly renderSlide: (slide: { item: Item; index: number }) => ReactNode;
  /** How many are seen at once; a part of one may show at the end. */
  readonly noOfSlide?: number;
  /** Where so many would be narrower than this, fewer are seen. */
  readonly leastSlideWidth?: number;
  /** In place of `noOfSlide`: the slide in view stands in the middle, between parts of its neighbours. */
  readonly slideWidth?: number;
  /** Is in view at first. */
  readonly firstSlide?: number;
  readonly gutter?: SpacingToken;
  readonly showNav?: boolean;
  /** After the last slide comes the first again. */
  readonly loop?: boolean;
  /** The slides turn by themselves, one every so many milliseconds. */
  readonly autoPlayInterval?: number;
  /** Of one turn, in milliseconds; the device's own pace when left out. */
  readonly turnDuration?: number;
  /** False lets a swipe end between two slides. */
  readonly snaps?: boolean;
  /** The strip has come to rest, with this slide first in view. */
  readonly onSettle?: (index: number) => void;
  readonly screenName?: string;
}

/** A browser doesn't tell when a strip stops. */
const REST_TIME = 150;

/** A strip of slides; a swipe moves a page, or one slide of a fixed width; an arrow moves one slide. */
export function Carousel<Item>({
  data,
  renderSlide,
  noOfSlide: wantedInView = 2,
  leastSlideWidth = 0,
  slideWidth: fixedWidth,
  firstSlide = 0,
  gutter = 'sm',
  showNav = true,
  loop = false,
  autoPlayInterval,
  turnDuration,
  snaps = true,
  onSettle,
  screenName,
}: CarouselProps<Item>) {
  const { spacing } = useTheme();
  const list = useRef<FlatList<{ item: Item; index: number }>>(null);
  const frame = useRef<ViewInstance>(null);
  const [stripWidth, setStripWidth] = useState(0);
  // `onLayout` comes a frame late, in which what stands below would jump up and back.
  useLayoutEffect(() => setStripWidth(frame.current?.getBoundingClientRect?.().width ?? 0), []);
  const slides = (data ?? []).map((item, index) => ({ item, index }));
  // A ring has copies of the other end beyond each end, and jumps from a copy to the slide itself.
  const isRing = loop && slides.length > 1;
  const isTooNarrow = stripWidth < wantedInView * leastSlideWidth;
  const fitting = isTooNarrow
    ? Math.max(1, Math.floor(stripWidth / leastSlideWidth))
    : wantedInView;
  const noOfSlide = fixedWidth ? 1 : fitting;
  const slideWidth = fixedWidth ?? stripWidth / noOfSlide;
  const inset = fixedWidth ? Math.max(0, (stripWidth - fixedWidth) / 2) : 0;
  const first = isRing ? Math.ceil(noOfSlide) + (fixedWidth ? 1 : 0) : 0;
  const items = Array.from({ length: slides.length + 2 * first }).flatMap(
    (_, at) => slides.at((at - first) % slides.length) ?? [],
  );
  const [place, setPlace] = useState({
    index: first + firstSlide,
    isStart: firstSlide === 0,
    isEnd: false,
  });
  const lastIndex = items.length - noOfSlide;

  const rest = useTimer();
  const motion = useStripMotion(list, turnDuration);
  const offset = useRef<number>(undefined);
  const drag = useStripDrag(list, {
    width: slideWidth,
    offset: () => offset.current ?? place.index * slideWidth,
    letGo(at, from) {
      if (snaps) motion.glideTo(at * slideWidth, from);
      // Where nothing is left to glide, nothing scrolls.
      rest.start(REST_TIME, () => settle(at, from));
    },
  });

  function settle(at: number, reached: number) {
    drag.fasten();
    const index = items[at]?.index;
    if (index === undefined) return;
    const shift = index + first - at;
    if (shift !== 0) {
      setPlace((held) => ({ ...held, index: index + first }));
      list.current?.scrollToOffset({ offset: reached + shift * slideWidth, animated: false });
    }
    onSettle?.(index);
  }

  function follow({ contentOffset, contentSize }: NativeScrollEvent) {
    offset.current = contentOffset.x;
    const reached = placeInStrip(contentOffset.x, contentSize.width, stripWidth, slideWidth);
    setPlace(reached);
    rest.stop();
    if (drag.isHeld.current) return;
    // A busy device may pause between two slides.
    const isOnSlide = Math.abs(contentOffset.x - reached.index * slideWidth) < 2;
    if (isOnSlide || !snaps || drag.isLoose)
      rest.start(REST_TIME, () => settle(reached.index, contentOffset.x));
  }

  function move(step: 1 | -1) {
    const index = place.index + step;
    if (index < 0 || index > lastIndex) return;
    rest.stop();
    // Known at once, so that quick presses add up.
    setPlace({ ...place, index });
    motion.glideTo(index * slideWidth, place.index * slideWidth);
  }
  const isSnapping = snaps && !motion.isMoving && !drag.isLoose;
  const holders = useAutoPlay(autoPlayInterval, () => move(1));

  return (
    <Box screenName={screenName}>
      <View
        ref={frame}
        {...holders}
        {...drag.handlers}
        style={{ marginHorizontal: -Number(spacing[gutter]) || 0 }}
        onLayout={({ nativeEvent }) => setStripWidth(nativeEvent.layout.width)}
      >
        {stripWidth > 0 && (
          <FlatList
            ref={list}
            horizontal
            tabIndex={lastIndex > 0 ? 0 : undefined}
            data={items}
            extraData={renderSlide}
            showsHorizontalScrollIndicator={false}
            // A snapping strip would jump ahead of its own motion.
            pagingEnabled={isSnapping}
            // On phones a page is as wide as the strip.
            snapToInterval={fixedWidth && isSnapping ? fixedWidth : undefined}
            // Browsers snap a slide to the strip's edge, unless that is moved in.
            style={{ scrollPaddingLeft: inset } as object}
            contentContainerStyle={{ paddingHorizontal: inset }}
            onTouchStart={motion.stop}
            initialScrollIndex={first + firstSlide}
            scrollEventThrottle={16}
            keyExtractor={(_, index) => String(index)}
            getItemLayout={(_, index) => ({
              length: slideWidth,
              offset: index * slideWidth,
              index,
            })}
            onScroll={({ nativeEvent }) => follow(nativeEvent)}
            renderItem={({ item: slide }) => (
              <Box width={slideWidth} px={gutter}>
                {renderSlide(slide)}
              </Box>
            )}
          />
        )}
      </View>
      {showNav && lastIndex > 0 && (
        <CarouselNav
          screenName={screenName}
          prevClick={() => move(-1)}
          nextClick={() => move(1)}
          isLeftArrowDisabled={!isRing && place.isStart}
          isRightArrowDisabled={!isRing && place.isEnd}
        />
      )}
    </Box>
  );
}
