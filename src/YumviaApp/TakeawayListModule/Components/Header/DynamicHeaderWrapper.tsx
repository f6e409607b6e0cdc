import { type ReactNode, useLayoutEffect, useMemo, useRef } from 'react';
import { Animated, StyleSheet, View, type ViewInstance } from 'react-native';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { TakeawayListHeader, type TakeawayListHeaderProps } from './TakeawayListHeader';

interface HeaderHeight {
  /** 0 until the header has been measured. */
  readonly current: number;
}

interface DynamicHeaderWrapperProps extends Omit<TakeawayListHeaderProps, 'dynamicHeaderHeight'> {
  readonly dynamicHeaderHeight: HeaderHeight;
  readonly handleSetState: (key: 'dynamicHeaderHeight', value: HeaderHeight) => void;
  readonly children?: ReactNode;
}

const UNMEASURED_HEIGHT = 250;

/** Follows every move of the list, so the header returns as soon as the list is scrolled back. */
function slideOf(offset: Animated.Value, height: number) {
  // The bounce at the top of a list is no scrolling down.
  const fromTop = offset.interpolate({
    inputRange: [0, 1],
    outputRange: [0, 1],
    extrapolateLeft: 'clamp',
  });
  return Animated.diffClamp(fromTop, 0, height).interpolate({
    inputRange: [0, height],
    outputRange: [0, -height],
    extrapolate: 'clamp',
  });
}

/** Lays the header over the list, and slides it out of the way in the phone app. */
export function DynamicHeaderWrapper({
  dynamicHeaderHeight: { current: height },
  handleSetState,
  children,
  ...header
}: DynamicHeaderWrapperProps) {
  const { scroll_y, showSearch, isSimpleTakeawayListing } = header;
  const modes = useScreenModes();
  const slide = useMemo(() => slideOf(scroll_y, height || UNMEASURED_HEIGHT), [scroll_y, height]);
  const hasHeader =
    modes.isSmallScreenMode ||
    modes.isTabletPortraitMode ||
    (isSimpleTakeawayListing && modes.isTabletLandscapeMode);

  function keep(measured: number) {
    if (Math.abs(measured - height) >= 1)
      handleSetState('dynamicHeaderHeight', { current: measured });
  }
  const box = useRef<ViewInstance>(null);
  // `onLayout` comes a frame late, in which the list would stand too high.
  useLayoutEffect(() => keep(box.current?.getBoundingClientRect?.().height ?? height));

  // In the flow of a simple listing, sliding would leave a hole.
  const isStill = showSearch || isWeb() || isSimpleTakeawayListing;
  return (
    <View style={styles.fill}>
      <Animated.View
        ref={box}
        style={[
          styles.header,
          !isSimpleTakeawayListing && styles.floating,
          { transform: [{ translateY: isStill ? 0 : slide }] },
        ]}
        onLayout={({ nativeEvent }) => keep(nativeEvent.layout.height)}
      >
        {hasHeader && <TakeawayListHeader {...header} dynamicHeaderHeight={height} />}
      </Animated.View>
      <View style={styles.fill}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { zIndex: 99 },
  floating: { position: 'absolute', top: 0, width: '100%' },
});
