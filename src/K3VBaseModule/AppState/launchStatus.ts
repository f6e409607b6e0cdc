import type { AppAction } from '#/App/allActions';
import { AppConstants, type AppInitializationStatus } from '#/K3VBaseModule/Constants/AppConstants';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { APP_ACTION_TYPE, TYPES_CONFIG } from './AppActions';

const { NOT_STARTED, SHOW_COUNTRY_PICK, FALLBACK_SCREEN, COMPLETED, FAILED } =
  AppConstants.AppInitializationStatus;

/** What a launch has come to. */
export type LaunchStatus =
  | { readonly status: Exclude<AppInitializationStatus, typeof FALLBACK_SCREEN> }
  /** The service wants this web page in place of the app's own screens. */
  | { readonly status: typeof FALLBACK_SCREEN; readonly fallbackUrl: string | null };

export const BEFORE_LAUNCH: LaunchStatus = { status: NOT_STARTED };

/**
 * Which event leads where. Gates and the takeaway say nothing about the web page: it stays until the
 * app starts anew or the service names a country without one.
 */
export function launchAfter(held: LaunchStatus, action: AppAction): LaunchStatus {
  const isWebPage = held.status === FALLBACK_SCREEN;
  const ended = (status: typeof COMPLETED | typeof FAILED): LaunchStatus =>
    isWebPage || held.status === status ? held : { status };

  switch (action.type) {
    case APP_ACTION_TYPE.APP_INITIAL_SETUP_ACTION:
    case TYPES_CONFIG.S3_CONFIG_SUCCESS:
      return isWebPage ? BEFORE_LAUNCH : held;
    case TYPES_CONFIG.COUNTRY_BASE_FEATURE_GATE_SUCCESS:
      return ended(COMPLETED);
    case TYPES_CONFIG.CHOOSE_COUNTRY_CONFIG_SCREEN_SUCCESS:
    case TYPES_CONFIG.UNSUPPORTED_COUNTRY_RESPONSE:
      return { status: SHOW_COUNTRY_PICK };
    case APP_ACTION_TYPE.APP_LAUNCH_API_ACTIONS: {
      const { payload: status, fallbackUrl } = action;
      if (status === COMPLETED || status === FAILED) return ended(status);
      if (status !== FALLBACK_SCREEN) return { status };
      return { status, fallbackUrl: isValidString(fallbackUrl) ? fallbackUrl : null };
    }
    default:
      return held;
  }
}
