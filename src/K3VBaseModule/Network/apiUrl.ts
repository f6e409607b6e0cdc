import { type Query, withQuery } from '#/platform/network/query';
import { BASE_API_CONFIG, BASE_PRODUCT_CONFIG } from './NetworkConstants';
import type { LooseNumber } from './ServerModels';

export { NAME_ONLY } from '#/platform/network/query';

/** For the few endpoints that know the app by another name than `APP` gives. */
export const appNamed = (name: string) => ({ app_name: name });

/** Tells the back end which kind of app asks. Spread it into a query or a body, at its place. */
export const APP = appNamed(BASE_API_CONFIG.applicationName);

/** The public token, for endpoints that anybody may ask. */
export const OPEN_TOKEN = { api_token: BASE_PRODUCT_CONFIG.OPEN_API_TOKEN };

type NamesIn<Path> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | NamesIn<Rest>
  : never;

/**
 * The address of a request, relative or absolute. Values fill the path's `{names}`; the others make
 * the query, in their order and without the absent ones. All are encoded.
 *
 *     apiUrl('/consumer/cart/{id}/confirm', { id, ...APP, host })
 */
export function apiUrl<Path extends string>(
  path: Path,
  values: Query & Readonly<Record<NamesIn<Path>, LooseNumber>>,
): string {
  const query: Record<string, Query[string]> = { ...values };
  const filled = path.replace(/\{(\w+)\}/g, (_, name: string) => {
    delete query[name];
    return encodeURIComponent(String(values[name]));
  });
  return withQuery(filled, query);
}
