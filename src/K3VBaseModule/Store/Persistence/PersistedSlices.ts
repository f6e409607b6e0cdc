import type { RootState } from '#/App/rootReducer';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { CLEARED_ON_SIGN_OUT } from '../clearingRules';

export type SliceName = keyof RootState;
export type Fields = Readonly<Record<string, unknown>>;
export type Slices = Readonly<Record<string, Fields>>;

type FieldsBySlice = { readonly [Slice in SliceName]?: readonly (keyof RootState[Slice])[] };

/** Which fields of a slice a record of its own holds. */
interface OwnRecord {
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
  'userSessionId',
  'lastKnownUserLocation',
  'guestLoginData',
];

/** Slices of which no more than these fields are stored. */
const ONLY_FIELDS = {
  menuState: ['menuSource', 'isDefaultOrderTypeUpdated', 'orderTypeUpdate'],
  orderManagementState: [
    'gameModalShown',
    'matchData',
    'reOrderDetails',
    'earlierBasket',
    'leftGroups',
  ],
  takeawayListReducer: [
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
  ],
  takeawayDetailsState: [],
  tableReservationState: [],
  reviewState: [],
  offlineNoticeManagerState: [],
  // A call waits there for the check, with the password as it was typed.
  reCaptchaState: [],
  uiState: [],
} as const satisfies FieldsBySlice;

/** Fields that reach no record. */
const NEVER_STORED = {
  // What this launch has come to, and a running task, which no text can hold.
  appState: ['initAPIStatus', 'orderStatusListener'],
  basketState: [
    // The payment that the prompt holds back, with the card's security code.
    'actionParams',
    'showGroupOrderPrompt',
    // Work under way, which ends with the launch.
    'isCartFetching',
    'isCouponLoading',
    'orderTypeLoader',
    'isSwitchingOrderTypeLoading',
    'showGroupOrderLoader',
    'isPblPaymentLoading',
    'showWebViewForPBL',
    'showVerifyCVV',
  ],
  // An overlay that was open when the page was loaded anew would hide the widget for good.
  appFeedbackState: ['hideFeedback', 'lostFeedback'],
  // Work under way, which ends with the launch.
  addressState: ['hasAddressFetchFailed'],
  eventOrderState: ['loadState'],
  homeState: ['ourRecommendationsLoading'],
  authState: ['wantedConsent', 'accountLookupLoading'],
  brandHomeState: ['brandDetailsFetching', 'brandTAFetching'],
  notificationState: ['loadState', 'deletingIds'],
  preorderState: ['answeredStoreId'],
  // The next launch doesn't stand on the link's page, to which new details would lead.
  profileState: ['recentPayByLinkAction', 'isFromPayByLink'],
  giftCardstate: ['loaderStatus'],
  partnerState: ['isLoading'],
  pushNotificationState: ['isAwaitingToken'],
  top10State: ['top10ListFetching'],
  walletState: [
    'transferTriggeredTransaction',
    'walletLoading',
    'isRefreshing',
    'loadingPage',
    'hasHistoryFailed',
    'fetchingDetails',
  ],
  // A large piece of the menu, which every filter run makes anew.
  upsellingState: ['upsellableCategories'],
} as const satisfies FieldsBySlice;

type FieldsIn<Table, Slice, Otherwise> =
  Table extends Record<Slice & string, readonly (infer Field)[]> ? Field : Otherwise;

export type StoredField<Slice extends SliceName> = Exclude<
  FieldsIn<typeof ONLY_FIELDS, Slice, keyof RootState[Slice]>,
  FieldsIn<typeof NEVER_STORED, Slice, never>
>;

const neverStored: Readonly<Record<string, readonly string[]>> = NEVER_STORED;
export const isNeverStored = (slice: string, field: string) =>
  neverStored[slice]?.includes(field) === true;

const GIFT_CARD_FIELDS = [
  'giftCardCode',
  'total',
  'giftCardResp',
  'giftCard',
  'giftCardEnabled',
  'giftCardBalance',
  'cardRefId',
] as const;

