import { decoded } from '#/K3VBaseModule/Utils/decoded';

/** "https:…", "javascript:…" or "//…"; browsers pass over blanks and take "\" for "/". */
export function isAddress(value: string): boolean {
  const text = [...value].filter((character) => character > ' ').join('');
  return /^(?:[a-z][a-z0-9+.-]*:|[\\/]{2})/i.test(text);
}

/**
 * A link's path without those parameters that name another page. Some screens show the page of
 * their `url` parameter as a part of the app, and only the app itself may say which.
 */
export function withoutAddresses(path: string): string {
  const [page = '', ...rest] = path.split('?');
  const query = rest
    .join('?')
    .split('&')
    .filter((pair) => !isAddress(decoded(pair.slice(pair.indexOf('=') + 1))));
  return query.some(Boolean) ? `${page}?${query.join('&')}` : page;
}
