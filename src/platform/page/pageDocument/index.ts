import type { PageDocument } from './types';

const nothing = () => {};

export const pageDocument: PageDocument = {
  readElement: () => '',
  writeScript: nothing,
  removeFromHead: nothing,
  replaceHistory: nothing,
};
