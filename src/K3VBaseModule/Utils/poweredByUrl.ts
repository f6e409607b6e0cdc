import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VConfig } from '../Config/CountryConfig';
import { redirectURL } from '../Navigation/RouterConstants';
import { isYumviaApp } from './Flavour';
import { seoFriendlyUrl } from './Formatting';
import { isValidString } from './Guards';

/** The country's own ordering site. */
function countrySite(countryId: LooseNumber | Missing): string | undefined {
  const sites: Readonly<Record<string, string>> = K3VConfig.website_url;
  const isMeant = ([, id]: readonly [string, number]) => String(id) === String(countryId);
  const [key = ''] = Object.entries(K3VConfig.country).find(isMeant) ?? [];
  return sites[key];
}

/** The page on which a takeaway takes orders; empty when it can't be named. */
export function poweredByUrl(
  countryId: LooseNumber | Missing,
  town: Text,
  slugName: Text,
  resellerHost?: Text,
): string {
  const own = countrySite(countryId);
  const site = isValidString(resellerHost) && !isYumviaApp() ? resellerHost : own;
  const parts = [site, seoFriendlyUrl(town, true, true), seoFriendlyUrl(slugName)];
  return parts.every(isValidString) ? `https://${parts.join('/')}${redirectURL.ORDERNOW}` : '';
}
