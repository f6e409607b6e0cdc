import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { navigate } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { put } from '#/K3VBaseModule/Store/effects';

export default function* chooseCountryScreen() {
  yield* put({ type: TYPES_CONFIG.CHOOSE_COUNTRY_CONFIG_SCREEN_SUCCESS, payload: '' });
  navigate(SCREEN_OPTIONS.LOCATION_PICKER.route_name, { showHeader: true });
}
