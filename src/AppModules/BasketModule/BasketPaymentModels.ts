import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';

/** All that the way to pay follows from. */
export interface PaymentModeRecord {
  readonly storeResponse: StoreConfiguration | Missing;
  readonly countryBaseFeatureGateResponse: FeatureGateSet | Missing;
  readonly walletBalance: LooseNumber | Missing;
  readonly totalAmount: LooseNumber | Missing;
  /** The user's own choice. */
  readonly userPaymentMode: string | Missing;
  /** What the user pays with by default, as his profile says. */
  readonly defaultPaymentMode?: string | Missing;
  readonly savedCardDetails: readonly SavedCard[] | Missing;
  /** False only for a chosen card that has expired. */
  readonly isValidCardId: boolean;
  readonly walletOption?: boolean;
  readonly showApplePay?: boolean;
  readonly showGooglePay?: boolean;
  /** The code of a gift card that is applied. */
  readonly isGiftCard: string | Missing;
}
