/*
 * Maps route names to address patterns in the form React Navigation reads: `:name` is a parameter,
 * a trailing `?` makes it optional and `*` takes what nothing else matches. `config()` joins the
 * table of the app's flavour, one takeaway or many, with the screens both share. The tables for
 * cuisines and locations and for a single item are exported apart, and `config()` doesn't include
 * them. Where a parameter reads differently in an address than in the app, `parse` converts it on
 * the way in and `stringify` on the way out.
 */
import { cleanSpecialCharForSeo } from '#/K3VBaseModule/Utils/cleanSpecialCharForSeo';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { SCREEN_OPTIONS } from '../RouteTable';
import { divideStoreId, multipleStoreId, storeIdOfOrder } from '../StoreIdUrls';

/**
 * Keyed by parameter name. An address holds only text, so a conversion always starts from a string
 * when reading, while the result may be of another type.
 */
type Conversions<Result> = Readonly<Record<string, (value: string) => Result>>;

/** How an address looks that opens a screen; names after a colon are the screen's parameters. */
export type ScreenPath =
  | string
  | {
      readonly path: string;
      /** Other addresses of the same screen, but not of those in it. */
      readonly alias?: readonly string[];
      readonly parse?: Conversions<unknown>;
      /**
       * Runs only for parameters the route has, though one that is present as undefined counts. A
       * conversion must therefore cope with undefined despite the declared type.
       */
      readonly stringify?: Conversions<string>;
      /**
       * Paths in here are appended to the holder's own, since this type offers no `exact` to opt
       * out.
       */
      readonly screens?: ScreenPaths;
    };
/**
 * The keys are `route_name` values, not the keys of `SCREEN_OPTIONS`; `ownNameRoutes` compares
 * them with route names to find the screens that have no path.
 */
export interface ScreenPaths {
  readonly [routeName: string]: ScreenPath;
}

const S = SCREEN_OPTIONS;

/**
 * Used for reading and for writing, so a text that is already cleaned has to pass through
 * unchanged, or the address would shift with each round trip.
 */
const town = (text: string) => cleanSpecialCharForSeo(text, true);
/**
 * Named like the path's parameter, as `town` is, so that the tables can list both in shorthand;
 * renaming either would detach the conversion from its parameter.
 */
const slug_name = (text: string) => cleanSpecialCharForSeo(text);

/** A takeaway opened by its id alone has neither word, and its address says so. */
const unlessMissing = (read: (text: string) => string) => (text: string) =>
  text === 'undefined' ? undefined : read(text);

/**
 * With 'order-tracking' and '/:refund_type?' this gives
 * 'order-tracking/:storeID/:orderId/:refund_type?'. `getCustomPathFromState` adds `storeID:
 * undefined` to a route that lacks it, so `multipleStoreId` is called even for an order that names
 * no takeaway.
 */
const orderPath = (word: string, rest = ''): ScreenPath => ({
  path: `${word}/:storeID/:orderId${rest}`,
  parse: { storeID: storeIdOfOrder },
  stringify: { storeID: (storeId) => String(multipleStoreId(storeId)) },
});

/** Marketplace and franchise apps, which hold many takeaways. */
export const franchiseScreens: ScreenPaths = {
  [S.MENU_SCREEN.route_name]: {
    path: ':town/:slug_name/ordernow',
    parse: { town: unlessMissing(town), slug_name: unlessMissing(slug_name) },
    stringify: { town, slug_name },
  },
  [S.MENU_SCREEN_FOR_DEEP_LINKING.route_name]: {
    path: 'ordernow/:slug_name/:town/:storeId?',
    parse: { storeId: divideStoreId },
  },
  [S.TAKEAWAY_DETAILS.route_name]: ':town/:slug_name/info',
  [S.VIEW_ALL_REVIEWS.route_name]: ':town/:slug_name/reviews',
  [S.GALLERY.route_name]: ':town/:slug_name/images',
  [S.NEW_MENU_ITEM_SCREEN.route_name]: ':town/:slug_name/item/:categoryName',
  [S.NEW_MENU_SUBCAT_ITEMS_SCREEN.route_name]:
    ':town/:slug_name/item/:categoryName/:subCategoryName',
  [S.FAVOURITE_TAKEAWAY_SCREEN.route_name]: 'favouritesTakeAway',
  [S.ORDER_TRACKING.route_name]: orderPath('order-tracking', '/:refund_type?'),
  [S.VIEW_ORDER.route_name]: orderPath('view-order'),
  [S.ORDER_HELP_VIEW.route_name]: orderPath('view-order-help'),
  [S.ORDER_HELP_WEB_VIEW.route_name]: orderPath('order-help'),
  [S.WHERE_IS_MY_ORDER_SCREEN.route_name]: orderPath('where-is-my-order-screen'),
  [S.REPORT_MISSING_ITEM_SCREEN.route_name]: orderPath('report-missing-item-screen'),
  [S.CANCEL_ORDER_SCREEN.route_name]: orderPath('cancel-order-screen'),
  [S.ADDITIONAL_INFO_RECEIPT.route_name]: orderPath('additional-info'),
  [S.CONTACT_US.route_name]: 'contact-us',
  [S.CHAT.route_name]: 'chat',
  [S.GUESS_THE_SCORE_SCREEN.route_name]: 'guess_the_score_screen/:orderId',
  [S.LOCATE_US.route_name]: 'locate-us',
  [S.CUISINE_BASED_TA_LIST_SCREEN.route_name]: 'cuisine/:selectedCuisines/:town',
  [S.APPLICABLE_DEAL_ITEMS_SCREEN.route_name]: 'applicable_deals_screen',
};

