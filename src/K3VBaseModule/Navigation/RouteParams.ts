import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import type { BasketLine, GiftItem } from '#/AppModules/BasketModule/BasketModels';
import type { PaymentAction } from '#/AppModules/BasketModule/BasketPaymentModels';
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import type { MenuSubcategory, ShownItem } from '#/AppModules/MenuModule/MenuModels';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import type { WalletTransaction } from '#/AppModules/WalletModule/WalletModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { K3VModalProps } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import type {
  FilteredList,
  OtherFilterKey,
} from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import type { RouteName } from './RouteTable';

/** What the shell itself reads of any route. */
export interface CommonParams {
  /** Goes to analytics with the opening of the screen. */
  analyticsObj?: object;
  isFromFooter?: boolean;
  isScrollToTop?: boolean;
  /** The page whose title an overlay takes. */
  titleRouteName?: RouteName;
  redirectScreenName?: RouteName;
}

/** Where a list looks for takeaways. Addresses say `postcode`, searches `postCode`. */
export interface PlaceParams {
  town?: string | null;
  postcode?: string | null;
  postCode?: string | null;
  lat?: LooseNumber | null;
  lng?: LooseNumber | null;
  selectedAddress?: ServerRecord | null;
}

type OtherList = Pick<FilteredList, 'isOtherList' | 'otherTakeawayList'>;

/** What the takeaway list reads, on each of its routes. */
export interface TakeawayListParams extends PlaceParams {
  /** The cuisine in the page's path. */
  selectedCuisines?: string | false;
  /** Those that a link names. */
  cuisines?: readonly string[];
  isSingleCuisine?: boolean;
  searchText?: string;
  /** Runs after a cuisine was tapped. */
  applyFilter?: () => void;
}

/** The app of a single takeaway needs none of these. */
interface Takeaway {
  town?: string | Missing;
  slug_name?: string | Missing;
  storeID?: LooseNumber | Missing;
}

interface Order {
  orderId: LooseNumber | Missing;
  storeID?: LooseNumber | Missing;
}

interface ReviewedOrder {
  order_id?: LooseNumber;
  store?: StoreConfiguration | Missing;
  storeID?: LooseNumber | Missing;
}

/** From where an order is looked at; the receipt's request tells it. */
type OrderSource = 'order_history' | 'order_status' | 'wallet';

export interface ViewOrderRouteParams extends Order {
  /** The order as the list holds it. */
  data?: OrderRecord;
  sending?: string;
  name?: string;
  source?: OrderSource;
  delivery_time?: string | Missing;
  token?: string;
  fromPushNotification?: boolean;
  /** The opener has asked for the receipt. */
  isViewOrderHit?: boolean;
  /** The order's page below still shows the receipt, which so outlives this screen. */
  isFromOrderStatusScreen?: boolean;
  storeHost?: string;
}

/** An earlier order that is placed again. */
interface ReOrder {
  isFromReOrder?: boolean;
  reOrderActionParams?: Order & { sending?: string; navigation?: unknown; reOrderFrom?: string };
}

interface Category extends Takeaway {
  categoryName: string;
  /** Wins over the name, which another category may have too. */
  categoryId?: LooseNumber;
  title?: string;
}

interface Item extends Category {
  subCategoryName: string;
  itemName: string;
  itemId?: LooseNumber;
}

interface MissingProfile {
  /** The details are those of a guest. */
  guestUser?: boolean;
  verified?: boolean;
  /** An order waits for these details; it goes on once they are saved. */
  isUpdateProfile?: boolean;
  isFromReOrder?: boolean;
  isFromPayByLink?: boolean | null;
  /** A user without a phone number is told to add one. */
  showUpdatePhoneNumber?: boolean;
  bypassGuestAcknowledgement?: boolean;
}

interface AddressForm {
  viewType?: string;
  searchType?: string;
  /** No place is known yet: there is no way back, and the list takes the search's place. */
  formLocationFetch?: boolean;
  isFromBasket?: boolean;
  isFromPromotionCoupon?: boolean;
  isFromPromotionOffer?: boolean;
  /** The form searches again, from this text, for the address with this id. */
  isEditFormattedAddress?: boolean;
  addressText?: string;
  addressId?: LooseNumber | null;
  // Handed on to the form.
  source?: string | null;
  isFromEdit?: boolean;
  popBack?: boolean;
  paymentAction?: PaymentAction | null;
}

