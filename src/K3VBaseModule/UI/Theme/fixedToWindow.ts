import type { ViewStyle } from 'react-native';

/** Only browsers know it. */
export const fixedToWindow = { position: 'fixed' } as unknown as ViewStyle;
