/*
 * Dispatches the success action of the country choice first, then opens the location picker with
 * its header shown.
 */
import { chooseCountryConfigScreenSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { navigate } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { put } from '#/K3VBaseModule/Store/effects';

export function* chooseCountryScreen() {
  yield* put(chooseCountryConfigScreenSuccessAction());
  navigate(SCREEN_OPTIONS.LOCATION_PICKER.route_name, { showHeader: true });
}
