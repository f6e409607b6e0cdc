import type { MenuItemRecord } from '#/AppModules/MenuModule/MenuModels';
import type { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type { QC_ACTION_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import type { BASKET_TYPE } from './BasketActions';
import type {
  BasketAddOn,
  BasketLine,
  BasketRecord,
  CartDiscount,
  CartEntry,
  ChosenTip,
  CouponAnswer,
  CreatedBasket,
  CustomField,
  FailedChange,
  FieldErrors,
  GroupOrderRecord,
  ItemChange,
  LineReference,
  LoyaltyPoints,
  OrderChangeAnswer,
  RepeatEntry,
} from './BasketModels';
import type { BasketState } from './BasketState';

type Type = typeof BASKET_TYPE;
type Orders = typeof ORDER_MANAGEMENT_TYPE;

type CartAction =
  | Act<Orders['RE_ORDER_SUCCESS'], { payload: OrderChangeAnswer | null; response?: undefined }>
  | Act<
      Orders['UPDATE_CREATE_BASKET_RESPONSE'],
      { payload?: CreatedBasket | null; response?: CreatedBasket | null }
    >
  | Act<Type['UPDATE_BASKET_ID'], { basketID: LooseNumber | null }>
  | Act<Type['UPDATE_STORE_ID_INTO_BASKET'], { payload: LooseNumber | null }>
  | Act<Type['PERSIST_ORDER_TYPE'], { orderType: string | null }>
  | Act<Type['SET_BASKET_SOURCE'], { payload: string | null }>
  | Act<Type['VIEW_BASKET_SUCCESS'], { payload?: BasketRecord | null }>
  | Act<Type['UPDATE_ITEM_INSTANTLY_FROM_BASKET'], { payload?: readonly BasketLine[] | null }>
  | Act<
      Type['ADD_REMOVE_ITEM_TO_BASKET'] | Type['ADD_ON_ITEM_BUTTON_TAPPED_ACTION_ADD_TO_BASKET'],
      ItemChange
    >
  | Act<Type['ADD_REMOVE_ITEM_TO_BASKET_SUCCESS'], { payload: LineReference }>
  | Act<
      Type['REMOVE_RESOURCE_ID_ACTION'],
      { payload: { readonly resourceID?: LooseNumber | null; readonly id?: LooseNumber } }
    >
  | Act<Type['DELETE_ITEM_BASKET_SUCCESS'], { payload: BasketLine }>
  | Act<
      Type['DELETE_BULK_ITEM_BASKET_SUCCESS'],
      {
        payload: {
          readonly cartItems: readonly CartEntry[];
          readonly resIds: readonly LineReference[];
        };
      }
    >
  | Act<Type['UPDATE_GO_RESOURCE_IDS'], { payload: readonly LineReference[] }>
  | Act<
      Type['UPDATE_BASKET_ITEM_WITH_NEW_RESPONSE'] | Type['UPDATE_CART_FROM_RE_ORDER'],
      { payload?: readonly BasketLine[] | null; addOns?: readonly BasketAddOn[] | null }
    >
  | Act<Type['UPDATE_CART_ITEMS'], { basketItems?: readonly BasketLine[] | null }>
  | Act<Type['UPDATE_CART_ITEMS_ON_FOCUS'], { basketItems: readonly CartEntry[] }>
  | Act<
      Type['LOCAL_CART_ITEM_QUANTITY_AND_PRICE'],
      { itemDetails?: MenuItemRecord; item?: BasketState['localCartItemQuantityAndPrice'] }
    >
  | Act<Type['UPDATE_SEQUENCE'], { payload: number }>
  | Act<Type['HANDLE_NETWORK_ERROR'], { payload: FailedChange }>
  | Act<Type['UPDATE_BASKET_MAX_PREP_TIME'], { maxPrepTime?: number | null }>
  | Act<
      Type['REPEAT_ADD_ON_DIALOG_VISIBILITY'] | Type['EDIT_FROM_BASKET_ACTION'],
      { isVisible: boolean }
    >
  | Act<
      Type['UPDATE_LAST_ADD_ON_ITEM'],
      {
        quantity?: number;
        id: LooseNumber | null;
        addOnCatID?: LooseNumber | null;
        reOrderAddOns?: readonly BasketAddOn[] | null;
        reOrderMenuItem?: MenuItemRecord | null;
      }
    >
  | Act<Type['ADD_LAST_ADD_ON_TO_ARRAY'], { payload: RepeatEntry }>
  | Act<Type['PRESELECTED_ADDON_ID'], { payload: LooseNumber | null }>
  | Act<Type['UPDATE_SELECTED_DEAL_ITEM'], { payload: CartDiscount | null }>
  | Act<Type['UPDATE_FREE_ITEM_CLICKED'], { freeItemClicked?: boolean | null }>
  | Act<
      Type['FROM_RE_ORDER_ACTION'] | Type['SET_IS_ORDER_WAITING_TIME_UPDATED'],
      { payload: boolean }
    >
  | Act<
      | Type['RESET_CART_ID']
      | Type['RESET_PREVIOUS_CART_ID']
      | Type['CLEAR_CART_ITEMS']
      | Type['DELETE_NETWORK_ITEMS']
      | Type['RESET_REORDER_ADD_ON_ACTION']
    >;

type ProgressAction =
  | Act<Type['CREATE_BASKET_PROGRESS'] | Type['SET_LOG_SENT_FOR_DELAY_TIME'], { payload: boolean }>
  | Act<Type['SET_UPDATE_BASKET_CALL_STATUS'], { value: boolean }>
  | Act<Type['FETCHING_CART_RESPONSE'], { isCartFetching: boolean }>
  | Act<Type['QC_AUTO_PRESENT'], { autoPresentQC: boolean }>
  | Act<Type['IS_SWITCHING_ORDER_TYPE_LOADING'], { loading: boolean }>
  | Act<
      Type['CHANGE_API_ACTION_SUCCESS'] | Type['ADD_MISSING_ITEMS_ON_PAY'],
      { payload: OrderChangeAnswer }
    >
  | Act<
      Type['SET_MISSING_ITEM_STATUS'],
      { payload: { readonly status: string | null; readonly oldPreorderSlot?: string | null } }
    >
  | Act<
      Type['SHOW_MISSING_ITEM_BASKET'],
      {
        payload: {
          readonly missing: boolean;
          readonly missingItemArray: readonly BasketLine[] | null;
        };
      }
    >
  | Act<Type['SET_RECOMENDATION_REF_ID'], { payload: string | null }>
  | Act<
      | Type['START_CART_LOADING']
      | Type['STOP_CART_LOADING']
      | Type['ADD_BUTTON_TAPPED_ACTION']
      | Type['RESET_BASKET_NEW_RESPONSE']
      | Type['RESET_MISSING_ITEM_BASKET']
    >;

type PaymentAction =
  | Act<Type['LOOKUP_COUPON_SUCCESS'] | Type['LOOKUP_COUPON_FAILED'], { payload: CouponAnswer }>
  | Act<Type['UNIVERSAL_COUPON_CODE'], { payload: string | null }>
  | Act<Type['LOOKUP_LOYALTY_POINTS_SUCCESS'], { payload: LoyaltyPoints | null }>
  | Act<Type['LOYALTY_POINTS_STATUS'], { payload: LoyaltyPoints }>
  | Act<Type['LOYALTY_POINTS_ADDITIONAL_DATA'], { payload: ServerRecord }>
  | Act<
      Type['RESTART_AGAIN'] | (typeof QC_ACTION_TYPE)['CHECK_PAYMENT_STATUS'],
      { payload: unknown }
    >
  | Act<Type['UPDATE_REDEEM'], { redeem: boolean }>
  | Act<Type['LOYALTY_MIGRATION_LOADER'], { payload: BasketState['loyaltyMigrationLoaderObj'] }>
  | Act<Type['UPDATE_USER_PAYMENT_MODE'], { user_payment_mode: string | null }>
  | Act<Type['UPDATE_USER_SELECTED_CARD_ID'], { user_selected_card_id: LooseNumber | null }>
  | Act<Type['UPDATE_PAYBY_LINK_USER_SELECTED_CARD_ID'], { user_selected_card: SavedCard | null }>
  | Act<
      | Type['SET_IC_PAYMENT_SELECTED_ACTION']
      | Type['SHOW_VERIFY_CVV']
      | (typeof QC_ACTION_TYPE)['SHOW_PAYMENT_LOADER'],
      { payload: boolean }
    >
  | Act<Type['SHOW_CVV_ERROR'], { value: boolean }>
  | Act<Type['UPDATE_NEW_CARD_URL'], { url: string | null }>
  | Act<
      | Type['LOOKUP_COUPON_RESET_ERROR_RESPONSE']
      | Type['REMOVE_UNIVERSAL_COUPON_CODE']
      | Type['RESET_VERIFY_CVV']
    >;

type OrderDetailsAction =
  | Act<Type['SET_CONTACT_FREE'], { isContactFree: boolean }>
  | Act<Type['SET_ORDER_INSTRUCTIONS'], { instructions: string }>
  | Act<Type['SELECTED_DRIVER_TIPS_ITEM'], { payload: ChosenTip | null }>
  | Act<
      | Type['TOGGLE_DRIVER_TIP_ANIMATION']
      | Type['SHOW_CREATE_GROUP_LOADER']
      | Type['UPDATE_GROUP_ORDER_PROMPT'],
      { value: boolean }
    >
  | Act<
      Type['GET_CUSTOM_FIELDS_SUCCESS'],
      {
        payload: {
          readonly custom_fields: readonly CustomField[] | null;
          readonly template_fields: readonly CustomField[] | null;
        };
      }
    >
  | Act<
      Type['UPDATE_CUSTOM_FIELDS'],
      {
        actualData: readonly CustomField[] | null;
        customerResponse: unknown;
        isCustomFieldsUpdated: boolean;
        customFieldErrors?: FieldErrors | null;
      }
    >
  | Act<
      Type['SET_GROUP_ORDER_ID'],
      {
        groupParticipant: boolean;
        groupOrdering: boolean;
        participantName: string | null;
        participantID: string | null;
      }
    >
  | Act<Type['UPDATE_GROUP_ORDER_DATA'], { payload: { readonly data: GroupOrderRecord | null } }>
  | Act<
      Type['SHOW_GROUP_ORDER_PROMPT'],
      { value: boolean; isGroupOrderCashPayment: boolean; actionParams?: ServerRecord | null }
    >
  | Act<Type['GROUP_ORDER_PAYMENT'], { payload: boolean }>
  | Act<
      | Type['SET_CUSTOM_FIELDS_ERROR']
      | Type['SHOW_CUSTOM_FIELDS_ERRORS']
      | Type['RESET_CUSTOM_FIELDS']
      | Type['RESET_GROUP_ORDERING']
    >;

/** The basket's actions that have no creator yet. */
export type BasketStateAction = CartAction | ProgressAction | PaymentAction | OrderDetailsAction;
