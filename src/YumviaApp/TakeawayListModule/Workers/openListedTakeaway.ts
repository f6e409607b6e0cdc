import type { RootState } from '#/App/rootReducer';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { updateFallbackUrl } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectHasUserLoggedIn,
  selectProfileResponseState,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getWebviewUrl, isWebviewEnabled } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import type { ListedPress, openListedTakeawayAction } from '../TakeawayListActions';
import type { TakeawayListItem } from '../TakeawayListModels';
import { setIsNewUserLOcation } from '../TakeawaySearchActions';
import { openMenuOf } from './openMenuPage';
import { setOrderTypeAndEvents } from './setOrderTypeAndEvents';

const logSelection = (
  state: RootState,
  { name, town, slug_name }: TakeawayListItem,
  { source, position = 0 }: ListedPress,
) =>
  trackEvent(SEGMENT_EVENTS.TAKEAWAY_SELECT, {
    country_code: selectCountryIso(state),
    source,
    takeaway: name,
    user_id: (selectHasUserLoggedIn(state) && selectProfileResponseState(state)?.id) || '',
    town: seoFriendlyUrl(town),
    slug_name: seoFriendlyUrl(slug_name),
    position: position + 1,
  });

/** Opens the menu or, where a takeaway takes its orders on a web page, that page. */
export function* openListedTakeaway({
  takeaway,
  press,
}: ReturnType<typeof openListedTakeawayAction>) {
  if (isWebviewEnabled(takeaway)) {
    yield* put(updateFallbackUrl(getWebviewUrl(takeaway)));
    yield* setOrderTypeAndEvents(press.orderType, takeaway);
    logSelection(yield* select(), takeaway, press);
    handleNavigation(SCREEN_OPTIONS.TAKEAWAY_FALL_BACK_SCREEN.route_name);
    return;
  }
  yield* openMenuOf(takeaway, press.orderType, {});
  logSelection(yield* select(), takeaway, press);
  if (press.isFavourite) yield* put(setIsNewUserLOcation(true));
}
