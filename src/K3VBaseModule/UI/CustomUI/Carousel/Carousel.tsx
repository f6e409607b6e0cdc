import { type ReactNode, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent } from 'react-native';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import type { SpacingToken } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { Box } from '../Box/Box';
import { CarouselNav } from './CarouselNav';
import { placeInStrip } from './placeInStrip';
import { useAutoPlay } from './useAutoPlay';
import { useStripMotion } from './useStripMotion';

interface CarouselProps<Item> {
  readonly data?: readonly Item[] | null;
  readonly renderSlide: (slide: { item: Item; index: number }) => ReactNode;
  /** How many are seen at once; a part of one may show at the end. */
  readonly noOfSlide?: number;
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

/** A strip of slides; a swipe moves a page, an arrow one slide. */
export function Carousel<Item>({
  data,
  renderSlide,
  noOfSlide = 2,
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
  const [stripWidth, setStripWidth] = useState(0);
  const slides = (data ?? []).map((item, index) => ({ item, index }));
  // A ring has copies of the other end beyond each end, and jumps from a copy to the slide itself.
  const isRing = loop && slides.length > 1;
  const first = isRing ? Math.ceil(noOfSlide) : 0;
  const items = Array.from({ length: slides.length + 2 * first }).flatMap(
    (_, at) => slides.at((at - first) % slides.length) ?? [],
  );
  const [place, setPlace] = useState({ index: first, isStart: true, isEnd: false });
  const slideWidth = stripWidth / noOfSlide;
  const lastIndex = items.length - noOfSlide;

  const rest = useTimer();
  const motion = useStripMotion(list, turnDuration);

  function settle(at: number, offset: number) {
    const index = items[at]?.index;
    if (index === undefined) return;
    const shift = index + first - at;
    if (shift !== 0) {
      setPlace((held) => ({ ...held, index: index + first }));
      list.current?.scrollToOffset({ offset: offset + shift * slideWidth, animated: false });
    }
    onSettle?.(index);
  }

  function follow({ contentOffset, contentSize }: NativeScrollEvent) {
    const reached = placeInStrip(contentOffset.x, contentSize.width, stripWidth, slideWidth);
    setPlace(reached);
    rest.stop();
    // A busy device may pause between two slides.
    const isOnSlide = Math.abs(contentOffset.x - reached.index * slideWidth) < 2;
    if (isOnSlide || !snaps) rest.start(REST_TIME, () => settle(reached.index, contentOffset.x));
  }

  function move(step: 1 | -1) {
    const index = place.index + step;
    if (index < 0 || index > lastIndex) return;
    rest.stop();
    // Known at once, so that quick presses add up.
    setPlace({ ...place, index });
    motion.glideTo(index * slideWidth, place.index * slideWidth);
  }
  const holders = useAutoPlay(autoPlayInterval, () => move(1));

  return (
    <Box screenName={screenName}>
      <Box
        {...holders}
        style={{ marginHorizontal: -Number(spacing[gutter]) || 0 }}
        onLayout={({ nativeEvent }) => setStripWidth(nativeEvent.layout.width)}
      >
        {slideWidth > 0 && (
          <FlatList
            ref={list}
            horizontal
            tabIndex={lastIndex > 0 ? 0 : undefined}
            data={items}
            extraData={renderSlide}
            showsHorizontalScrollIndicator={false}
            // A snapping strip would jump ahead of its own motion.
            pagingEnabled={snaps && !motion.isMoving}
            onTouchStart={motion.stop}
            initialScrollIndex={first}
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
      </Box>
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
