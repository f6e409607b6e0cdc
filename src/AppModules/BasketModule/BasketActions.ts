/*
 * Names the actions of the basket and builds part of them as plain objects, with no state and no
 * side effect of its own. A creator takes its type from the table, adds its fields and returns the
 * object; the work is done by whoever handles that type. Handlers can thus tell the actions apart
 * by type alone, and the field names are part of the contract: some creators use payload, others a
 * name of their own. Most of the care goes into empty values, which are treated differently from
 * one creator to the next.
 */
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { CreatedBasket, FailedChange, GroupOrderRecord } from './BasketModels';
import type { GiftCardBlock } from './BasketUpdateModels';

/**
 * The const assertion keeps each value as a literal type, so an action's type field narrows the
 * action in a switch without further annotation. Values have to stay unique, since two equal
 * strings would reach the same handlers. Refer to them by key: some strings differ from their key,
 * such as 'basket_cart_id' for RESET_CART_ID, 'lookup_coupon_charge' for LOOKUP_COUPON and
 * 'delete_network_array' for DELETE_NETWORK_ITEMS, so a search for the lowered key misses them.
 */
export const BASKET_TYPE = {
  CREATE_BASKET_PROGRESS: 'create_basket_progress',
  CREATE_BASKET_SUCCESS: 'create_basket_success',
  UPDATE_BASKET_ID: 'update_basket_id',
  RESET_CART_ID: 'basket_cart_id',
  RESET_PREVIOUS_CART_ID: 'reset_previous_cart_id',
  UPDATE_STORE_ID_INTO_BASKET: 'update_store_id_into_basket',
  UPDATE_SEQUENCE: 'update_sequence',
  DELETE_CART: 'delete_cart',
  RESET_BASKET: 'reset_basket',
  ORDER_PLACED_SUCCESSFULLY: 'order_placed_successfully',
  PERSIST_ORDER_TYPE: 'persist_order_type',
  PERSIST_ORDER_TYPE_ACTION: 'persist_order_type_action',
  SET_BASKET_SOURCE: 'set_basket_source',
  ADD_BUTTON_TAPPED_ACTION: 'add_button_tapped_action',
  ADD_REMOVE_ITEM_TO_BASKET: 'add_remove_item_to_basket',
  ADD_REMOVE_ITEM_TO_BASKET_SUCCESS: 'add_remove_item_to_basket_success',
  ADD_ON_ITEM_BUTTON_TAPPED_ACTION: 'add_on_item_button_tapped_action',
  ADD_ON_ITEM_BUTTON_TAPPED_ACTION_ADD_TO_BASKET: 'add_on_item_button_tapped_action_add_to_basket',
  UPDATE_ITEM_INSTANTLY: 'update_item_instantly',
  UPDATE_ITEM_INSTANTLY_FROM_BASKET: 'update_item_instantly_from_basket',
  REMOVE_RESOURCE_ID_ACTION: 'remove_resource_id',
  UPDATE_GO_RESOURCE_IDS: 'update_go_resource_ids',
  LOCAL_CART_ITEM_QUANTITY_AND_PRICE: 'local_cart_item_quantity_and_price',
  CLEAR_CART_ITEMS: 'clear_cart_items',
  UPDATE_CART_ITEMS: 'update_cart_item',
  UPDATE_CART_ITEMS_ON_FOCUS: 'update_cart_items_on_focus',
  UPDATE_GIFT_ITEM_ACTION: 'update_gift_item_action',
  DELETE_ITEM_BASKET: 'delete_item_basket',
  DELETE_ITEM_BASKET_SUCCESS: 'delete_item_basket_success',
  DELETE_BULK_ITEM_BASKET_SUCCESS: 'delete_bulk_item_basket_success',
  UPDATE_FREE_ITEM_CLICKED: 'update_free_item_clicked',
  PRESELECTED_ADDON_ID: 'preselected_addon_id',
  UPDATE_BASKET_MAX_PREP_TIME: 'update_basket_max_prep_time',
  UPDATE_SELECTED_DEAL_ITEM: 'update_selected_deal_item',
  REMOVE_LEGAL_ITEMS: 'remove_legal_items',
  SET_LEGAL_AGE_CONSENT: 'set_legal_age_consent',
  SET_IS_LEGAL_AGE_MODAL_OPEN: 'set_is_legal_age_modal_open',
  REPEAT_ADD_ON_DIALOG_VISIBILITY: 'repeat_add_on_dialog_visibility',
  UPDATE_LAST_ADD_ON_ITEM: 'update_last_add_on_item',
  ADD_LAST_ADD_ON_TO_ARRAY: 'add_last_add_on_to_array',
  EDIT_FROM_BASKET_ACTION: 'edit_from_basket_action',
  RESET_REORDER_ADD_ON_ACTION: 'reset_reorder_add_on_action',
  START_CART_LOADING: 'start_cart_loading',
  STOP_CART_LOADING: 'stop_cart_loading',
  BASKET_LOADER: 'basket_loader',
  FETCHING_CART_RESPONSE: 'fetching_cart_response',
  SET_ORDER_TYPE_CHANGE_LOADER: 'set_order_type_change_loader',
  IS_SWITCHING_ORDER_TYPE_LOADING: 'is_switching_orderType_loading',
  SET_UPDATE_BASKET_CALL_STATUS: 'set_update_basket_call_status',
  VIEW_BASKET: 'view_basket',
  VIEW_BASKET_SUCCESS: 'view_basket_success',
  UPDATE_BASKET: 'update_basket',
  UPDATE_BASKET_SUCCESS: 'update_basket_success',
  UPDATE_BASKET_ITEM_WITH_NEW_RESPONSE: 'update_basket_item_with_new_response',
  UPDATE_BASKET_ON_SCHEDULE: 'update_basket_on_schedule',
  CART_MISSING_ITEM_ON_SCHEDULE: 'cart_missing_item_on_schedule',
  SET_MISSING_ITEM_STATUS: 'set_missing_item_status',
  SET_IS_ORDER_WAITING_TIME_UPDATED: 'set_is_order_waiting_time_updated',
  SET_LOG_SENT_FOR_DELAY_TIME: 'set_log_sent_for_delay_time',
  UPDATE_BASKET_UNAVAILABLE_STATUS: 'update_basket_unavailable_status',
  CLEAR_UNAVAILABLE_AND_BACK_TO_MENU: 'clear_unavailable_and_back_to_menu',
  NAVIGATE_TO_MENU: 'navigate_to_menu',
  CHANGE_API_ACTION: 'change_api_action',
  CHANGE_API_ACTION_SUCCESS: 'change_api_action_success',
  NEW_CART_FAILED: 'new_cart_failed',
  ANSWER_ITEM_QUESTION: 'answer_item_question',
  RESET_BASKET_NEW_RESPONSE: 'reset_basket_new_response',
  ADD_MISSING_ITEMS_ON_PAY: 'add_missing_items_on_pay',
  SHOW_MISSING_ITEM_BASKET: 'show_missing_item_basket',
  RESET_MISSING_ITEM_BASKET: 'reset_missing_item_basket',
  PROCEED_WITHOUT_MISSING_ITEM_BASKET: 'proceed_without_missing_item_basket',
  FROM_RE_ORDER_ACTION: 'from_re_order_action',
  UPDATE_CART_FROM_RE_ORDER: 'update_cart_from_re_order',
  UPDATE_PREORDER_DATE_ON_REORDER: 'update_preorder_date_on_reorder',
  HANDLE_NETWORK_ERROR: 'handle_network_error',
  HANDLE_NETWORK_UPDATE_BASKET: 'handle_network_update_basket',
  DELETE_NETWORK_ITEMS: 'delete_network_array',
  RESTART_AGAIN: 'restart_again',
  LOOKUP_COUPON: 'lookup_coupon_charge',
  COUPON_LOADER: 'coupon_loader',
  SET_UNANSWERED: 'set_unanswered',
  LOOKUP_COUPON_SUCCESS: 'lookup_coupon_success',
  LOOKUP_COUPON_FAILED: 'lookup_coupon_failed',
  LOOKUP_COUPON_RESET_SUCCESS: 'coupon_error_reset_success',
  LOOKUP_COUPON_RESET_ERROR_RESPONSE: 'lookup_coupon_reset_error_response',
  REMOVE_COUPON: 'remove_coupon',
  UNIVERSAL_COUPON_CODE: 'universal_coupon_code',
  REMOVE_UNIVERSAL_COUPON_CODE: 'remove_universal_coupon_code',
  LOOKUP_LOYALTY_POINTS: 'lookup_loyalty_points',
  LOOKUP_LOYALTY_POINTS_SUCCESS: 'lookup_loyalty_points_success',
  APPLY_REDEEM: 'apply_redeem_action',
  UPDATE_REDEEM: 'update_redeem_status',
  GET_LOYALTY_TRANSACTIONS: 'get_loyalty_transactions',
  GET_LOYALTY_TRANSACTIONS_SUCCESS: 'get_loyalty_transactions_success',
  LOYALTY_POINTS_STATUS: 'loyalty_points_status',
  LOYALTY_POINTS_ADDITIONAL_DATA: 'loyalty_points_additional_data',
  MAKE_LOYALTY_MIGRATION: 'make_loyalty_migration',
  LOYALTY_MIGRATION_LOADER: 'loyalty_miration_loader',
  UPDATE_PAYMENT_MODE: 'update_payment_mode',
  UPDATE_USER_PAYMENT_MODE: 'update_user_payment_mode',
  UPDATE_USER_SELECTED_CARD_ID: 'update_user_selected_card_id',
  UPDATE_PAYBY_LINK_USER_SELECTED_CARD_ID: 'update_paybyuser_selected_card_id',
  UPDATE_PAYMENT_MODE_IN_CHECKOUT_ACTION: 'update_payment_mode_in_checkout_action',
  SET_IC_PAYMENT_SELECTED_ACTION: 'set_ic_payment_selected_action',
  ENABLE_WALLET_PAYMENT: 'enable_wallet_payment',
  SHOW_VERIFY_CVV: 'show_verify_cvv',
  RESET_VERIFY_CVV: 'reset_verify_cvv',
  CVV: 'cvv',
  SHOW_CVV_ERROR: 'show_cvv_error',
  CARD_TRANSACTION_FAILURE: 'card_transaction_failure',
  UPDATE_NEW_CARD_URL: 'update_new_card_url',
  GET_PROVIDER_FOR_NATIVE_PAYMENT: 'get_provider_for_native_payment',
  SET_BASKET_STORE_PROVIDER: 'set_basket_store_provider',
  MAKE_CASH_ORDER: 'make_cash_order',
  MAKE_CASH_PAYMENT: 'make_cash_payment',
  HANDLE_PAYMENT_REDIRECTION: 'handle_payment_redirection',
  HANDLE_ADDRESS_VALIDATION_BEFORE_CHECKOUT: 'handle_address_validation_before_checkout',
  QC_AUTO_PRESENT: 'qc_auto_present',
  LOOKUP_ACCOUNT_VERIFY: 'lookup_account_verify',
  FROM_UPDATE_PROFILE: 'from_update_profile',
  NAVIGATE_TO_NEW_GUEST_PAGE: 'navigate_to_new_guest_page',
  FETCH_PAYBYLINK_ORDER_DETAILS: 'fetch_paybylink_order_details',
  PBL_PAYMENT_LOADING: 'pbl_payment_loading',
  PROCEED_TO_PAYMENT_FLOW: 'proceed_to_payment_flow',
  PROCEED_TO_KIOSK_PAYMENT_FLOW: 'proceed_to_kiosk_payment_flow',
  UPDATE_DRIVER_TIPS: 'update_driver_tips',
  SELECTED_DRIVER_TIPS_ITEM: 'selected_driver_tips_item',
  RESET_DRIVER_TIPS_ITEM: 'reset_driver_tips_item',
  TOGGLE_DRIVER_TIP_ANIMATION: 'toggle_driver_tip_animation',
  CREATE_GROUP_ORDER: 'create_group_order',
  SET_GROUP_ORDER_CREATION: 'set_group_order_creation',
  SET_GROUP_ORDER_ID: 'set_group_order_id',
  SET_PARTICIPANT_JOIN: 'set_participant_join',
  GROUP_BASKET: 'group_basket',
  GET_GROUP_ORDER_STATUS: 'get_group_order_status',
  UPDATE_GROUP_ORDER_STATUS: 'update_group_order_status',
  UPDATE_GROUP_ORDER_DATA: 'update_group_order_data',
  SHOW_CREATE_GROUP_LOADER: 'show_create_group_loader',
  SHOW_GROUP_ORDER_PROMPT: 'show_group_order_prompt',
  UPDATE_GROUP_ORDER_PROMPT: 'update_group_order_prompt',
  SET_FORCE_CLEAR_GROUP_ORDER: 'set_force_clear_group_order',
  GROUP_ORDER_PROCEED: 'group_order_proceed',
  GROUP_ORDER_PAYMENT: 'group_order_payment',
  PROCEED_TO_GO_PAYMENT: 'proceed_to_go_payment',
  CANCEL_GROUP_ORDER: 'cancel_group_order',
  RESET_GROUP_ORDERING: 'reset_group_ordering',
  NOTE_LEFT_GROUP: 'note_left_group',
  GET_CUSTOM_FIELDS: 'get_custom_fields',
  GET_CUSTOM_FIELDS_SUCCESS: 'get_custom_fields_success',
  UPDATE_CUSTOM_FIELDS: 'update_custom_fields',
  SET_CUSTOM_FIELDS_ERROR: 'set_custom_fields_error',
  SHOW_CUSTOM_FIELDS_ERRORS: 'show_custom_fields_errors',
  RESET_CUSTOM_FIELDS: 'reset_custom_fields',
  GET_PRE_ORDER_DATES: 'get_pre_order_dates',
  GET_PRE_ORDER_DATES_SUCCESS: 'get_pre_order_dates_success',
  SET_PRE_ORDER_DATE: 'set_pre_order_date',
  RESET_PRE_ORDER_DATE: 'reset_pre_order_date',
  UPDATE_PREORDER_DATE: 'update_preorder_date',
  GET_PREORDER_SLOTS_BY_ORDER_TYPE: 'get_preorder_slots_by_order_type',
  SET_CONTACT_FREE: 'set_contact_free',
  SET_ORDER_INSTRUCTIONS: 'set_order_instructions',
  SET_RECOMENDATION_REF_ID: 'set_recommendation_reference_id',
} as const;

