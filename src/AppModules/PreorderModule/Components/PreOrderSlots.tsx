import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { selectSelectedEventType } from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { isOrderNowEvent } from '#/AppModules/EventOrderModule/Utils/isOrderNowEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { sendYvErrorLog } from '#/K3VBaseModule/Messages/MessageActions';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import { getOrderVolumeOnPreOrderSlots, setUserSelelctedPreorderSlot } from '../PreorderActions';
import {
  selectNextAvailableDaysSlots,
  selectPreorderData,
  selectUserSelectedPreorderSlot,
} from '../PreorderSelectors';
import { checkIsASAPPossible } from '../Utils/checkIsASAPPossible';
import { type DayEntry, dayEntries, NOW_MARKER, nearDays } from '../Utils/dayEntries';
import { firstSlot } from '../Utils/firstSlot';
import { selectShownSlotQuestion } from '../Utils/slotQuestion';
import { checkAvailabilityAndGenerateSlots } from '../Utils/slots';
import { splitSlotAndDateFromSelectedSlot } from '../Utils/slotText';
import { CalendarModal } from './CalendarModal';
import { PreorderHeader } from './PreorderHeader';
import { type LeadTimes, PreorderNowRow, PreorderSlotRow } from './SlotRows';
import { ROW_HEIGHT, SHEET_SHARE, useScheduleOrderStyle } from './scheduleOrderStyle';

/** How many rows are in sight; the others follow in one go, and don't hold up the first frame. */
const firstRows = (isWide: boolean, windowHeight: number) =>
  isWide ? 8 : Math.ceil((windowHeight * SHEET_SHARE - ABOVE_ROWS) / ROW_HEIGHT);
/** The title, the days, and the space below the list. */
const ABOVE_ROWS = 150;
const FOLLOWING_ROWS = 30;
const ASKS_AFTER = 100;
/** How much is drawn around what is seen. */
const SCREENS_OF_ROWS = 5;

/** A time, "YYYY-MM-DD HH:mm"; null is as soon as possible. */
export type SlotAnswer = { readonly value: string } | null;

interface PreOrderSlotsProps extends LeadTimes {
  readonly onPress: (answer: SlotAnswer) => void;
  /** Today's list begins with "as soon as possible". */
  readonly isImmediate?: boolean;
  /** A day is the whole answer. */
  readonly isPreOrderSelectDateOnly?: boolean;
}

/** An event has its own day. The first time of one that is on stands for "now". */
function eventDays(state: RootState): readonly DayEntry[] {
  const { date = '', slots = [] } = selectPreorderData(state)?.collection ?? {};
  const offered = isOrderNowEvent(selectSelectedEventType(state)) ? slots.slice(1) : slots;
  return [{ date, slots: offered.flatMap(({ slot }) => slot ?? []) }];
}

/** What the picker shows. */
interface Days {
  readonly entries: readonly DayEntry[];
  readonly shownDate: string | undefined;
  /** Null is as soon as possible. */
  readonly chosen: string | null;
}

function openingDays(state: RootState, isImmediate: boolean): Days {
  const chosen = selectUserSelectedPreorderSlot(state);
  if (selectIsEventOrder(state)) {
    const entries = eventDays(state);
    return { entries, shownDate: entries[0]?.date, chosen };
  }
  const next = selectNextAvailableDaysSlots(state);
  const question = selectShownSlotQuestion(state);
  return {
    entries: dayEntries({ question, next, selectedSlot: chosen, isImmediate }),
    shownDate: splitSlotAndDateFromSelectedSlot(chosen)?.date ?? next?.[question.orderType]?.date,
    chosen,
  };
}

/** They follow the slot of the order, which may also change by itself. */
function useDays(isImmediate: boolean) {
  const store = useAppStore();
  const selected = useAppSelector(selectUserSelectedPreorderSlot);
  const [days, setDays] = useState(() => openingDays(store.getState(), isImmediate));
  const [last, setLast] = useState(selected);
  if (selected !== last) {
    setLast(selected);
    // After a press the list stays as the user sees it.
    if (selected !== days.chosen) setDays(openingDays(store.getState(), isImmediate));
  }
  return [days, setDays] as const;
}

