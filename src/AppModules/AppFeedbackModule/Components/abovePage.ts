import type { ViewStyle } from 'react-native';

/** Fixed to the window, which only browsers know. */
export const ABOVE_PAGE = { position: 'fixed', zIndex: 10001 } as unknown as ViewStyle;
