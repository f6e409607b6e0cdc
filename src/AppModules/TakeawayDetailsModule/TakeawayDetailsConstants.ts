/*
 * Holds the fixed values that the takeaway pages share: which routes belong to one takeaway,
 * limits for folded content, the parts of map addresses and the names from which test ids are
 * built. The page lists build on each other, from front pages to menu pages to everything that
 * `isTakeawayPage` accepts. All of it is worked out once, when the module loads, from the route
 * table and the build settings.
 */
import { lowerCaseTable } from '#/K3VBaseModule/Analytics/lowerCaseTable';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { settings } from '#/platform/build/settings';

/**
 * Takes keys of the route table, so that a mistyped one fails to compile, but returns the
 * `route_name` of each, which is what a route's `name` can be compared with.
 */
const routes = (...keys: (keyof typeof SCREEN_OPTIONS)[]): readonly string[] =>
  keys.map((key) => SCREEN_OPTIONS[key].route_name);

/** Where the order type follows the takeaway. */
export const FRONT_PAGES = routes('MENU_SCREEN', 'CUSTOMER_CUSTOM_SCREEN');

/**
 * Contains the front pages, so a route added there counts as a menu page and as a takeaway page
 * too.
 */
export const MENU_PAGES = [
  ...FRONT_PAGES,
  ...routes(
    'MENU_SCREEN_FOR_DEEP_LINKING',
    'MENU_SCREEN_FOR_ITEM',
    'NEW_MENU_ITEM_SCREEN',
    'NEW_MENU_SUBCAT_ITEMS_SCREEN',
  ),
];

/**
 * Not exported: these pages count only by way of `isTakeawayPage`.
 */
const OTHER_PAGES = routes(
  'TAKEAWAY_DETAILS',
  'VIEW_ALL_REVIEWS',
  'GALLERY',
  // Orders of one takeaway, to be paid.
  'PBL_PAGE_PAYMENT',
  'UNIVERSAL_PBL_PAGE_PAYMENT',
);

/**
 * Compares the whole name, case included; a name outside both lists gives false.
 */
export const isTakeawayPage = (name: string): boolean =>
  [...MENU_PAGES, ...OTHER_PAGES].includes(name);

export const MAX_RATING_VALUE = 5;
export const AVG_RATING_VALUE = 3;
/** A takeaway with this rating has no reviews to open. */
export const MINIMUM_REVIEW_COUNT = 0;

/** Lines of a folded description; unfolded it has no limit. */
export const MAX_LINE_COUNT = 2;
/**
 * As `numberOfLines`, 0 means no limit in React Native, not an empty text.
 */
export const DEFAULT_LINE_COUNT = 0;

/** A gallery of more photos counts the others on its last tile. */
export const IMAGE_VALUES = { IMAGE_COUNT: 4 } as const;

export const HYGIENE_RATING_STATUS_COMPLETED = 'Completed';
export const SCHEME = { SCHEME_TYPE_FHIS: 'FHIS', SCHEME_TYPE_FHRS: 'FHRS' } as const;

/**
 * The hosts come from the build settings, so they can differ from build to build. The first parts
 * for Android and iOS already hold a '?', which is why the parts added to them start with '&':
 * `ANDROID_SCHEME_1` and `ANDROID_SCHEME_DESTINATION` together end in '?api=1&destination=', ready
 * for the value.
 */
const { google, googleUK, apple } = settings.directions;

/** The parts of the addresses that show the way on a map. */
export const MAP_URL_CONSTANTS = {
  IOS_SCHEME_1: `comgooglemapsurl://${google}/maps?f=d&views=traffic`,
  IOS_SCHEME_2: '&sspn=0.2,0.1&nav=1',
  ANDROID_SCHEME_1: `https://${google}/maps/dir/?api=1`,
  ANDROID_SCHEME_2: '&travelmode=driving&dir_action=navigate',
  APPLE_MAPS_SCHEME: `https://${apple}/?dirflg=d`,
  DEFAULT_APPLE_MAPS_SCHEME: 'maps:0,0?q=',
  CHECK_GOOGLE_MAPS_SCHEME: 'comgooglemaps://',
  CHECK_APPLE_MAPS_SCHEME: 'maps://',
  WEB_SCHEME: `https://${googleUK}/maps/search/`,
  ANDROID_SCHEME_DESTINATION: '&destination=',
  IOS_SCHEME_DESTINATION: '&daddr=',
  ANDROID_SCHEME_ORIGIN: '&origin=',
  IOS_SCHEME_ORIGIN: '&saddr=',
} as const;

