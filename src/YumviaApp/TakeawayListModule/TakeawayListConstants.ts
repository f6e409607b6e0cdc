export const FILTER_TYPE = {
  DISTANCE_VALUE: 'Nearby',
  CUSTOMER_RATING: 'Rating',
  DELIVERY_TIME: 'Delivery_time',
  MINIMUM_ORDER: 'Minimum_order',
  DELIVERY_FEE: 'Delivery_fee',
  DISCOUNT: 'Discount',
  BEST_MATCH: 'BestMatch',
  /** Never stored: it takes the place of `DELIVERY_TIME` under collection. */
  COLLECTION_TIME: 'Collection_time',
  /** No sort key: a promotion with these words is the first-order coupon. */
  MIN_ORDER: 'Minimum order',
} as const;

export const FILTER_TAKEAWAY_LIST = {
  FOUR_STAR_ABOVE: '4StarAbove',
  FREE_DELIVERY: 'FreeDelivery',
  OFFER: 'Offer',
  HYGIENE_RATING: 'HygieneRating',
  LOW_DELIVERY_FEE: 'LowDeliveryFee',
} as const;

/** Where the country limits the distance of a delivery without naming the limit. */
export const DEFAULT_MILE_RESTRICTION = 5;
/** A well-rated takeaway has at least this rating, from more than that many reviews. */
export const MINIMUM_RATING_COUNT = 4;
export const MINIMUM_REVIEW_COUNT = 10;
export const MAXIMUM_CUISINE_COUNT = 20;
/** How many cuisines the filter panel shows before "show more". */
export const LIMIT_DISCOUNT_VALUE_TO_DISPLAY = 6;
export const NEW_LABEL = 'new';
/** Any other `distance_type` means kilometres. */
export const DISTANCE_TYPE = { MILES: 'miles' } as const;

/** The cuisines that a town's page prefers, and those that fill up to three. */
export const DEFAULT_CUISINES: readonly string[] = ['Indian', 'Chinese', 'Pizza'];
export const FALLBACK_CUISINES: readonly string[] = ['Burgers', 'Italian', 'Fish and Chips'];

/** The slice's fields with the sort and filters of the grocery list, and of brands and top 10. */
export const ZEDARA_FILTER = 'zedaraFilter';
export const OTHER_LIST_FILTER = 'selectedFilterValues';
export const FILTER_OBJ_KEYS = [ZEDARA_FILTER, OTHER_LIST_FILTER] as const;
export const SORT_AND_FILTER_OBJ_KEYS = {
  SORT_TYPE: 'sortType',
  FILTER_LIST: 'filterList',
  SELECTED_CUISINES: 'selectedCuisines',
} as const;

export const FILTER_TAKEAWAY_CONSTANTS = {
  TAKEAWAY_LIST: 'takeaway_list',
  FAVOURITE_TAKEAWAY_LIST: 'favourite_takeaway_list',
  CUISINE_LIST: 'cuisine_list',
  ANIMATED_CUISINES: 'AnimatedCuisine',
  GROCERIES_LIST: 'groceries_list',
  ORDER_HISTORY_STORE_RECOMMNEDATION: 'order_history_store_recommendation',
  /** `preorder` of a takeaway that takes pre-orders. */
  ENABLED: 'ENABLED',
} as const;

/** The group of all branded takeaways, beside those of the single brands. */
export const NATIONAL_BRAND = 'national';
export const POPULAR_BRANDS = 'Popular brands';
export const GROCERY_BRANDS_NAMES: readonly string[] = ['onestop'];
export const ZEDARA_LABELS = { OFFERS: 'offers', GROCERIES: 'groceries', GIFTS: 'gifts' } as const;
/** The grocery list's toggle, where its stores offer both order types. */
export const SMOOTH_TOGGLE = 'SMOOTH_TOGGLE';
export const FILTER_ICON = 'filter_icon';
export const SORT_CONTAINER = 'sort_container';
/** The slug of the top-10 list of new places. */
export const NEW_SPOTS = 'new-spots';
/** `app_filter` of a top-10 list that is ordered by distance. */
export const DISTANCE_FILTER = 'distance';

export const SEARCH_TYPE = {
  CUISINES_FILTER: 'cuisines_filter',
  TAKEAWAY_FILTER: 'takeaway_filter',
  FAVOURITE_TAKEAWAYS: 'favourite_takeaways',
  GROCERY_FILTER: 'grocery_filter',
  BRANDED_TA_FILTER: 'branded_ta_filter',
  OTHER_LIST_FILTER: 'other_list_filter',
  BRANCHES: 'branches',
  /** These two run on the typed text, without a place lookup. */
  NAME: 'name',
  FUZZY_SEARCH: 'fuzzySearch',
  /** Fills the postcode of a cuisine filter, which nobody reads. */
  POST_CODE: 'SW1A 1AA',
} as const;

/** The lists of takeaways in which a name can be searched for. */
export type SearchedList = (typeof SEARCH_TYPE)[
  | 'TAKEAWAY_FILTER'
  | 'GROCERY_FILTER'
  | 'OTHER_LIST_FILTER'
  | 'FAVOURITE_TAKEAWAYS'
  | 'BRANCHES'];

export const INVALID_POSTCODE_API_MESSAGE = 'Invalid postcode.';
export const LIVE_TRACKING_EVENT = {
  SELECT_TA_FILTER_TYPE_EVENT: 'select_takeaway_filter_type_event',
  PLACE_ORDER: 'place_order',
} as const;
export const FAVOURITE_TAKEAWAY = { YES: 'YES', NO: 'NO' } as const;

/** A card's height, until one has been measured. */
export const TA_WIDGET_HEIGHT = 252;
export const GROCERY_ACTION_HEADER_HEIGHT = 50;
export const TOP_10_BANNER_HEIGHT = { web: 300, mobile: 200 } as const;
export const ARROW_DIRECTION = { RIGHT: 'right', LEFT: 'left' } as const;
export const BRAND_LIST_GRADIENT = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } } as const;

export const ACCESSIBILITY_NAME = { YUMVIA_DEFAULT_IMAGE: '' } as const;

export const SCREEN_NAME = {
  CUISINES_SCREEN: 'cuisines_screen',
  FILTER_SCREEN: 'filter_screen_modal',
  COMMON_BUTTON_SCREEN: 'common_button_screen',
  NAVIGATOR_SCREEN: 'navigator_screen',
  TAKEAWAY_LIST_SCREEN: 'takeaway_list_screen',
  FAVOURITE_TAKEAWAY_LIST: 'favourite_takeaway_list',
  SORT_FILTER_SCREEN: 'sort_filter_screen',
  FILTERED_TAKEAWAY_LIST_SCREEN: 'filtered_takeaway_list_screen',
  OFFERS: 'offers',
  GROCERY_LIST: 'grocery_list_screen',
  HOME_SCREEN: 'home_screen',
  LOCATION_SEARCH_MODAL: 'location_search_modal',
  MENU_SCREEN: 'menu_screen',
} as const;
