/*
 * Decides whether a link belongs to the running app, by comparing its host with those of the app's
 * flavour. The payment hosts count in every flavour and on the web too, but only over a secure
 * link.
 */
import type { RootState } from '#/App/rootReducer';
import { getConfiguration, getFranchiseHost } from '#/K3VBaseModule/Config/Configuration';
import { getCountryList } from '#/K3VBaseModule/Config/CountryData';
import { WEB_HOST, YUMVIA_HOST_NAME } from '#/K3VBaseModule/Config/Environments';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import type { Link } from './parseLink';

const PAY_HOSTS: readonly string[] = [WEB_HOST.PAY_LIVE, WEB_HOST.PAY_SIT];

function linkHosts(state: RootState): readonly (string | null | undefined)[] {
  // Until the store's configuration is loaded this host is undefined and matches no link.
  if (isCustomerApp()) return [state.appState.storeConfigResponse?.host];
  if (!isYumviaApp()) return [getFranchiseHost(getConfiguration(state))];
  const countries = getCountryList(state.landingState.countryList);
  return [...Object.values(YUMVIA_HOST_NAME), ...countries.map(({ host }) => host)];
}

export const isPaySite = ({ host, isSecure }: Link): boolean =>
  isSecure && host !== null && PAY_HOSTS.includes(host);

/** Whether the link's own page may be shown inside the app: anybody can send a link. */
export function isPageOfApp(link: Link, state: RootState): boolean {
  const { host, isSecure, path } = link;
  if (host === null) return path.startsWith('/');
  if (isPaySite(link)) return true;
  // A site follows only its own page's address.
  if (isWeb()) return host === browserPage.host();
  const bare = (name: string | null | undefined) => name?.replace(/^www\./, '');
  return isSecure && linkHosts(state).some((own) => own && bare(own) === bare(host));
}
