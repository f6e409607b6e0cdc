/*
 * Says which kind of value a stored field of the state may hold, and has the type checker keep
 * that table in step with the state's types. A field's type is first reduced to a kind, then
 * judged by whether its first value could show that kind at run time. Both answers shape what the
 * table must and may contain, slice by slice. The types leave nothing behind at run time: the
 * table is the one value here, and its literal kinds survive because of `as const`.
 */
import type { RootState } from '#/App/rootReducer';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import type { SliceName, StoredField } from './PersistedSlices';

/** "rows" is a list of records, "values" a list of texts or numbers. */
export type Kind = 'record' | 'rows' | 'values' | 'text' | 'recordOrText' | 'any';

/**
 * The order of the tests matters. `any` would pass as a text and a type of only null as well, so
 * both are caught before it; lists are objects too, so they come before 'record'. The brackets
 * keep a union whole: `string | Address` gives 'recordOrText', where a test of each member would
 * give 'text' or 'record'. `string[] | null` loses its null in `Held` and gives 'values'. A number
 * or a boolean ends in `never`, so no kind can be written for it.
 */
type KindOf<Value, Held = NonNullable<Value>> = unknown extends Value
  ? 'any'
  : [Held] extends [never]
    ? never
    : [Held] extends [string]
      ? 'text'
      : [Held] extends [readonly object[]]
        ? 'rows'
        : [Held] extends [readonly unknown[]]
          ? 'values'
          : [Held] extends [object]
            ? 'record'
            : [Extract<Held, object>] extends [never]
              ? never
              : 'recordOrText';

/** A field that is always a record, always a list of them, or never either shows it by its first value. */
type NeedsKind<Value> = [KindOf<Value>] extends ['text']
  ? false
  : [KindOf<Value>, Extract<Value, Missing | readonly never[]>] extends ['record' | 'rows', never]
    ? false
    : true;

/**
 * The first half lets any field of the state have a line, stored or not, but only with the kind
 * that its type gives. The second half makes some of those lines compulsory. Its `unknown` adds no
 * demand on the value: joined with the first half, the kind stays as it was and only the question
 * mark goes.
 */
type KindsOf<Slice extends SliceName, State = RootState[Slice]> = {
  readonly [Field in keyof State]?: KindOf<State[Field]>;
} & {
  /**
   * A `string[]` needs its line even if it is never missing, because an empty list doesn't show
   * what belongs in it. A `string | null` needs none, and neither does a number, whose `never`
   * passes the test for 'text'. The lines with 'text' in the table are therefore a free choice:
   * the type checker won't miss one that is taken out.
   */
  readonly [Field in StoredField<Slice> & keyof State as NeedsKind<State[Field]> extends true
    ? Field
    : never]: unknown;
};

/** Only slices that have such a field need a line. */
type FieldKinds = { readonly [Slice in SliceName]?: KindsOf<Slice> } & {
  /**
   * `object` fits `KindsOf` only while each of its fields is optional, and then the slice drops
   * out of the compulsory ones. A slice of mere numbers and texts can be left out; give it a
   * stored `string[]` and the checker asks for the slice and for that field in it.
   */
  readonly [Slice in SliceName as object extends KindsOf<Slice> ? never : Slice]: unknown;
};

/**
 * What a stored field may hold, where its first value doesn't tell. The type checker asks for the line
 * of a new field, and refuses one that its type contradicts. "text" is for a field whose
 * readers bear no number in its place.
 */
