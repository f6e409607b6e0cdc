import type { AccountVerified } from '#/AppModules/AuthModule/AuthModels';
import type { HeldLinkPayment } from '#/AppModules/QuickCheckoutModule/QuickCheckoutModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

export interface UserProfile {
  readonly id?: LooseNumber;
  readonly first_name?: string | null;
  readonly last_name?: string | null;
  readonly email?: string | null;
  readonly phone?: string | null;
  /** The national number and the calling code, where the server gives them apart. */
  readonly phone_number?: string | null;
  readonly phone_code?: LooseNumber | null;
  /** This and the next two are worked out by the app. */
  readonly formattedPhoneNumber?: string | null;
  readonly phoneCountryCode?: string | null;
  readonly isValidPhoneNumber?: boolean;
  readonly api_token?: string;
  /** How often the user has ordered. */
  readonly no_of_transactions?: LooseNumber | null;
  /** What the user pays with unless he chooses; `card_id` names a saved card. */
  readonly default_payment_mode?: {
    readonly payment_mode?: string;
    readonly card_id?: LooseNumber | null;
  } | null;
  readonly referralLink?: string | null;
  /** False for who has always signed in without one. */
  readonly has_password?: boolean | LooseNumber | null;
  readonly loyalty_point_available?: LooseNumber | null;
  /** "YES" or "NO", like the next two. */
  readonly is_subscribed_email?: string;
  readonly is_subscribed_sms?: string;
  readonly is_subscribed_notification?: string;
}

export interface SavedCard {
  readonly id?: LooseNumber | null;
  /** Month and the last two digits of the year, as "0128". */
  readonly expiry_date?: string | null;
  /** The brand, as "VISA". */
  readonly card_type?: string | null;
  readonly last_4_digits?: LooseNumber | null;
  /** "YES" for the card that the user has made his first. */
  readonly is_primary?: string | null;
}

/** What a customer gets in the newer loyalty scheme, and where he stands. */
export interface LoyaltyScheme {
  readonly globalConfig?: {
    readonly loyaltyStatus?: string;
    readonly redeemAt?: LooseNumber;
    readonly pointsPerValueToRedeem?: LooseNumber;
    readonly valuePerPoint?: LooseNumber;
  };
  readonly customerData?: {
    readonly customerId?: LooseNumber;
    readonly availablePoints?: LooseNumber;
    readonly spentPoints?: LooseNumber;
    /** 0 until the points of the older scheme have moved here. */
    readonly isProfileMigrationCompleted?: LooseNumber;
  };
  readonly tiers?: readonly LoyaltyTier[];
}

export interface LoyaltyTier {
  readonly tierName?: string;
  readonly rangeStartsFrom?: LooseNumber;
  readonly rangeEndsAt?: LooseNumber | null;
  readonly tierBonuses?: readonly TierBonus[];
}

/** Extra points on certain days, for certain dishes. */
export interface TierBonus {
  readonly pointsAwarded?: LooseNumber;
  readonly categoryIds?: readonly LooseNumber[];
  readonly subCategoryIds?: readonly LooseNumber[];
  readonly itemIds?: readonly LooseNumber[];
  /** As "MON" or "MONDAY". */
  readonly applicableDays?: readonly string[];
}

/** What the app keeps of the newer scheme; empty when the service knows nothing of the customer. */
export interface LoyaltyAdditionalData {
  readonly points?: {
    readonly redeemAt?: LooseNumber;
    readonly loyalty_point_available?: LooseNumber;
    readonly spentPoints?: LooseNumber;
    readonly pointsPerValueToRedeem?: LooseNumber;
    readonly valuePerPoint?: LooseNumber;
  };
  readonly tiers?: readonly DescribedTier[];
}

/** A tier with its bonuses in words. */
export interface DescribedTier extends Omit<LoyaltyTier, 'tierBonuses'> {
  readonly tierBonuses?: readonly string[];
}

/** One entry of the points' history. */
export interface LoyaltyTransaction {
  // The older scheme
  readonly order_placed_on?: string | null;
  readonly total?: LooseNumber | null;
  readonly category_id?: LooseNumber | null;
  readonly comments?: string | null;
  readonly points_gained?: LooseNumber | null;
  // The newer scheme
  readonly orderId?: LooseNumber | null;
  /** One of `CREDIT`, `DEBIT` and `CREDIT_DEBIT`. */
  readonly type?: string;
  readonly points?: LooseNumber;
  readonly reason?: string;
  readonly transactions_meta?: {
    readonly orderId?: LooseNumber | null;
    readonly orderAmount?: LooseNumber;
    readonly takeawayName?: string;
    readonly creditPoints?: LooseNumber;
    readonly debitPoints?: LooseNumber;
  } | null;
}

/** What a row without an order was for. */
export interface LoyaltyCategory {
  readonly id?: LooseNumber;
  readonly name?: string;
}

export interface LoyaltyTransactionsPage {
  readonly transactions?: readonly LoyaltyTransaction[];
  /** This and the next come from the older scheme. */
  readonly point_available?: LooseNumber;
  readonly category_info?: readonly LoyaltyCategory[];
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
  readonly country_code?: string | null;
}

/** The answer to a right code. */
export interface VerifiedNumber extends AccountVerified {
  /** The other accounts with this number, packed; empty without any. */
  readonly associated_accounts?: string | null;
}

/** Whether somebody may order as a guest. */
export interface CustomerStatus {
  /** "ACTIVE" or "BANNED". */
  readonly customerStatus?: string;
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
  /** Null until the service has told whether there are any. */
  readonly savedCardsLoad: 'DONE' | 'FAILED' | null;
  readonly primaryCardId: LooseNumber | null;
  readonly isFromAddCardScreen: boolean;
  readonly referralCode: string | null;
  /** The payment by link to go on with once the profile is complete. */
  readonly recentPayByLinkAction: HeldLinkPayment | null;
  readonly isFromPayByLink: boolean;
  readonly guestUserProfile: UserProfile | null;
  readonly showGuestLoader: boolean;
  readonly dineUserID: string | null;
  /** The e-mail addresses of other accounts with the verified number, and the list as it was sent. */
  readonly associated_accounts: readonly string[] | null;
  readonly encodedAccount: string | null;
  readonly mergeAccountInitated: boolean;
  readonly loyaltyPointsData: ServerRecord;
  readonly loyaltyPointsAdditionalData: LoyaltyAdditionalData;
  readonly loyaltyTransactions: LoyaltyTransactionsPage | null;
  readonly loyaltyTransactionData: readonly LoyaltyTransaction[];
  readonly loyaltyTransactionLoader: boolean;
}
