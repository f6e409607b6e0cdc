import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isOverlay, type RouteKey, type RouteName, SCREEN_OPTIONS } from '../RouteTable';
import { type ScreenPath, type ScreenPaths, WITHOUT_ADDRESS } from './ScreenPaths';

// Names that no stack holds: other words for a screen, or screens shown inside another one.
const UNUSED: readonly RouteKey[] = [
  'GET_ADDRESS',
  'HOME',
  'LANDING',
  'TOTAL_SAVINGS',
  'YUMVIA_TAKEAWAY_LIST_SCREEN',
  'MENU_ADD_ON',
  'MENU_HEADER',
  'QUICK_CHECKOUT',
  'QUICK_CHECKOUT_DETAILS',
  'CURRENT_LOCATION_MAP_CONTAINER',
  'DISCARD_CHANGES',
  'UPDATE_PROFILE',
  'TAKEAWAY_LIST_NAVIGATOR',
  'CONTACT',
  'RECOMMENDATIONS_ADDON',
  'QUICK_FEEDBACK',
  'PAYMENT_METHOD',
  'HALF_AND_HALF',
  'LOCATION_LIST',
  'CUSTOMER',
  'GUEST_PRIVACY_POLICY',
  'GIFT',
  'ASK_FOR_POSTCODE_MODAL',
  'ADDITIONAL_INFO_SCREEN',
  'ADDITIONAL_INFO_MODAL',
  'GUEST_USER_LOGIN',
  'ONBOARDING_SCREEN',
  'SERVICABLE_LOCATION_LIST',
  'CUISINES_LOCATION_LIST',
];

const ONLY_CUSTOMER: readonly RouteKey[] = [
  'CUSTOMER_CUSTOM_SCREEN',
  'EXTRA_SCREEN',
  'DINE_IN',
  'EVENT_ORDER',
  'TABLE_SELECTION',
  'SLOT_SELECTION',
];

const ONLY_OTHERS: readonly RouteKey[] = [
  'LOCATION_REQUEST_SCREEN',
  'LOCATION_FETCH_SCREEN',
  'LOCATION_PICKER',
  'OFFERS',
  'GROCERY',
  'TOP_10_LIST',
  'MENU_SCREEN',
  'MENU_SCREEN_FOR_DEEP_LINKING',
  'CHAT',
];

/** Every route name under a table of paths, those of nested screens included. */
const namesIn = (paths: ScreenPaths): string[] =>
  Object.entries(paths).flatMap(([name, path]: [string, ScreenPath]) => [
    name,
    ...(typeof path === 'string' ? [] : namesIn(path.screens ?? {})),
  ]);

/**
 * The routes that no table gives a path. The kit shows such a route's own name as address; being
 * listed here, it is understood on reading too. A link can't open a phone app on a bare overlay.
 */
export function ownNameRoutes(paths: ScreenPaths): readonly RouteName[] {
  const taken = new Set(namesIn(paths));
  const absent = new Set([...UNUSED, ...(isCustomerApp() ? ONLY_OTHERS : ONLY_CUSTOMER)]);
  return (Object.keys(SCREEN_OPTIONS) as RouteKey[])
    .filter((key) => !absent.has(key))
    .map((key) => SCREEN_OPTIONS[key].route_name)
    .filter(
      (name) => !taken.has(name) && (isWeb() || !isOverlay(name) || WITHOUT_ADDRESS.includes(name)),
    );
}
