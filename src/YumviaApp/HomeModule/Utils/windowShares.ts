import { type Animated, Dimensions } from 'react-native';

const { height } = Dimensions.get('window');

export const carousalHeight = height * 0.39;

const FADE_HEIGHT = height / 6.66;

/** The opacity of a header that fades in while the page begins to scroll. */
export const getStickyHeaderOpacityInterpolation = (scroll: Animated.Value) =>
  scroll.interpolate({
    inputRange: [0, FADE_HEIGHT - 10, FADE_HEIGHT - 5, FADE_HEIGHT],
    outputRange: [0, 0.7, 0.8, 1],
  });
