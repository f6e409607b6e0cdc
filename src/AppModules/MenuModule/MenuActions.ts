/*
 * Builds the plain action objects that ask for or record changes to the menu, its add-ons and the
 * way it was opened. Two kinds share one table of types: those that menuReducer stores, and
 * requests such as getMenuFromAPIAction, for which it has no case and which leave its state as it
 * is. The creators do no work beyond placing their arguments next to a type. Some use `payload`
 * and others named fields, so a change of shape here has to be made in the reducer as well.
 */
import type {
  AdvancedDiscountOffer,
  StoreConfiguration,
} from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { AddOnCatalogue, AddOnOption, NestedAddonRecord } from './AddOnModels';
import type {
  FilteredMenu,
  MenuCategory,
  MenuFile,
  MenuState,
  PreviousOrderData,
  RecentTakeawayOrders,
  ShownCategory,
} from './MenuModels';

/**
 * The reducer picks its case by these strings, so two entries with the same text would end up in
 * the same case. `as const` keeps each one a literal type, which lets the switch infer an action's
 * fields from its type.
 */
export const MENU_TYPE = {
  GET_MENU_SUCCESS: 'get_menu_success',
  GET_MENU_ADD_ON_GROUP_SUCCESS: 'get_menu_add_on_group_success',
  GET_MENU_ADD_ONS_SUCCESS: 'get_menu_add_ons_success',
  GET_DATA: 'get_data',
  GET_FILTERED_MENU_SUCCESS: 'get_filtered_menu_success',
  UPDATE_ADDON_CATEGORY_INDEX: 'update_addon_category_index',
  UPDATE_ADD_ON_CATEGORY_GROUP_LIST: 'update_add_on_category_group_list',
  UPDATE_SELECTED_ADD_ON_LIST: 'update_selected_add_on_list',
  RESET_MENU_RESPONSE_ACTION: 'reset_menu_response_action',
  MENU_ITEM_ID: 'menu_item_id',
  SET_ADDONS_LOADING: 'set_addons_loading',
  GET_ADVANCE_DISCOUNT_FILTERED_SUCCESS: 'get_advance_discount_filtered_success',
  GET_SUBCAT_FROM_MENU: 'get_subcat_from_menu',
  SET_FOOTER_CLICK: 'set_footer_click',
  SET_NESTED_ADDON_DATA: 'set_nested_addon_data',
  UPDATE_NESTED_ADDON_QTY_DATA: 'update_nested_addon_qty_data',
  UPDATE_NESTED_ADDON_DATA: 'update_nested_addon_data',
  ADD_NESTED_ADDON_DATA: 'add_nested_addon_data',
  REMOVE_NESTED_ADDON_DATA: 'remove_nested_addon_data',
  REMOVE_NESTED_ADDON_BY_ITEMID_DATA: 'remove_nested_addon_by_itemid_data',
  RESET_NESTED_ADDON_DATA: 'reset_nested_addon_data',
  GET_MENU_ADDON: 'get_menu_addon',
  LOAD_MISSING_ADDONS: 'load_missing_addons',
  GET_MENU: 'get_menu',
  SHOW_SELECT_ADDRESS_POPUP: 'show_select_address_popup',
  GET_SELECTED_ADDRESS_FROM_AFP: 'get_selected_address_from_AFP',
  SHOW_ASK_FOR_POST_CODE_POPUP: 'show_ask_for_post_code_popup',
  GET_CATEGORY_META_TAGS: 'get_category_meta_tags',
  SHOW_SCHDULE_ICON: 'show_schdule_icon',
  SET_USER_SELECTED_PREORDER_DATE: 'set_user_selected_preorderdate',
  UPDATE_CHANGE_ORDERTYPE: 'update_change_ordertype',
  GET_MENU_FROM_API_SAGA: 'get_menu_from_api_saga',
  MENU_HAS_ZERO_PRICE_ITEM: 'menu_has_zero_price_item',
  MENU_HAS_ZERO_PRICE_ITEM_ACTION: 'MENU_HAS_ZERO_PRICE_ITEM_ACTION',
  GET_RECENT_TAKEAWAY_ORDERS_SUCCESS: 'get_recent_takeaway_orders_success',
  SET_MENU_SOURCE: 'set_menu_source',
  SET_IS_DEFAULT_ORDER_TYPE_UPDATED: 'set_is_default_order_type_updated',
  SET_ORDER_TYPE_UPDATE: 'set_order_type_update',
  CHECK_MENU_RESTRICTION: 'check_menu_restriction',
  SET_MENU_RESTRICTION: 'set_menu_restriction',
  MAKE_POST_MENU_RESTRICTION_CALL: 'make_post_menu_restriction_call',
  SET_CACHED_ADDON_PRICES: 'set_cached_addon_prices',
  SET_IS_ALREADY_REQUESTED: 'set_is_already_requested',
} as const;

/**
 * The reducer clears the takeaway's menu whatever `eventOrderFlow` says; the flag is only carried
 * along.
 */
