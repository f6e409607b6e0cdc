import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString, textOrNothing } from '#/K3VBaseModule/Utils/Guards';

/** Marks a text that is a script itself. */
export const PLAIN_GTM = 'plainGtm';

/** The container's id in a pasted script element. */
export const convertGTM = (text: string): string | undefined => text.match(/GTM-[^"']*/)?.[0];

/** The id of the site's container of tags, or a script of its own in its place. */
export function getTagManager(ofSite: unknown, ofStore: unknown, isCustomer: boolean) {
  const text = textOrNothing(isCustomer ? ofStore : ofSite);
  if (!isValidString(text)) return null;
  const isPasted = isCustomer && !text.includes(PLAIN_GTM) && text.includes('script');
  return (isPasted ? convertGTM(text) : text) ?? null;
}

/** What the site's owner lets outside services know of its visitors. */
export function getThirdPartyData(
  site: WebConfiguration | Missing,
  store: StoreConfiguration | Missing,
) {
  const isCustomer = isCustomerApp();
  return {
    gtm: getTagManager(site?.seo?.gtm, store?.tag_manager, isCustomer),
    facebookPixel: textOrNothing(isCustomer ? store?.facebook_pixel_id : site?.seo?.facebookPixel),
    webmasterTools: textOrNothing(isCustomer ? store?.webmaster_tools : site?.seo?.webmasterTools),
  };
}
