/*
 * Keeps the app's switches in one flat slice that starts from the built-in defaults. Its type
 * joins the defaults with the switches that only the service sends, then makes every one optional
 * and nullable. One action changes the slice by laying its payload over what is there; any other
 * action returns the same object. Readers must therefore be ready for null or undefined, even
 * where a default exists.
 */
import type { AppAction } from '#/App/allActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { APP_CONFIGURATOR_DEFAULTS } from './AppConfiguratorDefaults';
import type { CustomHeaderConfig } from './HeaderConfigModels';

/**
 * Derived from the value, so a new default is typed here without a second list to keep in step.
 */
type Defaults = typeof APP_CONFIGURATOR_DEFAULTS;

/** Switches that exist only when the service sends them. */
interface ServerSwitches {
  /** True once the service's files have been laid over the defaults. */
  readonly server_update?: boolean;
  readonly apple_pay_merchant_id?: string;
  readonly apple_pay_merchant_id_web?: string;
  readonly customHeaderConfig?: readonly CustomHeaderConfig[];
  readonly custom_language?: Readonly<Record<string, string>>;
  readonly disable_allergen?: boolean;
  readonly disable_cash_for_alcohol?: boolean;
  readonly disable_password_login?: boolean;
  readonly enable_mfe_on_gift_card?: boolean;
  readonly enable_verified_user?: boolean;
  readonly enable_webview_on_gift_card?: boolean;
  readonly gift_card?: boolean;
  readonly gtm_conversion_key?: string;
  /** How many degrees the map spans: at first, and where it follows the position. */
  readonly home_page_map_zoom?: {
    readonly initialLandscapeZoom?: number;
    readonly initialPortraitZoom?: number;
    readonly landscapeZoom?: number;
    readonly portraitZoom?: number;
  };
  readonly is_item_rating_mandatory?: boolean;
  readonly item_rating_threshold_value?: number;
  readonly menu_item_vertical_view?: boolean;
  readonly menu_search_placeholder?: readonly string[];
  readonly moengage_key?: string;
  readonly orderNowSeoContents?: ServerRecord;
  readonly order_experience_redirect_url_app?: ServerRecord;
  readonly order_experience_redirect_url_web?: ServerRecord;
  readonly order_tracking_config?: ServerRecord;
  readonly payment_gateway?: unknown;
  /**
   * This key is separate from the default phone_number_v2: a payload that sets one leaves the
   * other as it was.
   */
  readonly phoneNumberV2?: boolean;
  /** With the least version of the app that may offer it. */
  readonly show_apple_pay_for_app?: boolean;
  readonly show_apple_pay_from_version?: string;
  readonly show_google_pay_for_app?: boolean;
  readonly show_google_pay_from_version?: string;
  readonly show_approval_list_for_stores?: readonly {
    readonly store_id?: number | string;
    readonly approval_list?: unknown;
  }[];
  readonly show_basket_preorder_text?: boolean;
  readonly show_basket_upsell_modal?: boolean;
  readonly show_item_rating?: boolean;
  readonly show_new_chatbot?: boolean;
  readonly show_store_recommendation_order_history?: boolean;
  readonly skip_location_with_template?: boolean;
  readonly store_specific_gift_card_redemption?: boolean;
  readonly stores_for_partner_login?: unknown;
  readonly two_column_image_threshold?: number;
  readonly verify_otp?: boolean;
}

type Known = Defaults & ServerSwitches;

/** The service can take any switch back with null. */
export type AppConfiguratorState = { readonly [Key in keyof Known]?: Known[Key] | null };

export function appConfiguratorReducer(
  state: AppConfiguratorState = APP_CONFIGURATOR_DEFAULTS,
  action: AppAction,
): AppConfiguratorState {
  // The merge is shallow and goes by key. A payload of { show_top10: null } stores null over the
  // default true, while a key left out keeps its present value. Nested values are replaced whole:
  // product_types sent as { Grocery: true } would lose Flowers and Food. Since each payload is
  // laid over the current state and not over the defaults, what an earlier one set stays until a
  // later one names it.
  return action.type === TYPES_CONFIG.SET_APP_CONFIGURATOR
    ? { ...state, ...action.payload }
    : state;
}