/** A reset by hand keeps the menu from asking for the postcode again. */
export const resetBasket = (isManual = false) => ({ type: BASKET_TYPE.RESET_BASKET, isManual });

/**
 * Carries no order id; a handler that needs one has to take it from elsewhere. Its type differs
 * from RESET_BASKET, so a handler can treat a finished order otherwise than a basket given up.
 */
export const orderPlacedSuccessfully = () => ({ type: BASKET_TYPE.ORDER_PLACED_SUCCESSFULLY });

/**
 * A bare request without a basket id, so which basket is meant is for the handler to find out.
 */
export const viewBasketAction = () => ({ type: BASKET_TYPE.VIEW_BASKET });

/**
 * Opens nothing by itself: it has to be dispatched, and the handler of NAVIGATE_TO_MENU does the
 * navigation.
 */
export const navigateToMenuPage = () => ({ type: BASKET_TYPE.NAVIGATE_TO_MENU });

/**
 * Takes one object with optional fields, so callers name what they have, and the default {} allows
 * a call with no argument. Null and undefined both come out as undefined, while 0, '' and false
 * are kept, because ?? replaces nothing else. For example { orderId: 0, storeID: null } gives
 * orderId 0 and storeID undefined. The six keys are present in the action in either case, so test
 * the values and not whether a key exists.
 */
