/*
 * Turns typed fields into request descriptions for the account, consent and sign-in link calls;
 * nothing is sent here. Each method spreads OPEN or SIGNED_IN first and then adds address, body
 * and config, so what it names later overrides the shared defaults. Where a call can be guarded,
 * the same recaptchaToken both picks the address and goes into the body, so the two can't
 * disagree. The type argument of ApiRequest states which answer the caller gets.
 */
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { getMd5Hash } from '#/K3VBaseModule/Config/AppConfig';
import { APP, apiUrl, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import { BASE_API_CONFIG, BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';
import { LOGIN_TYPE } from './AuthConstants';
import type {
  BulkConsentRecord,
  ConsentAnswer,
  ConsentLookup,
  ConsentRecord,
  EmailLookup,
  EmailLookupFields,
  ForgotPasswordFields,
  Guarded,
  LoginFields,
  LoginLinkAnswer,
  LoginLinkFields,
  LoginLinkToken,
  NewPassword,
  PromotionLookup,
  SignInResponse,
  SignUpFields,
  SocialLoginFields,
} from './AuthModels';

/**
 * Read once when the module loads, like DEVICE and GIVEN_BY below, so later changes to these
 * values wouldn't reach the calls.
 */
const { product_id, platform_id, consent_by, consent_type } = BASE_PRODUCT_CONFIG;
/**
 * Already a JSON text, so the back end gets device as a string and not as a nested object.
 */
const DEVICE = JSON.stringify({ os: device.model, version: device.version });
/**
 * Goes with every consent that is written. Note that consent_type is sent under the name type.
 */
const GIVEN_BY = { product_id, platform_id, consent_by, type: consent_type, device: DEVICE };

/**
 * Given to the calls that sign in with a password or through a provider.
 */
const SLOW = { timeout: BASE_API_CONFIG.maximumRequestTimeOut };
const FORM = { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } };

/** Anybody may ask these; the others need a signed-in user. */
const OPEN = { method: 'POST', isAuthRequired: false, excludeStoreId: true } as const;
/**
 * The same as OPEN but for isAuthRequired. Both leave the store id out, so calls that need one put
 * it into their body.
 */
const SIGNED_IN = { method: 'POST', isAuthRequired: true, excludeStoreId: true } as const;

/** A call with a reCAPTCHA token has a version of its own, which checks it. */
const guardedUrl = ({ recaptchaToken }: Guarded, plain: string, guarded: string) =>
  apiUrl(recaptchaToken ? guarded : plain, APP);

/**
 * Without a token the field is present but undefined.
 */
const proofOf = ({ recaptchaToken }: Guarded) => ({ 'g-recaptcha-response': recaptchaToken });

/**
 * A box that was never shown or touched is undefined and counts as NO.
 */
const yesNo = (isChecked: boolean | undefined) => (isChecked ? 'YES' : 'NO');

/**
 * Shared by both ways to register, so it leaves the password to the caller. An empty country_code
 * becomes undefined instead of being sent as an empty text.
 */
const accountOf = (fields: SignUpFields) => ({
  email: fields.email,
  phone: fields.phone,
  country_code: fields.country_code || undefined,
  first_name: fields.first_name,
  last_name: fields.last_name,
  user_click_sms: yesNo(fields.smsChecked),
  user_click_email: yesNo(fields.emailChecked),
  ...proofOf(fields),
});

/**
 * Outside the customer app isCustomerApp() gives false, and spreading false adds nothing, so
 * store_id is then missing altogether rather than undefined.
 */
const pushConsentOf = ({ customer_id, store_id, policy_id, action }: ConsentRecord) => ({
  customer_id,
  ...(isCustomerApp() && { store_id }),
  policy_id,
  action,
  ...GIVEN_BY,
});

interface Merging {
  /** Accounts with the same phone number can be merged, which has a version of its own. */
  readonly isMergeAccount?: boolean;
}

/**
 * Shared by the social and the one-tap login, which part ways only when accounts aren't merged.
 */
const MERGING_PATH = '/consumer/v3/social/login';

export const AuthNetwork = {
  // An empty or absent password is left out of the body, since spreading '' or undefined adds
  // nothing; otherwise its hash is sent.
  makePostRegisterCall: (fields: SignUpFields): ApiRequest<SignInResponse> => ({
    ...OPEN,
    url: guardedUrl(fields, '/consumer/register', '/consumer/v2/register'),
    data: {
      ...(fields.password && { password: getMd5Hash(fields.password) }),
      ...accountOf(fields),
    },
  }),

  /** For people who sign in by e-mail link: they have no password. */
  makeV3PostRegisterCall: (fields: SignUpFields): ApiRequest<SignInResponse> => ({
    ...OPEN,
    url: guardedUrl(fields, '/consumer/v4/register', '/consumer/v3/register'),
    data: accountOf(fields),
  }),

  // The password is hashed with getMd5Hash just as in makePostRegisterCall, so the two have to
  // change together.
  makePostLoginCall: (fields: LoginFields): ApiRequest<SignInResponse> => ({
    ...OPEN,
    url: guardedUrl(fields, '/consumer/login', '/consumer/v2/login'),
    data: { password: getMd5Hash(fields.password), email: fields.email, ...proofOf(fields) },
    config: SLOW,
  }),

  makePostSocialLoginCall: ({
    loginType,
    token,
    first_name,
    last_name,
    isMergeAccount,
    additionalQueryParams = '',
  }: SocialLoginFields & Merging): ApiRequest<SignInResponse> => {
    // Without isMergeAccount, undefined included, the plain social login is called.
    const url = apiUrl(isMergeAccount ? MERGING_PATH : '/consumer/social/login', APP);
    // Apple's sign-in on the web is marked by a platform header; in the native apps, and for other
    // providers, the header is absent.
    const isApplesPage = isWeb() && loginType === LOGIN_TYPE.APPLE;
    // Only Facebook's address gets the additional parameters. They are appended as they are, so
    // they have to start with "&" and be encoded already.
    return {
      ...OPEN,
      url: loginType === LOGIN_TYPE.FACEBOOK ? `${url}${additionalQueryParams}` : url,
      data: { type: loginType, token, first_name, last_name },
      config: { ...SLOW, ...(isApplesPage && { headers: { platform: 'Web' } }) },
    };
  },

  // Sends only the type and the token: names and additional parameters that the fields may hold
  // are ignored here.
  makePostOneTapGoogleLogin: ({
    loginType,
    token,
    isMergeAccount,
  }: SocialLoginFields & Merging): ApiRequest<SignInResponse> => ({
    ...OPEN,
    url: apiUrl(isMergeAccount ? MERGING_PATH : '/consumer/social/login/v2', APP),
    data: { type: loginType, token },
    config: SLOW,
  }),

  // A first request and a repeated one look the same to the back end, as isResendEmail isn't sent.
  makePostForgotPasswordCall: (fields: ForgotPasswordFields): ApiRequest<Outcome> => ({
    ...OPEN,
    url: guardedUrl(fields, '/consumer/forgotpassword', '/consumer/v2/forgotpassword'),
    data: { email: fields.email, ...proofOf(fields) },
  }),

  /** The one call that takes a password as it was typed. */
  makePostUpdatePasswordCall: ({
    confirmPassword,
    password,
    token,
  }: NewPassword): ApiRequest<Outcome> => ({
    ...OPEN,
    url: apiUrl('/consumer/recoverpassword', { ...OPEN_TOKEN, ...APP }),
    data: { confirm_password: confirmPassword, password, reset_token: token },
  }),

  // The method after the spread replaces the POST of SIGNED_IN; put before it, it would be lost.
  makeGetProfileCall: (): ApiRequest<UserProfile> => ({
    ...SIGNED_IN,
    method: 'GET',
    url: apiUrl('/consumer/profile', APP),
  }),

  // The body names no customer, only the policy and the product and platform that ask.
  makeConsentLookupCall: ({
    policy_id,
  }: {
    readonly policy_id: LooseNumber | undefined;
  }): ApiRequest<ConsentLookup> => ({
    ...SIGNED_IN,
    url: apiUrl('/consumer/lookup/consent', APP),
    data: { policy_id, product_id, platform_id, consent_by },
  }),

  // One store goes out as a list of one, so store 7 becomes [7], while policy_id is a list
  // already. The record's from field isn't picked up and never reaches the back end.
  makeBulkUpdateConsentCall: ({
    customer_id,
    store_id,
    policy_id,
    action,
    user_click_sms,
    user_click_email,
  }: BulkConsentRecord): ApiRequest<Outcome> => ({
    ...SIGNED_IN,
    url: apiUrl('/consumer/user/consent/bulk', APP),
    data: {
      customer_id,
      store_id: [store_id],
      policy_id,
      action,
      ...GIVEN_BY,
      user_click_sms,
      user_click_email,
    },
  }),

  // Uses the same address as makeUpdateNotificationCall and adds the SMS and e-mail choices, which
  // are undefined where the record has none.
  makeUpdateConsentCall: (consent: ConsentRecord): ApiRequest<ConsentAnswer> => ({
    ...SIGNED_IN,
    url: apiUrl('/user/consent', APP),
    data: {
      ...pushConsentOf(consent),
      user_click_sms: consent.user_click_sms,
      user_click_email: consent.user_click_email,
    },
  }),

  // Leaves out the SMS and e-mail choices even if the record holds them.
  makeUpdateNotificationCall: (consent: ConsentRecord): ApiRequest<Outcome> => ({
    ...SIGNED_IN,
    url: apiUrl('/user/consent', APP),
    data: pushConsentOf(consent),
  }),

  // A POST without a body.
  makeGetConsumerPromotionCall: (): ApiRequest<PromotionLookup> => ({
    ...SIGNED_IN,
    url: apiUrl('/consumer/lookup/promotion', APP),
  }),

  // The field is called email_id in the app but email in the body.
  makeGetEmailLookUpCall: (fields: EmailLookupFields): ApiRequest<EmailLookup> => ({
    ...OPEN,
    url: guardedUrl(fields, '/consumer/lookup/email', '/consumer/v2/lookup/email'),
    data: { email: fields.email_id, ...proofOf(fields) },
  }),

  /** The session is gone from the device by then, so its token comes with the call. */
  makePostLogoutCall: (authorization: string): ApiRequest => ({
    ...OPEN,
    url: apiUrl('/consumer/logout', APP),
    isAccessTokenRequired: false,
    config: { headers: { Authorization: authorization, passport: '1' } },
  }),

  // Goes out as a form, so the body is flat: cartId is renamed to cart_id, and the proof sits
  // beside it.
  makeSentLoginLinkCall: (fields: LoginLinkFields): ApiRequest<{ readonly token?: string }> => ({
    ...OPEN,
    url: guardedUrl(fields, '/consumer/onelink/link', '/consumer/v2/onelink/link'),
    data: {
      email: fields.email,
      redirect_url: fields.redirect_url,
      cart_id: fields.cartId,
      ...proofOf(fields),
    },
    config: FORM,
  }),

  makeAuthLoginLinkCall: ({
    token,
    required_login_info,
    is_web,
  }: LoginLinkToken): ApiRequest<LoginLinkAnswer> => ({
    ...OPEN,
    url: apiUrl('/consumer/onelink/authenticate', APP),
    data: { token, required_login_info, is_web },
    config: FORM,
  }),

  // As a GET it has no body, so the token travels in the address.
  makeVerifyLoginLinkCall: ({
    token,
  }: Pick<LoginLinkToken, 'token'>): ApiRequest<LoginLinkAnswer> => ({
    ...OPEN,
    method: 'GET',
    url: apiUrl('/consumer/onelink/info', { ...APP, token }),
  }),
};
