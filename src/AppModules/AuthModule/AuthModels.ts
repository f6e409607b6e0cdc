import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import type { LooseNumber, Outcome, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { TokenAnswer } from '#/K3VBaseModule/Session/SessionModels';

/** What signing in or up answers: the profile, and the tokens of the new session. */
export interface SignInResponse extends UserProfile, TokenAnswer {
  readonly account_verified?: AccountVerified;
}

export interface AccountVerified extends Outcome {
  /** A flag or its text; true: the phone is still to be verified by a code. */
  readonly verify?: boolean | string;
  readonly type?: string;
  readonly existing?: boolean | string;
}

/** Without `data` when no consent has been given. */
export interface ConsentLookup extends Outcome {
  readonly data?: { readonly id?: LooseNumber };
}

export interface PromotionLookup extends Outcome {
  readonly data?: Pick<UserProfile, 'is_subscribed_email' | 'is_subscribed_sms'>;
}

export interface AuthState {
  readonly bulkUpdateConsentSuccess: unknown;
  readonly updateConsentSuccess: boolean | null;
  /** Where the push switch stands while its change is being saved. */
  readonly wantedPushConsent: boolean | null;
  readonly consumerPromotionResponse: ServerRecord | null;
  /** Held while consents and profile are settled. */
  readonly profileResponseWithoutConsent: SignInResponse | null;
  readonly consentId: LooseNumber | null;
  readonly registerError: boolean;
  readonly otpPhoneNumber: string | null;
  readonly accountVerified: AccountVerified | null;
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
  readonly magicLinkButtonTapTime: unknown;
  readonly magicLinkExpiryDetails: ServerRecord | null;
  readonly magicLinkToken: string | null;
  readonly isLoginLinkAuth: string | null;
  readonly loginErrorMessage: string | null;
  readonly guestUserToken: string | null;
  /** From the link of an order; it goes before the other one. */
  readonly guestUserTokenFromRoute: string | null;
}