export const deleteCartAction = ({
  orderId,
  storeID,
  navigation,
  sending,
  isFromReOrder,
  basketStoreID,
}: {
  readonly orderId?: LooseNumber | null;
  readonly storeID?: LooseNumber | null;
  /**
   * Typed as unknown, so a handler has to narrow it before use. It is passed on as it came, not
   * copied.
   */
  readonly navigation?: unknown;
  readonly sending?: string | null;
  readonly isFromReOrder?: boolean | null;
  /**
   * A field of its own beside storeID: the two are passed on separately, and neither fills in for
   * the other when it is missing.
   */
  readonly basketStoreID?: LooseNumber | null;
} = {}) => ({
  type: BASKET_TYPE.DELETE_CART,
  orderId: orderId ?? undefined,
  storeID: storeID ?? undefined,
  navigation: navigation ?? undefined,
  sending: sending ?? undefined,
  isFromReOrder: isFromReOrder ?? undefined,
  basketStoreID: basketStoreID ?? undefined,
});

/**
 * An omitted or undefined id becomes null, so the handler has one empty value to test for. An id
 * of 0 stays 0, which a plain truthiness test would confuse with null.
 */
export const getGroupOrderStatus = (groupId: LooseNumber | null = null) => ({
  type: BASKET_TYPE.GET_GROUP_ORDER_STATUS,
  groupId,
});

