import type { LooseFlag, LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

interface MenuVersion {
  readonly version?: LooseNumber;
  readonly new_version?: LooseNumber;
}

/** "open" or "closed" for each order type, in any letter case. */
export interface StoreStatus {
  readonly delivery?: string;
  readonly collection?: string;
  readonly restaurant?: string;
}

/** By day, "MON" to "SUN": its windows, as "11:00 - 14:30". */
export type WeekHours = Readonly<Record<string, readonly string[] | undefined>>;

/** One opening; its times are "YYYY-MM-DD HH:mm:ss" in the takeaway's zone. */
export interface BusinessHours {
  readonly business_date?: string;
  /** "Delivery" or "Collection". */
  readonly service_type?: string;
  readonly open_at?: string;
  readonly close_at?: string;
}

/** Its ends are "HH:mm:ss". */
interface OrderTimeWindow {
  readonly start_at: string;
  readonly end_at: string;
  readonly fulfillment_time?: LooseNumber;
}

type WeekWindows = Readonly<Record<string, readonly OrderTimeWindow[] | undefined>>;

interface PreorderHours {
  readonly pre_order?: LooseFlag;
  readonly next_open?: string;
}

/** A percentage off, on some days and from some order value. */
export interface AdvancedDiscountOffer {
  readonly value?: LooseNumber;
  readonly min_order?: LooseNumber;
  readonly maximum_discount_value?: LooseNumber;
  /** 1 delivery, 2 collection, 3 both. */
  readonly service_type?: LooseNumber;
  /** Sunday 1 to Saturday 7, as "1,2,3" or as a list. */
  readonly days?: string | readonly LooseNumber[];
  /** "HH:mm". */
  readonly start_time?: string;
  readonly end_time?: string;
  /** Its last day. */
  readonly end_date?: string;
  /** "MOBILE" or "WEB", in any letter case; any other holds everywhere. */
  readonly platform?: string;
  readonly first_time_user?: LooseFlag;
}

export interface StoreCuisine {
  readonly name: string;
  readonly image_url?: string;
}

export interface StoreTable {
  readonly id?: LooseNumber | null;
  readonly name?: string | null;
}

export interface SeoEntry {
  readonly title?: string;
  readonly description?: string;
  readonly keywords?: string;
}

/** One takeaway: how it is listed, and in full the configuration that its menu and basket need. */
export interface StoreConfiguration {
  readonly id?: LooseNumber;
  readonly config_id?: LooseNumber;
  readonly name?: string;
  readonly description?: string;
  readonly phone?: string;
  readonly host?: string;
  readonly slug_name?: string;
  readonly businessType?: string;
  readonly brand?: string;
  readonly brand_name?: string;
  /** Lists carry only their names. */
  readonly cuisines?: readonly (string | StoreCuisine)[];
  /** By page key. */
  readonly seo_details?: Readonly<Record<string, SeoEntry | undefined>>;
  /** The id of its container of tags, or the script of one. */
  readonly tag_manager?: string;
  readonly facebook_pixel_id?: string;
  /** HTML by which search engines know whose the site is. */
  readonly webmaster_tools?: string;

  readonly number?: string;
  readonly street?: string;
  readonly city?: string;
  readonly town?: string;
  readonly postcode?: string;
  readonly address?:
    | string
    | { readonly street?: string; readonly region?: string; readonly town?: string };
  readonly lat?: LooseNumber;
  readonly lng?: LooseNumber;
  /** A picture of the map around it, for sites. */
  readonly map_image_url?: string;
  readonly currency?: LooseNumber;
  readonly country?: readonly { readonly iso?: string }[];
  readonly country_id?: LooseNumber;
  readonly region?: readonly { readonly time_zone?: string }[];
  readonly time_zone?: string;

  readonly logo_url?: string;
  readonly website_logo_url?: string;
  readonly thumbnail_url?: string;
  readonly banner_url?: string;
  /** Of the takeaway's own site. */
  readonly portal_setting?: { readonly logo_url?: string };
  readonly setting?: {
    readonly slug_name?: string;
    readonly logo_url?: string;
    readonly banner_url?: string;
    readonly priority?: string;
    readonly priority_start_date?: string;
    readonly priority_end_date?: string;
    readonly discount?: LooseNumber;
  };

  readonly rating?: LooseNumber;
  readonly total_reviews?: LooseNumber;
  /** Whether its reviews may be shown. */
  readonly feedback?: string;
  /** The hygiene rating. */
  readonly rating_value?: LooseNumber;
  readonly website_hygiene_ratings_toggle?: string;

  readonly show_delivery?: LooseFlag;
  readonly show_collection?: LooseFlag;
  /** "to" for delivery, or "collection". */
  readonly default_order_type?: string;
  readonly delivery_time?: LooseNumber;
  readonly collection_time?: LooseNumber;
  /** By order type and weekday: the hours in which other minutes hold. */
  readonly order_time?: Readonly<Record<string, WeekWindows | undefined>>;
  readonly assign_driver_through?: string;
  /** "YES" or "ENABLED" where its orders are taken on a web page. */
  readonly web_view?: string;
  readonly store_status?: StoreStatus;
  readonly isStoreAccessible?: LooseFlag;

  readonly opening_hours?: {
    readonly advanced?: { readonly Delivery?: WeekHours; readonly Collection?: WeekHours };
  };
  readonly business_hours?: readonly BusinessHours[];
  readonly holiday_opening_hours?: readonly { readonly date?: string; readonly status?: string }[];
  readonly next_open?: string;
  readonly delivery_next_open?: string;
  readonly collection_next_open?: string;
  readonly delivery_next_open_message?: string;
  readonly collection_next_open_message?: string;
  readonly online_closed_message?: string;
  readonly online_msg?: string;

  readonly preorder?: string;
  readonly preorder_hours?: {
    readonly delivery?: PreorderHours;
    readonly collection?: PreorderHours;
  };
  readonly pre_order_asap?: string;
  readonly set_preorder_to_select_date_only?: string;
  /** The takeaway takes only so many orders for one time. */
  readonly order_volume?: LooseFlag;
  /** "ENABLED": deliveries and collections are counted apart. */
  readonly SPLIT_DELIVERY_PICKUP?: string;
  readonly is_event_ordering_enabled?: LooseFlag;
  /** 1: tables can be booked. */
  readonly booking_page?: LooseNumber;
  /** Minutes. */
  readonly interval_table_booking?: LooseNumber;
  readonly table_selections?: readonly StoreTable[];

  readonly syncMenu?: LooseNumber;
  readonly menu_version?: {
    readonly status?: string | boolean;
    readonly value?: MenuVersion;
    readonly data?: MenuVersion;
    readonly new_value?: MenuVersion;
  };
  /** By an item's restriction tag. A rule of type "COUNT" caps how many a basket may hold. */
  readonly item_eligibility_rules?: Readonly<Record<string, readonly ItemRule[] | undefined>>;
  readonly allergens_content?: string;
  readonly ask_postcode_first?: LooseFlag;
  /** The minimum order is measured by the subtotal. */
  readonly min_order_toggle?: LooseFlag;
  /** "ENABLED": the postcode question offers the address search. */
  readonly 'POSTCODE-SEARCH-ADDRESS'?: string;
  readonly basket_recommendation?: string;
  readonly our_recommendations?: string;
  /** How often a takeaway's own app suggests further items. */
  readonly item_upselling_config?: {
    readonly upsell_frequency?: LooseNumber | null;
    readonly upsell_max_count_per_order?: LooseNumber | null;
    readonly upsell_basket_frequency?: LooseNumber | null;
    readonly upsell_basket_max_count_per_order?: LooseNumber | null;
  } | null;
  readonly ORDER_ITEM_COMMENT?: string;
  readonly order_item_comment_count?: LooseNumber;
  readonly show_Schdule_option?: { readonly enable?: LooseFlag };

  /** "FULL": buy-one offers pair over the whole menu, else within a subcategory. */
  readonly bogof_type?: string;
  /** "ADVANCED" for discounts by order value. */
  readonly discount_type?: string;
  readonly SPECIAL_INSTRUCTION_ONLINE?: string;
  readonly special_instruction_online_count?: LooseNumber;
  /** "ENABLED": it asks questions of its own at checkout. */
  readonly CUSTOM_CHECKOUT?: string;
  /** "ENABLED": it takes orders from guests. */
  readonly GUEST_CHECKOUT?: string;
  /** "YES": the box for offers is ticked when somebody signs up in the takeaway's own app. */
  readonly opt_in_opt_out_email?: string;
  readonly opt_in_opt_out_sms?: string;

  /** "YES" or "ENABLED", in any letter case. */
  readonly card_payment?: string;
  readonly cash_payment?: string;
  /** How many orders a customer needs before cash is offered. */
  readonly orders_count?: LooseNumber;
  readonly merchant_id?: LooseNumber;
  /** Whom a tip is for, and whether one must be given. */
  readonly global_tip?: {
    readonly driver_tip?: LooseFlag;
    readonly restaurant_tip?: LooseFlag;
  } | null;
  readonly DRIVER_TIPS_MANDATORY?: string;
  readonly payment_provider?: string;
  readonly wallet_payment?: unknown;
  readonly advanced_discounts?: readonly AdvancedDiscountOffer[];
  readonly cash_discounts?: readonly { readonly percent?: LooseNumber }[];
  readonly DUAL_PRICE?: string;
  readonly DISABLE_CASH_FOR_ALCOHOL?: string;
  /** "ENABLED" where its customers collect points. */
  readonly loyalty_status?: string | null;
  readonly loyalty_status_message?: string | null;
  readonly ADVANCED_LOYALTY_SCHEME?: unknown;
  readonly ADVANCED_LOYALTY_SCHEME_FORCE_MIGRATION?: unknown;

  /** Who sold it the site: "reseller" or "plenzo" in any letter case, else the product itself. */
  readonly client_type?: string;
  /** "ACTIVE", in any letter case, where the product's own site lists it. */
  readonly yumvia_portal?: string;
  /** The mark at the foot of the takeaway's own site; "NO" hides it. */
  readonly show_customer_website_powered_by?:
    | string
    | {
        readonly show?: string;
        readonly reseller_logo?: string;
        readonly reseller_host?: string;
      }
    | null;

  readonly ios_link?: string;
  readonly android_link?: string;
  readonly HIDE_APP_INSTALL_POPUP?: string;
}

export interface ItemRule {
  readonly type?: string;
  readonly value?: LooseNumber;
  /** The word for the goods that it limits. */
  readonly label?: string;
}
