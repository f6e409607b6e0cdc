/*
 * Turns the arguments of each profile, phone-code, card, referral and loyalty operation into a
 * plain request description, typed by the answer it expects. Nothing is sent from here: whoever
 * calls a builder has to pass the result on. Requests for the signed-in account share one pair of
 * flags, while the guest check and the newer loyalty scheme take their host from the environment
 * and set flags of their own. Two builders depend on each other's data: the accounts that come
 * back with a verified number are what the merge request takes.
 */
import { BOOL_CONSTANT } from '#/AppModules/AddressModule/AddressConstants';
import type { AccountVerified } from '#/AppModules/AuthModule/AuthModels';
import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import {
  getLoyaltyPointsNewVantorURL,
  getLoyaltyPointsVantorURL,
  getVantorConfigURL,
} from '#/K3VBaseModule/Config/EnvironmentGetters';
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Missing, Outcome, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isNonEmptyString, textOrNothing } from '#/K3VBaseModule/Utils/Guards';
import { directAPI } from '#/K3VBaseModule/Utils/Platform';
import { buildKeys } from '#/platform/build/buildKeys';
import type { SendOtpParams, VerifyOtpParams } from './OtpActions';
import { PAYMENT_METHOD, SAVED_CARD_FROM_SCREEN } from './ProfileConstants';
import type {
  CustomerStatus,
  LoyaltyScheme,
  LoyaltyTransactionsPage,
  MergeAnswer,
  SavedCard,
  UserProfile,
  VerifiedNumber,
} from './ProfileModels';

/** Which cards are asked for: those of the basket's gateway, or the account's own. */
export interface SavedCardQuery {
  /**
   * Reaches the server only when the cards are asked for from the cart; from elsewhere `OPTOMANY`
   * is sent in its place.
   */
  readonly provider?: string | null;
  /** One of `SAVED_CARD_FROM_SCREEN`. */
  readonly fromScreen?: string;
  /**
   * Null, 0 and an empty string all count as no store and are handed on as undefined.
   */
  readonly store_id?: LooseNumber | null;
}

/** A customer in the loyalty scheme of a takeaway or a brand. */
interface LoyaltyMember {
  readonly envConfig?: EnvConfigData;
  /**
   * Null or undefined goes into the address as the word "null", so the request is still built for
   * a customer without an id.
   */
  readonly customer_id: LooseNumber | Missing;
  /** "customer" for a takeaway's own app, "franchise" for all others. */
  readonly entityType: string;
  readonly entityId: LooseNumber;
}

/** Name, address and number, as the profile keeps them. */
interface ProfileFields {
  readonly email: Text;
  readonly phone: Text;
  readonly first_name: Text;
  readonly last_name: Text;
  /** The number's region, as "GB". */
  readonly country_code?: Text;
}

/** Who asks for his data, or for their end. */
interface UserDataRequest {
  readonly email: Text;
  readonly user_consent_id: LooseNumber | Missing;
  readonly device: string;
  /** "EXPORT" or "DELETE". */
  readonly actionType: string;
}

/**
 * Spread into the account requests so that both flags stay together; a request that needs other
 * flags writes them out itself.
 */
const ofAccount = { isAuthRequired: true, excludeStoreId: true } as const;

/** A request that was checked to come from a person has a path of its own. */
const guarded = (path: string, recaptchaToken: Text) =>
  `${directAPI}/consumer/${isNonEmptyString(recaptchaToken) ? 'v2/' : ''}${path}`;

/**
 * Serves export and deletion alike. Only `actionType`, sent as `type`, tells them apart, so the
 * name of the builder that was called doesn't protect against passing the wrong one.
 */
const requestUserData = ({
  email,
  user_consent_id,
  device,
  actionType,
}: UserDataRequest): ApiRequest<Outcome> => ({
  method: NETWORK_METHOD.POST,
  url: apiUrl('/user/request', APP),
  data: { email, user_consent_id, device, type: actionType },
  ...ofAccount,
});

