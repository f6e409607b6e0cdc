/*
 * Gives the form of what depends on the country: identity, currency, input rules, map, language
 * and dates. CountryRecord gathers the smaller types, and its sections are all optional, so a
 * reader has to expect a gap and have a fallback ready. The rules of input fields share FieldRule,
 * which lets code handle them alike under the section names in FieldType. Fields are read-only, so
 * a change means building a new record.
 */
import type { AddressConfig, AddressMapping } from '#/AppModules/AddressModule/AddressConfigModels';
import type { LooseNumber } from '../Network/ServerModels';

/**
 * The rule of one input field. phoneRules and searchRule leave out available, so a missing value
 * and false are different cases for a reader.
 */
export interface FieldRule {
  readonly name?: string;
  /**
   * Source text of a regular expression, without slashes or flags. Null is allowed as well as
   * absence.
   */
  readonly reg_ex?: string | null;
  /** Above 0: the field must be filled. */
  readonly min_length?: LooseNumber | null;
  /**
   * Longest text the field takes; the built-in address and search rules set 100.
   */
  readonly max_length?: LooseNumber | null;
  /** Holds ":attribute" in place of the field's label. */
  readonly message?: string;
  readonly available?: boolean;
  /**
   * Set on the search rule: 'postcode' for gb, 'address' unless searchRule is told otherwise.
   */
  readonly type?: string;
}

export interface PostcodeRule extends FieldRule {
  /**
   * A second pattern that may be narrower than reg_ex: for au the first takes 2 to 45 letters or
   * digits, while this one asks for four digits at the end.
   */
  readonly fusion_reg_ex?: string;
  readonly keyboard?: string;
}

export interface CountryIdentity {
  /**
   * The product's own number, by which getCountryById finds a country of the list.
   */
  readonly id?: number;
  readonly name?: string;
  /**
   * In the records of CountryConfig this is the numeric ISO 3166 code, such as 826 for gb, whose
   * id is 1.
   */
  readonly code?: LooseNumber;
  readonly iso?: string;
  readonly syncInitialConfig?: number;
  readonly alias?: string;
  /** The record's key in the built-in table. */
  readonly flag?: string;
  readonly tax_type?: string;
  readonly customer_care_number?: string;
  readonly phone_number_starts_with?: string | null;
  readonly short_name?: string;
  readonly distance_type?: string;
  readonly phone_code?: LooseNumber;
  readonly tax_label?: string;
  readonly distance_label?: string;
}

export interface CountryCurrency {
  readonly id?: number;
  /**
   * Corresponds to the currency code of a store. It is 0 for the euro, so a plain truth test would
   * take the euro for missing.
   */
  readonly value?: number;
  readonly name?: string;
  readonly symbol?: string;
  readonly iso?: string;
  readonly currency_unit?: string;
}

export interface LanguageRecord {
  readonly name: string;
  readonly code: string;
  readonly title?: string;
  /** What the back end calls it; sent as the `language` header. */
  readonly key?: string;
  readonly default?: boolean;
}

export interface DateFormatSet {
  readonly date?: string;
  readonly time?: string;
  readonly date_time?: string;
}

/**
 * Used by two sections with different notations: dateFormats writes 'DD/MM/YYYY' in date_format
 * and 'd/m/Y' in ms_date_format, so their patterns can't be exchanged.
 */
export interface CountryDateFormat {
  readonly long_format?: DateFormatSet;
  readonly short_format?: DateFormatSet;
}

export interface SocialMedia {
  readonly facebook?: string;
  readonly twitter?: string;
  readonly youtube?: string;
  readonly instagram?: string;
}

/**
 * The fees are text, so they need parsing before any sum.
 */
export interface SignupOffer {
  readonly id: number;
  readonly name: string;
  readonly setupFee: string;
  readonly weeklyFee: string;
  readonly setupFeeDML: string;
  readonly weeklyFeeDML: string;
  readonly description: string;
}

export interface SampleAddress {
  readonly house_number: string;
  readonly address_line1: string;
  readonly address_line2: string;
  readonly postcode: string;
  /**
   * Text, like the coordinates of the map section.
   */
  readonly latitude: string;
  readonly longitude: string;
}

interface Switch {
  /**
   * May be text or a boolean. Any non-empty text is truthy, even 'false', so compare the value
   * rather than test it.
   */
  readonly status?: string | boolean;
}