/**
 * Null is allowed and is how a caller says that there is no provider; the argument can't be left
 * out.
 */
export const setBasketStoreProviderAction = (payload: string | null) => ({
  type: BASKET_TYPE.SET_BASKET_STORE_PROVIDER,
  payload,
});

/**
 * The three fields are required, so a caller has to pass null for a missing name or record and
 * can't forget one. The type is written after the spread and therefore wins over a type that the
 * passed object might carry.
 */
export const setGroupOrderCreationAction = (fields: {
  readonly value: boolean;
  readonly name: string | null;
  readonly data: GroupOrderRecord | null;
}) => ({ ...fields, type: BASKET_TYPE.SET_GROUP_ORDER_CREATION });

/**
 * Here a field that is left out stays absent from the action, unlike in deleteCartAction, where it
 * is present as undefined. A null is passed on as null. Handlers should expect both for the three
 * optional fields, and can rely on the payload alone.
 */
export const createBasketSuccessAction = (fields: {
  readonly payload: CreatedBasket;
  readonly storeResponse?: StoreConfiguration | null;
  readonly orderType?: string | null;
  readonly userSelectedPreorderSlot?: string | null;
}) => ({ ...fields, type: BASKET_TYPE.CREATE_BASKET_SUCCESS });

/**
 * The arguments go by position, so to reach a later one the earlier ones must be filled with
 * undefined. With (type, undefined, undefined, undefined, undefined, card) the action has
 * isFromPreorderSlots false and the given card. Defaults apply to undefined only: allergyInfo and
 * coupon have none, so an omitted value arrives as undefined and a null as null, and a handler can
 * tell them apart. The gift card falls back to a new empty object on each call, so its fields can
 * be read without a check for null.
 */
