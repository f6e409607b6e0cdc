/*
 * Stands in where there is no document: questions get empty answers, and writes do nothing.
 */
import type { PageDocument } from './types';

const nothing = () => {};

export const pageDocument: PageDocument = {
  hasElement: () => false,
  watchBody: () => nothing,
  readElement: () => '',
  writeScript: nothing,
  removeFromHead: nothing,
  replaceHistory: nothing,
};