interface MinimumOrder extends Takeaway, ReOrder {
  screenName?: string;
  /** What the basket lacks, with two decimals. */
  orderMoreValue?: string;
  selectedAddress?: AddressRecord | null;
  isFromBasket?: boolean;
}

/** The address form and the pin screen hand these to each other. */
interface AddressEntry {
  viewType?: string | null;
  /** The address that is edited, or the place to start from. */
  data?: AddressRecord | null;
  /** Where the flow began: "address_book", "checkout" or "search_takeaway". */
  source?: string | null;
  /** The pin, as it was confirmed. */
  geoLocation?: {
    latitude: LooseNumber;
    longitude: LooseNumber;
    latitudeDelta?: number;
    longitudeDelta?: number;
  };
  location_accuracy?: string;
  latitude?: LooseNumber;
  longitude?: LooseNumber;
  latitudeDelta?: number;
  longitudeDelta?: number;
  /** Entered by hand, without a place. */
  isManual?: boolean;
  /** The entry by hand was opened from the basket or the checkout. */
  type?: boolean;
  /** An update closes the screen below as well. */
  popBack?: boolean;
  onItemPress?: ((address: AddressRecord) => void) | null;
  /** Runs once the address is saved. */
  paymentAction?: PaymentAction | null;
  /** `data` is a new place for the form that is open. */
  isEditFormattedAddress?: boolean;
  isFromEdit?: boolean;
  isFromAddresForm?: boolean;
  isFromOrderTypeModal?: boolean;
  forSearchTA?: boolean;
  /** The typed address was found as another one, and the user chooses between the two. */
  isReversLookup?: boolean;
  revesreLookupAddressObj?: {
    orginalAddress: AddressRecord;
    reverseLookupAddress: AddressRecord;
    reverseLookupAddressMatchFormData: readonly { value?: unknown; mismatch: boolean }[];
  };
}

/** What the frame around a bank's page knows of the order that is paid there. */
interface PaidInFrame {
  storeID?: LooseNumber | Missing;
  cartId?: LooseNumber | Missing;
  /** A takeaway has made it, and sent a link. */
  isFromPBL?: boolean;
}

type Notice = Pick<
  K3VModalProps,
  | 'title'
  | 'description'
  | 'positiveButtonText'
  | 'positiveButtonStyle'
  | 'positiveButtonTextStyle'
  | 'titleTextStyle'
  | 'descriptionTextStyle'
  | 'dialogCancelable'
  | 'titleCenter'
  | 'textAllCaps'
>;

type ByRouteName<List extends Record<Exclude<keyof List, RouteName>, never>> = List;

