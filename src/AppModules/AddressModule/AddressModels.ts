import type {
  ListAnswer,
  LooseNumber,
  Missing,
  Outcome,
  ServerRecord,
  Text,
} from '#/K3VBaseModule/Network/ServerModels';
import type { AddressFieldSpec } from './AddressConfigModels';

/** One address. A saved one has an id; one that a place search found has none. */
export interface AddressRecord extends ServerRecord {
  /** While signed out, "guest_address_" and a number. */
  readonly id?: LooseNumber | null;
  readonly building_type?: string;
  readonly house_number?: string;
  readonly address_line1?: string;
  readonly address_line2?: string;
  readonly postcode?: string;
  /** As some searches spell it. */
  readonly postCode?: string;
  readonly flat?: string;
  readonly area?: string;
  readonly label?: string;
  readonly delivery_instructions?: string;
  readonly formatted_address?: string;
  readonly instructions?: string;
  readonly latitude?: LooseNumber;
  readonly longitude?: LooseNumber;
  readonly radius?: number;
  readonly place_id?: string;
  readonly location_accuracy?: string;
  readonly extra_meta?: ServerRecord;
  readonly is_primary?: string;
  readonly additional_info?: string;
  /** The place that it began with lacked a part, so it is looked up before it is saved. */
  readonly isInitialAddressPartial?: boolean;
  /** The text by which such an address is looked up. */
  readonly formed_address?: string;
  /** The form's fields; they are never sent. */
  readonly filteredLabel?: readonly AddressFieldSpec[];
  /** Of the place that it was made of. */
  readonly types?: readonly string[];
  /** Where the pin stood before it was moved. */
  readonly initalCoordinates?: { readonly latitude: number; readonly longitude: number };
  readonly created_at?: string;
  readonly updated_at?: string;
  readonly deleted_at?: string | null;
}

/** Of an add and of an update; only an add tells the times. */
export interface AddressSaveAnswer extends Outcome {
  /** Of a changed address it may be a new one. */
  readonly resource_id?: LooseNumber;
  readonly created_at?: string;
  readonly updated_at?: string;
}

/** What a save needs of the screen that it closes. */
export interface AddressNavigation {
  canGoBack(): boolean;
  goBack(): void;
  isFocused(): boolean;
  getState(): { readonly routes: readonly { readonly name: string }[] };
}

/** An order type chosen together with where to deliver. */
export interface OrderTypeChoice {
  readonly selectedOrderType: string | null;
  readonly selectedPostcode: string | null;
  readonly selectedAddressId?: LooseNumber | null;
  /** The choice is the basket's own. */
  readonly isBasketChanged?: boolean | null;
  readonly resetDeliveryLookUp?: boolean;
}

export interface SavedAddresses extends ServerRecord {
  readonly data?: readonly AddressRecord[];
}

/** What delivering to an address costs and asks for. */
export interface DeliveryRecord extends ServerRecord {
  readonly minimum_order?: LooseNumber;
  readonly charge?: LooseNumber;
  readonly free_delivery_above?: LooseNumber;
  readonly delivery_time?: LooseNumber;
  readonly is_tpi_driver?: unknown;
}

export interface DeliveryLookupAnswer extends ServerRecord {
  readonly data?: readonly DeliveryRecord[];
}

export interface AskDeliveryAnswer extends DeliveryLookupAnswer {
  /** In place of `data` where the takeaway doesn't deliver. */
  readonly error?: { readonly message?: string };
}

/** The address that a delivery lookup asks about; it may be a postcode alone. */
export interface DeliveryLookupRequest extends ServerRecord {
  readonly app_name?: string;
  readonly host?: string;
  readonly house_number?: string;
  readonly address_line1?: string;
  readonly address_line2?: string;
  readonly postcode?: string;
  readonly instructions?: string;
  readonly customer_address_id?: LooseNumber;
  readonly address_id?: LooseNumber;
  readonly flat?: string;
  readonly area?: string;
  readonly latitude?: LooseNumber;
  readonly longitude?: LooseNumber;
  readonly meta_address?: ServerRecord;
}

/** The last availability check; it holds for as long as address, basket and takeaway stay the same. */
export interface DeliveryLookupStatus {
  readonly address?: AddressRecord | null;
  readonly deliveryLookupObject?: DeliveryRecord;
  readonly status?: string;
  readonly cartId?: LooseNumber | null;
  readonly storeId?: LooseNumber | null;
}

/** Who orders without an account; the address is there only for a delivery. */
export interface GuestProfileRequest {
  readonly storeId?: LooseNumber | Missing;
  readonly orderId?: LooseNumber | Missing;
  readonly postcode?: Text;
  readonly mobileNo?: Text;
  readonly email?: Text;
  readonly firstName?: Text;
  readonly lastName?: Text;
  readonly sending?: Text;
  readonly comments?: string;
  readonly addressLine1?: Text;
  readonly addressLine2?: Text;
  readonly flat?: Text;
  readonly houseNumber?: Text;
  readonly latitude?: LooseNumber;
  readonly longitude?: LooseNumber;
  readonly deliveryInstructions?: string;
  readonly deliveryAddress?: AddressRecord;
}

export interface GuestProfileAnswer extends Outcome {
  readonly token?: string;
}

