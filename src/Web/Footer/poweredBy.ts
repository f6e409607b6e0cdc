import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWebAddress } from '#/K3VBaseModule/Utils/isWebAddress';
import { poweredByUrl } from '#/K3VBaseModule/Utils/poweredByUrl';
import { isLowHygieneTakeaway } from '#/K3VBaseModule/Utils/Takeaways';
import { isResellerClient } from './footerSections';

type Takeaway = StoreConfiguration | Missing;

function settingOf(takeaway: Takeaway) {
  const setting = takeaway?.show_customer_website_powered_by;
  return typeof setting === 'object' && setting ? setting : {};
}

/** Whether a takeaway's own site doesn't say who made it. A reseller has to ask for his mark. */
export function isPoweredByOff(takeaway: Takeaway): boolean {
  const { show } = settingOf(takeaway);
  return (
    isCustomerApp() &&
    (takeaway?.show_customer_website_powered_by === 'NO' ||
      show === 'NO' ||
      (isResellerClient(takeaway?.client_type) && !isValidString(show)))
  );
}

/** The maker's mark on a takeaway's own site, and the page that it leads to; null for none. */
export function poweredBy(takeaway: Takeaway, countryId: LooseNumber | Missing) {
  const { client_type, town, slug_name, rating_value, businessType } = takeaway ?? {};
  const { reseller_logo, reseller_host } = settingOf(takeaway);
  const isReseller = isResellerClient(client_type);
  const address = isCustomerApp() ? poweredByUrl(countryId, town, slug_name, reseller_host) : '';
  const isShown =
    !isPoweredByOff(takeaway) &&
    isWebAddress(address) &&
    (isReseller || takeaway?.yumvia_portal?.toLowerCase() === 'active') &&
    !isLowHygieneTakeaway(rating_value, countryId, businessType);
  return isShown ? { address, isReseller, resellerLogo: reseller_logo } : null;
}