const DINE_IN_FIELDS = [
  'selectedDineInTableId',
  'selectedDineInTableDetails',
  'showDineIn',
  'loadedAt',
] as const;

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
  own('menuState', only(ONLY_FIELDS.menuState)),
  own('profileState', allBut(['loyaltyTransactions', 'loyaltyTransactionData'])),
  own('addressState', only(['nonBasketOrderType'])),
  own('basketState', allBut(['groupParticipant', 'newCardUrl', 'basketSource'])),
  own('orderManagementState', only(ONLY_FIELDS.orderManagementState)),
  own('takeawayListReducer', only(ONLY_FIELDS.takeawayListReducer), { version: 1 }),
  own('yumviaHomeState', allBut(['postcode', 'isAppOpen', 'footerExpansion'])),
  own('walletState', only(['transactionDetails'])),
  own('dineInState', only(DINE_IN_FIELDS)),
  own('giftCardstate', only(GIFT_CARD_FIELDS)),
  own('verifiedUserState', allBut([])),
];

export const ROOT_VERSION = 4;

const NOT_IN_ROOT = [
  ...Object.keys(ONLY_FIELDS),
  'yumviaHomeState',
  ...(isWeb() ? [] : ['basketState']),
];

export const isInRoot = (slice: string) => !NOT_IN_ROOT.includes(slice);

/** All that a sign-out takes away. */
export const USER_SLICES: readonly string[] = [...CLEARED_ON_SIGN_OUT, 'userSessionState'];

/** The slices that tell who is signed in, and what his account holds. */
export const ACCOUNT: readonly string[] = [
  'userSessionState',
  'authState',
  'profileState',
  'savedCardsState',
  'walletState',
  'totalSavingsState',
  'verifiedUserState',
] satisfies SliceName[];

const whole = <Slice extends SliceName>(
  slice: Slice,
  fields: readonly (keyof RootState[Slice] & string)[],
  slices: readonly string[] = [slice],
) => ({ slice, fields, slices });

/** What belongs together: a change of one of the fields writes the slices whole, over another tab's. */
export const WHOLES = [
  whole('basketState', ['createBasketResponse', 'storeID', 'cartItems', 'viewBasketResponse']),
  whole('userSessionState', ['access_token', 'refresh_token'], ACCOUNT),
];

/** What the basket goes by in other slices: it is written, and left alone, with the basket. */
export const OF_BASKET: Readonly<Record<string, readonly string[] | undefined>> = {
  appState: ['prevStoreConfigResponse'],
  addressState: ['selectedOrderType'],
  dineInState: DINE_IN_FIELDS,
  // A phone has no tabs, and would open its key store for each dish.
  giftCardstate: isWeb()
    ? [...GIFT_CARD_FIELDS, 'amount', 'cardCode', 'giftCardServiceProvider']
    : [],
} satisfies FieldsBySlice;

/** Work on the basket that is under way in the tab which has stored it; so is a `move`, unless it asks something. */
export const UNDER_WAY = [
  'basketIDProgress',
  'isBasketLoading',
  'basketLoader',
  'showOrderProcessingLoader',
  'unanswered',
] as const satisfies readonly (keyof RootState['basketState'])[];

const inProfile = (profile: string) =>
  ['api_token', 'access_token', 'refresh_token'].map((name) => [profile, name]);

const GIFT_CARD_SECRETS = [['giftCardCode'], ['giftCard'], ['cardRefId']];

const giftCardOf = (...basket: readonly string[]) =>
  GIFT_CARD_SECRETS.map((path) => [...basket, 'giftCardstate', ...path]);

/** Fields that phones keep in their key store instead of a readable record. */
export const SECRET_FIELDS: Partial<Record<SliceName, readonly (readonly string[])[]>> = {
  userSessionState: [['access_token'], ['refresh_token']],
  profileState: inProfile('profileResponse'),
  authState: [
    ...inProfile('profileResponseWithoutConsent'),
    ['magicLinkToken'],
    ['guestUserToken'],
    ['guestOrders'],
    ['guestUserTokenFromRoute'],
  ],
  verifiedUserState: [['token']],
  giftCardstate: GIFT_CARD_SECRETS,
  orderManagementState: giftCardOf('earlierBasket'),
  waitingBasketState: giftCardOf('basket', 'slices'),
};
