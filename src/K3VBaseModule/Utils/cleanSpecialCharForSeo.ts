import { decoded } from './decoded';
import { isWeb } from './Platform';
import { removeAccents } from './removeAccents';

/** A name as the web site's addresses carry it; phones leave names as they are. */
export function cleanSpecialCharForSeo(text: string, keepApostrophes = false): string {
  if (!isWeb()) return text;
  const words = decoded(text)
    .replace(/[\s_,]+/g, '-')
    .replaceAll('&', 'and');
  return removeAccents(words)
    .replace(keepApostrophes ? /[^a-zA-Z0-9\-/&:.#']/g : /[^a-zA-Z0-9\-/&:.#]/g, '')
    .replace(/-+/g, '-');
}