/** Without a time for now, the first one is chosen. */
function useFirstSlot(isImmediate: boolean) {
  const store = useAppStore();
  const chooseFirst = useEffectEvent(() => {
    const state = store.getState();
    if (selectIsEventOrder(state) || selectUserSelectedPreorderSlot(state)) return;
    const question = selectShownSlotQuestion(state);
    if (checkIsASAPPossible(question)) return;
    const next = selectNextAvailableDaysSlots(state);
    const slot = isImmediate ? null : firstSlot(next, question.orderType);
    store.dispatch(setUserSelelctedPreorderSlot(slot, question.storeConfig?.id));
  });
  // Also when the chosen one is taken back meanwhile.
  const hasSlot = useAppSelector((state) => selectUserSelectedPreorderSlot(state) !== null);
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
  const [today = '', tomorrow = ''] = nearDays(question.timeZone, 2);

  function answer(slot: string | null) {
    setDays((shown) => ({ ...shown, chosen: slot }));
    onPress(slot ? { value: slot } : null);
  }

  /** Where only a day is asked for, it is the whole answer; a day without times is none. */
  function show(date: string, dates: readonly DayEntry[], slots: readonly string[] = []) {
    const last = slots.at(-1);
    if (isDateOnly && !last) {
      showErrorMessage(texts.SLOT_UNAVAILABLE);
      return;
    }
    setDays({ entries: dates, shownDate: date, chosen });
    if (isDateOnly) answer(last === NOW_MARKER ? null : `${date} ${last}`);
  }

  function setSlotDate(date: string | undefined, isLater: boolean) {
    if (isLater) setShowsCalendar(true);
    else if (date) {
      const near = entries.filter((entry) => entry.date <= tomorrow);
      show(date, near, near.find((entry) => entry.date === date)?.slots);
    }
  }

  function setSlotForCustomPreorder(date: string) {
    const slots = checkAvailabilityAndGenerateSlots({
      ...selectShownSlotQuestion(getState()),
      date,
    });
    const near = entries.filter((entry) => entry.date <= tomorrow);
    setShowsCalendar(false);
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
        <Times key={day.date} {...leadTimes} day={day} chosen={chosen} onChoose={answer} />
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

interface TimesProps extends LeadTimes {
  readonly day: DayEntry;
  readonly chosen: string | null;
  readonly onChoose: (slot: string | null) => void;
}

function Times({ day, chosen, onChoose, ...leadTimes }: TimesProps) {
  const styles = useScheduleOrderStyle();
  const texts = useTexts();
  const isWide = useIsWide();
  const { height } = useWindowDimensions();
  const list = useRef<FlatList<string>>(null);
  // Steady, so that a choice draws only the rows that it changes.
  const press = useSteady((time: string | null) => onChoose(time && `${day.date} ${time}`));

  function scrollToChosen() {
    const time = splitSlotAndDateFromSelectedSlot(chosen);
    const index = time?.date === day.date ? day.slots.indexOf(time.slot) : -1;
    if (index > 0) list.current?.scrollToIndex({ index, animated: false, viewPosition: 0.5 });
  }
  // Only then does the list know where its middle is.
  const isLaidOut = useRef(false);
  const scrollAgain = useEffectEvent(scrollToChosen);
  useEffect(() => {
    // A press leaves the day, and with it the list, as it is.
    if (day && isLaidOut.current) scrollAgain();
  }, [day]);

  return (
    <FlatList
      ref={list}
      role="radiogroup"
      aria-label={texts.TIME}
      style={[styles.list, isWide && styles.wideList]}
      data={day.slots}
      extraData={chosen}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={firstRows(isWide, height)}
      maxToRenderPerBatch={FOLLOWING_ROWS}
      windowSize={SCREENS_OF_ROWS}
      showsVerticalScrollIndicator={false}
      onLayout={() => {
        if (!isLaidOut.current) scrollToChosen();
        isLaidOut.current = true;
      }}
      getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      renderItem={({ item, index }) =>
        item === NOW_MARKER ? (
          <PreorderNowRow {...leadTimes} index={index} isChosen={!chosen} onPress={press} />
        ) : (
          <PreorderSlotRow
            item={item}
            index={index}
            isChosen={chosen === `${day.date} ${item}`}
            onPress={press}
          />
        )
      }
    />
  );
}
