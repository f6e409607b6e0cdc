import { ROUTER_LIST_IDENTIFIER } from '#/K3VBaseModule/Navigation/RouterConstants';
import { isWeb } from './Platform';
import { removeAccents } from './removeAccents';

function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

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
