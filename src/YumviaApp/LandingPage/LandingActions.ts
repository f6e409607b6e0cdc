/*
 * Builds the plain action objects of the landing state. Some ask for work: the saga listens for
 * the country list request and the choice of a country. Others carry results, which the workers
 * dispatch and the landing reducer stores.
 */
import type {
  CheckAndHandle404,
  CountryList,
  ListedCountry,
  ShortUrlLookup,
} from './LandingModels';

/**
 * `as const` keeps each value a literal type, so the reducer's switch can narrow an action to its
 * own fields. With plain strings, reading `payload` there wouldn't type-check.
 */
export const LANDING_TYPE = {
  GET_COUNTRY_LIST: 'get_country_list',
  GET_COUNTRY_LIST_SUCCESS: 'get_country_list_success',
  SHORT_URL: 'short_url',
  SHORT_URL_RESPONSE: 'short_url_response',
  CHECK_AND_HANDLE_404: 'check_and_handle_404',
  UPDATE_SHOW_404_IMAGE: 'update_show_404_image',
  CHOOSE_COUNTRY: 'choose_country',
  SWITCHING_COUNTRY: 'switching_country',
} as const;

export const getCountryListAction = () => ({ type: LANDING_TYPE.GET_COUNTRY_LIST });

export const shortUrlAction = (payload: ShortUrlLookup) => ({
  type: LANDING_TYPE.SHORT_URL,
  payload,
});

export const checkAndHandle404Action = (payload: CheckAndHandle404) => ({
  type: LANDING_TYPE.CHECK_AND_HANDLE_404,
  payload,
});

/** The user wants to see another country's takeaways. */
export const chooseCountryAction = (country: ListedCountry) => ({
  type: LANDING_TYPE.CHOOSE_COUNTRY,
  country,
});

/** With an id while the app changes to that country, with null afterwards. */
export const switchingCountryAction = (countryId: number | null) => ({
  type: LANDING_TYPE.SWITCHING_COUNTRY,
  countryId,
});

export const getCountryListSuccessAction = (payload: CountryList) => ({
  type: LANDING_TYPE.GET_COUNTRY_LIST_SUCCESS,
  payload,
});

/**
 * The reducer reads the flag under this name, not as `payload`.
 */
export const shortUrlResponseAction = (showShortUrl: boolean) => ({
  type: LANDING_TYPE.SHORT_URL_RESPONSE,
  showShortUrl,
});

export const updateShow404ImageAction = (payload: boolean) => ({
  type: LANDING_TYPE.UPDATE_SHOW_404_IMAGE,
  payload,
});
