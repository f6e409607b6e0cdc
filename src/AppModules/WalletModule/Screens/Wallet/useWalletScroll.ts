/*
 * Holds the scroll state that the wallet's header, sticky bar and list share. The animated offset
 * drives fading without renders, while the scroll handler sets state only for the bar and the
 * extra space at the end.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { createElement, type Ref, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native';
import { ValueScroller } from '#/AppModules/MenuModule/Components/Lists/ValueScroller';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { useWalletSizes } from '../../Components/useWalletSizes';
import type { WalletTransaction } from '../../WalletModels';
import { selectWalletEnd } from '../../WalletSelectors';

const SCROLL_DELAY = 50;

/**
 * Runs once per screen, through the state initialiser. A new Scroller on a later render would be
 * another component type to React, which would mount the scroll view anew and lose its position.
 */
function createScroller() {
  const offset = new Animated.Value(0);
  const Scroller = ({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) =>
    createElement(ValueScroller, { ...props, ref, offset });
  return { offset, Scroller };
}

/** How far the list is scrolled, and what depends on it. */
export function useWalletScroll() {
  const { height, bannerHeight } = useWalletSizes();
  const [{ offset, Scroller }] = useState(createScroller);
  // The banner's expected height serves until the first layout reports the real one.
  const [headerHeight, setHeaderHeight] = useState(bannerHeight);
  const [isBarShown, setIsBarShown] = useState(false);
  const [footerSpace, setFooterSpace] = useState(0);
  const isWhole = useAppSelector(selectWalletEnd) === 'last';
  const list = useRef<FlashListRef<WalletTransaction>>(null);
  const timer = useTimer();
  const barFrom = height * 0.05;

  // The added space has to be laid out before the list can scroll to its new end, hence the delay.
  useEffect(() => {
    if (footerSpace > 0)
      timer.start(SCROLL_DELAY, () => void list.current?.scrollToEnd({ animated: true }));
  }, [footerSpace, timer]);

  return {
    list,
    offset,
    Scroller,
    headerHeight,
    setHeaderHeight,
    barFrom,
    isBarShown,
    footerSpace,

    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const { y } = contentOffset;
      // One point of tolerance, because fractions may keep the sum just short: 300.4 + 500 against
      // 801.2 still counts as the end.
      const isAtEnd = y + layoutMeasurement.height >= contentSize.height - 1;
      // A short list gets room, so that the banner can make way for it.
      if (isWhole && isAtEnd && y > 0 && y < headerHeight - height * 0.15)
        setFooterSpace(headerHeight / 2.5);
      // Shown past barFrom but hidden only at exactly 0, so in between the bar stays as it was.
      // With a height of 800 it appears beyond 40. Likewise a 300 high header gets 120 of space if
      // the end is reached between 0 and 180.
      if (y > barFrom) setIsBarShown(true);
      if (y !== 0) return;
      setFooterSpace(0);
      setIsBarShown(false);
    },
  };
}

export type WalletScroll = ReturnType<typeof useWalletScroll>;
