/*
 * Builds the plain action objects that connect the home screens, the sagas and the reducer. A
 * request such as the one for places is picked up by a saga, whose worker answers with the
 * matching success action, and the reducer stores that payload. Others, such as the postcode
 * input, go to the reducer without a worker in between. The creators keep no state and do no more
 * than fill in defaults.
 */
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { FooterLink, RecentOrders } from './YumviaHomeModels';

/**
 * The values must stay distinct, since the reducer and the sagas tell actions apart by them. Their
 * case is mixed, as in 'get_yumvia_totalSavings_success', so match on the constants, not on a
 * typed-out string. The const assertion keeps the literal types, which lets a case in the reducer
 * know its payload.
 */
export const HOME_TYPE = {
  GET_RECENT_TAKEAWAYS: 'get_recent_takeaways',
  GET_RECENT_TAKEAWAYS_SUCCESS: 'get_recent_takeaways_success',
  GET_RECENT_ORDERS: 'get_recent_orders',
  GET_RECENT_ORDERS_SUCCESS: 'get_recent_orders_success',
  GET_YUMVIA_TOTALSAVINGS: 'get_yumvia_totalsavings',
  GET_YUMVIA_TOTALSAVINGS_SUCCESS: 'get_yumvia_totalSavings_success',
  GET_AUTOCOMPLETE_PLACES: 'get_autocomplete_places',
  GET_AUTOCOMPLETE_PLACES_SUCCESS: 'get_autocomplete_places_success',
  RESET_AUTOCOMPLETE_PLACES: 'reset_autocomplete_places',
  MODIFY_RECENT_TAKEAWAY_RESPONSE: 'MODIFY_RECENT_TAKEAWAY_RESPONSE',
  POSTCODE_INPUT: 'postcode_input',
  RESET_POSTCODE_TEXT_INPUT: 'reset_postcode_text_input',
  GET_USER_ADDRESS_LOCATION_FROM_BACKGROUND: 'get_address_for_user_location_background',
  CANCEL_GET_ADDRESS: 'cancel_get_address',
  SET_APP_CURRENT_STATE: 'set_app_current_state',
  SHOW_DELIVERY_COLLECTION_POPUP: 'show_delivery_collection_popup',
  GET_FILTER_MENU_RECOMMENDATION: 'get_filter_menu_recommendation',
  GET_FOOTER_USEFUL_LINKS: 'get_footer_useful_links',
  GET_FOOTER_USEFUL_LINKS_SUCCESS: 'get_footer_useful_links_success',
  FOOTER_EXPANSION: 'footer_expansion',
} as const;

/** Where the page is whole without them, a failure is `isQuiet`. */
export const getRecentOrders = (storeID?: LooseNumber, isQuiet = false) => ({
  type: HOME_TYPE.GET_RECENT_ORDERS,
  storeID,
  isQuiet,
});

export const getYumviaTotalSavingsAction = () => ({ type: HOME_TYPE.GET_YUMVIA_TOTALSAVINGS });

/**
 * The worker takes its parameter type from this return type, so a renamed field must change there
 * too. A null sessiontoken is allowed: the request then makes up a token of its own.
 */
export const getAutoCompletePlacesAction = (
  text: string,
  sessiontoken: string | null,
  isFuzzySearch?: boolean,
) => ({
  type: HOME_TYPE.GET_AUTOCOMPLETE_PLACES,
  text,
  sessiontoken,
  isFuzzySearch,
});

export const resetAutoCompletePlacesAction = () => ({ type: HOME_TYPE.RESET_AUTOCOMPLETE_PLACES });

export const postcodeInput = (payload: string | null) => ({
  type: HOME_TYPE.POSTCODE_INPUT,
  payload,
});

export const resetTextInputState = () => ({ type: HOME_TYPE.RESET_POSTCODE_TEXT_INPUT });

/**
 * Both coordinates have the same type, so swapped arguments compile. Left out, redirectTAList
 * stays undefined, while fromLocationFetchScreen becomes false.
 */
export const getUserAddressFormBackground = (
  latitude: LooseNumber | null,
  longitude: LooseNumber | null,
  redirectTAList?: boolean,
  fromLocationFetchScreen = false,
) => ({
  type: HOME_TYPE.GET_USER_ADDRESS_LOCATION_FROM_BACKGROUND,
  latitude,
  longitude,
  redirectTAList,
  fromLocationFetchScreen,
});

export const cancelGetUserAddressFormBackground = () => ({ type: HOME_TYPE.CANCEL_GET_ADDRESS });

export const setAppCurrentStateAction = (payload: boolean) => ({
  type: HOME_TYPE.SET_APP_CURRENT_STATE,
  payload,
});

/**
 * The reducer writes both flags each time, so a call with value alone also sets the user's flag
 * back to false.
 */
export const showDeliveryCollectionPopup = (
  value: boolean,
  isUserShowDeliveryCollectionPopup = false,
) => ({
  type: HOME_TYPE.SHOW_DELIVERY_COLLECTION_POPUP,
  value,
  isUserShowDeliveryCollectionPopup,
});

/**
 * The default covers undefined only; a null would pass through to the state.
 */
export const updateFooterUsefulLinks = (payload: readonly FooterLink[] = []) => ({
  type: HOME_TYPE.GET_FOOTER_USEFUL_LINKS_SUCCESS,
  payload,
});

export const getFooterUsefulLinks = () => ({ type: HOME_TYPE.GET_FOOTER_USEFUL_LINKS });

export const handleFooterExpandAction = (payload: string | null) => ({
  type: HOME_TYPE.FOOTER_EXPANSION,
  payload,
});

export const getRecentTakeawaysSuccessAction = (payload: object | null) => ({
  type: HOME_TYPE.GET_RECENT_TAKEAWAYS_SUCCESS,
  payload,
});

/**
 * Null is stored as it is and equals what a sign-out leaves behind.
 */
export const getRecentOrdersSuccessAction = (payload: RecentOrders | null) => ({
  type: HOME_TYPE.GET_RECENT_ORDERS_SUCCESS,
  payload,
});

export const getYumviaTotalsavingsSuccessAction = (payload: ServerRecord | null) => ({
  type: HOME_TYPE.GET_YUMVIA_TOTALSAVINGS_SUCCESS,
  payload,
});

/**
 * Null stands for no list, the same as after a reset; an empty list stays an empty list.
 */
export const getAutocompletePlacesSuccessAction = (payload: readonly ServerRecord[] | null) => ({
  type: HOME_TYPE.GET_AUTOCOMPLETE_PLACES_SUCCESS,
  payload,
});
