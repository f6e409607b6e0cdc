import type { RootState } from '#/App/rootReducer';
import { selectGroupOrderStoreId } from '#/AppModules/BasketModule/BasketGroupSelectors';
import { selectWaitingTimeHere } from '#/AppModules/BasketModule/Utils/selectWaitingTimeAt';
import { isDeliveryCollectionClosed } from '#/AppModules/MenuModule/Utils/isDeliveryCollectionClosed';
import {
  ORDER_TYPE,
  ORDER_TYPE_STATUS,
} from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  selectAreSlotsAnswered,
  selectHasSlot,
  selectTakesOrders,
  selectUIPeorderSlot,
  selectUserSelectedPreorderSlot,
} from '#/AppModules/PreorderModule/PreorderSelectors';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectS3Response, selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { isDineInOrderType, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { showStoreStatusIndicator } from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import {
  preOrderSelectDateOnly,
  selectIsStoreAccessible,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { getOrderDisplayOptions } from '#/K3VBaseModule/Utils/Menus';
import { isOrderTypeEnabled } from '#/K3VBaseModule/Utils/openStatus';
import { checkForMenuAvailability } from '../../Utils/takeawayFields';
import type { ServedOrderType } from '../../Utils/takeawayStatus';
import { getCollectionWaitingTime, getDeliveryWaitingTime } from '../../Utils/waitingTimes';

const isOfShownTakeaway = (state: RootState, storeId: LooseNumber | Missing) =>
  isSameId(storeId, selectStoreConfigResponse(state)?.id);

const selectMenuServes = (state: RootState, side: ServedOrderType) =>
  checkForMenuAvailability(
    selectIsStoreAccessible(state),
    { ...state.menuState.menuAvailableObject },
    side,
  );

/** The user takes part in a group order at the shown takeaway; an invitation alone isn't one. */
export const selectHasGroupOrderHere = (state: RootState) =>
  Boolean(selectGroupOrdering(state)) && isOfShownTakeaway(state, selectGroupOrderStoreId(state));

/** The shown takeaway doesn't let the user change to this side. */
export const selectIsSideLocked = (state: RootState, side: ServedOrderType): boolean =>
  !selectMenuServes(state, side) || selectHasGroupOrderHere(state);

/**
 * The shown takeaway serves one order type, so there is nothing to choose. Whoever has filled a basket
 * of the other one, which was given up since, needs the way out of it.
 */
export function selectHasOneType(state: RootState): boolean {
  const { show_delivery, show_collection } = selectStoreConfigResponse(state) ?? {};
  const isGivenUp =
    selectOrderType(state) === ORDER_TYPE.DELIVERY
      ? !isOrderTypeEnabled(show_delivery) && isOrderTypeEnabled(show_collection)
      : !isOrderTypeEnabled(show_collection) && isOrderTypeEnabled(show_delivery);
  const { menuAvailableObject } = state.menuState;
  return (
    !isGivenUp && showStoreStatusIndicator(show_delivery, show_collection, menuAvailableObject)
  );
}

/** How long the shown takeaway takes for this side, or why it can't say. */
export function selectWaitingText(state: RootState, side: ServedOrderType, texts: Texts): string {
  if (preOrderSelectDateOnly(state)) return '';
  if (!selectIsStoreAccessible(state)) return texts.CLOSED;
  if (!selectMenuServes(state, side)) return firstLetterCapital(ORDER_TYPE_STATUS.CLOSED);
  // How long it takes says nothing of an order for later, which was possible until its times are back.
  const isPossible = selectTakesOrders(state, side) || !selectAreSlotsAnswered(state);
  if (selectUserSelectedPreorderSlot(state) && isPossible) return texts.PREORDER;
  const getText = side === ORDER_TYPE.DELIVERY ? getDeliveryWaitingTime : getCollectionWaitingTime;
  return getText({
    item: selectStoreConfigResponse(state),
    preOrderStatus: selectHasSlot(state, side),
    orderWaitingTime: selectWaitingTimeHere(state),
    timeZone: selectTimeZone(state),
    customDate: selectUserSelectedPreorderSlot(state)?.split(' ')[0],
  });
}

/** Only the shown takeaway's times decide whether this kind of order can be had for later. */
export const selectNeedsOnlySlot = (state: RootState): boolean =>
  !selectSelectedEventOrderFlow(state) &&
  !isDeliveryCollectionClosed(selectStoreConfigResponse(state)) &&
  !isDineInOrderType(selectOrderType(state)) &&
  selectIsStoreAccessible(state);

/** The shown takeaway takes this kind of order for later. */
export const selectCanSchedule = (state: RootState): boolean =>
  selectHasSlot(state, selectOrderType(state)) && selectNeedsOnlySlot(state);

/** On a narrow menu the toggle shares its row with the group order and the chosen time. */
export function selectIsMenuRowFull(state: RootState): boolean {
  const { orderTypeShowText } = getOrderDisplayOptions(
    selectHasGroupOrderHere(state),
    selectUIPeorderSlot(state),
    selectS3Response(state)?.country?.id,
  );
  return selectCanSchedule(state) && !orderTypeShowText;
}
