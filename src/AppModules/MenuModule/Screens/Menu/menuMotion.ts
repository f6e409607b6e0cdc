import { Animated, Dimensions } from 'react-native';

/** Where a menu starts. */
export const MENU_TOP = 1;
/** How far the phone's menu is scrolled. All menu pages share it. */
export const menuScroll = new Animated.Value(MENU_TOP);

/** The large header goes, then the compact one comes. */
export const opacityDecrease = menuScroll.interpolate({
  inputRange: [0, 50],
  outputRange: [1, 0],
});
export const opacityIncrease = menuScroll.interpolate({
  // Soon: a short menu doesn't scroll far, and its bar must be legible where it rests.
  inputRange: [100, 130],
  outputRange: [0.5, 1],
});

const fifth = Dimensions.get('window').height / 5;

export const taImageOpacity = menuScroll.interpolate({
  // The last point stays behind the others in very high windows too.
  inputRange: [0, fifth / 4, fifth / 2, Math.max(250, fifth)],
  outputRange: [1, 0.7, 0.5, 0],
});
