import { LayoutAnimation } from 'react-native';
import { prefersReducedMotion } from '../reducedMotion';

/** What the next drawing moves glides there, and what it adds fades in. */
export function animateNextLayout(easing: 'easeInEaseOut' | 'linear' = 'easeInEaseOut') {
  if (prefersReducedMotion()) return;
  LayoutAnimation.configureNext(LayoutAnimation.create(300, easing, 'opacity'));
}