/** The app of a single takeaway. */
export const customerScreens: ScreenPaths = {
  [S.TAKEAWAY_DETAILS.route_name]: 'info',
  [S.VIEW_ALL_REVIEWS.route_name]: 'review',
  [S.GALLERY.route_name]: 'images',
  [S.NEW_MENU_ITEM_SCREEN.route_name]: 'order-now/:categoryName',
  [S.NEW_MENU_SUBCAT_ITEMS_SCREEN.route_name]: 'order-now/:categoryName/:subCategoryName',
  [S.ORDER_TRACKING.route_name]: 'order-tracking/:orderId',
  [S.VIEW_ORDER.route_name]: 'view-order/:orderId',
  [S.ORDER_HELP_VIEW.route_name]: 'view-order-help/:orderId',
  [S.WHERE_IS_MY_ORDER_SCREEN.route_name]: 'where-is-my-order-screen/:orderId',
  [S.REPORT_MISSING_ITEM_SCREEN.route_name]: 'report-missing-item-screen/:orderId',
  [S.CANCEL_ORDER_SCREEN.route_name]: 'cancel-order-screen/:orderId',
  [S.ADDITIONAL_INFO_RECEIPT.route_name]: 'additional-info/:orderId',
  [S.EVENT_ORDER.route_name]: 'eventorder',
  [S.DINE_IN.route_name]: 'dine-in',
  [S.TABLE_SELECTION.route_name]: 'table-selection',
  [S.SLOT_SELECTION.route_name]: 'slot-selection',
};

/**
 * Order doesn't matter here: the kit ranks patterns by how specific they are, so '*' doesn't hide
 * the entries after it. Two screens with the same pattern do matter, as the kit throws on such a
 * conflict; check the flavour tables too before adding a path.
 */
