/*
 * Lets shared code ask and listen without a page; listeners are never called.
 */
import type { PageGeometry } from './types';

export const pageGeometry: PageGeometry = {
  onScroll: () => () => {},
  onPageScroll: () => () => {},
  topOf: () => undefined,
  scrollTo: () => {},
};
