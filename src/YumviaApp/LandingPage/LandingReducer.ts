/*
 * Keeps the landing state: the countries, the short link and 404 flags, and the id of the country
 * being changed to. Workers and screens read it through the store.
 */
import type { AppAction } from '#/App/allActions';
import { APP_ACTION_TYPE } from '#/K3VBaseModule/AppState/AppActions';
import { LANDING_TYPE } from './LandingActions';
import type { LandingState } from './LandingModels';

const initialState: LandingState = {
  countryList: [],
  showShortUrl: null,
  canShow404Image: false,
  switchingCountryId: null,
};

export function landingReducer(state = initialState, action: AppAction): LandingState {
  switch (action.type) {
    case LANDING_TYPE.GET_COUNTRY_LIST_SUCCESS:
      return { ...state, countryList: action.payload };
    case LANDING_TYPE.SHORT_URL_RESPONSE:
      return { ...state, showShortUrl: action.showShortUrl };
    case LANDING_TYPE.UPDATE_SHOW_404_IMAGE:
      // A decision on the 404 picture settles the short link too: `showShortUrl` becomes false
      // even when the payload is false.
      return { ...state, canShow404Image: action.payload, showShortUrl: false };
    case LANDING_TYPE.SWITCHING_COUNTRY:
      return { ...state, switchingCountryId: action.countryId };
    case APP_ACTION_TYPE.APP_INITIAL_SETUP_ACTION:
      // A change that the last run didn't end is over.
      return { ...state, switchingCountryId: null };
    // Returning the same object tells subscribers that nothing changed.
    default:
      return state;
  }
}
