/**
 * Holds the values that the app's switches have until the service's configuration is laid over
 * them. Card networks are listed by wallet and then by country id, and that table becomes the
 * supported_cards switch. The switches are written in two groups and joined at the end into
 * APP_CONFIGURATOR_DEFAULTS, which the reducer takes both as its starting state and as the source
 * of its types. A switch added to either group thereby becomes a field of that state.
 */
export const ALL_CARDS = ['AMEX', 'DISCOVER', 'INTERAC', 'JCB', 'MASTERCARD', 'VISA'];
/**
 * This is ALL_CARDS without AMEX and INTERAC: six names less two leaves four. Countries 3 and 4
 * use this one array under both wallets, so a change here alters four entries at once, and a
 * country that is to differ needs a list of its own, as country 1 has. ALL_CARDS is shared in the
 * same way, while Apple Pay's entry for country 7 spreads it into a new array to add MAESTRO. A
 * country id without an entry, such as 5, gives undefined when it is looked up.
 */
const OCEANIC_CARDS = ['DISCOVER', 'JCB', 'MASTERCARD', 'VISA'];

/** By wallet and country id. */
const SUPPORTED_CARDS: Readonly<Record<string, Readonly<Record<string, readonly string[]>>>> = {
  GOOGLE_PAY: {
    1: ['JCB', 'MASTERCARD', 'VISA'],
    2: ALL_CARDS,
    3: OCEANIC_CARDS,
    4: OCEANIC_CARDS,
    7: ALL_CARDS,
  },
  APPLE_PAY: {
    1: ['JCB', 'MAESTRO', 'MASTERCARD', 'VISA'],
    2: ['AMEX', 'DISCOVER', 'INTERAC', 'JCB', 'MAESTRO', 'MASTERCARD', 'VISA'],
    3: OCEANIC_CARDS,
    4: OCEANIC_CARDS,
    7: [...ALL_CARDS, 'MAESTRO'],
  },
};

/** What the app's switches are before the service has sent its own. */
export const SWITCHES = {
  // Location, takeaway lists and discovery
  skip_location_for_takeaway_listing: false,
  skip_location_with_search: false,
  show_cuisine_list: true,
  show_animated_cuisines_list: false,
  show_hygine_rating_in_takeaway_list_filter: true,
  show_order_waiting_time: true,
  show_order_type_toggle: true,
  show_single_orderType_toggle: true,
  show_offer_tab_option: true,
  show_branded_takeaways: false,
  branded_takeaways_position: 2,
  branded_takeaways_position_web: 1,
  show_brands_landing_page: false,
  show_top10: true,
  top10_minimum_count: 10,
  enable_locate_us_page: false,
  single_takeaway_redirect: false,
  home_schedule_popup: false,
  product_types: { Flowers: false, Food: true, Grocery: false },
  product_key: true as string | boolean,
  map_provider: 'google',

  // Home, takeaway pages and branding
  show_advance_home_screen: false,
  show_home_screen_gallery: false,
  show_about_option: true,
  show_guess_score_option: false,
  set_offer_animation_suration: 4000,
  hover_button_gradient: false,
  show_powered_by_yumvia_logo: true,

  // Menu and items
  menu_category_collapsed: false,
  menu_subcategory_collapsed: false,
  show_two_column_item_detail: true,
  show_previous_order_items: true,
  show_allergy_information: true,
  allergence_brandList: {
    'Harbour Grill': 'https://allergens.menu-pages.test/harbour-grill',
  } as Readonly<Record<string, string>>,
  advanced_category_image: false,
  show_ar_menu: false,
  item_min_max_qty_enable: true,
  should_add_multiple_bogo_items_by_default: false,
  allow_menu_and_addon_api_fetch_always: false,
  isV3_5FeatureEnabled: true,

  // Basket, upselling and order type
  default_instructions_max_length: 250,
  show_additionalInfo_into_comments: true,
  quick_cart_update: true,
  show_recommended_items: true,
  show_coupon_only_on_valid_address: false,
  show_gift_card_in_basket: false,
  show_instant_checkout: true,
  show_collection_switch_from_delivery: true,
  show_delivery_charge: false,
  set_default_order_type: true,
  set_asap_order_type_first: true,
  reset_slot_on_TA_switch: true,
  show_group_order: true,
  show_group_order_guest_option: true,
  is_inline_upsell: true,
  upsell_frequency: 2,
  upsell_max_count_per_order: 5,
  upsell_basket_frequency: 1,
  upsell_basket_max_count_per_order: 1,

  // Payments and fraud prevention
  show_google_pay_for_web: true,
  show_apple_pay_for_web: false,
  show_adyen_google_pay_for_web: true,
  show_adyen_google_pay_for_app: true,
  show_adyen_apple_pay_for_web: true,
  show_adyen_apple_pay_for_app: true,
  apple_pay_web_version: '3',
  supported_cards: SUPPORTED_CARDS,
  enable_fraud_prevention_sdk: true,
  enable_risk_sdk: true,

  // Sign-in, account and phone numbers
  show_magic_link: true,
  disable_recaptcha_magic_link: false,
  show_guest_login: true,
  show_google_recaptcha_for_web: true,
  show_google_recaptcha_for_app: true,
  phone_number_v2: false,
  show_phone_number_prefix_in_profile: true,
  franchise_loyalty_points: false,

  // Orders, tracking and support
  show_weather_animation_in_order_tracking: false,
  hide_timer_in_order_tracking: false,
  show_live_chat_option: true,
  show_help_option: true,
  show_support_option: true,

  // Dine-in and table booking
  is_new_dine_in_flow: true,
  dinein_quick_order: true,
  dine_in_user_detail_config: { first_name: false, last_name: false, phone: false, email: false },
  show_quick_review_popup_for_dineIn: false,
  show_phone_number_v2_for_table_booking: true,
  show_phone_number_validation_for_table_booking: false,
};

/** Held like the others, though nothing goes by them. */
const UNREAD_SWITCHES = {
  live_tracking: true,
  show_store_closed_banner: false,
  show_euro_logo: false,
  app_fallback_web_view: false,
  menu_item_vertical_layout_view: false,
  menu_layout_isVertical: false,
  show_menu_column_view_type: false,
  show_basket_instruction: true,
  show_quick_guest_checkout: true,
  show_adyen_google_pay: false,
  show_adyen_apple_pay: false,
  show_apple_pay: false,
  show_google_pay: false,
  apple_pay_payment_gateway: 'checkout',
  google_pay_payment_gateway: 'checkout',
  show_password_login_in_magic: false,
  show_app_googleReCaptcha: false,
  show_international_phonenumber: false,
};

/**
 * The two groups share no name; if one stood in both, the value from UNREAD_SWITCHES would win,
 * because it is spread last. The copy is shallow: product_types, supported_cards and the other
 * nested values are the same objects as in SWITCHES, so they must not be changed in place. Each
 * value also fixes the type of its switch in the reducer, which is why product_key is cast to
 * string or boolean: a plain true would admit booleans only.
 */
export const APP_CONFIGURATOR_DEFAULTS = { ...SWITCHES, ...UNREAD_SWITCHES };
