/*
 * Offers days for an order as cards, with a calendar for later ones. Both ways of choosing end in
 * choose, which stores the day with a fixed time as the preorder slot. The highlighted day is read
 * back from the store, so it survives when this component unmounts; only the calendar's visibility
 * is local.
 */
import { useState } from 'react';
import { CalendarModal } from '#/AppModules/PreorderModule/Components/CalendarModal';
import { PreorderHeader } from '#/AppModules/PreorderModule/Components/PreorderHeader';
import { setUserSelelctedPreorderSlot } from '#/AppModules/PreorderModule/PreorderActions';
import { selectLastChosenSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { nearDays } from '#/AppModules/PreorderModule/Utils/dayEntries';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';

const CARDS = 4;
/**
 * Counted from today as 0, so the list needs one entry more: 0 to 90 are 91 days.
 */
const LAST_DAY = 90;
/** A gift only has a day: any takeaway that is open on it will do. */
const END_OF_DAY = '23:50';

/** Today and the next two days, and a calendar for those after them. */
export function HomeDates() {
  const dispatch = useAppDispatch();
  const timeZone = useAppSelector((state) => selectTimeZone(state));
  // Cuts the slot at its space, which undoes what choose puts together: the day followed by 23:50
  // gives the day alone. Without a slot it is undefined and no day is selected.
  const selectedDate = useAppSelector(selectLastChosenSlot)?.split(' ')[0];
  const [showCalender, setShowCalender] = useState(false);
  // Worked out in the shop's time zone, not the device's, so that today is the same day for both.
  // The cards and the calendar's limits come from this one list.
  const days = nearDays(timeZone, LAST_DAY + 1);

  function choose(date: string) {
    // The header gets no slots and no order type, so there is no time to choose, and the constant
    // stands in for it.
    dispatch(setUserSelelctedPreorderSlot(`${date} ${END_OF_DAY}`, null));
    setShowCalender(false);
  }

  return (
    <>
      <PreorderHeader
        dates={days.slice(0, CARDS).map((date) => ({ date, slots: [] }))}
        selectedDate={selectedDate}
        timeZone={timeZone}
        selectedOrderType={null}
        storeConfig={null}
        preorderData={null}
        showAsGrid
        enableNextDay
        defaultLater
        onPress={(date, isLater) => {
          // The later card only opens the calendar and stores nothing, even if a date comes with
          // it. A press without a date is ignored.
          if (isLater) setShowCalender(true);
          else if (date) choose(date);
        }}
      />
      {showCalender && (
        <CalendarModal
          isVisible
          startDtate={days[0] ?? ''}
          endDate={days.at(-1)}
          selectedDate={selectedDate}
          hideDisableDates
          onClose={() => setShowCalender(false)}
          onSubmit={choose}
        />
      )}
    </>
  );
}
