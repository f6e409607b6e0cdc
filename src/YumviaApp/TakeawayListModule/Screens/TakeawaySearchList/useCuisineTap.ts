/*
 * Supplies the press handler for a cuisine's checkbox. A press is logged, the ticks in the store
 * are changed, and in a later task makeCuisineFilterCall builds the list from them. The handler
 * reads the store at the moment of the press, so it does not depend on the last render.
 */
import { Keyboard } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { firstLetterUppercase } from '#/K3VBaseModule/Utils/Formatting';
import { updateSelectedCuisines } from '../../TakeawayListActions';
import { ZEDARA_LABELS } from '../../TakeawayListConstants';
import { isAmong } from '../../Utils/cuisineLists';
import { logCuisine } from '../../Utils/cuisineTexts';
import { makeCuisineFilterCall } from './listRequests';
import type { ListRoute } from './listRoute';

const GROCERIES = firstLetterUppercase(ZEDARA_LABELS.GROCERIES);

/** Ticks a cuisine, or takes its tick away, and filters the list. */
export function useCuisineTap(route: ListRoute) {
  const { dispatch, getState } = useAppStore();
  return function handleCheckBox(name: string) {
    const { selectedCuisines, homeScreenFilter } = getState().takeawayListReducer;
    const wasTicked = isAmong(selectedCuisines, name);
    logEvent(ANALYTICS_SCREENS.TAKEAWAY_FILTER, ANALYTICS_EVENTS.CUISINES_BUTTON_CLICKED);
    logCuisine(name, wasTicked);
    Keyboard.dismiss();
    // Groceries have a screen of their own, so the ticks and the list stay as they are.
    if (name === GROCERIES) return handleNavigation(SCREEN_OPTIONS.GROCERY.route_name);

    const others = selectedCuisines.filter((ticked) => !isAmong([ticked], name));
    // With Pizza ticked, a press on Sushi gives Sushi alone under homeScreenFilter, else both.
    const withName = homeScreenFilter ? [name] : [...others, name];
    dispatch(updateSelectedCuisines(wasTicked ? others : withName, homeScreenFilter));
    // The tick is drawn before the list is.
    setTimeout(() => {
      // Read anew, since the state from before the dispatch lacks the new tick.
      dispatch(makeCuisineFilterCall(getState()));
      route.params?.applyFilter?.();
    });
  };
}
