import type { PageGeometry } from './types';

export const pageGeometry: PageGeometry = {
  onScroll: () => () => {},
  topOf: () => undefined,
  scrollTo: () => {},
};
