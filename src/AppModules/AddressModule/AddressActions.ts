import type { AddressRecord } from './AddressModels';
import type { OrderTypeChoice } from './AddressStateActions';

export const ADDRESS_TYPE = {
  GET_ADDRESS: 'get_address',
  POST_ADD_ADDRESS: 'post_add_address',
  UPDATE_ADDRESS: 'update_address',
  GET_ADDRESS_SUCCESS: 'get_address_success',
  POSTCODE_LOOKUP: 'postcode_lookup',
  POSTCODE_LOOKUP_SUCCESS: 'postcode_lookup_success',
  RESET_POSTCODE_LOOKUP: 'reset_postcode_lookup',
  DELETE_ADDRESS: 'delete_address',
  DELIVERY_ADDRESS_SELECT: 'delivery_address_select',
  DELIVERY_LOOKUP: 'delivery_lookup',
  DELIVERY_LOOKUP_SUCCESS: 'delivery_lookup_success',
  DELIVERY_LOOKUP_FAILURE: 'delivery_lookup_failure',
  RESET_DELIVERY_LOOKUP_SUCCESS: 'reset_delivery_lookup_success',
  GET_ADDRESS_FROM_LOCATION: 'get_address_from_location',
  GET_ADDRESS_FROM_LOCATION_SUCCESS: 'get_address_from_location_success',
  UPDATE_SELECTED_ORDER_TYPE: 'update_selected_order_type',
  UPDATE_BASKET_ORDER_TYPE: 'update_basket_order_type',
  RESET_UPDATE_NON_BASKET_ORDER_TYPE: 'reset_update_non_basket_order_type',
  SELECTED_TA_ORDER_TYPE: 'selected_ta_order_type',
  UPDATE_NON_BASKET_ORDER_TYPE: 'update_non_basket_order_type',
  DELIVERY_FOR: 'delivery_for',
  UPDATE_INVALID_ADDRESS_ID: 'update_invalid_address_id',
  GET_ADDRESS_FROM_LAT_LONG_FAILURE: 'get_address_from_location_failure',
  CHECK_DELIVERY_ADDRESS_AVAILABILITY: 'check_delivery_address_avilability',
  SET_CHECKOUT_DELIVERY_ADDRESS: 'set_checkout_delivery_address',
  RESET_ADDRESS_FROM_LOCATION: 'reset_address_from_location',
  UPDATE_CURRENT_LOCATION: 'update_current_location',
  RESET_CURRENT_LOCATION: 'reset_current_location',
  FUSSY_SEARCH_AUTOCOMPLETE: 'fussy_search_autocomplete',
  FUSSY_SEARCH_AUTOCOMPLETE_SUCCESS: 'fussy_search_autocomplete_success',
  INTERNAL_ADD_ADDRESS: 'internal_add_address',
  MANAGE_ADDRESS_GET_AUTO_COMPLETE_SUCCESS: 'manage_address_get_auto_complete_success',
  RESET_MANAGE_ADDRESS_GET_AUTO_COMPLETE: 'reset_manage_address_get_auto_complete',
  MANAGE_ADDRESS_GET_NEAR_BY_AUTO_COMPLETE_SUCCESS:
    'manage_address_get_near_by_auto_complete_success',
  RESET_MANAGE_ADDRESS_NEAR_BY_AUTO_COMPLETE: 'reset_manage_address_near_by_auto_complete',
  MANAGE_ADDRESS_GET_NEAR_BY_PLACE: 'manage_address_get_near_by_place',
  MANAGE_ADDRESS_GET_AUTO_COMPLETE_PLACE: 'manage_address_get_auto_complete_place',
  MANAGE_GET_ADDRESS_FROM_PLACE_ID: 'manage_get_address_from_place_id',
  MANAGE_GET_ADDRESS_FROM_PLACE_ID_FAILURE: 'manage_get_address_from_place_id_failure',
  UPDATE_SEARCHED_ADDRESS: 'update_searched_address',
  UPDATE_DEFAULT_ORDER_TYPE: 'update_default_order_type',
  RESET_MANUAL_ADDRESS: 'reset_manual_address',
  SET_MANUAL_DOORNO: 'set_manual_doorno',
  SET_MANUAL_FLATNO: 'set_manual_flatno',
  RESET_DELIVERY_LOOKUP_FETCHED: 'reset_delivery_lookup_fetched',
  UPDATE_NON_DELIVERABLE_ID: 'update_non_deliverable_id',
  UPDATE_MIN_ORDER_DETAILS: 'update_min_order_details',
  RESET_DELIVERY_ADDRESS: 'reset_delivery_address',
  POST_GUEST_ADDRESS: 'post_guest_address',
  GUEST_ADD_ADDRESS: 'guest_add_address',
  GUEST_POST_USER_REQUEST: 'guest_post_user_request',
  FETCH_DELIVERY_ADDRESS_BY_POSTCODE: 'fetch_delivery_address_by_postcode',
  GET_ADDRESS_RESPONSE_FROM_PLACE_ID: 'get_address_response_from_place_id',
  MAP_OPEN: 'map_open',
  SET_ORDER_VALIDATION_REQUIRED: 'set_order_validation_required',
  SET_DELVERING_TO_ADDRESS: 'set_delivering_to_address',
  UPDATE_DELIVERY_ADDRESS_LOADER: 'update_delivery_address_loader',
  UPDATE_DELIVERY_ADDRESS_ERROR: 'update_delivery_address_error',
  UPDATED_MINIMUM_ORDER_DETAILS_FOR_SELECTED_ADDRESS: 'updated_minimum_order_details',
  ADDRESS_FORM_LOADER: 'address_form_loader',
  SHOW_REVERSE_LOOKUP_ADDRESS_POPUP: 'show_reverse_lookup_address_popup',
  UPDATE_DELIVERY_LOOKUP_STATUS: 'update_delivery_lookup_status',
  UPDATE_DELIVERY_INSTRUCTION: 'update_delivery_instruction',
  UPDATE_NON_BASKET_ORDER_TYPE_ON_STORE_LOAD: 'update_non_basket_order_type_on_store_load',
} as const;

export const showReverseLookupAddressPopupAction = (
  showReverseLookupAddressPopup: boolean,
  reverseLookupAddressData: AddressRecord | null,
) => ({
  type: ADDRESS_TYPE.SHOW_REVERSE_LOOKUP_ADDRESS_POPUP,
  showReverseLookupAddressPopup,
  reverseLookupAddressData,
});

export const updateDefaultOrderTypeAction = (defaultOrderType?: unknown) => ({
  type: ADDRESS_TYPE.UPDATE_DEFAULT_ORDER_TYPE,
  defaultOrderType,
});

export const setOrderTypeChoiceAction = (
  payload: OrderTypeChoice & {
    readonly isBasketChanged?: boolean | null;
    readonly resetDeliveryLookUp?: boolean;
  },
) => ({ type: ADDRESS_TYPE.UPDATE_SELECTED_ORDER_TYPE, payload });

/** Finds the address of a suggested place; the other fields go to the search that follows. */
export const lookUpPlaceAction = (fields: {
  readonly addressObj: { readonly place_id: string };
  readonly forSearchTA: boolean;
  readonly sessiontoken: string | null;
  readonly userSearch?: boolean;
  readonly isNewUserLocation?: boolean;
  readonly screen?: string;
  readonly brandName?: string;
  readonly listType?: string;
  readonly redirectTAList?: boolean;
}) => ({ ...fields, type: ADDRESS_TYPE.MANAGE_GET_ADDRESS_FROM_PLACE_ID });
