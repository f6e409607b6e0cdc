/*
 * Names the landing actions and builds three of them. `as const` keeps each type a literal string,
 * also in what the builders return, so code that handles a union of them can narrow it by `type`.
 */
import type { CheckAndHandle404, ShortUrlLookup } from './LandingModels';

export const LANDING_TYPE = {
  GET_COUNTRY_LIST: 'get_country_list',
  GET_COUNTRY_LIST_SUCCESS: 'get_country_list_success',
  SHORT_URL: 'short_url',
  SHORT_URL_RESPONSE: 'short_url_response',
  CHECK_AND_HANDLE_404: 'check_and_handle_404',
  UPDATE_SHOW_404_IMAGE: 'update_show_404_image',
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
