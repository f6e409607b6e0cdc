import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';

export const PARTNER_LOGIN = {
  REQUEST: 'PARTNER_LOGIN_REQUEST',
  SUCCESS: 'PARTNER_LOGIN_SUCCESS',
  FAILURE: 'PARTNER_LOGIN_FAILURE',
  SET_STATUS: 'PARTNER_LOGIN_SET_STATUS',
  CLEAR_STATUS: 'PARTNER_LOGIN_CLEAR_STATUS',
  CHECK_STATUS: 'PARTNER_LOGIN_CHECK_STATUS',
  CHECK_STATUS_SUCCESS: 'PARTNER_LOGIN_CHECK_STATUS_SUCCESS',
  CHECK_STATUS_FAILURE: 'PARTNER_LOGIN_CHECK_STATUS_FAILURE',
  UPDATE: 'PARTNER_LOGIN_UPDATE',
  UPDATE_SUCCESS: 'PARTNER_LOGIN_UPDATE_SUCCESS',
  UPDATE_FAILURE: 'PARTNER_LOGIN_UPDATE_FAILURE',
  CHECK_STATUS_FAILURE_USER_EXIST: 'PARTNER_LOGIN_CHECK_STATUS_FAILURE_USER_EXIST',
  STORE_STATUS: 'PARTNER_LOGIN_STORE_STATUS',
} as const;

export interface PartnerCredentials {
  readonly email: string;
  readonly password: string;
}

/** Without a store id, for the takeaway that is shown. */
export const loginPartnerAction = (
  credentials: PartnerCredentials,
  storeId?: LooseNumber | Missing,
) => ({ type: PARTNER_LOGIN.REQUEST, credentials, storeId });

export const loginPartnerUpdateAction = (
  credentials: PartnerCredentials,
  storeId?: LooseNumber | Missing,
) => ({ type: PARTNER_LOGIN.UPDATE, credentials, storeId });

export const loginPartnerCheckStatusAction = (storeId: LooseNumber) => ({
  type: PARTNER_LOGIN.CHECK_STATUS,
  storeId,
});

export const loginPartnerSuccessAction = (response: unknown) => ({
  type: PARTNER_LOGIN.SUCCESS,
  payload: { response },
});

export const loginPartnerCheckStatusSuccessAction = (payload?: unknown) => ({
  type: PARTNER_LOGIN.CHECK_STATUS_SUCCESS,
  payload,
});

export const loginPartnerCheckStatusFailureAction = (error: unknown) => ({
  type: PARTNER_LOGIN.CHECK_STATUS_FAILURE,
  payload: error,
});

export const loginPartnerFailureAction = (error: unknown) => ({
  type: PARTNER_LOGIN.FAILURE,
  payload: error,
});

export const clearPartnerLoginStatusAction = () => ({ type: PARTNER_LOGIN.CLEAR_STATUS });

export const setPartnerLoginStatusAction = (status: boolean) => ({
  type: PARTNER_LOGIN.SET_STATUS,
  payload: status,
});

export const loginPartnerUpdateSuccessAction = () => ({ type: PARTNER_LOGIN.UPDATE_SUCCESS });

export const loginPartnerUpdateFailureAction = (payload?: unknown) => ({
  type: PARTNER_LOGIN.UPDATE_FAILURE,
  payload,
});

export const loginPartnerUserExistsAction = (payload?: unknown) => ({
  type: PARTNER_LOGIN.CHECK_STATUS_FAILURE_USER_EXIST,
  payload,
});

export const partnerStoreStatusAction = (storeId: LooseNumber, isLoggedIn: boolean) => ({
  type: PARTNER_LOGIN.STORE_STATUS,
  storeId,
  isLoggedIn,
});
