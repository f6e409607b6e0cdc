import { StackActions } from '@react-navigation/native';
import {
  dispatch,
  getPreviousRouteName,
  handleGoBack,
  handleSafeGoBack,
  keyInFront,
  type ScreenHandle,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import type { AddressNavigation } from '../AddressModels';

const SEARCHES: readonly string[] = [
  SCREEN_OPTIONS.LOCATION_SEARCH_SCREEN.route_name,
  SCREEN_OPTIONS.ADD_LOCATION_SEARCH_SCREEN.route_name,
];
const PIN_SCREEN = SCREEN_OPTIONS.GET_ADDRESS_MAP.route_name;
const FORMS: readonly string[] = [PIN_SCREEN, SCREEN_OPTIONS.ADD_ADDRESS_FORM_SCREEN.route_name];
const HOMES: readonly unknown[] = [
  SCREEN_OPTIONS.HOME_SCREEN.route_name,
  SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name,
];

const pop = (count: number) => dispatch(StackActions.pop(count));

interface Saving {
  readonly navigation: AddressNavigation | Missing;
}

/** Going back now would close another screen than the one that saved. */
export const hasLeft = (navigation: Saving['navigation']): boolean =>
  navigation?.isFocused() === false;

/** The pin screen closes itself before it saves; the form below it is then still to be closed. */
export const isFormInFront = (navigation: Saving['navigation']): boolean =>
  !hasLeft(navigation) || FORMS.includes(navigation?.getState().routes.at(-1)?.name ?? '');

/** For a worker that goes back after a wait: tells later whether the user is still on this screen. */
export function watchScreen(): () => boolean {
  const key = keyInFront();
  return () => keyInFront() === key;
}

/** With `isPopBack` every address screen closes, otherwise only the one that saved. */
export function handlePostAddressNavigation({
  isPopBack,
  navigation,
}: Saving & { readonly isPopBack?: boolean }): void {
  if (hasLeft(navigation)) return;
  if (!isPopBack) {
    if (navigation?.canGoBack()) navigation.goBack();
    return;
  }
  const routes = navigation?.canGoBack() ? navigation.getState().routes : [];
  const indexOf = (names: readonly string[]) =>
    routes.findIndex(({ name }) => names.includes(name));
  const search = indexOf(SEARCHES);
  const first = search >= 0 ? search : indexOf(FORMS);
  if (first > 0) pop(routes.length - first);
  else if (routes.at(-1)?.name === PIN_SCREEN) {
    // The form below the review must not stay open to be saved again.
    pop(1);
    handleGoBack();
  } else handleSafeGoBack(navigation);
}

export function postEditBackAction({
  onItemPress,
  popBackCount = 1,
  navigation,
}: Saving & { readonly onItemPress?: unknown; readonly popBackCount?: number }): void {
  if (!onItemPress && popBackCount > 1 && navigation?.canGoBack()) pop(popBackCount);
  else handleSafeGoBack(navigation);
}

/** Whether the screen lies right above the home screen or the takeaway list. */
export const isHomeModalScreen = (navigation: ScreenHandle | Missing): boolean =>
  HOMES.includes(getPreviousRouteName(navigation));