export const ProfileNetwork = {
  makeGetProfileCall: (): ApiRequest<UserProfile> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/profile', APP),
    ...ofAccount,
  }),

  // The login setting changes the path alone; the body is the same for both versions. What comes
  // back is typed as the outcome of a verification, not as a profile, so the stored profile can't
  // simply be replaced by it.
  makeUpdateProfileCall: ({
    action: { email, phone, first_name, last_name, country_code },
    isLoginWithEmailEnable,
  }: {
    readonly action: ProfileFields;
    readonly isLoginWithEmailEnable: boolean;
  }): ApiRequest<AccountVerified> => ({
    method: NETWORK_METHOD.PUT,
    url: apiUrl(isLoginWithEmailEnable ? '/consumer/v3/profile' : '/consumer/profile', APP),
    data: { email, phone, first_name, last_name, country_code: textOrNothing(country_code) },
    ...ofAccount,
  }),

  // With a token the path is `/consumer/v2/account/otp`, without one `/consumer/account/otp`. The
  // address doesn't go through `apiUrl` here, so the `APP` fields travel in the body instead.
  makePostSendOTPCall: ({
    phone,
    otpType,
    country_code,
    hashKey,
    recaptchaToken,
  }: SendOtpParams): ApiRequest<{
    /** "success" when the code is on its way. */
    readonly message?: string;
    readonly length?: LooseNumber | null;
  }> => ({
    method: NETWORK_METHOD.POST,
    url: guarded('account/otp', recaptchaToken),
    data: {
      phone,
      type: otpType,
      country_code: textOrNothing(country_code),
      deviceOS: buildKeys.PLATFORM_WORD,
      ...APP,
      hash_key: hashKey,
      'g-recaptcha-response': recaptchaToken,
    },
    ...ofAccount,
  }),

  // Picks its path by the token just as sending the code does, but `APP` goes through `apiUrl` and
  // stays out of the body. `phone` and `country_code` are sent again beside the code, so they
  // should be those the code was asked for with.
  makeVerifyOTPCall: ({
    phone,
    otp,
    country_code,
    recaptchaToken,
  }: VerifyOtpParams): ApiRequest<VerifiedNumber> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl(guarded('account/otp/verify', recaptchaToken), APP),
    data: {
      phone,
      otp,
      'g-recaptcha-response': recaptchaToken,
      country_code: textOrNothing(country_code),
    },
    ...ofAccount,
  }),

  // `consent` is fixed to yes and written after the spread, so nothing in `accounts` can change
  // it. Call this only once the user has agreed to the merge.
  makeMergeAccount: (accounts: {
    readonly phone: Text;
    /** As the proof of the number brought them. */
    readonly associated_accounts: Text;
  }): ApiRequest<MergeAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/profile/merge', APP),
    data: { ...accounts, consent: BOOL_CONSTANT.YES },
    ...ofAccount,
  }),

  // Works without a login, as a guest has none. The service has its own names for two fields:
  // `store_id` is sent as `storeId` and `phone` as `mobileNo`.
  makeGetIsUserBanned: ({
    envConfig,
    store_id,
    email,
    phone,
    host,
  }: {
    readonly envConfig: EnvConfigData | undefined;
    readonly store_id: LooseNumber | Missing;
    readonly email: Text;
    readonly phone: Text;
    readonly host: string;
  }): ApiRequest<CustomerStatus> => ({
    method: NETWORK_METHOD.POST,
    url: `${getVantorConfigURL(envConfig)}/guest/consumer/profile_status`,
    data: { storeId: store_id, email, mobileNo: phone, host },
    isAuthRequired: false,
    excludeStoreId: true,
  }),

  makeExportDataCall: requestUserData,
  makeDeleteAccountCall: requestUserData,

  // Taking `apiToken` out first leaves exactly the three passwords in `passwords`, which becomes
  // the body as it is. A further field added to the parameter would therefore be sent too, unless
  // it is taken out in the same way.
  makePostChangePassword: ({
    apiToken,
    ...passwords
  }: {
    readonly apiToken: Text;
    readonly new_password: string;
    readonly confirm_password: string;
    /** The one until now. */
    readonly password: string;
  }): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/password/change', { ...APP, api_token: apiToken }),
    data: passwords,
    ...ofAccount,
    ignoreLog: true,
  }),

  makePostReferralCall: ({
    referralCode,
    order_info_id,
  }: {
    readonly referralCode: Text;
    readonly order_info_id: LooseNumber | Missing;
  }): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/referral', APP),
    data: { code: referralCode, order_info_id },
    ...ofAccount,
  }),

  // `id` fills the placeholder in the path, which is why its type, unlike other ids here, leaves
  // no room for a missing one.
  makeDeleteCardDetailCall: ({ id }: { readonly id: LooseNumber }): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.DELETE,
    url: apiUrl('/consumer/payment/{id}', { id, ...APP }),
    ...ofAccount,
  }),

  // From "cart" with the provider "STRIPE", Stripe's cards are asked for; from "profile" with the
  // same provider, `OPTOMANY` is sent. A missing `fromScreen` is treated like the profile.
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
      page: textOrNothing(fromScreen),
    }),
    ...ofAccount,
  }),

  // History of the older scheme. It takes no key for a next page, and the answer wraps the page in
  // `data`.
  makeLookupLoyaltyTransactionsCall: (): ApiRequest<
    Outcome & { readonly data?: LoyaltyTransactionsPage }
  > => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/loyalty_transactions', APP),
    ...ofAccount,
  }),

  // One page of the newer scheme's history, with a limit of 30 entries. Leave `encodedKey` out for
  // the first page; for a later one it carries the place where the page before ended.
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
    isPersonal: true,
  }),

  // Here the customer isn't part of the path as in the transactions request, but goes along as
  // `customerId` beside the takeaway or brand whose scheme is read.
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
    isPersonal: true,
  }),
};
