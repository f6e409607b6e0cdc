import type { RootState } from '#/App/rootReducer';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

export type SliceName = keyof RootState;
export type Fields = Readonly<Record<string, unknown>>;

/** Which fields of a slice a record of its own holds. */
export interface OwnRecord {
  readonly slice: SliceName;
  readonly name: string;
  readonly version: number;
  readonly holds: (field: string) => boolean;
}

export const NO_VERSION = -1;
const only = (fields: readonly string[]) => (field: string) => fields.includes(field);
const allBut = (fields: readonly string[]) => (field: string) => !fields.includes(field);

const APP_FIELDS = [
  's3ConfigResponse',
  'policyLookupResponse',
  'language',
  isCustomerApp() ? 'storeConfigResponse' : 'bestMatchResponse',
  'appVersion',
  'googleSessionToken',
  'shouldFallbackAppToWebView',
  'userSessionId',
  'lastKnownUserLocation',
  'guestLoginData',
];

const TAKEAWAY_LIST_FIELDS = [
  'isSavedAddress',
  'searchAddress',
  'selectedAddress',
  'selectedPostcode',
  'isMissingGoogleListingPostcode',
  'searchedAddressData',
  'isNewUserLocation',
  'searchLookupResponse',
  'initialLocationFetch',
  'urlTown',
];

const GIFT_CARD_FIELDS = [
  'giftCardCode',
  'total',
  'giftCardResp',
  'giftCard',
  'giftCardEnabled',
  'giftCardBalance',
  'cardRefId',
];

const DINE_IN_FIELDS = [
  'selectedDineInTableId',
  'selectedDineInTableDetails',
  'showDineIn',
  'loadedAt',
];

const own = (
  slice: SliceName,
  holds: OwnRecord['holds'],
  { name = slice, version = NO_VERSION }: { name?: string; version?: number } = {},
): OwnRecord => ({ slice, name, version, holds });

export const OWN_RECORDS: readonly OwnRecord[] = [
  // The name is the other notification slice's: stored records carry it.
  own('pushNotificationState', only(['brazeNotificationList']), { name: 'notificationState' }),
  own('appState', only(APP_FIELDS)),
  own('authState', allBut(['isExistingEmail'])),
  own('menuState', only(['menuSource', 'isDefaultOrderTypeUpdated', 'orderTypeUpdate'])),
  own('profileState', allBut(['loyaltyTransactions', 'loyaltyTransactionData'])),
  own('addressState', only(['nonBasketOrderType'])),
  own('basketState', allBut(['groupParticipant', 'newCardUrl', 'basketSource'])),
  own('orderManagementState', only(['gameModalShown', 'matchData', 'reOrderDetails'])),
  own('takeawayListReducer', only(TAKEAWAY_LIST_FIELDS), { version: 1 }),
  own('yumviaHomeState', allBut(['postcode', 'isAppOpen', 'footerExpansion'])),
  own('walletState', only(['transactionDetails'])),
  own('dineInState', only(DINE_IN_FIELDS)),
  own('giftCardstate', only(GIFT_CARD_FIELDS)),
  own('verifiedUserState', allBut([])),
];

export const ROOT_VERSION = 2;

const NOT_IN_ROOT: readonly SliceName[] = [
  'yumviaHomeState',
  'takeawayDetailsState',
  'orderManagementState',
  'takeawayListReducer',
  'tableReservationState',
  'reviewState',
  'offlineNoticeManagerState',
  'uiState',
  'menuState',
  ...(isWeb() ? [] : (['basketState'] as const)),
];

export const isInRoot = (slice: string) => !(NOT_IN_ROOT as readonly string[]).includes(slice);

/** Leaves out the running task among the fields: no text can hold it. */
export const storable = (slice: string, fields: Fields): Fields =>
  slice === 'appState' ? { ...fields, orderStatusListener: undefined } : fields;

const inProfile = (profile: string) =>
  ['api_token', 'access_token', 'refresh_token'].map((name) => [profile, name]);

/** Fields that phones keep in their key store instead of a readable record. */
export const SECRET_FIELDS: Partial<Record<SliceName, readonly (readonly string[])[]>> = {
  userSessionState: [['access_token'], ['refresh_token']],
  profileState: inProfile('profileResponse'),
  authState: [
    ...inProfile('profileResponseWithoutConsent'),
    ['magicLinkToken'],
    ['guestUserToken'],
    ['guestUserTokenFromRoute'],
  ],
  verifiedUserState: [['token']],
  giftCardstate: [['giftCardCode'], ['giftCard'], ['cardRefId']],
};
