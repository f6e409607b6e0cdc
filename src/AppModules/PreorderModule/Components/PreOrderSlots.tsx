import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectOrderWaitingTime } from '#/AppModules/BasketModule/BasketSelectors';
import { selectSelectedEventType } from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { isOrderNowEvent } from '#/AppModules/EventOrderModule/Utils/isOrderNowEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { sendYvErrorLog } from '#/K3VBaseModule/Messages/MessageActions';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { getOrderVolumeOnPreOrderSlots, setUserSelelctedPreorderSlot } from '../PreorderActions';
import {
  selectNextAvailableDaysSlots,
  selectPreorderData,
  selectUserSelectedPreorderSlot,
} from '../PreorderSelectors';
import { checkIsASAPPossible } from '../Utils/checkIsASAPPossible';
import { type DayEntry, dayEntries, NOW_MARKER, nearDays } from '../Utils/dayEntries';
import { firstSlot } from '../Utils/firstSlot';
import { checkAvailabilityAndGenerateSlots } from '../Utils/slots';
import { splitSlotAndDateFromSelectedSlot } from '../Utils/slotText';
import { selectSlotQuestion } from '../Workers/slotQuestion';
import { CalendarModal } from './CalendarModal';
import { PreorderHeader } from './PreorderHeader';
import { type LeadTimes, PreorderNowRow, PreorderSlotRow } from './SlotRows';
import { ROW_HEIGHT, useScheduleOrderStyle } from './scheduleOrderStyle';

const FIRST_ROWS = 30;

/** A time, "YYYY-MM-DD HH:mm"; null is as soon as possible. */
export type SlotAnswer = { readonly value: string } | null;

interface PreOrderSlotsProps extends LeadTimes {
  readonly onPress: (answer: SlotAnswer) => void;
  /** Today's list begins with "as soon as possible". */
  readonly isImmediate?: boolean;
  /** A day is the whole answer. */
  readonly isPreOrderSelectDateOnly?: boolean;
}

const selectQuestion = (state: RootState) =>
  selectSlotQuestion(state, selectPreorderData(state), selectStoreConfigResponse(state)?.id);

/** An event has its own day. The first time of one that is on stands for "now". */
function eventDays(state: RootState): readonly DayEntry[] {
  const { date = '', slots = [] } = selectPreorderData(state)?.collection ?? {};
  const offered = isOrderNowEvent(selectSelectedEventType(state)) ? slots.slice(1) : slots;
  return [{ date, slots: offered.flatMap(({ slot }) => slot ?? []) }];
}

function openingDays(state: RootState, isImmediate: boolean): readonly DayEntry[] {
  if (selectIsEventOrder(state)) return eventDays(state);
  const next = selectNextAvailableDaysSlots(state);
  const selectedSlot = selectUserSelectedPreorderSlot(state);
  return dayEntries({ question: selectQuestion(state), next, selectedSlot, isImmediate });
}

function openingDate(state: RootState): string | undefined {
  if (selectIsEventOrder(state)) return selectPreorderData(state)?.collection?.date;
  const chosen = splitSlotAndDateFromSelectedSlot(selectUserSelectedPreorderSlot(state));
  return chosen?.date ?? selectNextAvailableDaysSlots(state)?.[selectOrderType(state)]?.date;
}

