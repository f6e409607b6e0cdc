import { deleteCartAction, resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { tellOfLeftBasket } from '#/AppModules/BasketModule/Utils/leftBasket';
import { changeCountry } from '#/AppModules/StartupModule/Workers/changeCountry';
import {
  appInitialSetupAction,
  changeCountryConfig,
  resetUnsupportedCountryResponseAction,
  setSideMenuActiveAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { LOCATION_SEARCH, navigateReset } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { resetTextInputState } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import {
  resetStoreIDAction,
  resetTakeawayAction,
  resetTakeawaysOnCountrySwitchAction,
} from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { beginSearch } from '#/YumviaApp/TakeawayListModule/Workers/beginSearch';
import { type chooseCountryAction, switchingCountryAction } from '../LandingActions';

/** Nothing of it can be ordered in another country. */
function* forgetCountry() {
  // A search that still runs would bring the old country's takeaways.
  beginSearch();
  tellOfLeftBasket(yield* select());
  const basketStoreID = yield* select(selectBasketStoreID);
  yield* put(deleteCartAction({ basketStoreID }));
  yield* put(resetBasket());
  yield* put(resetUnsupportedCountryResponseAction());
  yield* put(resetTakeawaysOnCountrySwitchAction());
  yield* put(resetStoreIDAction());
  yield* put(resetTextInputState());
  yield* put(resetTakeawayAction());
  yield* put(setSideMenuActiveAction(SCREEN_OPTIONS.HOME.route_name));
  // Alone on the stack, so that back doesn't lead to the old country's takeaways.
  navigateReset(0, [LOCATION_SEARCH]);
}

/** Changes the country; when that fails, everything stays as it was. */
export function* chooseCountry({ country }: ReturnType<typeof chooseCountryAction>) {
  const { id, flag, name } = country;
  const before = yield* select(selectCountryId);
  yield* put(switchingCountryAction(id));
  yield* changeCountry(changeCountryConfig(flag, name));
  yield* put(switchingCountryAction(null));
  if (Number(yield* select(selectCountryId)) !== id) return;
  if (before) yield* forgetCountry();
  // What the start left out for want of a country.
  else yield* put(appInitialSetupAction(true));
}
