/*
 * Holds the state of the open takeaway's menu, from the raw answer and its filtered form to the
 * add-ons being chosen and the address prompts. The raw menu arrives first with its version, and a
 * filter run then stores what can be ordered, together with the day and order type it was made
 * for. Data of one takeaway sits in NO_MENU, which serves both as the start and as the reset.
 * Every case returns a new object or the same state and changes nothing in place.
 */
import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { APP_ACTION_TYPE } from '#/K3VBaseModule/AppState/AppActions';
import { MENU_TYPE } from './MenuActions';
import type { MenuState } from './MenuModels';
import { removeNestedAddon } from './Utils/removeNestedAddon';

/** What belongs to one takeaway and goes when the user leaves it. */
const NO_MENU = {
  lastSyncMenuVersion: null,
  currentFilteredMenuDay: null,
  currentFilteredMenuOrderType: null,
  menuResponse: null,
  menuAddOnGroupResponse: null,
  menuItemsObject: null,
  itemId: null,
  uiFilteredMenu: null,
  isMenuAddonsLoading: false,
  advanced_discounts: null,
  recentTakeawayOrdersResponse: [],
  hasImageForAllCategories: null,
  menuSource: null,
  previousOrderData: null,
  dealItemsObject: null,
  fromPriceCached: {},
  isMenuRestriction: null,
  isAlreadyRequested: false,
} as const;

/**
 * A field listed here and not in NO_MENU survives a menu reset. When adding one, decide by whether
 * it would be wrong for the next takeaway.
 */
const initialState: MenuState = {
  ...NO_MENU,
  isFromFooterClick: false,
  nestedAddons: [],
  showSelectAddressPopup: false,
  selectedAddressFormAFP: null,
  showAskForPostCodePopUp: true,
  metaTagsResponse: null,
  menuAvailableObject: null,
  filterredFreeItems: null,
  hasZeroPriceItem: false,
  isDefaultOrderTypeUpdated: false,
  orderTypeUpdate: null,
};

/**
 * All actions of the app pass through here, so two cases below react to types of other modules:
 * the logout and the app's initial setup.
 */
