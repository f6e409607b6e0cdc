import type { AppAction } from '#/App/allActions';
import { type GuardedCall, RECAPTCHA_TYPES } from './ReCaptchaActions';

export interface ReCaptchaState {
  readonly isReCaptchaOpen: boolean;
  readonly reCaptchaToken: string | null;
  readonly reCaptchaTypeOfApi: GuardedCall | null;
  /** The fields of the guarded call, which waits for the token. */
  readonly reCaptchaParams: Readonly<Record<string, unknown>> | null;
  readonly networkIpAddress: string | null;
  /** Milliseconds since the epoch. */
  readonly reCaptchaInitiatedDateTime: number | null;
}

const initialState: ReCaptchaState = {
  isReCaptchaOpen: false,
  reCaptchaToken: null,
  reCaptchaTypeOfApi: null,
  reCaptchaParams: null,
  networkIpAddress: null,
  reCaptchaInitiatedDateTime: null,
};

export function reCaptchaReducer(state = initialState, action: AppAction): ReCaptchaState {
  switch (action.type) {
    case RECAPTCHA_TYPES.IP_ADDRESS_UPDATE:
      return { ...state, networkIpAddress: action.ip };
    case RECAPTCHA_TYPES.INITIATE_RECAPTCHA_TOKEN:
      return {
        ...state,
        isReCaptchaOpen: true,
        reCaptchaTypeOfApi: action.reCaptchaTypeOfApi,
        reCaptchaParams: action.reCaptchaParams,
        reCaptchaInitiatedDateTime: Date.now(),
      };
    case RECAPTCHA_TYPES.RECAPTCHA_SUCCESS_TOKEN:
      return {
        ...state,
        isReCaptchaOpen: false,
        reCaptchaToken: action.token,
        reCaptchaInitiatedDateTime: null,
      };
    case RECAPTCHA_TYPES.RESET_RECAPTCHA_TOKEN:
      return { ...initialState, networkIpAddress: state.networkIpAddress };
    default:
      return state;
  }
}
