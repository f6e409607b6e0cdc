/*
 * Drops what is written for a head, and finds no `meta` there.
 */
import type { PageHead } from './types';

const nothing = () => {};

export const pageHead: PageHead = {
  describe: nothing,
  change: nothing,
  addMetaElements: nothing,
  hasMeta: () => false,
  addScript: nothing,
};
