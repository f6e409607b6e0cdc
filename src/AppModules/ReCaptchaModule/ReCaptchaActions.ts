import type { GuardedCall, GuardedFields, Waiting } from './ReCaptchaModels';

export const RECAPTCHA_TYPES = {
  IP_ADDRESS_UPDATE: 'ip_address_update',
  INITIATE_RECAPTCHA_TOKEN: 'initiate_recaptcha_token',
  RECAPTCHA_SUCCESS_TOKEN: 'recaptcha_success_token',
  RECAPTCHA_FAILED_TOKEN: 'recaptcha_failed_token',
  RESET_RECAPTCHA_TOKEN: 'reset_recaptcha_token',
} as const;

export const RECAPTCHA_API_TYPES = {
  LOGIN: 'LOGIN',
  SIGNUP: 'SIGNUP',
  EMAIL: 'EMAIL',
  SENTOTP: 'SENTOTP',
  VERIFYOTP: 'VERIFYOTP',
  FORGOTPASSWORD: 'FORGOTPASSWORD',
  GUEST_CASH_ORDER_PAYMENT: 'GUEST_CASH_ORDER_PAYMENT',
  GIFTCARD: 'GIFTCARD',
  MAGICLINK: 'MAGICLINK',
} as const satisfies { [Kind in GuardedCall]: Kind };

/** In place of the guarded call's own action, which follows once a person has shown to be there. */
export const initiateReCaptchaToken = <Call extends GuardedCall>(
  reCaptchaTypeOfApi: Call,
  reCaptchaParams: GuardedFields[Call],
): { readonly type: typeof RECAPTCHA_TYPES.INITIATE_RECAPTCHA_TOKEN } & Waiting<Call> => ({
  type: RECAPTCHA_TYPES.INITIATE_RECAPTCHA_TOKEN,
  reCaptchaTypeOfApi,
  reCaptchaParams,
});

/** The token is empty while the check is switched off. */
export const reCaptchaSuccessToken = (token: string) => ({
  type: RECAPTCHA_TYPES.RECAPTCHA_SUCCESS_TOKEN,
  token,
});

/** Without an error nothing is said, as when the user has closed the check. */
export const reCaptchaFailureToken = (error?: unknown) => ({
  type: RECAPTCHA_TYPES.RECAPTCHA_FAILED_TOKEN,
  error,
});

export const resetReCaptchaToken = () => ({ type: RECAPTCHA_TYPES.RESET_RECAPTCHA_TOKEN });

export const ipAddressUpdateAction = (ip: string) => ({
  type: RECAPTCHA_TYPES.IP_ADDRESS_UPDATE,
  ip,
});