const commonScreens: ScreenPaths = {
  [S.PROFILE.route_name]: 'profile',
  [S.LOGIN.route_name]: 'login',
  [S.SOCIAL_LOGIN.route_name]: 'social-login',
  [S.TERMS_OF_USE.route_name]: 'terms-and-use',
  [S.TERMS_AND_CONDITIONS.route_name]: 'terms-and-condition',
  [S.PRIVACY_POLICY.route_name]: 'privacy',
  [S.ALLERGY_INFORMATION.route_name]: 'allergy',
  [S.ABOUT_US.route_name]: 'about-us',
  [S.WALLET.route_name]: 'wallet',
  [S.TRANSACTION_DETAILS_SCREEN.route_name]: 'transaction-details/:orderId',
  [S.BASKET.route_name]: 'basket',
  [S.FORGOT_PASSWORD.route_name]: 'forgot-password',
  [S.EMAIL_VERIFICATION.route_name]: 'email-verification',
  [S.SIGN_UP.route_name]: 'sign-up',
  [S.AUTOMATION.route_name]: 'automation',
  [S.RESET_PASSWORD.route_name]: 'reset-password/:token?',
  [S.SOCIAL_LOGIN_AUTHENTICATION.route_name]: 'social/:token?',
  [S.SOCIAL_LOGIN_AUTHENTICATION_V1.route_name]: 'socialv1/:token/:data?',
  [S.WEBVIEW_PAYMENT.route_name]: 'payment',
  [S.SAVED_CARD_DETAILS.route_name]: 'saved-card-details',
  [S.DELIVERY_ADDRESS.route_name]: 'delivery-address',
  [S.REFERRAL_SCREEN.route_name]: 'referral-screen',
  [S.SUPPORT.route_name]: 'support',
  [S.CHECKOUT.route_name]: 'checkout',
  [S.ADD_ADDRESS_FORM_SCREEN.route_name]: 'add-address-form',
  [S.FILTER_SCREEN_MODAL.route_name]: 'takeaway-filter-screen',
  [S.TABLE_BOOKING.route_name]: 'book-table',
  [S.LOYALTY_POINTS.route_name]: 'loyalty-points',
  [S.AGREEMENT.route_name]: 'agreement',
  [S.UNSUBSCRIBE.route_name]: 'unsubscribe',
  [S.LOCATION_FROM_WEB_SEARCH.route_name]: 'list/:locationinfo',
  [S.NOT_FOUND.route_name]: '*',
  [S.NOT_FOUND_404.route_name]: '404',
  [S.REGION_BASED_TA.route_name]: 'locations/:town',
  [S.CHANGE_PASSWORD.route_name]: 'change-password',
  [S.PROMOTION_DEALS.route_name]: 'promotions-deals',
  [S.COOKIES.route_name]: 'cookies',
  [S.COOKIE_DOCUMENT.route_name]: 'cookie-document/:policyname',
  [S.ORDER_HISTORY.route_name]: 'orderHistory',
  [S.EMAIL_CONFIRMATION.route_name]: 'email-confirmation',
  [S.EMAIL_AUTH.route_name]: 'email-auth',
  [S.RECEIPT_VIEW_SCREEN.route_name]: 'receipt/:storeID/:orderId',
  [S.MAGIC_LOGIN.route_name]: 'signin-with-email',
  [S.BRANDED_TAKEAWAY_LIST.route_name]: 'brands/:brandName?/:town?/:postcode?',
  [S.BRAND_HOME_PAGE.route_name]: 'brand/:brandName?',
  [S.GIFT_CARDS.route_name]: 'giftcards',
  [S.GIFT_CARD_PURCHASE_SCREEN.route_name]: 'giftcards/purchase',
  [S.GIFT_CARD_VIEW_BALANCE_SCREEN.route_name]: 'giftcards/check-balance',
  [S.TOP_10_TA_LIST_SCREEN.route_name]: 'top10/:listType?/:town?/:postcode?',
};

/**
 * The optional parameter lets 'cuisines' and 'cuisines/pizza' open the same screen. 'locations'
 * has to stay without a parameter, because 'locations/:town' belongs to another route in
 * `commonScreens`.
 */
export const allLocationsCuisines: ScreenPaths = {
  [S.CUISINES_LOCATION_LIST.route_name]: 'cuisines/:selectedCuisines?',
  [S.SERVICABLE_LOCATION_LIST.route_name]: 'locations',
};

/**
 * The number of segments picks the screen: one or two after 'order-now' open a category or
 * subcategory, three or four an item. 'order-now/Pizza/Classic/Margherita/12' gives an `itemId` of
 * '12', and without the last segment it is absent. When an address is written,
 * `getCustomPathFromState` strips the '/#' that may follow this pattern.
 */
const itemPath = 'order-now/:categoryName/:subCategoryName/:itemName/:itemId?';

/**
 * An item's address belongs to its overlay while that is in front, else it opens the menu at that
 * item. The "#" only keeps the two patterns apart.
 */
export const customerItemScreen = (isItemInFront: boolean): ScreenPaths => ({
  [S.MENU_SCREEN_FOR_ITEM.route_name]: isItemInFront ? `${itemPath}/#` : itemPath,
  [S.NEW_MENU_ITEM_DETAIL_SCREEN.route_name]: isItemInFront ? itemPath : `${itemPath}/#`,
});

/**
 * Only the app opens these, and their addresses lead home: one is for staff, the others are empty
 * or a dead end without their parameters.
 */
export const WITHOUT_ADDRESS: readonly string[] = [
  S.CONFIGURATOR.route_name,
  S.ALERT.route_name,
  S.PAYMENT_PROCESSING_SCREEN.route_name,
  S.TAKEAWAY_FALL_BACK_SCREEN.route_name,
  S.NEW_MENU_SUBCAT_SCREEN.route_name,
  S.MINIMUM_ORDER_POPUP.route_name,
  S.FREE_GIFT_ITEMS.route_name,
];

/**
 * A function, so the flavour is asked for at each call and not when the module loads. The shared
 * screens are spread last: a route named in both tables would get its path from `commonScreens`.
 */
export const config = (): ScreenPaths => ({
  ...(isCustomerApp() ? customerScreens : franchiseScreens),
  ...commonScreens,
});