/** What a country decides; the service's record and the built-in rows have the same form. */
export interface CountryRecord {
  readonly api_version?: string;
  readonly country?: CountryIdentity;
  readonly currency?: CountryCurrency;
  readonly post_code?: PostcodeRule;
  /** An older name of `post_code` that some records still use. */
  readonly postcode?: PostcodeRule;
  readonly mobile?: FieldRule;
  readonly phone?: FieldRule;
  readonly house_number?: FieldRule;
  readonly flat?: FieldRule;
  readonly address_line1?: FieldRule;
  readonly address_line2?: FieldRule;
  readonly area?: FieldRule;
  readonly municipality?: FieldRule;
  readonly neighborhood?: FieldRule;
  readonly search?: FieldRule;
  /**
   * mapCentre fills all four fields; the coordinates and the zoom level are text.
   */
  readonly map?: {
    readonly latitude?: string;
    readonly longitude?: string;
    readonly zoom_level?: string;
    readonly available?: boolean;
  };
  readonly analytics?: {
    readonly gtm?: string;
    readonly google_verification?: string;
    readonly facebook_pixel?: string;
  };
  readonly social_media?: SocialMedia;
  /**
   * Of the five records written out in CountryConfig only au has this section, so its absence is
   * the usual case there.
   */
  readonly config?: {
    readonly host?: string;
    readonly franchise?: {
      readonly id?: LooseNumber;
      readonly store_id?: LooseNumber;
      readonly name?: string;
      readonly domain?: string;
    };
    readonly client_type?: string;
    readonly links?: { readonly app_store?: { readonly ios?: string; readonly android?: string } };
    readonly images?: { readonly website_logo_url?: string; readonly logo_url?: string };
  };
  readonly address_search?: string;
  readonly address_template?: { readonly format?: string };
  readonly language?: {
    readonly default?: LanguageRecord;
    readonly options?: readonly LanguageRecord[];
  };
  readonly date_format?: CountryDateFormat;
  /**
   * Has the same nesting as date_format, which means the compiler won't notice if the two are
   * mixed up.
   */
  readonly ms_date_format?: CountryDateFormat;
  readonly self_signup?: readonly SignupOffer[];
  readonly paylorn?: { readonly support?: string; readonly mail?: string; readonly phone?: string };
  readonly client_projects?: {
    readonly [project: string]: { readonly coupon_avilable?: readonly string[] };
  };
  readonly sample_address?: readonly SampleAddress[];
  readonly fallback?: { readonly web_view?: boolean; readonly web_view_url?: string } | null;
  readonly product_id?: number;

  // Only the service's record holds these. Their readers narrow what is unknown here.
  readonly error?: unknown;
  readonly region?: { readonly id?: LooseNumber; readonly time_zone?: string };
  readonly password?: { readonly min_length?: LooseNumber; readonly max_length?: LooseNumber };
  readonly phoneNumberValidation?: Switch;
  /**
   * May be null as well as absent, like the two mappings below, so a check for undefined alone
   * isn't enough.
   */
  readonly address_2_0?: AddressConfig | null;
  readonly address_components_mapping_2_0?: AddressMapping | null;
  readonly address_components_mapping?: AddressMapping | null;
  readonly franchise?: { readonly id?: LooseNumber };
  readonly driver_tip?: unknown;
  readonly global_tip?: unknown;
  readonly gamification_data?: unknown;
  readonly animation_data?: unknown;
  readonly promotion_campaigns?: {
    readonly opt_in_opt_out_email?: string;
    readonly opt_in_opt_out_sms?: string;
  };
  readonly groceries_position?: unknown;
  readonly animated_cuisines_banner?: unknown;
  readonly marketing_promotion_banner?: unknown;
  readonly order_tracking_dynamic_config?: unknown;
  readonly dynamic_order_tracking_config?: unknown;
  readonly zedara_integration_check?: Switch;
  readonly enable_paylorn_wallet_to_card?: Switch;
}

/**
 * COUNTRY_CONFIG must have a row for each of these keys. It writes out au, ie, nz, gb and us,
 * which leaves ca, in and es to EXTENDED_COUNTRIES; a new key needs a record in one of the two.
 */
export type CountryKey = 'au' | 'ie' | 'nz' | 'gb' | 'us' | 'ca' | 'in' | 'es';

/** The sections that hold the rule of one input field. */
export type FieldType =
  | 'post_code'
  | 'mobile'
  | 'phone'
  | 'house_number'
  | 'flat'
  | 'address_line1'
  | 'address_line2'
  | 'area'
  | 'municipality'
  | 'neighborhood'
  | 'search';
