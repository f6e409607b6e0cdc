import { useCallback, useState } from 'react';
import { shallowEqual } from 'react-redux';
import {
  setOrderTypeUpdate,
  updateChangeOrdertypeAction,
} from '#/AppModules/MenuModule/MenuActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  setUIPreorderSlotAction,
  slotValidationAction,
} from '#/AppModules/PreorderModule/PreorderActions';
import {
  selectNextAvailableDaysSlots,
  selectUserSelectedPreorderSlot,
} from '#/AppModules/PreorderModule/PreorderSelectors';
import { checkIsASAPPossible } from '#/AppModules/PreorderModule/Utils/checkIsASAPPossible';
import { firstSlot } from '#/AppModules/PreorderModule/Utils/firstSlot';
import { isPreOrderEnabled } from '#/AppModules/PreorderModule/Utils/isPreOrderEnabled';
import { isPreorderAvailable } from '#/AppModules/PreorderModule/Utils/isPreorderAvailable';
import { isSelectedSlotValid } from '#/AppModules/PreorderModule/Utils/slotChecks';
import { selectShownSlotQuestion } from '#/AppModules/PreorderModule/Utils/slotQuestion';
import { CONSTANTS } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  isCollectionAvailableSelector,
  isDeliveryAvailableSelector,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import {
  preOrderSelectDateOnly,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';

/** The order type and the time that go with the postcode: as soon as possible, or a slot. */
export function useOrderTime() {
  const dispatch = useAppDispatch();
  const storeConfig = useAppSelector(selectStoreConfigResponse);
  const orderType = useAppSelector(selectOrderType);
  const slots = useAppSelector(selectNextAvailableDaysSlots);
  const userSlot = useAppSelector(selectUserSelectedPreorderSlot);
  const isDateOnly = useAppSelector(preOrderSelectDateOnly);
  const deliversNow = useAppSelector(isDeliveryAvailableSelector);
  const handsOutNow = useAppSelector(isCollectionAvailableSelector);

  const storeID = storeConfig?.id;
  const isAsapPossible = (type: string) => checkIsASAPPossible({ storeConfig, orderType: type });
  const hasSlot = (type: string) => isPreorderAvailable({ orderType: type, nextNearBySlot: slots });
  const selectable = {
    delivery: deliversNow || hasSlot(ORDER_TYPE.DELIVERY),
    collection: handsOutNow || hasSlot(ORDER_TYPE.COLLECTION),
  };

  const proposed =
    isAsapPossible(orderType) && !userSlot ? ORDER_TYPE.ASAP : firstSlot(slots, orderType);
  const [choice, setChoice] = useState({ slots, time: proposed, isOwn: false });
  const { time } = choice;
  const question = useAppSelector(selectShownSlotQuestion, shallowEqual);

  /** While the takeaway's times are on their way, nothing speaks against the chosen one. */
  function isStillOffered() {
    if (time === ORDER_TYPE.ASAP) return isAsapPossible(orderType);
    const chosen = { selectedSlot: time, preOrderDateOnly: isDateOnly };
    return !question.preorderData || isSelectedSlotValid({ ...question, ...chosen });
  }
  // They come more than once as the page loads, also while the customer is choosing.
  if (choice.slots !== slots) {
    const stays = choice.isOwn && isStillOffered();
    setChoice(stays ? { ...choice, slots } : { slots, time: proposed, isOwn: false });
  }

  // Steady, because where only a day is asked for the choice of a time answers each new handler.
  const changeTime = useCallback(
    (value: string) =>
      setChoice((held) => {
        const isLater = value === CONSTANTS.PRE_ORDER;
        // That answer is no choice.
        const isOwn = !isLater || !isDateOnly;
        if (held.isOwn && !isOwn) return held;
        return { slots, time: isLater ? firstSlot(slots, orderType) : value, isOwn };
      }),
    [slots, orderType, isDateOnly],
  );

  const storeSlot = (slot: string | null) =>
    dispatch(setUIPreorderSlotAction({ slot, storeID, fromAFP: true }));

  function changeOrderType(type: keyof typeof selectable) {
    if (type === orderType.toLowerCase()) return;
    const isAsap = isAsapPossible(type);
    setChoice({ slots, time: isAsap ? ORDER_TYPE.ASAP : firstSlot(slots, type), isOwn: false });
    if (isAsap) storeSlot(null);
    if (!selectable[type]) return;
    dispatch(setOrderTypeUpdate({ isOrderTypeUpdated: true, storeId: storeID }));
    dispatch(updateChangeOrdertypeAction(type));
    dispatch(slotValidationAction(storeID));
  }

  const takesPreorders = isPreOrderEnabled(storeConfig?.preorder);
  // A closed takeaway never counts: the modal has no other way out than its button.
  const isWithoutSlots = deliversNow && handsOutNow && !hasSlot(orderType);
  return {
    orderType,
    selectable,
    time,
    lacksTime: !time && !isAsapPossible(orderType) && takesPreorders && isWithoutSlots,
    isAsapPossible: isAsapPossible(orderType),
    isDateOnly,
    offersSlots: takesPreorders && hasSlot(orderType),
    changeOrderType,
    changeTime,
    storeTime() {
      if (time) storeSlot(time === ORDER_TYPE.ASAP ? null : time);
    },
  };
}
