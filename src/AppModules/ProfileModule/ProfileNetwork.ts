import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import {
  getLoyaltyPointsNewVantorURL,
  getLoyaltyPointsVantorURL,
} from '#/K3VBaseModule/Config/EnvironmentGetters';
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Missing, Outcome } from '#/K3VBaseModule/Network/ServerModels';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { PAYMENT_METHOD, SAVED_CARD_FROM_SCREEN } from './ProfileConstants';
import type {
  LoyaltyScheme,
  LoyaltyTransactionsPage,
  SavedCard,
  UserProfile,
} from './ProfileModels';

/** Which cards are asked for: those of the basket's gateway, or the account's own. */
export interface SavedCardQuery {
  readonly provider?: string | null;
  /** One of `SAVED_CARD_FROM_SCREEN`. */
  readonly fromScreen?: string;
  readonly store_id?: LooseNumber | null;
}

/** A customer in the loyalty scheme of a takeaway or a brand. */
interface LoyaltyMember {
  readonly envConfig?: EnvConfigData;
  readonly customer_id: LooseNumber | Missing;
  /** "customer" for a takeaway's own app, "franchise" for all others. */
  readonly entityType: string;
  readonly entityId: LooseNumber;
}

const ofAccount = { isAuthRequired: true, excludeStoreId: true } as const;

export const ProfileNetwork = {
  makeGetProfileCall: (): ApiRequest<UserProfile> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/profile', APP),
    ...ofAccount,
  }),

  makeGetCardDetailsCall: ({
    provider,
    fromScreen,
    store_id,
  }: SavedCardQuery): ApiRequest<{ readonly data?: readonly SavedCard[] }> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/payment', {
      ...APP,
      provider: fromScreen === SAVED_CARD_FROM_SCREEN.CART ? provider : PAYMENT_METHOD.OPTOMANY,
      store: store_id || undefined,
      page: isNonEmptyString(fromScreen) ? fromScreen : undefined,
    }),
    ...ofAccount,
  }),

  makeLookupLoyaltyTransactionsCall: (): ApiRequest<
    Outcome & { readonly data?: LoyaltyTransactionsPage }
  > => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/loyalty_transactions', APP),
    ...ofAccount,
  }),

  getFranchiseLoyaltyPointsTransaction: ({
    envConfig,
    customer_id,
    encodedKey,
    entityType,
    entityId,
  }: LoyaltyMember & { readonly encodedKey?: string }): ApiRequest<{
    readonly data?: {
      readonly items?: LoyaltyTransactionsPage['transactions'];
      readonly lastEvaluatedKey?: unknown;
    };
  }> => ({
    method: NETWORK_METHOD.GET,
    url:
      getLoyaltyPointsVantorURL(envConfig) +
      apiUrl('/{entityType}/{entityId}/customers/{customer_id}/transactions', {
        entityType,
        entityId,
        customer_id: customer_id ?? 'null',
        limit: 30,
        lastEvaluatedKey: encodedKey,
      }),
  }),

  getFranchiseLoyaltyPointsNew: ({
    envConfig,
    customer_id,
    entityType,
    entityId,
  }: LoyaltyMember): ApiRequest<{ readonly data?: LoyaltyScheme }> => ({
    method: NETWORK_METHOD.GET,
    url:
      getLoyaltyPointsNewVantorURL(envConfig) +
      apiUrl('/{entityType}/{entityId}/configurations', {
        entityType,
        entityId,
        customerId: customer_id ?? 'null',
      }),
  }),
};
