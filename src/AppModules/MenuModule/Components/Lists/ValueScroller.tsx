/*
 * Wraps Animated's scroll view so that each scroll event writes its vertical position into the
 * caller's `offset`. The caller's own `onScroll` is taken out of the props and runs as the event's
 * listener, so that both get the event.
 */
import { forwardRef } from 'react';
import { Animated, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { nativeDriver } from '#/platform/ui/nativeDriver';

interface ValueScrollerProps extends ScrollViewProps {
  readonly offset: Animated.Value;
}

/** For a list's `renderScrollComponent`: what follows the offset moves without being drawn anew. */
export const ValueScroller = forwardRef<ScrollViewInstance, ValueScrollerProps>(
  function ValueScroller({ offset, onScroll, ...props }, ref) {
    return (
      <Animated.ScrollView
        {...props}
        ref={ref}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: nativeDriver,
          listener: onScroll,
        })}
      />
    );
  },
);