/** The parameters of each route that takes any: a screen adds its line here. */
export type OwnParams = ByRouteName<{
  // With `screen` it opens that tab, which gets `params`.
  /** `tN` names the table. */
  'dine-in': { tN?: string };
  takeaway_list_screen: PlaceParams & {
    screen?: RouteName;
    params?: PlaceParams & Takeaway & { isFromReOrder?: boolean; isFromRecentTakeAway?: boolean };
  };
  home: TakeawayListParams;
  offers: PlaceParams;
  grocery: PlaceParams & { businessType?: string };
  top_10_list: PlaceParams;
  top_10_ta_list_screen: PlaceParams & { listType?: string };
  brands: PlaceParams & { brandName?: string; isBrandedTAList?: boolean };
  top_cuisines_modal: { handleCheckBox?: (cuisine: string) => void; scrollToTop?: () => void };
  filter_Screen: PlaceParams & FilteredList;
  cuisine_screen_modal: PlaceParams & OtherList & { filterTypeValue?: OtherFilterKey };
  sorting_options_modal: OtherList & { filterName?: OtherFilterKey; analyticsScreenName?: string };
  brand_home_page: { brandName?: string };
  region_based_ta: PlaceParams;
  favourite_takeaway_screen: { viewType?: string };
  list: { locationinfo: string };
  cuisines_location_list: { type?: string; selectedCuisines?: string };
  cuisine_based_ta_list_screen: {
    selectedCuisines: string | false;
    town?: string;
    searchText?: string;
  };

  menu_screen: Takeaway & {
    /** The takeaway as the list knows it. */
    storeConfig?: StoreConfiguration;
    isLoading?: boolean;
    isFromReOrder?: boolean;
    isFromRecentTakeAway?: boolean;
    isFromCartIcon?: boolean;
    /** The basket has just been emptied. */
    isFromClearCart?: boolean;
    fromMinimumOrderPopUp?: boolean;
    /** A category to bring into view, by its name or slug; `categoryName` on the site. */
    catId?: string;
    categoryName?: string;
    /** The route from which it was opened. */
    basket_source?: string;
    /** "No" leaves the search without the focus. */
    keyboardFocus?: string;
    selectedOrderType?: string;
  };
  menu_screen_for_deepLinking: { slug_name: string; town: string; storeId?: LooseNumber };
  menu_screen_for_item: Item;
  new_menu_item_detail_screen_modal: Partial<Item> & {
    /** A dish, or the line of the basket that is edited. */
    itemDetail?: ShownItem | BasketLine;
    isFromBasketScreen?: boolean;
    subCatImage?: string;
    isLandscapeTabletWebDevice?: boolean;
    fromSearchMenu?: boolean;
    /** Opened from a suggestion. */
    upsold?: boolean;
    fromBasketRecommendation?: boolean;
    /** Opened from the gifts, or for what a coupon gives away. */
    isFromFreeItem?: boolean;
    isFromCouponFreeItem?: boolean;
    /** Opened from what was ordered before: it may not be sold for the chosen order type. */
    isFromPreviousOrder?: boolean;
  };
  item: Category;
  new_menu_subcategory_screen: {
    /** The category. */
    item?: { id?: LooseNumber; name?: string; data: readonly MenuSubcategory<ShownItem>[] };
    title?: string;
    description?: string;
  };
  subcat_items: Category & { subCategoryName?: string; subCategoryId?: LooseNumber };
  takeaway_details: Takeaway & { storeId?: LooseNumber; isFromMenu?: boolean };
  order_review_all: Takeaway & {
    isFromMenu?: boolean;
    storeId?: LooseNumber;
    storeName?: string;
    store?: StoreConfiguration | Missing;
    rating?: LooseNumber | false;
    noOfReviews?: LooseNumber;
  };
  gallery: Takeaway & { isFromMenu?: boolean };
  ar_view: { imageUri: string };

  basket: ReOrder & {
    /** Changes when the user comes back from a profile that an order asked for. */
    isProfileUpdated?: boolean;
  };
  checkout: ReOrder;
  driver_tip_modal: {
    /** Who has chosen nothing yet is put on "no tip". */
    isFromWebBasket?: boolean;
    /** Closing leads back, and not on to the basket. */
    isFromEditTip?: boolean;
    isFromReOrder?: boolean;
  };
  free_gift_items_modal: {
    freeItems?: readonly GiftItem[];
    showBackButton?: boolean;
    isFromCouponFreeItem?: boolean;
  };
  menu_search_modal: Takeaway;
  group_ordering_modal: Takeaway & {
    storeId?: LooseNumber;
    groupId?: LooseNumber;
    groupParticipant?: boolean;
    /** Of an invitation, so it may hold anything. */
    groupData?: { readonly group_name?: unknown };
  };
  confirm_modal_modal: {
    /** Goes on with what needed the consent, and closes the screen. */
    onAccept: () => void;
    isFromReOrder?: boolean;
    legalItems?: readonly BasketLine[];
    cartID?: LooseNumber | null;
    storeID?: LooseNumber | null;
  };
  add_card_webview_screen: { url?: string };
  webview_payment: PaidInFrame & { url?: string };
  new_card_payment_modal: PaidInFrame;
  payment_processing_modal: { loaderMsg?: string; orderId?: LooseNumber };
  pbl_page_payment: {
    orderId: LooseNumber | undefined;
    host?: string | Missing;
    store?: string;
    appLink?: string;
    url?: string | Missing;
    isFromPBL: boolean;
    isFromInitial: boolean;
  };
  universal_pbl_page_payment: { url: string; deeplinkPaths: readonly string[] };
  /** Which ways its order can be paid in. */
  payment_type_selection_modal: {
    selected?: string | null;
    isUserLoggedIn?: boolean;
    cardPaymentEnabled?: boolean;
    isWalletEnabled?: boolean;
    showBuyWithButton?: boolean;
  };
  /** The link's own page, which takes the payment itself. */
  pbl_web_view_screen: { url?: string; cartID?: LooseNumber | Missing };

  notifications: { showBackButton?: boolean };
  order_history: Partial<Order>;
  order_tracking: Order & {
    /** It was placed a moment ago. */
    isFromCheckOut?: boolean;
    /** It was paid on a page of the bank's, which must not come back. */
    isFromWebviewPayment?: boolean;
    refund_type?: string;
    name?: string;
    sending?: string | Missing;
    store?: StoreConfiguration | Missing;
    fromPushNotification?: boolean;
    isFromItemSubstitution?: boolean;
    /** The opener; the home page's orders are asked for anew when this one closes. */
    screenName?: string;
    source?: OrderSource;
    /** The opener has asked for the receipt. */
    isViewOrderHit?: boolean;
    token?: string;
  };
  view_order: ViewOrderRouteParams;
  /** The order that is rated. */
  order_review_modal: ReviewedOrder & {
    data?: OrderRecord;
    /** The stars that were tapped before it opened. */
    orderRating?: number;
  };
  post_review_modal: ReviewedOrder & { review?: ReviewRecord | Missing; isEdit?: boolean };
  view_review_modal: ReviewedOrder & { review?: ReviewRecord | Missing; delivery_time?: string };
  receipt: Order & {
    /** Opens the receipt of an order that was made at a kiosk. */
    token?: string;
  };
  additional_info: Order & {
    /** What the customer answered; it is asked for where it isn't given. */
    data?: readonly CustomFieldAnswer[] | null;
  };
  order_help_view: Order & { isFromOrderView?: boolean };
  order_help_web_view: Order & { storeHost: string };
  where_is_my_order_screen: Order;
  report_missing_item_screen: Order;
  cancel_order_screen: Order;
  guess_the_score_screen: Partial<Order>;
  guess_score_terms_and_conditions: { url?: string };
  transaction_details_screen: Order & {
    /** The wallet's row, which needs no request. */
    transactionDetail?: WalletTransaction;
    /** Opened from a cancelled order, to move this part of its refund to the card. */
    isFromCancelOrderView?: boolean;
    amount?: LooseNumber;
  };
  /** The money to move from the wallet to the card. */
  confirm_transaction_modal: {
    orderId?: LooseNumber;
    amount?: LooseNumber;
    transactionType?: string;
    isFromCancelOrderView?: boolean;
  };
  help_webview_screen: { url: string; title?: string };
  Support: {
    /** The page of text whose link has led here; Android's back key returns to it. */
    fromWebview?: RouteName;
    /** What was chosen before the sign-in, which has carried it out. */
    module?: string;
  };
  /** Who wants to chat about what, as the phone app writes it into the page's address. */
  chat: { data?: string };

  location_pick: { showHeader?: boolean };
  location_search_modal: AddressForm & { isFromOrderTypeModal?: boolean };
  add_location_search_modal: AddressForm;
  add_address_form_modal: AddressEntry;
  address_modal: AddressEntry;
  get_address_map_modal: AddressEntry;

  minimum_order_popup_modal: MinimumOrder;
  address_selection_screen_modal: Partial<MinimumOrder>;
  basket_location_request_modal: {
    viewType?: string;
    isNextScreenTransfer?: boolean;
    /** Why it asks: the customer has searched at another place than that of his address. */
    isAtNewPlace?: boolean;
  };

  /** An order or a payment needs something that the profile lacks. */
  profile: MissingProfile;
  profile_modal: MissingProfile;
  merge_account_modal: { isUpdateProfile?: boolean };
  otp_screen_modal: { isUpdateProfile?: boolean; isFromReOrder?: boolean };
  reset_password: { token?: string };
  login: { email?: string; isFromEmailVerify?: boolean };
  sign_up: { email?: string };
  forgot_password: { email?: string };
  email_verification: { email?: string };
  'signin-with-email': { email?: string };
  /** With the token of a link only its sign-in is shown. */
  email_confirmation: { email?: string; token?: string };
  /** Of the link in the mail. */
  email_auth: { token?: string };
  /** Without the way in as a guest, where only a customer can go on. */
  social_login_modal: { hideGuest?: boolean };
  agreement: { isFromSignUp?: boolean; prevRouteURLName?: string };
  social_login_authentication: { token?: string; type?: string };
  social_login_authentication_v1: { token: string; data?: string; type?: string };

  /** A page about allergens, or the takeaway's own one. */
  allergy_information: { urlToLoad?: string; showBackButton?: boolean };
  'terms-and-condition': { showBackButton?: boolean };
  'terms-and-use': { showBackButton?: boolean };
  privacy: { showBackButton?: boolean };
  gift_cards: { url?: string | null };
  gift_card_purchase_screen: { url?: string | null };
  gift_card_view_balance_screen: { url?: string };
  cookie_document: { policyname: string };
  alert_modal: Notice & { description: string };
}>;
