import { type ReactNode, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent } from 'react-native';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import type { SpacingToken } from '#/K3VBaseModule/UI/Theme/Tokens';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { Box } from '../Box/Box';
import { CarouselNav } from './CarouselNav';
import { placeInStrip } from './placeInStrip';

interface CarouselProps<Item> {
  readonly data?: readonly Item[] | null;
  readonly renderSlide: (slide: { item: Item; index: number }) => ReactNode;
  /** How many are seen at once. */
  readonly noOfSlide?: number;
  readonly gutter?: SpacingToken;
  readonly showNav?: boolean;
  readonly screenName?: string;
}

/** A strip of slides; a swipe moves a page, an arrow one slide. */
export function Carousel<Item>({
  data,
  renderSlide,
  noOfSlide = 2,
  gutter = 'sm',
  showNav = true,
  screenName,
}: CarouselProps<Item>) {
  const { spacing } = useTheme();
  const list = useRef<FlatList<Item>>(null);
  const [stripWidth, setStripWidth] = useState(0);
  const [place, setPlace] = useState({ index: 0, isStart: true, isEnd: false });
  const items = data ?? [];
  const slideWidth = stripWidth / noOfSlide;
  const lastIndex = items.length - noOfSlide;

  const follow = ({ contentOffset, contentSize }: NativeScrollEvent) =>
    setPlace(placeInStrip(contentOffset.x, contentSize.width, stripWidth, slideWidth));

  function move(step: 1 | -1) {
    const index = place.index + step;
    if (index < 0 || index > lastIndex) return;
    // Known at once, so that quick presses add up.
    setPlace({ ...place, index });
    list.current?.scrollToOffset({
      offset: index * slideWidth,
      animated: !prefersReducedMotion(),
    });
  }

  return (
    <Box screenName={screenName}>
      <Box
        style={{ marginHorizontal: -Number(spacing[gutter]) || 0 }}
        onLayout={({ nativeEvent }) => setStripWidth(nativeEvent.layout.width)}
      >
        {slideWidth > 0 && (
          <FlatList
            ref={list}
            horizontal
            tabIndex={0}
            data={items}
            extraData={renderSlide}
            showsHorizontalScrollIndicator={false}
            pagingEnabled
            scrollEventThrottle={16}
            keyExtractor={(_, index) => String(index)}
            getItemLayout={(_, index) => ({
              length: slideWidth,
              offset: index * slideWidth,
              index,
            })}
            onScroll={({ nativeEvent }) => follow(nativeEvent)}
            renderItem={({ item, index }) => (
              <Box width={slideWidth} px={gutter}>
                {renderSlide({ item, index })}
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
          isLeftArrowDisabled={place.isStart}
          isRightArrowDisabled={place.isEnd}
        />
      )}
    </Box>
  );
}
