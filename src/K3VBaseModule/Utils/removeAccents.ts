import { decoded } from './decoded';

/** The text, read from its percent form if it has one, in plain letters. */
export const removeAccents = (text: string): string =>
  decoded(text)
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '') || text;
