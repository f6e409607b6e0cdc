import { isAddress } from '#/K3VBaseModule/Navigation/Linking/isAddress';
import { removeHostFromUrl } from '#/K3VBaseModule/Navigation/LinkingConfig';
import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { keywordsOf } from './keywordsOf';

/** An address that was handed to the app, taken apart. Anybody can make one: nothing in it is true. */
export interface Link {
  readonly text: string;
  /** In lower case; null for a link that is only a path. */
  readonly host: string | null;
  readonly isSecure: boolean;
  readonly path: string;
  /** The path between its slashes; the first is empty. */
  readonly words: readonly string[];
  /** The words that say which page is meant; the others are names. */
  readonly keywords: readonly string[];
  /** From the "?" on, or the empty text. */
  readonly search: string;
  readonly query: ReadonlyMap<string, string>;
}

function queryOf(search: string): Link['query'] {
  const pairs = search.slice(1).split('&').filter(Boolean);
  return new Map(
    pairs.map((pair) => {
      const [name = '', ...value] = pair.split('=');
      return [decoded(name), decoded(value.join('='))];
    }),
  );
}

/** The link lies in a pass of the device's wallet. */
export const isPasslink = ({ query }: Link): boolean => query.get('utm_medium') === 'passlink';

/** Null for what is no link to a page. */
export function parseLink(link: string): Link | null {
  const text = link.trim();
  const [, scheme, host] = /^([a-z][a-z0-9+.-]*):\/\/([^/?#\\]*)/i.exec(text) ?? [];
  // What is left with an address is "javascript:", "//host" or a spelling that only browsers read.
  if (!text || (host === undefined && isAddress(text))) return null;
  const [withQuery = ''] = removeHostFromUrl(text).split('#');
  const [path = ''] = withQuery.split('?');
  const search = withQuery.slice(path.length);
  const words = path.split('/');
  return {
    text,
    host: host?.toLowerCase() ?? null,
    isSecure: scheme?.toLowerCase() === 'https',
    path,
    words,
    keywords: keywordsOf(words),
    search,
    query: queryOf(search),
  };
}
