import { mmkvStorage } from '../mmkvStorage';
import type { Texts } from './types';

// A browser may drop the transactions of a page that is being left. Their texts wait in local
// storage, which takes them at once, until the next write of any tab moves them over.

const NOTE = 'partingNote';

export const writeNote = (texts: Texts) => mmkvStorage.setString(NOTE, JSON.stringify(texts));

export function textsInNote(): Texts {
  try {
    return JSON.parse(mmkvStorage.getString(NOTE) || '{}');
  } catch {
    return {};
  }
}

export function takeNote() {
  const texts = textsInNote();
  if (mmkvStorage.getString(NOTE)) mmkvStorage.setString(NOTE, '');
  return texts;
}
