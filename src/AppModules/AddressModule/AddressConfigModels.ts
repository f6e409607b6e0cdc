import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

type ByName<Value> = { readonly [name: string]: Value | undefined };

/** One field of the address form. */
export interface AddressFieldSpec {
  /** The key of its text. */
  readonly label: string;
  /** The address's key that it edits. Of several it shows the first with a value and writes all. */
  readonly type: string | readonly string[];
  readonly required?: boolean;
  /** Always shown. Otherwise the place fills it, and it shows only while its value won't do. */
  readonly onEdit?: boolean;
  readonly reg_ex?: string;
  /** It is the postcode: formatted and checked as it is typed. */
  readonly onChangeCheck?: boolean;
  /** With any, the field is a row of chips. */
  readonly suggestions?: readonly string[];
  /** The label stands above the input. */
  readonly modified_ui?: boolean;
}

/** The one-line template of each building type and of "Default". */
export type FullAddressMapping = ByName<string>;

export interface AddressCountryConfig {
  /** Where a map starts that knows no better; never an address's position. */
  readonly latitude?: LooseNumber;
  readonly longitude?: LooseNumber;
  readonly FULL_ADDRESS_MAPPING?: FullAddressMapping;
}

/** Which fields the review of a looked-up address shows, and which of them it compares. */
export interface ReviewKeys {
  readonly form_address_keys: readonly string[];
  readonly compare_address_keys: readonly string[];
}

/** How a country writes its addresses. What it leaves out comes from the built-in record. */
export interface AddressConfig {
  /** The form of each building type, in the order in which they are offered. */
  readonly dynamic_fields?: ByName<readonly AddressFieldSpec[]>;
  readonly additional_info?: readonly AddressFieldSpec[];
  readonly additional_common_fields?: readonly AddressFieldSpec[];
  /** The kinds of place that imply each building type. */
  readonly reversed_mapping_rules?: ByName<readonly string[]>;
  /** By the country's id. */
  readonly address_country_configs?: ByName<AddressCountryConfig>;
  readonly auto_search_type?: string;
  /** In metres. */
  readonly map_radius?: LooseNumber;
  /** The keys that are not joined into `flat`. */
  readonly flatExclude?: readonly string[];
  readonly address_validation_and_reverse_mapping?: boolean | null;
  readonly reverse_address_form_obj_keys?: ReviewKeys;
}

/** For each field of an address its alternatives, each a list of paths into a geocoded place. */
export type AddressMapping = ByName<{ readonly map: readonly (readonly string[])[] } | null>;
