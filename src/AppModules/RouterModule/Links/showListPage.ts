/*
 * Brings the list of takeaways to the front with the record of a link as its parameters. The top
 * 10 gets a stack of two screens on every platform; other lists are navigated to on the web and
 * reset to on devices. What is returned matters to the place search that follows, and is empty
 * outside the web.
 */
import { handleNavigation, navigateReset } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { ListSearch } from './readListLink';

const S = SCREEN_OPTIONS;
const LIST = S.TAKEAWAY_LIST_SCREEN.route_name;
const TOP_10 = S.TOP_10_TA_LIST_SCREEN.route_name;

const TABS = [S.GROCERY, S.OFFERS, S.TOP_10_LIST].map(({ route_name }) => route_name);

function showOnPhone({ screen, record }: ListSearch, isWide: boolean) {
  const params = { ...record };
  // Undefined for the usual list and for brands too, which are shown as the usual list with their
  // fields among the parameters.
  const name = TABS.find((tab) => tab === screen);
  // In the narrow layout a tab is nested in the list screen's state. In the wide one it is a
  // screen of its own above the list, so the index is 1.
  if (!name) navigateReset(0, [{ name: LIST, params }]);
  else if (isWide) navigateReset(1, [{ name: LIST }, { name, params }]);
  else navigateReset(0, [{ name: LIST, state: { routes: [{ name, params }] } }]);
}

/** What a site's place search hands on to the list. */
export interface ListExtras {
  readonly town?: string;
  readonly cuisines?: readonly string[];
}

/** Puts the list in front. */
export function showListPage(search: ListSearch, cuisineText: string, isWide: boolean): ListExtras {
  const { screen, record } = search;
  // The text before the first "#" is dropped: "#pizza#thai" gives "pizza" and "thai", and an empty
  // text gives none.
  const cuisines = cuisineText.split('#').slice(1);
  if (screen === TOP_10) {
    // The list underneath has its top 10 tab selected with the same parameters, so going back from
    // the page stays with the same place.
    const list = { screen: S.TOP_10_LIST.route_name, params: { ...record } };
    navigateReset(1, [
      { name: LIST, params: list },
      { name: screen, params: { ...record } },
    ]);
  } else if (isWeb()) {
    // The search for a town leaves the page's parameters as they are.
    handleNavigation(screen || LIST, screen ? record : { ...record, cuisines });
  } else {
    showOnPhone(search, isWide);
  }
  return isWeb() ? { town: record.town, cuisines } : {};
}