/** Without a time for now, the first one is chosen. */
function useFirstSlot(isImmediate: boolean) {
  const store = useAppStore();
  const chooseFirst = useEffectEvent(() => {
    const state = store.getState();
    if (selectIsEventOrder(state) || selectUserSelectedPreorderSlot(state)) return;
    const question = selectQuestion(state);
    if (checkIsASAPPossible(question)) return;
    const next = selectNextAvailableDaysSlots(state);
    const slot = isImmediate ? null : firstSlot(next, question.orderType);
    store.dispatch(setUserSelelctedPreorderSlot(slot, question.storeConfig?.id));
  });
  useEffect(() => {
    chooseFirst();
  }, []);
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
export function PreOrderSlots(props: PreOrderSlotsProps) {
  const selected = useAppSelector(selectUserSelectedPreorderSlot);
  useBusyLog();
  // Another chosen time has other days to show.
  return <DaysAndTimes key={selected ?? ''} {...props} selected={selected} />;
}

function DaysAndTimes({
  onPress,
  isImmediate = false,
  isPreOrderSelectDateOnly: isDateOnly = false,
  selected,
  ...leadTimes
}: PreOrderSlotsProps & { readonly selected: string | null }) {
  const styles = useScheduleOrderStyle();
  const texts = useTexts();
  const store = useAppStore();
  const [entries, setEntries] = useState(() => openingDays(store.getState(), isImmediate));
  const [shownDate, setShownDate] = useState(() => openingDate(store.getState()));
  const [chosen, setChosen] = useState(selected);
  const [showsCalendar, setShowsCalendar] = useState(false);
  const isEventOrder = useAppSelector(selectIsEventOrder);
  const orderType = useAppSelector(selectOrderType);
  const storeConfig = useAppSelector(selectStoreConfigResponse);
  const timeZone = useAppSelector((state) => selectTimeZone(state, storeConfig));
  const preorderData = useAppSelector(selectPreorderData);
  const orderWaitingTime = useAppSelector(selectOrderWaitingTime);
  const isBusy = useAppSelector(selectIsBusy);
  useFirstSlot(isImmediate);
  const { dispatch } = store;
  useEffect(() => {
    if (shownDate) dispatch(getOrderVolumeOnPreOrderSlots(`${shownDate} 23:59:00`));
  }, [shownDate, dispatch]);
  const [today = '', tomorrow = ''] = nearDays(timeZone, 2);

  function answer(slot: string | null) {
    setChosen(slot);
    onPress(slot ? { value: slot } : null);
  }

  /** The whole answer where only a day is asked for; a day without times is none. */
  function onDateClicked(date: string, slots: readonly string[] | undefined) {
    const last = slots?.at(-1);
    if (!last) showErrorMessage(texts.SLOT_UNAVAILABLE);
    else answer(last === NOW_MARKER ? null : `${date} ${last}`);
  }

  function setSlotDate(date: string | undefined, isLater: boolean) {
    if (isLater) {
      setShowsCalendar(true);
      return;
    }
    if (!date) return;
    setEntries(entries.filter((entry) => entry.date <= tomorrow || isEventOrder));
    setShownDate(date);
    if (isDateOnly) onDateClicked(date, entries.find((entry) => entry.date === date)?.slots);
  }

  function setSlotForCustomPreorder(date: string) {
    const question = selectQuestion(store.getState());
    const slots = checkAvailabilityAndGenerateSlots({ ...question, date });
    const near = entries.filter((entry) => entry.date <= tomorrow);
    if (date > tomorrow) setEntries([...near, { date, slots }]);
    setShownDate(date);
    setShowsCalendar(false);
    if (isDateOnly) onDateClicked(date, slots);
  }

  const day = entries.find(({ date }) => date === shownDate);
  return (
    <View style={styles.body}>
      <PreorderHeader
        dates={entries}
        selectedDate={shownDate}
        onPress={setSlotDate}
        selectedOrderType={orderType}
        {...{ isEventOrder, orderWaitingTime, preorderData, storeConfig, timeZone }}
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
  const list = useRef<FlatList<string>>(null);
  const choose = useRef(onChoose);
  useEffect(() => {
    choose.current = onChoose;
  });
  // Steady, so that a choice draws only the rows that it changes.
  const [press] = useState(
    () => (time: string | null) => choose.current(time && `${day.date} ${time}`),
  );

  const scrollToChosen = useEffectEvent(() => {
    const time = splitSlotAndDateFromSelectedSlot(chosen);
    const index = time?.date === day.date ? day.slots.indexOf(time.slot) : -1;
    if (index > 0) list.current?.scrollToIndex({ index, animated: false, viewPosition: 0.5 });
  });
  useEffect(() => {
    const timer = setTimeout(() => scrollToChosen(), 0);
    return () => clearTimeout(timer);
  }, []);

  return (
    <FlatList
      ref={list}
      role="radiogroup"
      aria-label={texts.TIME}
      style={[styles.list, isWide && styles.wideList]}
      data={day.slots}
      extraData={chosen}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={FIRST_ROWS}
      showsVerticalScrollIndicator={false}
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
