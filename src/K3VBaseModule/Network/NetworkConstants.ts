import { OPEN_API_TOKEN } from '#/K3VBaseModule/Config/AppConfig';
import { getAppType } from '#/K3VBaseModule/Config/Configuration';
import { BASE_URL } from '#/K3VBaseModule/Config/Environments';
import { isIOS, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { buildKeys } from '#/platform/build/buildKeys';

export const BASE_API_CONFIG = {
  baseURL: BASE_URL,
  applicationName: getAppType(),
  requestTimeOut: 20_000,
  /** Signing in may take longer: outside services are asked on the way. */
  maximumRequestTimeOut: 40_000,
} as const;

const PHONE_PLATFORM_ID = isIOS() ? 2 : 3;

export const BASE_PRODUCT_CONFIG = {
  platform_id: isWeb() ? 1 : PHONE_PLATFORM_ID,
  product_id: buildKeys.PRODUCT_ID,
  gdpr_Platform_id: buildKeys.GDPR_PLATFORM_ID,
  consent_by: 'CUSTOMER',
  consent_type: 'CUSTOM',
  platform: buildKeys.PLATFORM_WORD,
  policy_type_id: {
    terms_and_conditions: 1,
    allergy_information: 2,
    all_promo: 3,
    privacy_policy: 4,
    terms_of_use: 5,
    about_us: 6,
    sms: 7,
    email: 8,
    pushNotification: 9,
    cookies_policy: 10,
    support: 12,
    guest_privacy_policy: 16,
  },
  OPEN_API_TOKEN,
} as const;

export const NETWORK_METHOD = {
  GET: 'GET',
  POST: 'POST',
  PUT: 'PUT',
  DELETE: 'DELETE',
  HEAD: 'HEAD',
  PATCH: 'PATCH',
} as const;

export const ERROR_CODE = {
  UNAUTHORIZED_CLIENT: 4011,
  UNAUTHORIZED_ACCESS: 4012,
  CUSTOMER_NOT_REGISTERED: 4013,
  REQUEST_PARAM_MISSING: 4014,
  ACCOUNT_NOT_VERIFIED: 4015,
  BANNED_CUSTOMER: 4016,
  INVALID_USER_NUMBER: 60027,
  OTP_ATTEMPTS_FAILURE: 60003,
  DUPLICATE: 422,
  VALIDATION: 400,
} as const;
