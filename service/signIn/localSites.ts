import { APP_NAMES, FLAVOURS } from '../site/apps.ts';

/**
 * Where a provider's page leads back to: the local site that `host` names, by its test host or by its
 * own. Nothing for any other host, so that no page can have somebody's token sent to itself.
 */
export function localSite(host: string, page: string): URL | undefined {
  const { origin, host: ownHost } = new URL(page);
  const [first = '', ...rest] = ownHost.split('.');
  const below = APP_NAMES.some((name) => name === first) ? rest.join('.') : ownHost;
  const named = Object.entries(FLAVOURS).find(([, { LOCAL_HOST }]) => LOCAL_HOST === host);
  const wanted = named ? `${named[0]}-site.${below}` : host;
  const isLocal = APP_NAMES.some((name) => wanted === `${name}.${below}`);
  return isLocal ? new URL(`//${wanted}/`, origin) : undefined;
}
