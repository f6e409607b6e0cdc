/*
 * Keeps what is known of someone who paid without an account until the flow is reset. Payloads are
 * merged over the state, and the converted flag can also be set by itself; a reset brings back
 * null for the data and false for the flag.
 */
import type { AppAction } from '#/App/allActions';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { VERIFIED_USER_TYPE } from './VerifiedUserActions';

/** Someone who paid without an account: what is needed to offer one. */
export interface VerifiedUserState {
  readonly token: string | null;
  readonly userData: {
    readonly firstName?: string;
    readonly lastName?: string;
    readonly email?: string;
    readonly mobileNo?: string;
    readonly phoneCode?: string;
  } | null;
  readonly storeID: LooseNumber | null;
  readonly orderId: string | null;
  readonly isIcConvertedGuestUser: boolean;
}

/** What signs a payer in. */
export type VerifiedUser = Omit<VerifiedUserState, 'isIcConvertedGuestUser'>;

const initialState: VerifiedUserState = {
  token: null,
  userData: null,
  storeID: null,
  orderId: null,
  isIcConvertedGuestUser: false,
};

export function verifiedUserReducer(state = initialState, action: AppAction): VerifiedUserState {
  switch (action.type) {
    case VERIFIED_USER_TYPE.VERIFY_USER_PAYLOAD:
      // The merge is shallow: userData is replaced whole, so a payload whose userData holds just
      // an email drops the name stored before.
      return { ...state, ...action.payload };
    case VERIFIED_USER_TYPE.SET_IC_CONVERTED_GUEST_USER:
      return { ...state, isIcConvertedGuestUser: action.payload };
    case VERIFIED_USER_TYPE.RESET_VERIFIED_USER_FLOW:
      return initialState;
    default:
      return state;
  }
}
