import type { BasketLine, CreatedBasket } from '#/AppModules/BasketModule/BasketModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { ORDER_MANAGEMENT_TYPE } from './OrderManagementActions';
import type { EarlierBasket } from './OrderManagementModels';
import type { RE_ORDER_TRIGGER_SCREEN } from './OrderScreenConstants';

type Id = LooseNumber | Missing;

/** Comes before all else that a press changes; the basket of a re-order under way stays the kept one. */
export const keepBasketAction = (payload: EarlierBasket) => ({
  type: ORDER_MANAGEMENT_TYPE.KEEP_BASKET,
  payload,
});

/** Ends the ordering again, if one is under way: the basket from before comes back whole. */
export const giveUpReOrderAction = () => ({ type: ORDER_MANAGEMENT_TYPE.GIVE_UP_RE_ORDER });

/** Goes on with what the takeaway still has of the order. */
export const acceptPartialOrderAction = (notes: string, isLandscapeWebView = false) => ({
  type: ORDER_MANAGEMENT_TYPE.ACCEPT_PARTIAL_ORDER,
  notes,
  isLandscapeWebView,
});

/** Fills a new basket with an earlier order, in place of the one that was dropped for it. */
export const triggerReOrder = (order: {
  readonly orderId: LooseNumber;
  readonly storeID?: LooseNumber;
  readonly navigation?: unknown;
  readonly sending?: string;
}) => ({ ...order, type: ORDER_MANAGEMENT_TYPE.TRIGGER_RE_ORDER });

/** Fills the basket with an earlier order, for the given order type. */
export const reOrderAction = (
  orderId: LooseNumber,
  storeID: LooseNumber | undefined,
  sending?: string,
  navigation: unknown = null,
  isLandscapeWebView = false,
) => ({
  type: ORDER_MANAGEMENT_TYPE.RE_ORDER,
  orderId,
  storeID,
  sending,
  navigation,
  isLandscapeWebView,
});

/** Checks once more whether an earlier order can be placed again, now for another order type. */
export const prepareForReOrderAction = (
  orderId: Id,
  storeID: Id,
  navigation: unknown,
  sending: string,
) => ({ type: ORDER_MANAGEMENT_TYPE.PREPARE_REORDER, orderId, storeID, navigation, sending });

type TriggerScreen = (typeof RE_ORDER_TRIGGER_SCREEN)[keyof typeof RE_ORDER_TRIGGER_SCREEN];

/** Opens the basket that is about to be filled with an earlier order. */
export const reOrderBasketNavigation = (
  orderId: Id,
  storeID: Id,
  navigation: unknown,
  sending?: string | null,
  reOrderFrom?: TriggerScreen,
) => ({
  type: ORDER_MANAGEMENT_TYPE.REORDER_BASKET_NAVIGATION,
  orderId,
  storeID,
  navigation,
  sending,
  reOrderFrom,
});

/** Asks for the customer's age when one of the lines needs it. */
export const handleLegalItems = (
  cartID: Id,
  storeID: Id,
  addedItems: readonly BasketLine[] | Missing,
) => ({ type: ORDER_MANAGEMENT_TYPE.HANDLE_LEGAL_ITEMS, cartID, storeID, addedItems });

/** Another cart becomes the basket's; the one before is remembered. */
export const updateCreateBasketAction = (response: CreatedBasket) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_CREATE_BASKET_RESPONSE,
  response,
});

export const resetReOrderStoreConfigAction = (payload: StoreConfiguration | null) => ({
  type: ORDER_MANAGEMENT_TYPE.RESET_REORDER_STORE_CONFIG,
  payload,
});

export const resetReOrderResponseAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.RESET_REORDER_RESPONSE,
});

export const disableReorderButtonAction = (payload: boolean) => ({
  type: ORDER_MANAGEMENT_TYPE.DISABLE_RE_ORDER_BUTTON_ACTION,
  payload,
});

export const resetReOrderFlags = () => ({ type: ORDER_MANAGEMENT_TYPE.RESET_REORDER_FLAGS });

export const showTakeawayClosedModal = (isShown: boolean) => ({
  type: ORDER_MANAGEMENT_TYPE.SHOW_TAKEAWAY_CLOSE_MODEL,
  showTakeawayClosedModal: isShown,
});

export const showSwitchOrderTypeModalAction = (isShown: boolean) => ({
  type: ORDER_MANAGEMENT_TYPE.SHOW_SWITCH_ORDER_TYPE_MODEL,
  showSwitchOrderTypeModal: isShown,
});

/** The basket makes room for the earlier order. */
export const showBasketReplaceModelAction = (isShown: boolean) => ({
  type: ORDER_MANAGEMENT_TYPE.BASKET_CLEAR_MODEL,
  showReplaceBasketModal: isShown,
});

/** Which of the questions about missing items shows. */
export const updateNoItemPopUpStatusAction = ({
  showAllItemsMissingModal,
  showOneOfItemMissingModal,
}: {
  readonly showAllItemsMissingModal?: boolean | null;
  readonly showOneOfItemMissingModal?: boolean | null;
}) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_NO_ITEM_POP_UP_STATUS,
  payload: { showAllItemsMissingModal, showOneOfItemMissingModal },
});
