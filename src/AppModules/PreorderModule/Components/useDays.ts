import { useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import {
  selectSelectedEventType,
  selectselectedTimeInterval,
} from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { isOrderNowEvent } from '#/AppModules/EventOrderModule/Utils/isOrderNowEvent';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCurrentMoment } from '#/K3VBaseModule/Utils/Dates';
import { selectPreorderData, selectUserSelectedPreorderSlot } from '../PreorderSelectors';
import { type DayEntry, dayEntries, nearDays } from '../Utils/dayEntries';
import { firstBookableDay } from '../Utils/slotChecks';
import { selectShownSlotQuestion } from '../Utils/slotQuestion';
import { splitSlotAndDateFromSelectedSlot } from '../Utils/slotText';

/** An event has its own day. The first time of one that is on stands for "now". */
function eventDays(state: RootState): readonly DayEntry[] {
  const { date = '', slots = [] } = selectPreorderData(state)?.collection ?? {};
  const earliest = getCurrentMoment(selectTimeZone(state))
    .add(selectselectedTimeInterval(state) ?? 0, 'minutes')
    .format(DATE_FORMAT.YYYY_MM_DD_HH_mm);
  // The held ones are of when the order began.
  const left = slots.flatMap(({ slot = '' }) => (`${date} ${slot}` >= earliest ? slot : []));
  return [{ date, slots: isOrderNowEvent(selectSelectedEventType(state)) ? left.slice(1) : left }];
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
  const question = selectShownSlotQuestion(state);
  // The held one may be hours old.
  const first = firstBookableDay(question, nearDays(question.timeZone, 1)[0] ?? '');
  return {
    entries: dayEntries({ question, first, selectedSlot: chosen, isImmediate }),
    shownDate: splitSlotAndDateFromSelectedSlot(chosen)?.date ?? first?.date,
    chosen,
  };
}

/** The days of the picker follow the slot of the order, which may also change by itself. */
export function useDays(isImmediate: boolean) {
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
