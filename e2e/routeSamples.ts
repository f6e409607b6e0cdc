/*
 * Holds the parameters with which a test can open the app's routes, keyed by route name. Small
 * shared objects describe one place, one takeaway and one order, and the samples are spread
 * together from them, so that routes about the same thing agree. The ids come from the local back
 * end's data, which keeps the samples in step when that data changes.
 */
import { DEMO_ORDER_ID, REFUNDED_ORDER_ID } from '../service/data/pastOrders.ts';
import { CUSTOMER_STORE_ID } from '../service/data/stores.ts';
import type { RouteName } from '../src/K3VBaseModule/Navigation/RouteTable.ts';
import type { NameWithParams, ParamsOf } from '../src/K3VBaseModule/Navigation/RouteTypes.ts';

/**
 * The first half lets any route have a sample, the second demands one for each name in
 * `NameWithParams`. A name in both is required, as an intersection keeps the stricter side, and
 * each sample is checked against the parameters of its own route.
 */
type Samples = { readonly [Name in RouteName]?: ParamsOf<Name> } & {
  readonly [Name in NameWithParams]: ParamsOf<Name>;
};

const place = { town: 'york', postcode: 'YO17HH' };
/**
 * This and the next two build on each other: `item` holds all of `category`, which holds all of
 * `takeaway`. A key changed here reaches the samples of the menu, the category and the dish alike.
 */
const takeaway = { town: 'york', slug_name: 'tavola', storeID: CUSTOMER_STORE_ID };
const category = { ...takeaway, categoryName: 'pizza' };
const item = { ...category, subCategoryName: 'pizza', itemName: 'margherita' };
/**
 * The id is a number in the data but a string here, as it would be in an address.
 */
const order = { orderId: String(DEMO_ORDER_ID), storeID: CUSTOMER_STORE_ID };
/**
 * Here the order's id stays a number, under another key than in `order`, so the two can't stand in
 * for each other. The review samples share this object, and one of them also repeats it inside its
 * `data`.
 */
const reviewed = {
  order_id: DEMO_ORDER_ID,
  store: { id: CUSTOMER_STORE_ID, name: 'Tavola' },
  review: { id: 1, name: 'Robin', value: 5, delivery: 5, food: 4, message: 'Still hot.' },
};
/**
 * Kept apart from the order above, since the payment routes need one that is still to be paid.
 */
const unpaidOrderId = '900001';
const page = 'https://yumvia.test/';

/**
 * What a test opens each route with, from the local back end's data. A route that can't do without
 * parameters doesn't compile until it stands here.
 */
export const routeSamples: Samples = {
  offers: place,
  grocery: place,
  top_10_list: place,
  top_10_ta_list_screen: { ...place, listType: 'top-rated' },
  brands: { ...place, brandName: 'munchara' },
  brand_home_page: { brandName: 'munchara' },
  region_based_ta: { town: 'york' },
  list: { locationinfo: place.postcode },
  cuisine_based_ta_list_screen: { selectedCuisines: 'italian', town: 'york' },

  menu_screen: takeaway,
  minimum_order_popup_modal: { ...takeaway, screenName: 'checkout', orderMoreValue: '4.50' },
  menu_screen_for_deepLinking: { town: 'york', slug_name: 'tavola' },
  menu_screen_for_item: item,
  new_menu_item_detail_screen_modal: item,
  item: category,
  subcat_items: { ...category, subCategoryName: 'pizza' },
  takeaway_details: takeaway,
  order_review_all: takeaway,
  gallery: takeaway,
  ar_view: { imageUri: page },

  free_gift_items_modal: { freeItems: [{ id: 1, item_id: 1, name: 'Garlic Bread' }] },
  confirm_modal_modal: { onAccept() {} },
  payment_processing_modal: { orderId: unpaidOrderId },
  pbl_page_payment: {
    orderId: unpaidOrderId,
    store: String(CUSTOMER_STORE_ID),
    isFromPBL: false,
    isFromInitial: true,
  },
  universal_pbl_page_payment: {
    url: 'https://pay.yumvia.test/mine',
    deeplinkPaths: ['', 'mine'],
  },

  order_tracking: order,
  view_order: order,
  order_review_modal: { ...reviewed, data: { id: DEMO_ORDER_ID, total: 12.3, ...reviewed } },
  post_review_modal: reviewed,
  view_review_modal: reviewed,
  receipt: order,
  additional_info: {
    ...order,
    data: [{ label: 'Who fetches it?', value: 'Sam', showCustomerReceipt: true }],
  },
  order_help_view: order,
  order_help_web_view: { ...order, storeHost: 'yumvia.uk.test' },
  where_is_my_order_screen: order,
  report_missing_item_screen: order,
  cancel_order_screen: order,
  guess_the_score_screen: order,
  transaction_details_screen: { orderId: String(REFUNDED_ORDER_ID) },
  help_webview_screen: { url: page },

  social_login_authentication_v1: { token: '' },
  cookie_document: { policyname: 'cookies' },
  alert_modal: { title: 'Notice', description: 'Something to know.', positiveButtonText: 'OK' },
};