export const resetMenuResponseAction = (eventOrderFlow = false) => ({
  type: MENU_TYPE.RESET_MENU_RESPONSE_ACTION,
  eventOrderFlow,
});

/**
 * Null takes back the choice of an item.
 */
export const menuItemId = (id: LooseNumber | null) => ({ type: MENU_TYPE.MENU_ITEM_ID, id });

/**
 * The callback travels inside the action, so this action can't be serialised or replayed from a
 * log.
 */
export const getSubCatFormMenuAction = ({
  town,
  slug_name,
  categoryId,
  onSuccess,
}: {
  readonly town?: string;
  readonly slug_name?: string;
  readonly categoryId?: LooseNumber;
  readonly onSuccess?: (subcategories: unknown) => void;
}) => ({ type: MENU_TYPE.GET_SUBCAT_FROM_MENU, town, slug_name, categoryId, onSuccess });

export const setFooterClick = (isFromFooterClick = false) => ({
  type: MENU_TYPE.SET_FOOTER_CLICK,
  isFromFooterClick,
});

/**
 * Replaces the whole list of nested add-ons; addNestedAddonDataAction appends to it instead.
 */
export const setNestedAddonDataAction = (addOns: readonly NestedAddonRecord[]) => ({
  type: MENU_TYPE.SET_NESTED_ADDON_DATA,
  addOns,
});

/**
 * Despite the plural, `addOns` is a single record here, and the reducer puts it at the end of the
 * list. An array passed here would become one nested entry.
 */
export const addNestedAddonDataAction = (addOns: NestedAddonRecord) => ({
  type: MENU_TYPE.ADD_NESTED_ADDON_DATA,
  addOns,
});

/**
 * The map takes the place of the earlier one without merging, so it has to hold each price that is
 * still wanted.
 */
export const setPreCalculatedFromPrice = (payload: MenuState['fromPriceCached']) => ({
  type: MENU_TYPE.SET_CACHED_ADDON_PRICES,
  payload,
});

/**
 * `qty` is the new quantity, not a difference: a record with 2 that gets 3 here ends at 3, not 5.
 * A quantity of 0 is stored as it is and doesn't remove the record.
 */
export const updateNestedAddonQtyDataAction = (id: string, qty: number) => ({
  type: MENU_TYPE.UPDATE_NESTED_ADDON_QTY_DATA,
  id,
  qty,
});

/**
 * Without an add-on the reducer leaves its state untouched, so this can't be used to empty a
 * record.
 */
export const updateNestedAddonDataAction = (id: string, addon?: AddOnOption | null) => ({
  type: MENU_TYPE.UPDATE_NESTED_ADDON_DATA,
  id,
  addon,
});

/**
 * Goes by an index where the updates go by a record's id. It is applied to the list as it stands
 * at the dispatch, so take it from the current list and not from one read before another removal.
 */
export const removeNestedAddonDataAction = (addOnIndex: number) => ({
  type: MENU_TYPE.REMOVE_NESTED_ADDON_DATA,
  addOnIndex,
});

/**
 * The reducer compares ids strictly, so a number doesn't match the same digits held as text. Pass
 * the id just as the records hold it.
 */
export const removeNestedAddonsByItemIdDataAction = (itemId: LooseNumber) => ({
  type: MENU_TYPE.REMOVE_NESTED_ADDON_BY_ITEMID_DATA,
  itemId,
});

export const resetNestedAddonData = () => ({ type: MENU_TYPE.RESET_NESTED_ADDON_DATA });

/**
 * The type comes after the spread, so nothing in `fields` can replace it.
 */
export const getMenuAddonAction = (fields: Partial<MenuFile>) => ({
  ...fields,
  type: MENU_TYPE.GET_MENU_ADDON,
});

/** For a press that needs the add-ons when their load has failed. */
export const loadMissingAddonsAction = () => ({ type: MENU_TYPE.LOAD_MISSING_ADDONS });

/** The same type, so that the running load ends; the new one stops at once. */
export const cancelMenuAddonAction = () => ({ type: MENU_TYPE.GET_MENU_ADDON, cancel: true });

export const showSelectAddressPopupAction = (payload: boolean) => ({
  type: MENU_TYPE.SHOW_SELECT_ADDRESS_POPUP,
  payload,
});

export const getSelectedAddressFromAFP = (payload: MenuState['selectedAddressFormAFP']) => ({
  type: MENU_TYPE.GET_SELECTED_ADDRESS_FROM_AFP,
  payload,
});

export const showAskForPostCodePopUp = (payload: boolean) => ({
  type: MENU_TYPE.SHOW_ASK_FOR_POST_CODE_POPUP,
  payload,
});

export const showSchdleIconAction = (payload: boolean) => ({
  type: MENU_TYPE.SHOW_SCHDULE_ICON,
  payload,
});

/**
 * Leaving out the second argument sends null as the type, so a caller that wants to keep an
 * earlier type has to pass it again.
 */
export const setUserSelectedPrderOrderDateAction = (
  preOrderDate: string | null,
  preOrderType: string | null = null,
) => ({ type: MENU_TYPE.SET_USER_SELECTED_PREORDER_DATE, preOrderDate, preOrderType });

