import {
  checkIfScreenInStack,
  handleGoBack,
  handleNavigation,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import type { SearchRecord } from '../TakeawaySearchModels';
import { readScreenContext } from '../Workers/Search/screenContext';

const LIST = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;
const NO_TOWN = '-';

/** They show by themselves what is found at another place. */
const LISTS: readonly unknown[] = [
  LIST,
  SCREEN_OPTIONS.GIFT.route_name,
  SCREEN_OPTIONS.GROCERY.route_name,
  SCREEN_OPTIONS.TOP_10_LIST.route_name,
];

export const slugOf = (town: string | null | undefined) => (town ? seoFriendlyUrl(town) : NO_TOWN);

/** The route that asked would be taken for a tab to open. */
export const asParams = ({ screen, ...search }: SearchRecord) => search;

export function placeInAddress(search: SearchRecord, isUK: boolean, foundTown?: string) {
  if (!isWeb()) return {};
  if (!isUK) return asParams(search);
  return {
    town: slugOf(foundTown || search.town),
    postcode: nonFormattedPostCode(search.postCode),
  };
}

/**
 * Closes the location search once a place is chosen, before the takeaways there are looked for. A
 * site opens their list at once: the page below, such as a menu, would only be in the way.
 */
export function leaveSearch(search: SearchRecord, isUK: boolean) {
  if (!isWeb() || LISTS.includes(readScreenContext().topScreen)) handleGoBack();
  else if (checkIfScreenInStack(LIST)) handleNavigation(LIST, placeInAddress(search, isUK));
  else handleReplace(LIST, placeInAddress(search, isUK));
}
