import { useMemo, useRef, useState } from 'react';
import { Animated, type ScrollViewInstance } from 'react-native';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';

const PICTURE_HEIGHT = 270;
const TWO_COLUMN_HEADER = 50;
/** From here on the sheet's head, which begins below its picture, would slide under the cross. */
const CROSS_HEIGHT = 40;
/** On this way the bar's name comes, while that of the head goes. */
const NAMES_CHANGE = 30;
/** Where a group comes to rest: this share of the view down from its top. */
const REST = 0.3;

/** The way to a group. Those above it may grow and shrink, so its place is the sum of their heights. */
function useGroupScroll() {
  const list = useRef<ScrollViewInstance>(null);
  const timer = useTimer();
  const viewHeight = useRef(0);
  /** Of the header, and then of each group. */
  const heights = useRef<number[]>([]);
  /** Asked for before it was drawn. */
  const awaited = useRef<number>(undefined);

  function showGroup(index: number, delay: number) {
    awaited.current = undefined;
    timer.start(delay, () => {
      if (heights.current[index + 1] === undefined) {
        awaited.current = index;
        return;
      }
      const above = heights.current.slice(0, index + 1).reduce((sum, height) => sum + height, 0);
      const y = Math.max(0, above - viewHeight.current * REST);
      list.current?.scrollTo({ y, animated: true });
    });
  }
  return {
    list,
    showGroup: useSteady(showGroup),
    setHeight: useSteady((place: number, height: number) => {
      heights.current[place] = height;
      if (awaited.current === place - 1) showGroup(place - 1, 0);
    }),
    setViewHeight: useSteady((height: number) => {
      viewHeight.current = height;
    }),
  };
}

/** How far the sheet is scrolled, what follows from it, and the way to a group. */
export function useSheetScroll(isTwoColumn: boolean) {
  const [offset] = useState(() => new Animated.Value(0));
  const [isBarShown, setIsBarShown] = useState(false);
  const [pictureHeight, setPictureHeight] = useState(PICTURE_HEIGHT);
  const barShownAt = isTwoColumn ? TWO_COLUMN_HEADER : Math.max(0, pictureHeight - CROSS_HEIGHT);
  const opacity = useMemo(() => {
    const over = (inputRange: number[], outputRange: number[]) =>
      offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
    return {
      picture: over([0, PICTURE_HEIGHT], [1, 0]),
      title: over([barShownAt, barShownAt + NAMES_CHANGE], [0, 1]),
    };
  }, [offset, barShownAt]);
  return {
    ...useGroupScroll(),
    offset,
    opacity,
    isBarShown,
    setPictureHeight,
    follow: (y: number) => setIsBarShown(y > barShownAt),
  };
}

export type SheetScroll = ReturnType<typeof useSheetScroll>;
