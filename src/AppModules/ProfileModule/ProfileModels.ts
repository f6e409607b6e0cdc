import type { AccountVerified } from '#/AppModules/AuthModule/AuthModels';
import type { HeldLinkPayment } from '#/AppModules/QuickCheckoutModule/QuickCheckoutModels';
import type {
  LooseFlag,
  LooseNumber,
  Outcome,
  ServerRecord,
} from '#/K3VBaseModule/Network/ServerModels';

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
  readonly has_password?: LooseFlag;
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

/** What the form takes of a profile, with what the app reads out of the number. */
export interface ProfileDetails {
  readonly email?: string;
  readonly phone?: string;
  readonly first_name?: string;
  readonly last_name?: string;
  readonly country_code?: string | null;
  readonly formattedPhoneNumber?: string;
  readonly phoneCountryCode?: string;
  readonly isValidPhoneNumber?: boolean;
}

/** What was typed for the profile, from the press that saves it until the service has it. */
export type UnsavedProfile =
  | { readonly state: 'SENDING'; readonly details: ProfileDetails }
  /** Another account has the number: the right code lets the details be sent again. */
  | { readonly state: 'AWAITING_CODE'; readonly details: ProfileDetails }
  | { readonly state: 'FAILED'; readonly details: ProfileDetails; readonly reason: string }
  /** All is saved, but whoever was to prove his number gave up. */
  | { readonly state: 'UNPROVED'; readonly reason: string };

/** The answer to a right code. */
export interface VerifiedNumber extends AccountVerified {
  /** The other accounts with this number, packed; empty without any. */
  readonly associated_accounts?: string | null;
}

/** Of the account that is left after a merge. */
export interface MergeAnswer extends Outcome {
  readonly customer_id?: LooseNumber;
  readonly access_token?: string;
  readonly refresh_token?: string;
}

/** Whether somebody may order as a guest. */
export interface CustomerStatus {
  /** "ACTIVE" or "BANNED". */
  readonly customerStatus?: string;
}

export interface ProfileState {
  /** As the service has it. */
  readonly profileResponse: UserProfile | null;
  readonly unsavedProfile: UnsavedProfile | null;
  readonly isProfileAPICompleted: boolean;
  readonly isUpdateProfile: boolean;
  readonly showVerifyOTP: boolean;
  readonly otpLength: number;
  readonly verifyOtpErrorMsg: string | null;
  readonly otpLimitExceeded: boolean;
  readonly otpReceivedDateTime: string | number | null;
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
