import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

interface MenuVersion {
  readonly version?: LooseNumber;
  readonly new_version?: LooseNumber;
}

/** "open" or "closed" for each order type, in any letter case. */
export interface StoreStatus extends ServerRecord {
  readonly delivery?: string;
  readonly collection?: string;
}

/** One takeaway: how it is listed, and in full the configuration that its menu and basket need. */
export interface StoreConfiguration extends ServerRecord {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly phone?: string;
  readonly host?: string;
  readonly slug_name?: string;
  readonly number?: string;
  readonly street?: string;
  readonly city?: string;
  readonly town?: string;
  readonly postcode?: string;
  readonly currency?: LooseNumber;
  readonly country?: readonly (ServerRecord & { readonly iso?: string })[];
  readonly country_id?: LooseNumber;
  readonly region?: readonly (ServerRecord & { readonly time_zone?: string })[];
  readonly time_zone?: string;
  readonly businessType?: string;

  readonly show_delivery?: LooseNumber | boolean;
  readonly show_collection?: LooseNumber | boolean;
  readonly delivery_time?: LooseNumber;
  readonly collection_time?: LooseNumber;
  readonly delivery_next_open?: string;
  readonly collection_next_open?: string;
  readonly store_status?: StoreStatus;
  readonly preorder_hours?: ServerRecord;
  readonly pre_order_asap?: string;
  readonly set_preorder_to_select_date_only?: string;
  readonly is_event_ordering_enabled?: boolean;
  readonly isStoreAccessible?: boolean;

  readonly syncMenu?: LooseNumber;
  readonly menu_version?: {
    readonly status?: string | boolean;
    readonly value?: MenuVersion;
    readonly data?: MenuVersion;
    readonly new_value?: MenuVersion;
  };
  readonly allergens_content?: string;
  readonly ask_postcode_first?: unknown;

  readonly payment_provider?: string;
  readonly wallet_payment?: unknown;
  readonly cash_discounts?: readonly { readonly percent?: LooseNumber }[];
  readonly DUAL_PRICE?: string;
  readonly DISABLE_CASH_FOR_ALCOHOL?: string;
  readonly ADVANCED_LOYALTY_SCHEME?: unknown;
  readonly ADVANCED_LOYALTY_SCHEME_FORCE_MIGRATION?: unknown;

  readonly ios_link?: string;
  readonly android_link?: string;
  readonly HIDE_APP_INSTALL_POPUP?: string;
}
