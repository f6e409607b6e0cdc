import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

export interface UserProfile {
  readonly id?: LooseNumber;
  readonly first_name?: string | null;
  readonly last_name?: string | null;
  readonly email?: string | null;
  readonly phone?: string | null;
  readonly phoneCountryCode?: string | null;
  readonly api_token?: string;
  readonly default_payment_mode?: string | null;
  readonly referralLink?: string | null;
  /** "YES" or "NO", like the next two. */
  readonly is_subscribed_email?: string;
  readonly is_subscribed_sms?: string;
  readonly is_subscribed_notification?: string;
}

export interface SavedCard {
  readonly id?: LooseNumber | null;
  /** Month and the last two digits of the year, as "0128". */
  readonly expiry_date?: string | null;
}

export interface LoyaltyTransactionsPage {
  readonly transactions?: readonly ServerRecord[];
  /** Where the next page begins; absent on the last one. */
  readonly lastEvaluatedKey?: unknown;
  readonly version_type?: unknown;
}

/** A change of the profile that waits until the new phone number is verified. */
export interface PendingProfileUpdate {
  readonly email?: string;
  readonly phone?: string;
  readonly first_name?: string;
  readonly last_name?: string;
  readonly country_code?: string;
}

export interface ProfileState {
  /** The copy that screens show and edit. */
  readonly profileResponse: UserProfile | null;
  /** As the service last sent it. */
  readonly liveProfileData: UserProfile | null;
  readonly isProfileAPICompleted: boolean;
  readonly updateProfileFailed: boolean;
  readonly profileUpdateErrorMessage?: string;
  readonly updateProfileData: PendingProfileUpdate | null;
  readonly isUpdateProfile: boolean;
  readonly showVerifyOTP: boolean;
  readonly otpLength: number;
  readonly verifyOtpErrorMsg: string | null;
  readonly otpLimitExceeded: boolean;
  readonly otpReceivedDateTime: string | number | null;
  readonly isDuplicatePhone: boolean;
  readonly showOTPConfirmModel: boolean;
  readonly savedCardDetails: readonly SavedCard[];
  readonly primaryCardId: LooseNumber | null;
  readonly isFromAddCardScreen: boolean;
  readonly referralCode: string | null;
  readonly recentPayByLinkAction: ServerRecord | null;
  readonly isFromPayByLink: boolean;
  readonly guestUserProfile: UserProfile | null;
  readonly showGuestLoader: boolean;
  readonly dineUserID: string | null;
  /** Other accounts with the verified phone number, and the same list as the service encoded it. */
  readonly associated_accounts: readonly ServerRecord[] | null;
  readonly encodedAccount: string | null;
  readonly mergeAccountInitated: boolean;
  readonly loyaltyPointsData: ServerRecord;
  readonly loyaltyPointsAdditionalData: ServerRecord;
  readonly loyaltyTransactions: LoyaltyTransactionsPage | null;
  readonly loyaltyTransactionData: readonly ServerRecord[];
  readonly loyaltyTransactionLoader: boolean;
}
