import { getBannerImageUrl } from '#/AppModules/MenuModule/Utils/menuLinks';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

/** The picture above a takeaway's pages. In its own app its settings come first. */
export function getHomeBannerImage(store: StoreConfiguration | Missing): string {
  const [general, own] = [store?.banner_url, store?.setting?.banner_url];
  return getBannerImageUrl((isCustomerApp() ? [own, general] : [general, own]).find(isValidString));
}
