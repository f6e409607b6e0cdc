import { ROUTER_LIST_IDENTIFIER } from '#/K3VBaseModule/Navigation/RouterConstants';
import { decoded } from './decoded';
import { isWeb } from './Platform';
import { removeAccents } from './removeAccents';

/** A name as the web site's addresses carry it; phones leave names as they are. */
export function cleanSpecialCharForSeo(text: string, keepApostrophes = false): string {
  if (!isWeb()) return text;
  const words = decoded(text)
    .replace(/[\s_,]+/g, '-')
    .replaceAll('&', 'and');
  const plain = words.includes(ROUTER_LIST_IDENTIFIER.CUISINES) ? removeAccents(words) : words;
  return plain
    .replace(keepApostrophes ? /[^a-zA-Z0-9\-/&:.#']/g : /[^a-zA-Z0-9\-/&:.#]/g, '')
    .replace(/-+/g, '-');
}
