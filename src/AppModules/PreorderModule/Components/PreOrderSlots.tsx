/*
 * Lets a customer pick a day and then a time, and reports the pick as a slot or as null for "as
 * soon as possible". The days, the shown date and the chosen slot live together in one state,
 * which the tabs, the calendar and the time list change through the functions below. On the side,
 * effects ask for the order volume of the shown day, choose a first slot in the store where none
 * is set, and log when slots are busy.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { sendYvErrorLog } from '#/K3VBaseModule/Messages/MessageActions';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { getOrderVolumeOnPreOrderSlots, setUserSelelctedPreorderSlot } from '../PreorderActions';
import { selectNextAvailableDaysSlots, selectUserSelectedPreorderSlot } from '../PreorderSelectors';
import { checkIsASAPPossible } from '../Utils/checkIsASAPPossible';
import { type DayEntry, NOW_MARKER, nearDays } from '../Utils/dayEntries';
import { firstSlot } from '../Utils/firstSlot';
import { selectShownSlotQuestion } from '../Utils/slotQuestion';
import { checkAvailabilityAndGenerateSlots } from '../Utils/slots';
import { CalendarModal } from './CalendarModal';
import { PreorderHeader } from './PreorderHeader';
import type { LeadTimes } from './SlotRows';
import { useScheduleOrderStyle } from './scheduleOrderStyle';
import { TimeList } from './TimeList';
import { useDays } from './useDays';

/**
 * In milliseconds. A day that is left sooner is not asked for, as its timer is cleared.
 */
const ASKS_AFTER = 100;

/** A time, "YYYY-MM-DD HH:mm"; null is as soon as possible. */
export type SlotAnswer = { readonly value: string } | null;

interface PreOrderSlotsProps extends LeadTimes {
  readonly onPress: (answer: SlotAnswer) => void;
  /** Today's list begins with "as soon as possible". */
  readonly isImmediate?: boolean;
  /** A day is the whole answer. */
  readonly isPreOrderSelectDateOnly?: boolean;
}

/** Without a time for now, the first one is chosen. */
function useFirstSlot(isImmediate: boolean) {
  // The state is read when the effect runs, so other changes in the store neither redraw the
  // picker nor choose again.
  const store = useAppStore();
  const chooseFirst = useEffectEvent(() => {
    const state = store.getState();
    if (selectIsEventOrder(state) || selectUserSelectedPreorderSlot(state)) return;
    const question = selectShownSlotQuestion(state);
    // Nothing is stored here, so the selection stays empty, which stands for now.
    if (checkIsASAPPossible(question)) return;
    const next = selectNextAvailableDaysSlots(state);
    // A null written here leaves the flag below unchanged, so the effect doesn't run in a loop.
    const slot = isImmediate ? null : firstSlot(next, question.orderType);
    store.dispatch(setUserSelelctedPreorderSlot(slot, question.storeConfig?.id));
  });
  // Also when the chosen one is taken back meanwhile.
  const hasSlot = useAppSelector((state) => selectUserSelectedPreorderSlot(state) !== null);
  // The effect depends on whether there is a slot, not on which: a change from one slot to another
  // doesn't start it.
  useEffect(() => {
    if (!hasSlot) chooseFirst();
  }, [hasSlot]);
}

const selectIsBusy = ({ preorderState }: RootState): boolean =>
  isArrayNonEmpty(preorderState.disabledPreOrderSlots);

function useBusyLog() {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const isBusy = useAppSelector(selectIsBusy);
  // Keeps the log to one entry for as long as the picker is mounted, even if the slots become free
  // and busy again.
  const isTold = useRef(false);
  useEffect(() => {
    if (!isBusy || isTold.current) return;
    isTold.current = true;
    dispatch(sendYvErrorLog(texts.SLOT_UNAVAILABLE));
  }, [isBusy, dispatch, texts]);
}

