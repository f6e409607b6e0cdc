/*
 * Wraps the answer about the published versions in an action, from which the reducer takes both
 * version numbers.
 */
import type { AppVersionAnswer } from './UpdateModels';

export const VERSION_UPDATE_API = {
  GET_VERSION_UPDATE_SUCCESS: 'get_version_update_success',
  RESET_APP_UPDATE_RESPONSE: 'reset_app_update_response',
} as const;

export const getVersionUpdateSuccessAction = (payload: AppVersionAnswer) => ({
  type: VERSION_UPDATE_API.GET_VERSION_UPDATE_SUCCESS,
  payload,
});
