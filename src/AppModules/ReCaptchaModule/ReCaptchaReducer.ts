/*
 * Keeps the one call that waits, with the check's start time, token and open flag. A failure has
 * no case here: its worker decides when the check ends and then dispatches the reset, so an early
 * failure changes nothing in this state.
 */
import type { AppAction } from '#/App/allActions';
import { RECAPTCHA_TYPES } from './ReCaptchaActions';
import type { ReCaptchaState } from './ReCaptchaModels';

const initialState: ReCaptchaState = {
  isReCaptchaOpen: false,
  reCaptchaToken: null,
  reCaptchaTypeOfApi: null,
  reCaptchaParams: null,
  networkIpAddress: null,
  reCaptchaInitiatedDateTime: null,
};

export function reCaptchaReducer(
  state: ReCaptchaState = initialState,
  action: AppAction,
): ReCaptchaState {
  switch (action.type) {
    case RECAPTCHA_TYPES.IP_ADDRESS_UPDATE:
      return { ...state, networkIpAddress: action.ip };
    case RECAPTCHA_TYPES.INITIATE_RECAPTCHA_TOKEN: {
      // Keeps the action's own type out of the state. A second call replaces the waiting one.
      const { type: _, ...waiting } = action;
      return {
        ...state,
        ...waiting,
        isReCaptchaOpen: true,
        reCaptchaInitiatedDateTime: Date.now(),
      };
    }
    case RECAPTCHA_TYPES.RECAPTCHA_SUCCESS_TOKEN:
      return {
        ...state,
        isReCaptchaOpen: false,
        reCaptchaToken: action.token,
        reCaptchaInitiatedDateTime: null,
      };
    case RECAPTCHA_TYPES.RESET_RECAPTCHA_TOKEN:
      // The network address isn't part of a single check, so it outlives the reset.
      return { ...initialState, networkIpAddress: state.networkIpAddress };
    default:
      return state;
  }
}