/** Chooses when the order is wanted: a day, then a time. */
export function PreOrderSlots({
  onPress,
  isImmediate = false,
  isPreOrderSelectDateOnly: isDateOnly = false,
  ...leadTimes
}: PreOrderSlotsProps) {
  const styles = useScheduleOrderStyle();
  const texts = useTexts();
  const { dispatch, getState } = useAppStore();
  const [days, setDays] = useDays(isImmediate);
  const { entries, shownDate, chosen } = days;
  const [showsCalendar, setShowsCalendar] = useState(false);
  const isEventOrder = useAppSelector(selectIsEventOrder);
  // Compared field by field, so a new question with the same contents doesn't redraw the picker.
  const question = useAppSelector(selectShownSlotQuestion, shallowEqual);
  const isBusy = useAppSelector(selectIsBusy);
  useBusyLog();
  useFirstSlot(isImmediate);
  useEffect(() => {
    // The day shows first: the request would hold up its frames.
    const timer = setTimeout(() => {
      if (shownDate) dispatch(getOrderVolumeOnPreOrderSlots(`${shownDate} 23:59:00`));
    }, ASKS_AFTER);
    return () => clearTimeout(timer);
  }, [shownDate, dispatch]);
  // Both are "YYYY-MM-DD" in the store's time zone, so they can be compared as text. Days after
  // tomorrow count as later ones.
  const [today = '', tomorrow = ''] = nearDays(question.timeZone, 2);

  function answer(slot: string | null) {
    // Builds on the latest state, because a day may have been set just before in the same press.
    // Spreading the days of this render would bring the old date back.
    setDays((shown) => ({ ...shown, chosen: slot }));
    onPress(slot ? { value: slot } : null);
  }

  /** Where only a day is asked for, it is the whole answer; a day without times is none. */
  function show(date: string, dates: readonly DayEntry[], slots: readonly string[] = []) {
    // The last time stands for the whole day: with 12:30 and 12:45 on 2026-06-06 the answer is
    // "2026-06-06 12:45". If the marker for now is the last, the answer is null.
    const last = slots.at(-1);
    if (isDateOnly && !last) {
      showErrorMessage(texts.SLOT_UNAVAILABLE);
      return;
    }
    // The chosen slot survives a change of day, so looking at another day answers nothing until a
    // time is pressed.
    setDays({ entries: dates, shownDate: date, chosen });
    if (isDateOnly) answer(last === NOW_MARKER ? null : `${date} ${last}`);
  }

  function setSlotDate(date: string | undefined, isLater: boolean) {
    if (isLater) setShowsCalendar(true);
    else if (date) {
      // Going back to a near day drops the one from the calendar, whose tab then shows no date.
      const near = entries.filter((entry) => entry.date <= tomorrow);
      show(date, near, near.find((entry) => entry.date === date)?.slots);
    }
  }

  function setSlotForCustomPreorder(date: string) {
    // The question is read afresh at the press, and its date is replaced by the one from the
    // calendar.
    const slots = checkAvailabilityAndGenerateSlots({
      ...selectShownSlotQuestion(getState()),
      date,
    });
    const near = entries.filter((entry) => entry.date <= tomorrow);
    setShowsCalendar(false);
    // A later day replaces an earlier pick from the calendar, while today and tomorrow keep the
    // entries they have.
    show(date, date > tomorrow ? [...near, { date, slots }] : entries, slots);
  }

  const day = entries.find(({ date }) => date === shownDate);
  return (
    <View style={styles.body}>
      <PreorderHeader
        dates={entries}
        selectedDate={shownDate}
        onPress={setSlotDate}
        selectedOrderType={question.orderType}
        isEventOrder={isEventOrder}
        orderWaitingTime={question.orderWaitingTime}
        preorderData={question.preorderData}
        storeConfig={question.storeConfig}
        timeZone={question.timeZone}
      />
      {day && !isDateOnly && (
        <TimeList key={day.date} {...leadTimes} day={day} chosen={chosen} onChoose={answer} />
      )}
      {isBusy && !isDateOnly && <K3VText style={styles.note}>{texts.SLOT_UNAVAILABLE}</K3VText>}
      {showsCalendar && (
        <CalendarModal
          isVisible
          startDtate={today}
          selectedDate={shownDate}
          onClose={() => setShowsCalendar(false)}
          onSubmit={setSlotForCustomPreorder}
        />
      )}
    </View>
  );
}
