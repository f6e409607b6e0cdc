import type { ViewStyle } from 'react-native';

/**
 * A site's picture is made for the light theme; the colour behind it darkens it in the dark one. Only
 * browsers know this.
 */
export const blendedPicture = { backgroundBlendMode: 'multiply' } as ViewStyle;
