import type { ListAnswer, LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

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

export interface AddressState {
  readonly addressResponse: SavedAddresses | null;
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
  readonly currentLocation: ServerRecord | null;
  readonly fussySearchSuggestions: readonly ServerRecord[] | null;
  readonly placesSuggestions: readonly ServerRecord[] | null;
  readonly nearBySuggestions: readonly ServerRecord[] | null;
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
  readonly deliveryLookupStatus: ServerRecord | null;
  readonly nonDeliverableId: LooseNumber | null;
  readonly minOrderErrorId: LooseNumber | null;
  readonly minOrderErrorIdForSelectedAddress: LooseNumber | null;
  /** How much the basket lacks, with two decimals. */
  readonly minOrderCheckoutValue: string | null;
  /** Where takeaways were last searched for. */
  readonly selectedAddress: AddressRecord | null;
  readonly guestUserData: ServerRecord | null | undefined;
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
  readonly coordinates?: { readonly latitude: LooseNumber; readonly longitude: LooseNumber };
  readonly storeId?: LooseNumber;
  readonly auto_search_type?: string;
  readonly deviceId?: string | null;
}

export interface PlaceSuggestion {
  readonly place_id?: string;
  readonly description?: string;
  readonly vicinity?: string;
}

export type PlacesAnswer = ListAnswer<PlaceSuggestion>;

interface Point {
  readonly lat: number;
  readonly lng: number;
}

export interface GeocodedPlace {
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
}

export type PlaceLookupAnswer = ListAnswer<GeocodedPlace>;
