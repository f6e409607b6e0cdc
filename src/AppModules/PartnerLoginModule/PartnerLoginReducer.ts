import type { AppAction } from '#/App/allActions';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { PARTNER_LOGIN } from './PartnerLoginActions';

export interface PartnerState {
  readonly isLoggedIn: boolean;
  readonly isLoading: boolean;
  readonly error: unknown;
  /** What the partner's service answered; the password is never kept. */
  readonly credentials: { readonly response: unknown } | null;
  readonly isError: boolean;
  readonly isStatusChecked: boolean;
  readonly storeStatus: { readonly storeId: LooseNumber; readonly isLoggedIn: boolean };
}

const initialState: PartnerState = {
  isLoggedIn: false,
  isLoading: false,
  error: null,
  credentials: null,
  isError: false,
  isStatusChecked: false,
  storeStatus: { storeId: '', isLoggedIn: false },
};

export function partnerReducer(state = initialState, action: AppAction): PartnerState {
  switch (action.type) {
    case PARTNER_LOGIN.REQUEST:
    case PARTNER_LOGIN.UPDATE:
      return { ...state, isLoading: true, error: null };
    case PARTNER_LOGIN.SUCCESS:
      return {
        ...state,
        isLoggedIn: true,
        isLoading: false,
        error: null,
        credentials: action.payload,
        isError: false,
        isStatusChecked: true,
      };
    case PARTNER_LOGIN.FAILURE:
    case PARTNER_LOGIN.CHECK_STATUS_FAILURE:
      return {
        ...state,
        isLoggedIn: false,
        isLoading: false,
        error: action.payload,
        isStatusChecked: false,
      };
    case PARTNER_LOGIN.CHECK_STATUS_FAILURE_USER_EXIST:
      return { ...state, isLoading: false, error: action.payload, isStatusChecked: false };
    case PARTNER_LOGIN.UPDATE_SUCCESS:
      return { ...state, isLoggedIn: true, isLoading: false, error: null };
    case PARTNER_LOGIN.UPDATE_FAILURE:
      return { ...state, isLoading: false };
    case PARTNER_LOGIN.SET_STATUS:
      return { ...state, isLoggedIn: action.payload };
    case PARTNER_LOGIN.CHECK_STATUS_SUCCESS:
      return { ...state, isLoggedIn: true, isLoading: false, isStatusChecked: true };
    case PARTNER_LOGIN.STORE_STATUS: {
      const { storeId, isLoggedIn } = action;
      return {
        ...state,
        isLoading: false,
        isStatusChecked: true,
        storeStatus: { storeId, isLoggedIn },
      };
    }
    case PARTNER_LOGIN.CLEAR_STATUS:
      return initialState;
    default:
      return state;
  }
}
