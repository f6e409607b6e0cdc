import type { RootState } from '#/App/rootReducer';
import { selectSlotOfBasket } from '#/AppModules/BasketModule/Utils/selectSlotOfBasket';
import { selectSlotOfJoined } from '#/AppModules/BasketModule/Utils/slotOfCart';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectResetSlotOnTASwitch } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  isCollectionAvailableSelector,
  isDeliveryAvailableSelector,
  isPreOrderAvailableForCollectionSelector,
  isPreOrderAvailableForDeliverySelector,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isPreorderAvailable } from './Utils/isPreorderAvailable';

type StoreId = LooseNumber | Missing;

/** Until a takeaway's own slots are there, those of another say nothing of it. An event's name none. */
const areSlotsOf = ({ preorderState: { storeId: held } }: RootState, storeId: StoreId): boolean =>
  !isValidElement(held) || isSameId(held, storeId);

export const selectNextAvailableDaysSlots = (state: RootState) =>
  areSlotsOf(state, selectStoreId(state)) ? state.preorderState.nextAvailableDaysSlots : null;

/** The shown takeaway takes such orders for later. */
export const selectHasSlot = (state: RootState, orderType: Text): boolean =>
  isPreorderAvailable({ orderType, nextNearBySlot: selectNextAvailableDaysSlots(state) });

/** Whether the shown takeaway takes orders for later has been answered, as well as it can be. */
export const selectAreSlotsAnswered = (state: RootState): boolean =>
  isSameId(state.preorderState.answeredStoreId, selectStoreConfigResponse(state)?.id);

const TAKES_NOW = {
  delivery: isDeliveryAvailableSelector,
  collection: isCollectionAvailableSelector,
};

/** The shown takeaway takes such orders, for now or for later. */
export const selectTakesOrders = (state: RootState, orderType: keyof typeof TAKES_NOW): boolean =>
  TAKES_NOW[orderType](state) || selectHasSlot(state, orderType);

export const selectPreorderDataOf = (state: RootState, storeId: StoreId) =>
  areSlotsOf(state, storeId) ? state.preorderState.preorderData : null;

export const selectPreorderData = (state: RootState) =>
  selectPreorderDataOf(state, selectStoreId(state));

const SAYS_LATER = new Map<Text, (state: RootState) => boolean>([
  [ORDER_TYPE.DELIVERY, isPreOrderAvailableForDeliverySelector],
  [ORDER_TYPE.COLLECTION, isPreOrderAvailableForCollectionSelector],
]);

/**
 * Whether it takes an order for later that has its time already: while the times to choose from are
 * away, its own record tells.
 */
export const selectTakesForLater = (state: RootState, orderType: Text): boolean =>
  selectPreorderData(state)
    ? selectHasSlot(state, orderType)
    : SAYS_LATER.get(orderType)?.(state) === true;

/** The takeaway that the slot data belongs to. */
export const selectPreorderStoreId = (state: RootState) => state.preorderState.storeId;

/** The time that was chosen last, wherever that was: the search for takeaways goes by it. */
export const selectLastChosenSlot = ({ preorderState }: RootState): string | null =>
  preorderState.chosenTime?.slot || null;

/** What was chosen at a takeaway. Only with the switch off does it go along to the next one. */
export function selectTimeChosenAt(state: RootState, storeId: StoreId) {
  const { chosenTime } = state.preorderState;
  const goesAlong = !selectResetSlotOnTASwitch(state);
  return goesAlong || isSameId(chosenTime?.storeId, storeId) ? chosenTime : null;
}

/** For when an order from a takeaway is: the time of its basket, or the one that was chosen there. */
export const selectSlotAt = (state: RootState, storeId: StoreId): string | null =>
  isSameId(selectBasketStoreID(state), storeId)
    ? selectSlotOfBasket(state)
    : selectSlotOfJoined(state, storeId) || selectTimeChosenAt(state, storeId)?.slot || null;

/** For when an order from the takeaway in view is; null is as soon as possible. */
export const selectUserSelectedPreorderSlot = (state: RootState): string | null =>
  selectSlotAt(state, selectStoreId(state));

/** What its order-time controls show: a slot, "ASAP", or null before any choice. */
export const selectUIPeorderSlot = (state: RootState): string | null =>
  selectTimeChosenAt(state, selectStoreId(state))?.isShown
    ? (selectUserSelectedPreorderSlot(state) ?? ORDER_TYPE.ASAP)
    : null;

export const selectShowAFP = (state: RootState) => state.preorderState.showAFP;