export const updateBasketAction = (
  updateType: string,
  allergyInfo?: string | null,
  coupon?: string | null,
  newBasketId?: LooseNumber,
  isFromPreorderSlots = false,
  gift_card: GiftCardBlock = {},
) => ({
  type: BASKET_TYPE.UPDATE_BASKET,
  updateType,
  allergyInfo,
  coupon,
  newBasketId,
  isFromPreorderSlots,
  gift_card,
});

/**
 * Carries no code, so it can't say which coupon is meant. REMOVE_UNIVERSAL_COUPON_CODE is a
 * separate type, and a handler of one doesn't see the other.
 */
export const removeCoupon = () => ({ type: BASKET_TYPE.REMOVE_COUPON });

/**
 * The payload switches the loader; the second value travels with it and has no default. Left out,
 * it is undefined, so a handler can tell "not mentioned" from an explicit null or false, and a
 * truthiness test would lose that difference.
 */
export const basketLoaderAction = (payload: boolean, updateBasketCallStatus?: boolean | null) => ({
  type: BASKET_TYPE.BASKET_LOADER,
  payload,
  updateBasketCallStatus,
});

/**
 * The id sits in basketID, not in payload as in the neighbouring creators. Null is a permitted
 * value, for a state without a basket.
 */
export const updateBasketId = (basketID: LooseNumber | null) => ({
  type: BASKET_TYPE.UPDATE_BASKET_ID,
  basketID,
});

/**
 * Changes the store alone: the action has no basket id, so a caller that changes both has to
 * dispatch updateBasketId as well.
 */
export const updateStoreIdIntoBasket = (payload: LooseNumber | null) => ({
  type: BASKET_TYPE.UPDATE_STORE_ID_INTO_BASKET,
  payload,
});

/**
 * Takes a string or null and passes it on unchecked; an empty string is not turned into null.
 */
export const setBasketSourceAction = (payload: string | null) => ({
  type: BASKET_TYPE.SET_BASKET_SOURCE,
  payload,
});

/**
 * One creator for start and end: true when the fetch begins, false when it is over. A caller has
 * to send the false on failure too, or the flag stays set.
 */
export const fetchingBasketResponse = (isCartFetching: boolean) => ({
  type: BASKET_TYPE.FETCHING_CART_RESPONSE,
  isCartFetching,
});

/**
 * Has no payload, because starting and stopping are two types, START_CART_LOADING and
 * STOP_CART_LOADING. It is also distinct from BASKET_LOADER and FETCHING_CART_RESPONSE, which
 * carry a boolean, so a handler that matches one of them isn't reached by this.
 */
export const stopCartLoadingAction = () => ({ type: BASKET_TYPE.STOP_CART_LOADING });

/** The basket of an order that is placed again. */
export const fromReOrderScreenAction = (payload: boolean) => ({
  type: BASKET_TYPE.FROM_RE_ORDER_ACTION,
  payload,
});

/** A change that didn't reach the service, to be sent again. */
export const networkErrorBasketUpdateAction = (elements: FailedChange) => ({
  type: BASKET_TYPE.HANDLE_NETWORK_UPDATE_BASKET,
  elements,
});
