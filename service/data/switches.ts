import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import type { Portal } from './gates.ts';
import { PARTNER_STORES } from './partners.ts';
import { pictureUrl } from './pictureUrls.ts';
import { ORDER_NOW_TEXTS } from './seoTexts.ts';
import { CUSTOMER_STORE_ID } from './stores.ts';
import { APPROVAL_STORE_ID } from './storesAllNight.ts';

/** The list's header in colours of its own, with a banner; a part of Leeds has it. */
const CUSTOM_HEADER = {
  customPostCodes: ['LS6'],
  headerViewStyle: { backgroundColor: '#B8352B', textColor: '#FFFFFF', iconColor: '#FFFFFF' },
  dynamicHeaderViewStyle: { backgroundColor: '#B8352B' },
  bannerUrl: pictureUrl('promotion', 'two-for-one'),
};

/** Where a thumb under an order leads, and for how many minutes it is asked for. */
const EXPERIENCE_LINKS = { thumbs_up: '', thumbs_down: '', expiry_time: 10 };

/** Switches of the marketplace's apps; what isn't named here keeps the app's own default. */
export const DEFAULT_SWITCHES = {
  // The first entry holds wherever no other does.
  customHeaderConfig: [{ customPostCodes: [] }, CUSTOM_HEADER],
  disable_allergen: true,
  disable_password_login: false,
  home_page_map_zoom: {
    initialLandscapeZoom: 0.1,
    initialPortraitZoom: 0.1,
    landscapeZoom: 0.12,
    portraitZoom: 0.12,
  },
  enable_verified_user: false,
  // The marketplace has gift cards only with the second one.
  gift_card: true,
  store_specific_gift_card_redemption: true,
  enable_mfe_on_gift_card: true,
  enable_webview_on_gift_card: true,
  menu_item_vertical_view: false,
  orderNowSeoContents: ORDER_NOW_TEXTS,
  order_experience_redirect_url_app: EXPERIENCE_LINKS,
  order_experience_redirect_url_web: EXPERIENCE_LINKS,
  // Widgets of the page of an order under way: a list of their own, and entries for the usual list.
  order_tracking_config: { custom_config: [], replace_config: [] },
  /** "stripe" sends the wallet sheets to the payment SDK. */
  payment_gateway: '',
  show_basket_upsell_modal: false,
  show_apple_pay_for_app: true,
  show_apple_pay_from_version: '',
  show_google_pay_for_app: true,
  show_google_pay_from_version: '',
  show_approval_list_for_stores: [{ store_id: APPROVAL_STORE_ID, approval_list: 'ENABLED' }],
  stores_for_partner_login: PARTNER_STORES,
  show_item_rating: true,
  // Dishes that cost less aren't offered for rating.
  item_rating_threshold_value: 0,
  is_item_rating_mandatory: false,
  /** From this share on, in percent, pictured subcategories are a grid, as in the food hall. */
  two_column_image_threshold: 100,
  /** Somebody else's phone number may be taken over by proving it. */
  verify_otp: true,
} satisfies AppConfiguratorState;

/** An app of one brand shows nothing of the others. */
const ONE_BRAND = {
  customHeaderConfig: [{ customPostCodes: [] }],
  stores_for_partner_login: [],
} satisfies AppConfiguratorState;

export const defaultSwitches = (portal: Portal): AppConfiguratorState =>
  portal === 'yumvia' ? DEFAULT_SWITCHES : { ...DEFAULT_SWITCHES, ...ONE_BRAND };

/** Switches of one takeaway's or one franchise's own app and site, by its store id. */
export const OWN_SWITCHES: Readonly<Record<string, AppConfiguratorState>> = {
  [CUSTOMER_STORE_ID]: { menu_search_placeholder: ['Pizza', 'Pasta', 'Sides'] },
};
