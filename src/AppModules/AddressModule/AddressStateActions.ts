import type { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import type { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import type { DINE_IN_TYPES } from '#/AppModules/DineInModule/DineInActions';
import type { APP_ACTION_TYPE } from '#/K3VBaseModule/AppState/AppActions';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import type { TAKEAWAY_SEARCH_LIST_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import type { ADDRESS_TYPE } from './AddressActions';
import type {
  AddressRecord,
  AddressState,
  DeliveryLookupAnswer,
  DeliveryRecord,
  SavedAddresses,
} from './AddressModels';

type Type = typeof ADDRESS_TYPE;
type Search = typeof TAKEAWAY_SEARCH_LIST_TYPE;

/** An order type chosen together with where to deliver. */
export interface OrderTypeChoice {
  readonly selectedOrderType: string | null;
  readonly selectedPostcode: string | null;
  readonly selectedAddressId?: LooseNumber | null;
}

/** What the address slice takes. */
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
  | Act<
      Type['UPDATE_SELECTED_ORDER_TYPE'],
      {
        payload: OrderTypeChoice & {
          readonly isBasketChanged?: boolean | null;
          readonly resetDeliveryLookUp?: boolean;
        };
      }
    >
  | Act<Type['UPDATE_NON_BASKET_ORDER_TYPE'], { payload: OrderTypeChoice }>
  | Act<
      Type['RESET_UPDATE_NON_BASKET_ORDER_TYPE'],
      { basketStoreId?: LooseNumber | null; storeId?: LooseNumber | null }
    >
  | Act<
      Type['UPDATE_NON_BASKET_ORDER_TYPE_ON_STORE_LOAD'] | Type['SELECTED_TA_ORDER_TYPE'],
      { payload: string | null }
    >
  | Act<(typeof DINE_IN_TYPES)['SET_DINE_IN_ORDER_TYPE'], { payload: string }>
  | Act<Type['UPDATE_DEFAULT_ORDER_TYPE'], { defaultOrderType?: string | null }>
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
  | Act<
      Type['SHOW_REVERSE_LOOKUP_ADDRESS_POPUP'],
      { showReverseLookupAddressPopup?: boolean; reverseLookupAddressData?: AddressRecord | null }
    >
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
      | (typeof APP_ACTION_TYPE)['APP_INITIAL_SETUP_ACTION']
      | (typeof BASKET_TYPE)['ORDER_PLACED_SUCCESSFULLY']
      | (typeof AUTH_TYPE)['INITIATE_LOGOUT_ACTION']
      | Search['RESET_SAVED_ADDRESS']
    >
  | Act<
      | Search['GET_TA_LIST_BY_AUTO_FETCH']
      | Search['GET_TAKEAWAY_LIST']
      | Search['GET_TAKEAWAY_LIST_BY_ADDRESS']
      | Search['GET_TAKEAWAY_LIST_BY_USER_ADDRESS']
      | Search['GET_TAKEAWAY_LIST_SUCCESS'],
      { selectedAddress?: AddressRecord | null }
    >
  | Act<Search['SET_SELECTED_ADDRESS'], { payload: AddressRecord | null }>;
