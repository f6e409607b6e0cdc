/*
 * Checks the booking form, sends it, and keeps what was sent so that the confirmation can show it.
 * A press runs handleConfirmAction, which either marks the errors or notes the booking in a ref
 * and dispatches it. The answer comes back through tableReserved in the store, which an effect
 * watches to clear the form for the next booking. The ref joins the two halves, so it has to be
 * filled before the dispatch.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { formEventData, type TableBookingEvent } from '#/K3VBaseModule/Utils/TableBookingEvent';
import type { ReCaptchaTickHandle } from '#/platform/services/reCaptchaTick';
import {
  postTableReservationAction,
  postTableReservationSuccessAction,
  resetTableBookedAction,
} from '../TableReservationActions';
import { dayOfArrival, formatSelectedDate } from '../Utils/bookingDates';
import { errorsOf } from '../Utils/bookingForm';
import { phoneToSend } from '../Utils/bookingPhone';
import type { BookingFormHandle } from './useBookingForm';

/** The tick that tells people from machines; the phone apps have none. */
function useTick() {
  // Off the web this starts as true and nothing has to be ticked, so the check before sending
  // passes at once.
  const [isVerified, setIsVerified] = useState(!isWeb());
  const [hasError, setHasError] = useState(false);
  const box = useRef<ReCaptchaTickHandle>(null);
  return {
    box,
    isVerified,
    hasError,
    take(token: string | null) {
      // A null or empty token takes the verification back, so the form can't be sent until a new
      // one comes.
      setIsVerified(Boolean(token));
      setHasError(false);
    },
    ask: () => setHasError(true),
    reset() {
      // Off the web the flag has to stay true: set to false here, it would block the second
      // booking, as there is no box to tick.
      if (!isWeb()) return;
      box.current?.reset();
      setIsVerified(false);
    },
  };
}

export type Tick = ReturnType<typeof useTick>;

/** Sends the form, and shows the booking once the takeaway has taken it. */
export function useBookingSubmit({
  form,
  fields,
  context,
  limit,
  phoneField,
  change,
  prefill,
}: BookingFormHandle) {
  const { dispatch, getState } = useAppStore();
  const texts = useTexts();
  const tick = useTick();
  const isBooked = useAppSelector((state) => state.tableReservationState.tableReserved);
  const [eventDetails, setEventDetails] = useState<TableBookingEvent | null>(null);
  // What was sent: until the answer comes, the form may change.
  const sent = useRef<TableBookingEvent>(null);

  // An effect event sees the current form functions without their being dependencies, so the
  // effect below runs on a change of isBooked and not on each render.
  const takeBooking = useEffectEvent(() => {
    if (!sent.current) {
      // Another form sent it, which has been left: what was typed in this one stays.
      dispatch(postTableReservationSuccessAction(false));
      return;
    }
    setEventDetails(sent.current);
    tick.reset();
    sent.current = null;
    // Turns tableReserved back to false, so that the next success is again a change which the
    // effect notices. The listed slots go with it, which is why day and slot are emptied below.
    dispatch(resetTableBookedAction());
    prefill();
    change({
      noOfPersons: '',
      noOfPeopleError: false,
      comments: '',
      date: null,
      selectedTime: null,
      selectDateError: false,
    });
  });
  useEffect(() => {
    if (isBooked) takeBooking();
  }, [isBooked]);

  function handleConfirmAction() {
    logAction(ANALYTICS_SCREENS.TABLE_RESERVATION, ANALYTICS_EVENTS.ICON_SUBMIT);
    Keyboard.dismiss();
    const state = getState();
    // Read from the store at the moment of the press, not from the last render, so a quick second
    // press already meets the loader if it has been set.
    if (state.tableReservationState.bookingLoader) return;
    const typed = phoneField.current?.getNonFormattedNumber();
    const { isWrong, phone, countryCode } = phoneToSend(form, typed, context);
    const errors = errorsOf(form, limit, isWrong);
    const { date, selectedTime } = form;
    if (!tick.isVerified) tick.ask();
    // The errors cover a missing day or slot too; testing both here also narrows them to strings
    // for the calls below.
    if (!tick.isVerified || !date || !selectedTime || Object.values(errors).some(Boolean)) {
      // Writes the false flags as well as the true ones, so a field put right since the last press
      // loses its mark.
      change(errors);
      fields.refuse(texts.RECAPTCHA_ERROR_MESSAGE);
      return;
    }
    const store = selectStoreConfigResponse(state);
    const country = context.s3ConfigResponse?.country;
    // The event keeps the day on which the guests arrive, while the request carries the booking
    // date. For "23:00-01:00" on 2025-01-31 the event says 2025-01-31, and the request says
    // 2025-02-01.
    sent.current = formEventData(
      {
        storeConfigResponse: store,
        timeZone: selectTimeZone(state, store),
        countryId: country?.id,
        countryIso: context.countryIso,
      },
      { ...form, selectedTime, formattedSelectedDate: dayOfArrival(date, selectedTime) },
    );
    dispatch(
      postTableReservationAction(
        form.firstName,
        form.lastName,
        formatSelectedDate(date, selectedTime),
        selectedTime,
        phone,
        form.emailId,
        form.comments,
        form.noOfPersons,
        countryCode,
      ),
    );
  }

  return {
    tick,
    handleConfirmAction,
    eventDetails,
    hideConfirmation: () => setEventDetails(null),
  };
}
