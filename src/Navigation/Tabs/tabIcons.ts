/*
 * Maps a tab's route name to its glyph, test ids and badge. `getRouteData` finds the row, lets a
 * takeaway's site replace the pair of icons, and picks one of the pair by focus.
 */
import { SCREEN_NAME, VIEW_ID } from '#/K3VBaseModule/Constants/AppConstants';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { TAB_ROUTES } from './tabSet';

type IconKey = keyof typeof FONT_ICON;

interface TabIconRow {
  /**
   * The order matters: `getRouteData` takes index 0 for a plain tab and 1 for a focused one.
   */
  readonly icons: readonly [plain: IconKey, focused: IconKey];
  readonly id?: string;
  readonly screenName?: string;
  readonly badge?: StringKey;
}

/**
 * Keyed by route name and not by kind, as a navigator knows only the former. The top-10 row has
 * one glyph twice, so there only the colour tells of focus.
 */
const ROWS: Readonly<Record<string, TabIconRow>> = {
  [TAB_ROUTES.home]: {
    icons: ['HOME', 'HOME_FILL'],
    id: VIEW_ID.HOME_ICON,
    screenName: SCREEN_NAME.TAKEAWAY_LIST_SCREEN,
  },
  [TAB_ROUTES.offers]: {
    icons: ['DISCOUNTS', 'DISCOUNTS_FILL'],
    id: VIEW_ID.DISCOUNTS_ICON,
    screenName: SCREEN_NAME.OFFERS,
  },
  [TAB_ROUTES.orders]: {
    icons: ['Order', 'ORDER_TAB_FILL'],
    id: VIEW_ID.ORDER_ICON,
    screenName: SCREEN_NAME.ORDER_HISTORY,
  },
  [TAB_ROUTES.account]: {
    icons: ['DASHBOARD', 'DASHBOARD_FILL'],
    id: VIEW_ID.USER_ICON,
    screenName: SCREEN_NAME.ACCOUNT,
  },
  [TAB_ROUTES.menu]: {
    icons: ['FOOD_MENU', 'FOOD_MENU_FILL'],
    id: VIEW_ID.ORDER_NOW_ICON,
    screenName: SCREEN_NAME.ORDER_NOW,
  },
  [TAB_ROUTES.grocery]: { icons: ['GROCERY', 'GROCERY_FILL'] },
  [TAB_ROUTES.extra]: {
    icons: ['EXTRA_PAGE', 'EXTRA_PAGE_FILL'],
    screenName: SCREEN_NAME.EXTRA_SCREEN,
  },
  [TAB_ROUTES.favourites]: { icons: ['HEART_STROKE', 'HEART_FILL'] },
  [TAB_ROUTES.top10_list]: {
    icons: ['SPARKLE', 'SPARKLE'],
    screenName: SCREEN_NAME.TOP_10_LIST,
    badge: 'NEW',
  },
};

// A takeaway's site has its menu first, and its start page tells about the place.
const SITE_ICONS: Readonly<Record<string, TabIconRow['icons']>> = {
  [TAB_ROUTES.home]: ['INFO_ICON_UNFILLED', 'INFO_ICON_FILLED'],
  [TAB_ROUTES.menu]: ['CUISINES', 'CUISINES_FILL'],
};

/** The drawing of a tab with its test ids; nothing for a route that is no tab. */
export function getRouteData(routeName: string, isFocused: boolean) {
  const row = ROWS[routeName];
  if (!row) return undefined;
  // The chain falls back to the row's icons off a takeaway's site, and on it for routes without an
  // entry. A focused menu tab thus gets CUISINES_FILL on that site and FOOD_MENU_FILL in its phone
  // app.
  const icons = (isCustomerApp() && isWeb() && SITE_ICONS[routeName]) || row.icons;
  // The ids stay those of the row even when the site's icons replace its own.
  return { ...row, glyph: FONT_ICON[icons[isFocused ? 1 : 0]] };
}
