import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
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

type PartnerLoginAction =
  | Act<
      | typeof PARTNER_LOGIN.REQUEST
      | typeof PARTNER_LOGIN.UPDATE
      | typeof PARTNER_LOGIN.UPDATE_SUCCESS
      | typeof PARTNER_LOGIN.UPDATE_FAILURE
      | typeof PARTNER_LOGIN.CHECK_STATUS_SUCCESS
      | typeof PARTNER_LOGIN.CLEAR_STATUS
    >
  | Act<typeof PARTNER_LOGIN.SUCCESS, { payload: { readonly response: unknown } }>
  | Act<
      | typeof PARTNER_LOGIN.FAILURE
      | typeof PARTNER_LOGIN.CHECK_STATUS_FAILURE
      | typeof PARTNER_LOGIN.CHECK_STATUS_FAILURE_USER_EXIST,
      { payload?: unknown }
    >
  | Act<typeof PARTNER_LOGIN.SET_STATUS, { payload: boolean }>
  | Act<typeof PARTNER_LOGIN.STORE_STATUS, { storeId: LooseNumber; isLoggedIn: boolean }>;

const initialState: PartnerState = {
  isLoggedIn: false,
  isLoading: false,
  error: null,
  credentials: null,
  isError: false,
  isStatusChecked: false,
  storeStatus: { storeId: '', isLoggedIn: false },
};

export function partnerReducer(state = initialState, action: PartnerLoginAction): PartnerState {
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
