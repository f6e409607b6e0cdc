import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { firstWordUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { ListDetails } from '../TakeawayListModels';

const compact = (postcode: Text) => postcode?.replace(/\s/g, '').toLowerCase() ?? '';

/** The look for the address's part of the country; the first one serves everywhere else. */
export function getLocationBasedHeaderConfig<
  Config extends { readonly customPostCodes?: readonly string[] | null },
>(
  configs: readonly Config[] | Missing,
  address: { readonly postcode?: Text; readonly postCode?: Text } | Missing,
): Config | undefined {
  const postcode = compact(address?.postcode ?? address?.postCode);
  const all = safeArray(configs);
  const covers = ({ customPostCodes }: Config) =>
    safeArray(customPostCodes).some((prefix) => postcode.startsWith(compact(prefix)));
  return all.find(covers) ?? all[0];
}

interface TooltipConditions {
  readonly isUserLoggedIn: boolean | Missing;
  readonly savedAddress: readonly unknown[] | Missing;
  readonly isFocused: boolean | Missing;
  readonly showNewLocationTooltip: boolean | Missing;
  readonly isMobileDevice: boolean | Missing;
}

export const isUserInNewLocation = (given: TooltipConditions): boolean =>
  Boolean(
    given.isUserLoggedIn &&
      given.isFocused &&
      given.isMobileDevice &&
      given.savedAddress?.length &&
      given.showNewLocationTooltip,
  );

export const constructH1TagsForTakeAwayListPage = (
  location: Pick<ListDetails, 'town'> | Missing,
  countryId: LooseNumber | Missing,
): string => (location && isUKApp(countryId) ? firstWordUpperCased(location.town) : '');
