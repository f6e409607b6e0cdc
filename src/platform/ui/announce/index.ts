import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say something that is not on the screen for it to find. */
export const announce = (message: string) => AccessibilityInfo.announceForAccessibility(message);
