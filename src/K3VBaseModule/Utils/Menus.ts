import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isUSApp } from './CountryFields';
import { isValidString } from './Guards';
import { isLandscapeScreen } from './Platform';
import type { ScreenModes } from './ScreenModes';

export interface OrderDisplayOptions {
  readonly orderTypeShowText: boolean;
  readonly scheduleShowText: boolean;
  readonly groupShowText: boolean;
}

/** Which buttons of the menu's information bar show their texts on a small screen. */
export function getOrderDisplayOptions(
  isGroupOrder: unknown,
  slot: unknown,
  countryId: LooseNumber | Missing,
  isStatusShown = false,
): OrderDisplayOptions {
  const hasGroup = Boolean(isGroupOrder);
  const hasSlot = Boolean(slot);
  const schedule = hasSlot || (isUSApp(countryId) && !hasGroup);
  return {
    orderTypeShowText: !(hasGroup && hasSlot),
    scheduleShowText: isStatusShown || schedule,
    groupShowText: isStatusShown || !schedule || (hasGroup && hasSlot),
  };
}

/** The folder of the menu's format in the paths of menu and add-on files. */
export const menuHelperV2Call = (
  isV3: boolean | Missing,
  version: LooseNumber | Missing,
): string => (isV3 && isValidString(version) ? `v${version}/` : 'v2/');

/** The address of the large variant. */
export const getMenuImageResolutionChange = <Value>(address: Value): Value | string =>
  isValidString(address) ? String(address).replace(/_[56]00\./g, '_1280.') : address;

/** The service sends the banners escaped. What draws them must take scripts out. */
export const getOfferBannerHtml = (banners: readonly string[]): string[] =>
  banners.map((banner, index) =>
    banner
      .replaceAll('&lt;', '<')
      .replaceAll('&gt;', '>')
      .replaceAll('&amp;', '&')
      .replaceAll('&quot;', '"')
      .replaceAll('/ordernow', '/order-now')
      .replaceAll('/our_menu.php', '/order-now')
      // The ids of several banners on one page must differ.
      .replaceAll('resp-offer', `resp-offer${index}`),
  );

/** Otherwise the basket shows in the header. */
export const showCartViewInBottom = (modes: ScreenModes | null | undefined): boolean =>
  isLandscapeScreen(modes) || !AppConfig.SHOW_CART_ICON_IN_APP_HEADER;