export interface AddressState {
  readonly addressResponse: SavedAddresses | null;
  /** Tells only while no list is held. */
  readonly hasAddressFetchFailed?: boolean;
  readonly postcodeLookupResponse: { readonly status?: string; readonly message?: string } | null;
  readonly primaryAddressId: LooseNumber | null;
  readonly deliveryAddress: AddressRecord | null;
  readonly deliveryLookupResponse: DeliveryLookupAnswer | null;
  readonly deliveryTimeFromLookupResponse: DeliveryRecord | null | undefined;
  /** Found by the device's position, a chosen place or a postcode. */
  readonly addressFromLocation: AddressRecord | null;
  readonly selectedPostcode: string | null;
  /** Of the takeaway that holds the basket. */
  readonly selectedOrderType: string | null;
  readonly postCodeLookupApiStatus: 'NOT_TRIGGERED' | 'SUCCESS' | 'FAILED';
  /** What the pending delivery lookup is for: "location", "postcode", "address", "area" or nothing. */
  readonly deliveryFor: string;
  readonly selectedAddressId: LooseNumber | null;
  readonly selectedInvalidAddressId: LooseNumber | null | undefined;
  readonly closeCheckoutAddressList: boolean;
  readonly isLocationBeingFetched: boolean;
  readonly currentLocation: GeocodedPlace | null;
  readonly fussySearchSuggestions: readonly GeocodedPlace[] | Missing;
  readonly placesSuggestions: readonly PlaceSuggestion[] | null;
  readonly nearBySuggestions: readonly PlaceSuggestion[] | null;
  /** Of the takeaway search and its list. */
  readonly selectedTAOrderType: string | null;
  /** Of a takeaway that doesn't hold the basket, or before there is one. */
  readonly nonBasketOrderType: string | null;
  readonly defaultOrderType: string;
  readonly doorNoManual: string | null;
  readonly flatNoByManual: string | null;
  /** False or null while the address must be checked again before checkout. */
  readonly deliveryLookupFetched: boolean | null;
  readonly isDeliveryLookupProgress?: boolean;
  readonly deliveryLookupNetworkFailure: string | null;
  readonly deliveryLookupStatus: DeliveryLookupStatus | null;
  readonly nonDeliverableId: LooseNumber | null;
  readonly minOrderErrorId: LooseNumber | null;
  readonly minOrderErrorIdForSelectedAddress: LooseNumber | null;
  /** How much the basket lacks, with two decimals. */
  readonly minOrderCheckoutValue: string | null;
  /** Where takeaways were last searched for. */
  readonly selectedAddress: AddressRecord | null;
  readonly guestUserData: GuestProfileRequest | null | undefined;
  readonly isMapOpen: boolean;
  readonly cartValidationReq: boolean;
  readonly addressFormLoader: boolean;
  readonly localGenerateLocationID: number | null;
  readonly showReverseLookupAddressPopup?: boolean;
  readonly reverseLookupAddressData: AddressRecord | null | undefined;
  readonly screenName?: null;
}

/** What a search for places starts from. */
export interface PlaceSearch {
  readonly text?: string;
  /** Ties the search to the lookup that follows it. */
  readonly sessiontoken?: string | null;
  readonly coordinates?: { readonly latitude?: LooseNumber; readonly longitude?: LooseNumber };
  readonly storeId?: LooseNumber | null;
  readonly auto_search_type?: string;
  readonly deviceId?: string | null;
}

export interface NearbySearch {
  readonly sessiontoken?: Text;
  readonly store_id?: LooseNumber | null;
  readonly latitude?: LooseNumber | null;
  readonly longitude?: LooseNumber | null;
}

/** A place to look up: a suggestion by its id, or a typed address as `value`. */
export type PlaceChoice = PlaceSuggestion & { readonly value?: Text };

/** Asks by the place's id, else by the position, else by the text. */
export interface PlaceLookup {
  readonly addressObj?: PlaceChoice | null;
  readonly lat?: LooseNumber | null;
  readonly lng?: LooseNumber | null;
  readonly sessiontoken?: Text;
  readonly deviceId?: Text;
}

/** A suggestion for a text has a `description`, a place nearby a `name` and a `vicinity`. */
export type PlaceSuggestion = {
  readonly place_id?: string;
  readonly description?: string;
  readonly structured_formatting?: {
    readonly main_text?: string;
    readonly secondary_text?: string;
  };
  readonly name?: string;
  readonly vicinity?: string;
};

/** Some hosts of the place service say `result` for `data`. */
interface PlaceList<Row> extends ListAnswer<Row> {
  readonly result?: readonly Row[];
}

export type PlacesAnswer = PlaceList<PlaceSuggestion>;

interface Point {
  readonly lat: LooseNumber;
  readonly lng: LooseNumber;
}

export type GeocodedPlace = {
  readonly place_id?: string;
  readonly formatted_address?: string;
  readonly types?: readonly string[];
  readonly address_components?: readonly {
    readonly long_name: string;
    readonly short_name: string;
    readonly types: readonly string[];
  }[];
  readonly geometry?: {
    readonly location?: Point;
    readonly viewport?: { readonly northeast: Point; readonly southwest: Point };
  };
};

export type PlaceLookupAnswer = PlaceList<GeocodedPlace>;
