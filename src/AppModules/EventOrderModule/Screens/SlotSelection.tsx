/*
 * Lets the guest pick a time for the chosen event and makes it the slot of the order. Opening the
 * page and pressing the button both run refresh, which finds the event in the loaded list and
 * works out its kind anew. The button goes on only if the event is open and the time is still
 * among the slots in the store. confirmSlot then derives the configuration for the event,
 * dispatches it with the slot and leads to the menu. Until then the pick is local state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { CONSTANTS } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectSelectedEventId } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VDropdown } from '#/K3VBaseModule/UI/CustomUI/K3VDropdown/K3VDropdown';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { EventOrderBackground } from '../Components/EventOrderBackground';
import { useOpenEvents } from '../Components/useOpenEvents';
import { setEventDetails, setEventOrderSlotDetails, setIsASAPSlot } from '../EventOrderActions';
import { DROPDOWN, EVENT_TYPE, SCREEN_NAME, VIEW_ID } from '../EventOrderConstants';
import type { FormattedSlot } from '../EventOrderModels';
import {
  selectEventOrderList,
  selectSelectedEventDate,
  selectSelectedEventType,
  selectSelectedSlots,
  selectSelectedSlotTime,
  selectselectedBasketPreOrderSlots,
} from '../EventOrderSelectors';
import { useEventOrderStyle } from '../Styles/eventOrderStyle';
import { getSelectedEventDetails } from '../Utils/eventDates';
import { getSelectedSlotTime, getSlotsWithDate } from '../Utils/eventSlots';
import { getEventOrderType } from '../Utils/getEventOrderType';
import { isOrderNowEvent } from '../Utils/isOrderNowEvent';
import { processDataToOverride } from '../Utils/processDataToOverride';
import { processStoreConfigResponse } from '../Utils/processStoreConfigResponse';

const screenName = SCREEN_NAME.SLOT_SELECTION;
/**
 * Typed as strings because includes would refuse a kind such as END on a list of just these two
 * literals.
 */
const OPEN_KINDS: readonly string[] = [EVENT_TYPE.ORDER_NOW, EVENT_TYPE.PREORDER];

/** The event as it stands now, with the slots that it has left; one that takes no more orders leads to the list. */
function useRefreshedEvent() {
  const { dispatch, getState } = useAppStore();
  const openEvents = useOpenEvents();
  // Reads the state at the call, so it also serves a page that was rendered long ago.
  return function refresh(): boolean {
    const state = getState();
    const id = selectSelectedEventId(state);
    const event = getSelectedEventDetails(selectEventOrderList(state), id);
    const kind = event && getEventOrderType(event);
    // Needs a stored type, a record in the list and an open kind. An id that isn't in the list
    // gives false, and so does a stored PRE-ORDER whose record now yields PREORDER_CLOSED.
    const isOpen = Boolean(selectSelectedEventType(state) && kind && OPEN_KINDS.includes(kind));
    // Sends the kind just worked out, which may differ from the stored one, as when PRE-ORDER has
    // become ORDER NOW.
    if (isOpen) dispatch(setEventDetails(id, kind));
    else openEvents();
    // Speaks for the event alone; a caller with a slot in hand must still look that up.
    return isOpen;
  };
}

/** Lets the order go on for that slot of the event. */
function useConfirmedSlot() {
  const { dispatch, getState } = useAppStore();
  return function confirmSlot(slot: FormattedSlot) {
    // One snapshot serves the whole function: the state is immutable, so the dispatches below
    // don't change what is read from it.
    const state = getState();
    const date = selectSelectedEventDate(state) ?? '';
    // Both conditions count: the first slot of a pre-order event is an ordinary time.
    const isASAP = slot._index === 0 && isOrderNowEvent(selectSelectedEventType(state));
    // A slot "18:30" with _index 2 gives the event's date, a space and "18:30"; with _index 0 in
    // an order-now event it gives CONSTANTS.IMMEDIATELY.
    const value = isASAP ? CONSTANTS.IMMEDIATELY : `${date} ${slot.slot}`;
    // Sent for false as well, so that a mark set by an earlier slot is cleared.
    dispatch(setIsASAPSlot(isASAP));

    const store = selectStoreConfigResponse(state);
    // Built from the basket's pre-order slots, not from those this page lists; the latter go into
    // the action unchanged.
    const offered = getSlotsWithDate(date, selectselectedBasketPreOrderSlots(state));
    const override = processDataToOverride(store, offered);
    const storeOfEvent = processStoreConfigResponse(store, override, true);
    // Without a configuration for the event the slot isn't saved and the page stays open.
    if (!storeOfEvent) return;
    const preOrderData = { value, isAsap: null };
    const slots = selectSelectedSlots(state);
    dispatch(setEventOrderSlotDetails(slot, slots, override, preOrderData, storeOfEvent));
    handleReplace('menu_screen', {});
  };
}

/** When the guest of an event wants to be served. */
export default function SlotSelection() {
  const styles = useEventOrderStyle();
  const texts = useTexts();
  const { getState } = useAppStore();
  const slots = useAppSelector(selectSelectedSlots);
  const confirmed = useAppSelector(selectSelectedSlotTime);
  // The slot confirmed earlier is only the starting value, so a later change in the store doesn't
  // replace a pick.
  const [picked, setPicked] = useState(confirmed);
  // A pick that isn't found among the current slots falls back to the first: of 18:00 and 18:30
  // the field shows 18:00. With no slots it is undefined, which disables the button.
  const chosen = getSelectedSlotTime(picked, slots) ?? slots[0];
  const refresh = useRefreshedEvent();
  const confirmSlot = useConfirmedSlot();
  // refresh is a new function at each render. As a dependency it would run the effect after every
  // render, whereas the effect event lets it run on mounting alone.
  const refreshOnOpening = useEffectEvent(refresh);
  useEffect(() => {
    refreshOnOpening();
  }, []);

  /** The page may have been open for long. */
  function confirm() {
    // The list of events has already been opened by then, so no message is shown.
    if (!refresh()) return;
    // Looked up in the store because slots belongs to an earlier render. There is no fallback
    // here: if the chosen 18:00 is gone, the guest is told so and isn't moved to another time.
    const slot = getSelectedSlotTime(chosen, selectSelectedSlots(getState()));
    if (slot) confirmSlot(slot);
    else showErrorMessage(texts.SLOT_UNAVAILABLE);
  }

  return (
    <EventOrderBackground screenName={screenName}>
      <View style={styles.content}>
        <View style={styles.choiceCard}>
          <K3VText role="heading" aria-level={1} style={styles.heading}>
            {texts.TABLE_SELECTION_HEADING}
          </K3VText>
          <View style={styles.slotField}>
            <K3VDropdown
              screenName={screenName}
              id={VIEW_ID.EVENT_SLOTS}
              aria-label={DROPDOWN.TIME}
              inputData={slots.map((slot) => ({ key: slot.value, label: slot.desc, slot }))}
              value={chosen?.value}
              text={chosen?.value ?? ''}
              maxHeight={300}
              showUnderline={false}
              textStyle={styles.slotText}
              markedTextStyle={styles.chosenSlot}
              onSelected={({ slot }) => setPicked(slot)}
            />
            <K3VText style={styles.slotLabel}>{DROPDOWN.TIME}</K3VText>
          </View>
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.CONFIRM}
            title="confirm"
            uppercase
            disabled={!chosen?.value}
            buttonStyle={styles.confirmButton}
            onPress={confirm}
          />
        </View>
      </View>
    </EventOrderBackground>
  );
}
