import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import type {
  LooseFlag,
  LooseNumber,
  Outcome,
  ServerRecord,
} from '#/K3VBaseModule/Network/ServerModels';
import type { TokenAnswer } from '#/K3VBaseModule/Session/SessionModels';
import type { LoginType } from './AuthConstants';

/** What signing in or up answers: the profile, and the tokens of the new session. */
export interface SignInResponse extends UserProfile, TokenAnswer {
  readonly account_verified?: AccountVerified;
}

export interface AccountVerified extends Outcome {
  /** The phone is still to be verified by a code. */
  readonly verify?: LooseFlag;
  readonly type?: string;
  readonly existing?: LooseFlag;
}

/** Without `data` when no consent has been given. */
export interface ConsentLookup extends Outcome {
  readonly data?: { readonly id?: LooseNumber };
}

export interface PromotionLookup extends Outcome {
  readonly data?: Pick<UserProfile, 'is_subscribed_email' | 'is_subscribed_sms'>;
}

/** What the reCAPTCHA gate adds to a call that it has let through; empty while it is off. */
export interface Guarded {
  readonly recaptchaToken?: string;
}

/** The boxes that are ticked when an account is made or the terms are agreed to. */
export interface ConsentBoxes {
  readonly gdprChecked?: boolean;
  readonly emailChecked?: boolean;
  readonly smsChecked?: boolean;
  readonly notificationChecked?: boolean;
}

export interface SignUpFields extends ConsentBoxes, Guarded {
  readonly email: string;
  /** Empty or absent where people sign in by e-mail link. */
  readonly password?: string;
  readonly first_name: string;
  readonly last_name: string;
  readonly phone: string;
  readonly country_code?: string;
}

export interface LoginFields extends Guarded {
  readonly email: string;
  readonly password: string;
}

export interface ForgotPasswordFields extends Guarded {
  readonly email: string;
  readonly isResendEmail?: boolean;
}

export interface EmailLookupFields extends Guarded {
  readonly email_id: string;
}

export interface EmailLookup extends Outcome {
  /** Whether an account has the address. */
  readonly existing?: LooseFlag;
}

export interface LoginLinkFields extends Guarded {
  readonly email: string;
  readonly redirect_url?: string;
  readonly cartId?: LooseNumber | null;
}

export interface SocialLoginFields {
  readonly loginType: LoginType;
  /** The provider's own; false when it has given none, which the back end refuses. */
  readonly token: string | boolean | null;
  readonly first_name?: string | null;
  readonly last_name?: string | null;
  /** Goes to the end of the address, as "&name=value". */
  readonly additionalQueryParams?: string;
}

export interface NewPassword {
  /** As typed a second time. */
  readonly confirmPassword: string;
  readonly password: string;
  /** Of the link in the mail. */
  readonly token: string | undefined;
}

export interface LoginLinkToken {
  readonly token: string;
  readonly required_login_info?: 'YES';
  readonly is_web?: 'YES' | 'NO';
}

/** What a sign-in link answers: the session, or who has no account yet, or what is wrong. */
export interface LoginLinkAnswer extends SignInResponse {
  readonly error?: { readonly message?: string };
}

/** For how long a link was asked for; in milliseconds since the epoch. */
export interface LinkWindow {
  /** Until then only so many links are sent. */
  readonly expiryTime: number;
  /** Links that were asked for again. */
  readonly count: number;
  /** Until then the link holds. */
  readonly linkExpiryTime: number;
}

/** When a link was last asked for, and when it may be again. */
export interface LinkButtonTimes {
  readonly buttonDisableTime: number;
  readonly buttonEnableTime: number;
}

export type ConsentChoice = 'OPT-IN' | 'OPT-OUT';

/** Consent to one policy. */
export interface ConsentRecord {
  readonly customer_id: LooseNumber | undefined;
  readonly store_id: LooseNumber | null | undefined;
  readonly policy_id: LooseNumber | undefined;
  readonly action: ConsentChoice;
  readonly user_click_sms?: string;
  readonly user_click_email?: string;
}

export interface BulkConsentRecord extends Omit<ConsentRecord, 'policy_id'> {
  readonly policy_id: readonly LooseNumber[];
  /** The screen that asked, where it isn't a sign-in. */
  readonly from?: string;
}

export interface ConsentAnswer extends Outcome {
  /** "ALL" when it holds for every takeaway of the brand. */
  readonly status?: { readonly type?: string };
}

/** An order that a guest has placed or was about to pay, and the key to it. */
export interface GuestOrder {
  readonly orderId: string;
  readonly token: string;
  /** In milliseconds since the epoch. Known from the first look at its page, when it has been paid. */
  readonly underWayUntil?: number;
  /** Nobody could say whether it was paid. */
  readonly mayBePlaced?: boolean;
}

export interface AuthState {
  readonly bulkUpdateConsentSuccess: unknown;
  readonly updateConsentSuccess: boolean | null;
  /** Where the push switch stands while its change is being saved. */
  /** The one that is being changed, by the profile's field for it. */
  readonly wantedConsent: { readonly key: string; readonly isOn: boolean } | null;
  readonly consumerPromotionResponse: ServerRecord | null;
  /** Held while consents and profile are settled. */
  readonly profileResponseWithoutConsent: SignInResponse | null;
  readonly consentId: LooseNumber | null;
  readonly registerError: boolean;
  readonly otpPhoneNumber: string | null;
  readonly accountVerified: AccountVerified | null;
  /** The service is asked whose the phone number is. */
  readonly accountLookupLoading: boolean;
  readonly resendLink: boolean;
  readonly socialLoginLoading: boolean;
  readonly loginLoading: boolean;
  readonly signUpLoading: boolean;
  readonly showProfileLoading: boolean;
  /** Null until the look-up of an e-mail address has answered. */
  readonly isExistingEmail: boolean | null;
  readonly loader: boolean;
  readonly isAuthenticated: boolean;
  readonly loginType: string | null;
  readonly resetPassword: string | null;
  readonly redirection: boolean;
  readonly guestUser: boolean | undefined;
  readonly magicLinkButtonTapTime: LinkButtonTimes | null;
  readonly magicLinkExpiryDetails: LinkWindow | null;
  readonly magicLinkToken: string | null;
  readonly isLoginLinkAuth: string | null;
  readonly loginErrorMessage: string | null;
  readonly guestUserToken: string | null;
  /** The newest first. */
  readonly guestOrders: readonly GuestOrder[];
  /** From the link of an order; it goes before the other one. */
  readonly guestUserTokenFromRoute: string | null;
}
