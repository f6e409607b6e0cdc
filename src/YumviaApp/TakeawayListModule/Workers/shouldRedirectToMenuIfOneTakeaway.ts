import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import { navigationRef, openAbove } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectSkipLocationWithSearch,
  singleTakeawayRedirect,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getWebTakeawayListParams } from '#/K3VBaseModule/Utils/WebPage';
import { reportFailure } from '#/platform/services/reportFailure';
import { redirectToMenuScreenAction } from '../TakeawayListActions';
import { SCREEN_NAME } from '../TakeawayListConstants';
import type { TakeawaySearchResponse } from '../TakeawayListModels';

const { HOME_SCREEN, MENU_SCREEN } = SCREEN_NAME;

/** The search was made on the front page, or the page's address asks for the redirect. */
function isAskedByRoute() {
  const routes = navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : [];
  const [first, second] = routes.map(({ name }) => name);
  const isFromHome = second === HOME_SCREEN || (first === HOME_SCREEN && second !== MENU_SCREEN);
  return isFromHome || getWebTakeawayListParams(routes);
}

/** Skips the list when a search finds a lone takeaway, and tells whether it did. */
export function* shouldRedirectToMenuIfOneTakeaway(
  answer: Pick<TakeawaySearchResponse, 'data'> | Missing,
) {
  try {
    const state = yield* select();
    const lone = answer?.data?.length === 1 ? answer.data[0] : undefined;
    if (!lone || !singleTakeawayRedirect(state) || selectSkipLocationWithSearch(state))
      return false;
    if (!isAskedByRoute() && !state.takeawayListReducer.IsSingleTakeawayRedirect) return false;
    yield* put(redirectToMenuScreenAction(lone));
    return true;
  } catch (failure) {
    reportFailure(failure);
    return false;
  }
}

// biome-ignore lint/correctness/useYield: a worker is a generator, also one that only navigates
export function* redirectToMenuScreen({ data }: ReturnType<typeof redirectToMenuScreenAction>) {
  if (data) openAbove(SCREEN_OPTIONS.MENU_SCREEN.route_name, { ...data, ...routePlace(data) });
}