export const FIELD_KINDS = {
  addressState: {
    selectedOrderType: 'text',
    nonBasketOrderType: 'text',
    addressFromLocation: 'record',
    addressResponse: 'record',
    currentLocation: 'record',
    deliveryAddress: 'record',
    deliveryLookupResponse: 'record',
    deliveryLookupStatus: 'record',
    deliveryTimeFromLookupResponse: 'record',
    fussySearchSuggestions: 'rows',
    guestUserData: 'record',
    nearBySuggestions: 'rows',
    placesSuggestions: 'rows',
    postcodeLookupResponse: 'record',
    reverseLookupAddressData: 'record',
    selectedAddress: 'record',
  },
  appConfiguratorState: {
    allergence_brandList: 'record',
    customHeaderConfig: 'rows',
    custom_language: 'record',
    dine_in_user_detail_config: 'record',
    home_page_map_zoom: 'record',
    menu_search_placeholder: 'values',
    orderNowSeoContents: 'record',
    order_experience_redirect_url_app: 'record',
    order_experience_redirect_url_web: 'record',
    order_tracking_config: 'record',
    payment_gateway: 'any',
    product_types: 'record',
    show_approval_list_for_stores: 'rows',
    stores_for_partner_login: 'any',
    supported_cards: 'record',
  },
  appFeedbackState: { feedbackData: 'record', feedbackIpData: 'record' },
  appState: {
    appStoreRatingByUser: 'record',
    appThemeConfig: 'record',
    bestMatchResponse: 'rows',
    countryBaseFeatureGateResponse: 'record',
    cssTemplate: 'record',
    currentUrlRoute: 'record',
    initialConfigWeb: 'record',
    language: 'record',
    lastKnownUserLocation: 'record',
    oldCss: 'record',
    policyLookupResponse: 'record',
    preRenderedStoreData: 'record',
    prevStoreConfigResponse: 'record',
    redirectParams: 'record',
    redirectRouteFromScoialLogin: 'record',
    s3ConfigResponse: 'record',
    storeConfigResponse: 'record',
    storeFromListResponse: 'record',
    unsupportedCountryResponse: 'record',
  },
  authState: {
    accountVerified: 'record',
    bulkUpdateConsentSuccess: 'any',
    consumerPromotionResponse: 'record',
    magicLinkButtonTapTime: 'record',
    magicLinkExpiryDetails: 'record',
    profileResponseWithoutConsent: 'record',
  },
  basketState: {
    basketUnAvailableItemsAndStatus: 'record',
    createBasketResponse: 'record',
    customFieldsPayload: 'any',
    customFieldsResponse: 'rows',
    custom_fields: 'rows',
    driverTips: 'any',
    groupOrderData: 'record',
    localCartItemQuantityAndPrice: 'record',
    lookupCouponResponse: 'record',
    lookupLoyaltyPointsResponse: 'record',
    loyaltyMigrationLoaderObj: 'recordOrText',
    loyaltyTransactions: 'any',
    missingItemArray: 'rows',
    missingItemsOnSchedule: 'rows',
    paymentStatus: 'any',
    restart: 'any',
    selectedDealItemInBasket: 'record',
    selectedDriverTips: 'record',
    template_fields: 'rows',
    user_selected_card: 'record',
    viewBasketResponse: 'record',
  },
  brandHomeState: {
    allBrandsList: 'rows',
    brandTakeaways: 'rows',
    selectedBrandDetails: 'record',
  },
  dineInState: { selectedDineInTableDetails: 'record' },
  envConfigState: { envConfigData: 'recordOrText' },
  eventOrderState: { selectedSlotTime: 'record' },
  giftCardstate: { giftCardEnabled: 'any', giftCardResp: 'recordOrText' },
  homeState: {
    currentOrderSResponse: 'record',
    filteredOurRecommendation: 'rows',
    ourRecommendationsResponse: 'rows',
    previousOrderId: 'values',
  },
  landingState: { countryList: 'record' },
  menuState: { orderTypeUpdate: 'record' },
  notificationState: { notificationsList: 'rows' },
  orderManagementState: {
    earlierBasket: 'record',
    gameModalShown: 'values',
    matchData: 'rows',
    reOrderDetails: 'record',
  },
  partnerState: { credentials: 'record', error: 'any' },
  preorderState: {
    chosenTime: 'record',
    disabledPreOrderSlots: 'rows',
    nextAvailableDaysSlots: 'record',
    preorderData: 'record',
  },
  profileState: {
    associated_accounts: 'values',
    guestUserProfile: 'record',
    loyaltyTransactions: 'record',
    profileResponse: 'record',
    unsavedProfile: 'record',
  },
  takeawayListReducer: {
    searchAddress: 'record',
    searchLookupResponse: 'record',
    searchedAddressData: 'record',
    selectedAddress: 'record',
  },
  top10State: { top10List: 'rows' },
  totalSavingsState: { totalSavingsResponse: 'record' },
  upsellingState: { upsellableCatergoriesForItem: 'rows' },
  verifiedUserState: { userData: 'record' },
  waitingBasketState: { basket: 'record' },
  yumviaHomeState: {
    autocompletePlaces: 'rows',
    recentOrdersResponse: 'record',
    recentTakeawayResponse: 'record',
    yumviaTotalSavings: 'record',
  },
} as const satisfies FieldKinds;