/**
 * These values go into test ids together with those of `VIEW_ID`: 'takeaway_information' and
 * 'description' make up the 'AK_takeaway_information_description' that a test looks for. The
 * spelling is thus part of the id, 'hygenic' included, and changing it breaks such lookups. In
 * `VIEW_ID`, the entries written out after the table are those whose text is more than the key in
 * lower case, such as 'read_more_button' for `READ_MORE`.
 */
export const SCREEN_NAME = {
  HYGENIC_RATING_WIDGET: 'hygenic_rating_widget',
  IMAGE_GALLERY_EXPANDING_MODEL: 'image_gallery_expanding_model',
  IMAGE_MODAL_VIEW: 'image_modal_view',
  GALLERY_MODAL_VIEW: 'gallery_modal_view',
  INFORMATION: 'takeaway_information',
  CUISINES: 'cuisines_modal_view',
  TAKEAWAY_DETAIL_HEADER: 'takeaway_detail_header',
} as const;

/** Those that end in "_" are completed with a name or a number. */
export const VIEW_ID = {
  ...lowerCaseTable([
    'RATING_REVIEW_VIEW',
    'RATING_PLACEHOLDER_VIEW',
    'HEADING_VIEW',
    'BACKGROUND_IMAGE_TEXT',
    'SHOW_IMAGE_GALLERY_MODEL_CLICK',
    'CLOSE_IMAGE_GALLERY_MODEL_CLICK',
    'SHOW_IMAGE_MODEL_IMAGE_CLICK',
    'SHOW_MODAL_IMAGE',
    'SHOW_MODAL_GALLERY_IMAGE',
    'SHOW_GALLERY_IMAGE_SELECTED',
    'SHOW_GALLERY_IMAGE',
    'CALL_ICON',
    'DESCRIPTION',
    'READ_MORE_DOT',
    'MAP_LOCATION_TEXT',
    'MAP_ADDRESS',
    'HYGENIC_RATING_HOST_TEXT',
    'HYGENIC_RATING_HOST_LINK_TEXT',
    'HYGENIC_RATING_STATUS_TEXT',
    'HYGENIC_RATING_IMAGE_',
    'CUISINE_SELECTED',
    'CUISINE_UNSELECTED',
    'ABOUT_HEADING',
    'VIEW_MORE',
    'OPEN_HOURS_HEADING',
    'OPEN_HOURS_VIEW',
    'FOOD_HYGENIC_HEADING_VIEW',
    'LAST_INSPECTION_HEADING_VIEW',
    'RATING_HEADING_VIEW',
    'TICK_ICON',
    'SELECTED',
    'DELETE_POPUP_MODAL_CLOSE_ICON',
    'GALLERY_MODAL_LEFT_ARROW',
    'GALLERY_MODAL_RIGHT_ARROW',
    'GALLERY_TEXT',
    'MORE_TEXT',
    'TAKEAWAY_DETAIL_RATING',
    'TAKEAWAY_DETAIL_ORDER_NOW',
    'TAKEAWAY_DETAIL_ORDER_NOW_TOUCHABLE',
    'TAKEAWAY_DETAIL_TAKEAWAY_NAME',
    'TAKEAWAY_DETAIL_NAME_TOUCHABLE',
    'TAKEAWAY_DETAIL_ABOUT_TEXT',
    'TAKEAWAY_DETAIL_ABOUT_ICON',
    'INFO_PAGE_CONTENT',
    'INFO_PAGE_HEADER',
    'BACK_ICON',
    'SEE_MORE_TOUCHABLE',
    'CAROUSEL_NAV_CONTAINER',
    'CAROUSEL_NAV_LEFT_ARROW',
    'CAROUSEL_NAV_RIGHT_ARROW',
  ]),
  RATED_PLACEHOLDER_VIEW: 'rated_rating_placeholder_view',
  CLOSE_IMAGE_MODEL_CLICK: 'close_image_model_close_image_cLICK',
  INFORMATION_BODY_SCROLLVIEW: 'info_body_scrollview',
  READ_MORE: 'read_more_button',
  SHOW_MORE_VIEW: 'show_more',
  CUISINE_NAME: 'cuisine_name_',
  CUISINE_IMAGE: 'cuisine_image_',
  SELECTED_CUISINE_IMAGE: 'selected_cuisine_image_',
  CUISINE_VIEW: 'cuisine_view_',
} as const;

export const OPEN_HOURS_CONSTANTS = { CLOSED: 'CLOSED', INVALID_DAY: 'INVALID_DAY' } as const;
