/*
 * Builds the plain action objects that start registration, sign-in, password changes, email lookup
 * and login links. A creator makes no request itself: it puts a type from AUTH_TYPE on its
 * arguments, and once the object is dispatched, the worker that AuthSaga has registered for that
 * type takes over. Where the return type is Request, the literal type and the field model are
 * checked together, so a missing or misnamed field fails to compile.
 */
import { AUTH_TYPE } from './AuthActions';
import type { LoginType } from './AuthConstants';
import type {
  EmailLookupFields,
  ForgotPasswordFields,
  LoginFields,
  LoginLinkFields,
  LoginLinkToken,
  NewPassword,
  SignUpFields,
  SocialLoginFields,
} from './AuthModels';

// What the sign-in screens ask for. Calls that a person must be behind are made by the reCAPTCHA
// gate, which adds its token.

type Request<Type extends string, Fields> = { readonly type: Type } & Fields;

/**
 * The last four arguments are all booleans, in the order GDPR, email, SMS, notification. Two of
 * them swapped would still compile and record the wrong consent. A caller that leaves out the last
 * one sends notificationChecked as true.
 */
export const registerAction = (
  email: string,
  password: string,
  first_name: string,
  last_name: string,
  phone: string,
  gdprChecked: boolean,
  emailChecked: boolean,
  smsChecked: boolean,
  notificationChecked = true,
): Request<typeof AUTH_TYPE.POST_REGISTER, SignUpFields> => ({
  type: AUTH_TYPE.POST_REGISTER,
  email,
  password,
  first_name,
  last_name,
  phone,
  gdprChecked,
  emailChecked,
  smsChecked,
  notificationChecked,
});

export const loginAction = (
  email: string,
  password: string,
): Request<typeof AUTH_TYPE.POST_LOGIN, LoginFields> => ({
  type: AUTH_TYPE.POST_LOGIN,
  email,
  password,
});

/**
 * Names that are left out stay in the action as undefined, and null passes through unchanged, so
 * the worker has to cope with both.
 */
export const socialLoginAction = (
  loginType: LoginType,
  token: SocialLoginFields['token'],
  first_name?: string | null,
  last_name?: string | null,
): Request<typeof AUTH_TYPE.POST_SOCIAL_LOGIN, SocialLoginFields> => ({
  type: AUTH_TYPE.POST_SOCIAL_LOGIN,
  loginType,
  token,
  first_name,
  last_name,
});

export const forgotPasswordAction = (
  email: string,
  isResendEmail?: boolean,
): Request<typeof AUTH_TYPE.POST_FORGOT_PASSWORD, ForgotPasswordFields> => ({
  type: AUTH_TYPE.POST_FORGOT_PASSWORD,
  email,
  isResendEmail,
});

/** The confirmation comes first. */
export const updatePasswordAction = (
  confirmPassword: string,
  password: string,
  token: NewPassword['token'],
): Request<typeof AUTH_TYPE.POST_UPDATE_PASSWORD, NewPassword> => ({
  type: AUTH_TYPE.POST_UPDATE_PASSWORD,
  confirmPassword,
  password,
  token,
});

export const getEmailExisting = (
  email_id: string,
): Request<typeof AUTH_TYPE.POST_EMAIL_LOOKUP, EmailLookupFields> => ({
  type: AUTH_TYPE.POST_EMAIL_LOOKUP,
  email_id,
});

/**
 * Without a token the action carries null, not undefined. It goes to a worker from SocialWorkers,
 * whereas socialLoginAction goes to one from AuthWorkers.
 */
export const handleSocialLoginAction = (loginType: LoginType, token: string | null = null) => ({
  type: AUTH_TYPE.HANDLE_SOCIAL_LOGIN,
  loginType,
  token,
});

/** The way back from a provider's page of the web. */
export const handleSocialAuthenticationAction = (
  loginType: LoginType | null,
  token: string | undefined,
  params: Readonly<Record<string, unknown>> = {},
) => ({ type: AUTH_TYPE.HANDLE_SOCIAL_AUTHENTICATION, loginType, token, params });

export const postGuestLogin = () => ({ type: AUTH_TYPE.POST_GUEST_LOGIN });

/**
 * The type comes after the spread, so a stray type among the fields can't send the action to
 * another worker.
 */
export const sentMagiclinkAction = (
  fields: LoginLinkFields,
): Request<typeof AUTH_TYPE.SENT_LOGIN_LINK, LoginLinkFields> => ({
  ...fields,
  type: AUTH_TYPE.SENT_LOGIN_LINK,
});

/**
 * The token stays whole under payload here, while the creators above lay their fields flat on the
 * action. A worker has to read it from there.
 */
export const authLoginLinkAction = (payload: LoginLinkToken) => ({
  type: AUTH_TYPE.AUTH_LOGIN_LINK,
  payload,
});

export const verifyAuthLoginLinkAction = (payload: LoginLinkToken) => ({
  type: AUTH_TYPE.VERIFY_LOGIN_LINK,
  payload,
});
