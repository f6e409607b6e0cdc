export const RECAPTCHA_TYPES = {
  IP_ADDRESS_UPDATE: 'ip_address_update',
  INITIATE_RECAPTCHA_TOKEN: 'initiate_recaptcha_token',
  RECAPTCHA_SUCCESS_TOKEN: 'recaptcha_success_token',
  RECAPTCHA_FAILED_TOKEN: 'recaptcha_failed_token',
  RESET_RECAPTCHA_TOKEN: 'reset_recaptcha_token',
} as const;

/** The calls that a person must be behind. */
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
} as const;

export type GuardedCall = keyof typeof RECAPTCHA_API_TYPES;

export const initiateReCaptchaToken = (
  reCaptchaTypeOfApi: GuardedCall,
  reCaptchaParams: Readonly<Record<string, unknown>>,
) => ({ type: RECAPTCHA_TYPES.INITIATE_RECAPTCHA_TOKEN, reCaptchaTypeOfApi, reCaptchaParams });

export const reCaptchaSuccessToken = (token: string) => ({
  type: RECAPTCHA_TYPES.RECAPTCHA_SUCCESS_TOKEN,
  token,
});

export const reCaptchaFailureToken = (error?: unknown) => ({
  type: RECAPTCHA_TYPES.RECAPTCHA_FAILED_TOKEN,
  error,
});

export const resetReCaptchaToken = () => ({ type: RECAPTCHA_TYPES.RESET_RECAPTCHA_TOKEN });

export const ipAddressUpdateAction = (ip: string) => ({
  type: RECAPTCHA_TYPES.IP_ADDRESS_UPDATE,
  ip,
});
