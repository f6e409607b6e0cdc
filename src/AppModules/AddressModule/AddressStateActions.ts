import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import type { ADDRESS_TYPE } from './AddressActions';
import type {
  AddressRecord,
  AddressState,
  DeliveryLookupAnswer,
  DeliveryRecord,
  SavedAddresses,
} from './AddressModels';

type Type = typeof ADDRESS_TYPE;

/** An order type chosen together with where to deliver. */
export interface OrderTypeChoice {
  readonly selectedOrderType: string | null;
  readonly selectedPostcode: string | null;
  readonly selectedAddressId?: LooseNumber | null;
}

/** The address slice's actions that have no creator yet. */
export type AddressStateAction =
  | Act<Type['GET_ADDRESS_SUCCESS'], { payload: SavedAddresses | null }>
  | Act<
      Type['INTERNAL_ADD_ADDRESS'],
      { payload: AddressRecord; localGenerateLocationID?: number | null }
    >
  | Act<Type['DELETE_ADDRESS'], { id: LooseNumber }>
  | Act<Type['POSTCODE_LOOKUP_SUCCESS'], { payload: AddressState['postcodeLookupResponse'] }>
  | Act<Type['DELIVERY_ADDRESS_SELECT'], { deliveryAddress: AddressRecord | null }>
  | Act<Type['UPDATE_SEARCHED_ADDRESS'], { address: AddressRecord | null }>
  | Act<Type['GET_ADDRESS_FROM_LOCATION_SUCCESS'], { payload: AddressRecord | null }>
  | Act<Type['DELIVERY_LOOKUP_SUCCESS'], { payload: DeliveryLookupAnswer }>
  | Act<Type['SET_CHECKOUT_DELIVERY_ADDRESS'], { response: DeliveryRecord }>
  | Act<Type['UPDATE_NON_BASKET_ORDER_TYPE'], { payload: OrderTypeChoice }>
  | Act<
      Type['RESET_UPDATE_NON_BASKET_ORDER_TYPE'],
      { basketStoreId?: LooseNumber | null; storeId?: LooseNumber | null }
    >
  | Act<
      Type['UPDATE_NON_BASKET_ORDER_TYPE_ON_STORE_LOAD'] | Type['SELECTED_TA_ORDER_TYPE'],
      { payload: string | null }
    >
  | Act<Type['DELIVERY_FOR'], { payload: string }>
  | Act<Type['UPDATE_INVALID_ADDRESS_ID'], { payload?: LooseNumber | null }>
  | Act<Type['UPDATE_CURRENT_LOCATION'], { payload: ServerRecord | null }>
  | Act<
      | Type['FUSSY_SEARCH_AUTOCOMPLETE_SUCCESS']
      | Type['MANAGE_ADDRESS_GET_AUTO_COMPLETE_SUCCESS']
      | Type['MANAGE_ADDRESS_GET_NEAR_BY_AUTO_COMPLETE_SUCCESS'],
      { payload: readonly ServerRecord[] | null }
    >
  | Act<Type['SET_MANUAL_DOORNO'] | Type['SET_MANUAL_FLATNO'], { payload: string | null }>
  | Act<Type['UPDATE_NON_DELIVERABLE_ID'], { id: LooseNumber | null }>
  | Act<
      Type['UPDATE_MIN_ORDER_DETAILS'] | Type['UPDATED_MINIMUM_ORDER_DETAILS_FOR_SELECTED_ADDRESS'],
      { id?: LooseNumber | null; value?: string | null }
    >
  | Act<Type['GUEST_POST_USER_REQUEST'], { payload?: ServerRecord }>
  | Act<
      | Type['MAP_OPEN']
      | Type['SET_ORDER_VALIDATION_REQUIRED']
      | Type['UPDATE_DELIVERY_ADDRESS_LOADER']
      | Type['ADDRESS_FORM_LOADER'],
      { payload: boolean }
    >
  | Act<Type['UPDATE_DELIVERY_ADDRESS_ERROR'], { payload: string | null }>
  | Act<Type['UPDATE_DELIVERY_LOOKUP_STATUS'], { payload: ServerRecord }>
  | Act<
      | Type['POSTCODE_LOOKUP']
      | Type['RESET_POSTCODE_LOOKUP']
      | Type['DELIVERY_LOOKUP_FAILURE']
      | Type['RESET_DELIVERY_LOOKUP_SUCCESS']
      | Type['GET_ADDRESS_FROM_LAT_LONG_FAILURE']
      | Type['RESET_ADDRESS_FROM_LOCATION']
      | Type['MANAGE_GET_ADDRESS_FROM_PLACE_ID_FAILURE']
      | Type['UPDATE_BASKET_ORDER_TYPE']
      | Type['RESET_CURRENT_LOCATION']
      | Type['RESET_MANAGE_ADDRESS_GET_AUTO_COMPLETE']
      | Type['RESET_MANAGE_ADDRESS_NEAR_BY_AUTO_COMPLETE']
      | Type['RESET_MANUAL_ADDRESS']
      | Type['CHECK_DELIVERY_ADDRESS_AVAILABILITY']
      | Type['RESET_DELIVERY_ADDRESS']
      | Type['FETCH_DELIVERY_ADDRESS_BY_POSTCODE']
    >;
