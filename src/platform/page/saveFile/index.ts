/*
 * Throws at once, so that no caller takes the file for saved.
 */
import type { SaveFile } from './types';

export const saveFile: SaveFile = (name) => {
  throw new Error(`No page that could save ${name}`);
};