export const updateChangeOrdertypeAction = (orderType: string) => ({
  type: MENU_TYPE.UPDATE_CHANGE_ORDERTYPE,
  orderType,
});

/**
 * This only asks for the menu. What the reducer keeps as the menu comes with getMenuSuccessAction.
 */
export const getMenuFromAPIAction = (storeConfigResponse: StoreConfiguration | null) => ({
  type: MENU_TYPE.GET_MENU_FROM_API_SAGA,
  storeConfigResponse,
});

/**
 * This is the request; menuHasZeroPriceItemAction is the finding that raises the flag in the
 * state. Their type strings differ only in letter case and the ending, so they are easily mixed
 * up.
 */
export const getMenuZeroPricedItem = () => ({ type: MENU_TYPE.MENU_HAS_ZERO_PRICE_ITEM_ACTION });

export const setMenuSourceForTracking = (payload: string | null) => ({
  type: MENU_TYPE.SET_MENU_SOURCE,
  payload,
});

/**
 * Null forgets that the user chose by hand. The value outlives a menu reset, which is why it can
 * name the store that it belongs to.
 */
export const setOrderTypeUpdate = (payload: MenuState['orderTypeUpdate']) => ({
  type: MENU_TYPE.SET_ORDER_TYPE_UPDATE,
  payload,
});

export const checkMenuRestriction = (payload: { readonly store_id: LooseNumber }) => ({
  type: MENU_TYPE.CHECK_MENU_RESTRICTION,
  payload,
});

/**
 * Null puts the state back to not asked, which differs from false, the answer that the menu is
 * open.
 */
export const setMenuRestriction = (payload: boolean | null) => ({
  type: MENU_TYPE.SET_MENU_RESTRICTION,
  payload,
});

/** `onFailure`: the request didn't arrive, and the user has been told. */
export const makePostMenuRestrictionCall = (
  payload: { readonly store_id: LooseNumber },
  onFailure?: () => void,
) => ({
  type: MENU_TYPE.MAKE_POST_MENU_RESTRICTION_CALL,
  payload,
  onFailure,
});

/**
 * The menu and its version travel together, so that the stored version describes the stored menu.
 */
export const getMenuSuccessAction = (payload: {
  readonly menuResponse: readonly MenuCategory[] | null;
  readonly syncMenu: LooseNumber | null;
}) => ({ type: MENU_TYPE.GET_MENU_SUCCESS, payload });

/**
 * Storing the catalogue also ends the loading state, even when the payload is null.
 */
export const getMenuAddOnGroupSuccessAction = (payload: AddOnCatalogue | null) => ({
  type: MENU_TYPE.GET_MENU_ADD_ON_GROUP_SUCCESS,
  payload,
});

export const getCategoryMetaTagsAction = (payload: ServerRecord | null) => ({
  type: MENU_TYPE.GET_CATEGORY_META_TAGS,
  payload,
});

/**
 * The day and the order type say what the filter run was made for. The reducer stores them under
 * other names, next to the result, and each field of the earlier result is replaced.
 */
export const getFilteredMenuSuccessAction = (
  payload: FilteredMenu & {
    readonly currentBusinessDay: string;
    readonly currentOrderType: string;
  },
) => ({ type: MENU_TYPE.GET_FILTERED_MENU_SUCCESS, payload });

/**
 * The two optional fields differ when left out: without `updatedMenu`, or with an empty one, the
 * shown menu stays, but without `previousOrderDataObj` the earlier data is cleared.
 */
export const getRecentTakeawayOrdersSuccessAction = (fields: {
  readonly payload: RecentTakeawayOrders;
  readonly updatedMenu?: readonly ShownCategory[] | null;
  readonly previousOrderDataObj?: PreviousOrderData | null;
}) => ({ ...fields, type: MENU_TYPE.GET_RECENT_TAKEAWAY_ORDERS_SUCCESS });

export const getAdvanceDiscountFilteredSuccessAction = (
  payload: readonly AdvancedDiscountOffer[] | null,
) => ({ type: MENU_TYPE.GET_ADVANCE_DISCOUNT_FILTERED_SUCCESS, payload });

/**
 * For the cases where no catalogue arrives to lower the flag, or where a load starts without
 * loadMissingAddonsAction, which raises it by itself.
 */
export const setAddonsLoadingAction = (payload: boolean) => ({
  type: MENU_TYPE.SET_ADDONS_LOADING,
  payload,
});

export const setIsDefaultOrderTypeUpdatedAction = (payload: boolean) => ({
  type: MENU_TYPE.SET_IS_DEFAULT_ORDER_TYPE_UPDATED,
  payload,
});

/**
 * A menu reset sets this back to false, as it belongs to one takeaway.
 */
export const setIsAlreadyRequestedAction = (payload: boolean) => ({
  type: MENU_TYPE.SET_IS_ALREADY_REQUESTED,
  payload,
});

export const menuHasZeroPriceItemAction = () => ({ type: MENU_TYPE.MENU_HAS_ZERO_PRICE_ITEM });
