import { AccessibilityInfo } from 'react-native';
import { reportFailure } from '../services/reportFailure';

let isReduced = false;

function note(reduced: boolean) {
  isReduced = reduced;
}

AccessibilityInfo.isReduceMotionEnabled().then(note, reportFailure);
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/** Whether the user asked the device for less movement; then things fade instead of travelling. */
export const prefersReducedMotion = () => isReduced;