export function menuReducer(state = initialState, action: AppAction): MenuState {
  switch (action.type) {
    // The takeaway's menu
    case MENU_TYPE.GET_MENU_SUCCESS: {
      const { menuResponse, syncMenu } = action.payload;
      return { ...state, menuResponse, lastSyncMenuVersion: syncMenu };
    }
    case MENU_TYPE.GET_FILTERED_MENU_SUCCESS: {
      // The day and the order type are taken out first, because the state keeps them under other
      // names; what remains has the state's own field names and can be spread.
      const { currentBusinessDay, currentOrderType, ...filteredMenu } = action.payload;
      return {
        ...state,
        ...filteredMenu,
        currentFilteredMenuDay: currentBusinessDay,
        currentFilteredMenuOrderType: currentOrderType,
      };
    }
    case MENU_TYPE.MENU_HAS_ZERO_PRICE_ITEM:
      return { ...state, hasZeroPriceItem: true };
    case MENU_TYPE.GET_ADVANCE_DISCOUNT_FILTERED_SUCCESS:
      return { ...state, advanced_discounts: action.payload };
    case MENU_TYPE.GET_CATEGORY_META_TAGS:
      return { ...state, metaTagsResponse: action.payload };
    // An empty or missing `updatedMenu` must not blank the screen, so the shown menu stays in that
    // case. The previous order data is overwritten every time, with null if none came.
    case MENU_TYPE.GET_RECENT_TAKEAWAY_ORDERS_SUCCESS:
      return {
        ...state,
        recentTakeawayOrdersResponse: action.payload,
        uiFilteredMenu: action.updatedMenu?.length ? action.updatedMenu : state.uiFilteredMenu,
        previousOrderData: action.previousOrderDataObj ?? null,
      };
    // Categories made by the app are dropped and those sent by the server stay. With no menu
    // loaded, the optional call gives undefined, which is turned back into the null that the state
    // uses.
    case AUTH_TYPE.SET_LOGOUT_ACTION:
      // The menu stays, but for what the customer had here before.
      return {
        ...state,
        recentTakeawayOrdersResponse: [],
        previousOrderData: null,
        selectedAddressFormAFP: null,
        uiFilteredMenu: state.uiFilteredMenu?.filter(({ isManual }) => !isManual) ?? null,
      };
    case MENU_TYPE.RESET_MENU_RESPONSE_ACTION:
      // NO_MENU comes last so that it wins over the old values. Nested add-ons, the picked address
      // and the order type chosen by hand are not in it and stay.
      return { ...state, ...NO_MENU };
    case MENU_TYPE.MENU_ITEM_ID:
      return { ...state, itemId: action.id };

    // Add-ons
    case MENU_TYPE.SET_ADDONS_LOADING:
      return { ...state, isMenuAddonsLoading: action.payload };
    case MENU_TYPE.LOAD_MISSING_ADDONS:
      // The flag goes up in the same dispatch as the request, so a screen can show the wait at
      // once.
      return { ...state, isMenuAddonsLoading: true };
    case MENU_TYPE.GET_MENU_ADD_ON_GROUP_SUCCESS:
      // Catalogue and flag change in one step, so no render sees the new catalogue while it still
      // counts as loading.
      return { ...state, menuAddOnGroupResponse: action.payload, isMenuAddonsLoading: false };
    case MENU_TYPE.SET_CACHED_ADDON_PRICES:
      return { ...state, fromPriceCached: action.payload };
    case MENU_TYPE.SET_NESTED_ADDON_DATA:
      return { ...state, nestedAddons: action.addOns };
    case MENU_TYPE.ADD_NESTED_ADDON_DATA:
      return { ...state, nestedAddons: [...state.nestedAddons, action.addOns] };
    // Each record with the id gets the quantity, and the others keep their identity. An unknown id
    // changes no record but still makes a new list.
    case MENU_TYPE.UPDATE_NESTED_ADDON_QTY_DATA:
      return {
        ...state,
        nestedAddons: state.nestedAddons.map((one) =>
          one.id === action.id ? { ...one, quantity: action.qty } : one,
        ),
      };
    case MENU_TYPE.UPDATE_NESTED_ADDON_DATA: {
      const { id, addon } = action;
      // Returning the same object means that subscribers see no change.
      if (!addon) return state;
      return {
        ...state,
        nestedAddons: state.nestedAddons.map((one) =>
          one.id === id ? { ...one, selectedAddonItem: addon } : one,
        ),
      };
    }
    case MENU_TYPE.REMOVE_NESTED_ADDON_DATA:
      // The list can change by more than a plain cut at the index, since removeNestedAddon decides
      // what the new one holds.
      return { ...state, nestedAddons: removeNestedAddon(state.nestedAddons, action.addOnIndex) };
    // Records without an itemId go too: with the ids 5, 7 and null, removing 5 leaves only 7.
    case MENU_TYPE.REMOVE_NESTED_ADDON_BY_ITEMID_DATA:
      return {
        ...state,
        nestedAddons: state.nestedAddons.filter(
          ({ itemId }) => itemId != null && itemId !== action.itemId,
        ),
      };
    case MENU_TYPE.RESET_NESTED_ADDON_DATA:
      return { ...state, nestedAddons: [] };

    // Asking for the address
    case MENU_TYPE.SHOW_SELECT_ADDRESS_POPUP:
      return { ...state, showSelectAddressPopup: action.payload };
    // A popup left open must not greet the user after the app has been set up anew.
    case APP_ACTION_TYPE.APP_INITIAL_SETUP_ACTION:
      return { ...state, showSelectAddressPopup: false };
    case MENU_TYPE.GET_SELECTED_ADDRESS_FROM_AFP:
      return { ...state, selectedAddressFormAFP: action.payload };
    // This starts as true, so the postcode prompt is allowed until an action turns it off, and a
    // menu reset doesn't bring it back.
    case MENU_TYPE.SHOW_ASK_FOR_POST_CODE_POPUP:
      return { ...state, showAskForPostCodePopUp: action.payload };

    // How the menu was opened, and for whom
    case MENU_TYPE.SET_FOOTER_CLICK:
      return { ...state, isFromFooterClick: action.isFromFooterClick };
    case MENU_TYPE.SET_MENU_SOURCE:
      return { ...state, menuSource: action.payload };
    case MENU_TYPE.SET_IS_DEFAULT_ORDER_TYPE_UPDATED:
      return { ...state, isDefaultOrderTypeUpdated: action.payload };
    case MENU_TYPE.SET_ORDER_TYPE_UPDATE:
      return { ...state, orderTypeUpdate: action.payload };
    case MENU_TYPE.SET_MENU_RESTRICTION:
      return { ...state, isMenuRestriction: action.payload };
    case MENU_TYPE.SET_IS_ALREADY_REQUESTED:
      return { ...state, isAlreadyRequested: action.payload };
    default:
      // The same reference has to come back for foreign actions, or each of them would look like a
      // change of the menu.
      return state;
  }
}
