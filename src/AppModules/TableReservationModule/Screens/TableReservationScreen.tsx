/*
 * Draws the page for booking a table, from the contact fields to the confirmation. The screen
 * creates the form handle, builds the submit logic on it and passes both to BookingForm, which
 * places the elements that useFields prepares. Entries flow down out of the handle, and the fields
 * report back through its callbacks. The submit logic supplies the tick box's state and the event
 * details, and the confirmation is open as long as those details aren't null.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Form } from '#/K3VBaseModule/UI/Form/Form';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { BookingConfirmation } from '../Components/BookingConfirmation';
import { BookingField } from '../Components/BookingField';
import { BookingPhoneField } from '../Components/BookingPhoneField';
import { DateField } from '../Components/DateField';
import { SubmitArea } from '../Components/SubmitArea';
import { TimeField } from '../Components/TimeField';
import { SCREEN_NAME, VIEW_ID } from '../TableReservationConstants';
import type { TextField } from '../Utils/bookingForm';
import { isNoOfPeopleExceeded, largestParty } from '../Utils/isNoOfPeopleExceeded';
import { type BookingFormHandle, useBookingForm } from './useBookingForm';
import { useBookingSubmit } from './useBookingSubmit';
import { useClosedBooking } from './useClosedBooking';

/** Each field by its name, for the layouts to place. */
function useFields({ form, limit, type, ...handle }: BookingFormHandle) {
  // This function calls a hook, so it is one itself and has to run at each drawing, whichever
  // layout is used.
  const texts = useTexts();
  const invalidName = texts.VAILD_FIRST_NAME_LASTNAME;
  // Returns an element and isn't used as a component. A component defined in here would be a new
  // type at each drawing, so its input would be mounted anew and lose the focus while someone
  // types.
  const textField = (field: TextField, label: string, isWrong?: boolean, errorText?: string) => (
    <BookingField
      field={field}
      label={label}
      value={form[field]}
      isWrong={isWrong}
      errorText={errorText}
      onType={type}
    />
  );
  // Some errors have two causes, and the held entry decides which text fits. An empty first name
  // asks for one, while a filled one is called invalid. Too large a party names the largest one
  // allowed, worked out from the same limit as the check; otherwise the text asks for a number.
  return {
    firstName: textField(
      'firstName',
      texts.FIRST_NAME,
      form.firstNameError,
      form.firstName ? invalidName : texts.ENTER_FIRST_NAME,
    ),
    lastName: textField(
      'lastName',
      texts.LAST_NAME,
      form.lastNameError,
      form.lastName ? invalidName : texts.ENTER_LAST_NAME,
    ),
    phone: (
      <BookingPhoneField
        fieldRef={handle.phoneField}
        context={handle.context}
        mobileNo={form.mobileNo}
        isWrong={form.mobileNoError}
        isInValidNumber={form.isInValidNumber}
        foreignNumber={form.foreignNumber}
        onType={handle.typeInPhone}
        onTake={handle.takePhone}
        onEnter={handle.enterPhone}
        onLeave={handle.leavePhoneField}
        onReplace={handle.replacePhone}
      />
    ),
    email: textField('emailId', texts.EMAIL_ID, form.emailIdError, texts.ENTER_EMAIL),
    date: (
      <DateField date={form.date} isWrong={form.selectDateError} onChoose={handle.chooseDate} />
    ),
    time: (
      <TimeField
        date={form.date}
        selectedTime={form.selectedTime}
        isWrong={form.selectTimeError}
        isDateWrong={form.selectDateError}
        onChoose={handle.chooseTime}
      />
    ),
    people: textField(
      'noOfPersons',
      texts.NO_OF_PEOPLE,
      form.noOfPeopleError,
      isNoOfPeopleExceeded(form.noOfPersons, limit)
        ? `${texts.NO_OF_PEOPLE_MORE_THAN} ${largestParty(limit)}`
        : texts.ENTER_NO_OF_PEOPLE,
    ),
    comment: textField('comments', texts.COMMENTS),
  };
}

/**
 * The right column is drawn even when nothing is passed for it, so a lone left field keeps to its
 * half and stays level with the rows above.
 */
function Row({ left, right }: { readonly left: ReactNode; readonly right?: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.column}>{left}</View>
      <View style={styles.column}>{right}</View>
    </View>
  );
}

interface BookingFormProps {
  /**
   * Entries live in this handle and not in the fields. A change between the wide and the narrow
   * layout mounts fields anew, and they get their text back from here.
   */
  readonly handle: BookingFormHandle;
  readonly submit: ReturnType<typeof useBookingSubmit>;
}

function BookingForm({ handle, submit }: BookingFormProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  // Both layouts place these same elements, so a change to a field's props is made once, in
  // useFields. A new field has to be placed in each of the two branches.
  const fields = useFields(handle);
  const { tick, handleConfirmAction, eventDetails, hideConfirmation } = submit;
  // Whatever the hook's name suggests, true means that a booking can be sent. The value is used
  // twice below: it disables the button, and it guards the form's onSubmit, which a disabled
  // button wouldn't stop.
  const isBookingOn = useClosedBooking();
  return (
    <KeyboardAwareScrollView
      {...setTestId(SCREEN_NAME.TABLE_RESERVATION)}
      style={styles.page}
      contentContainerStyle={isWide ? styles.wideForm : styles.form}
      keyboardShouldPersistTaps="handled"
      extraKeyboardSpace={150}
      bottomOffset={150}
    >
      <Form form={handle.fields} onSubmit={() => isBookingOn && handleConfirmAction()}>
        {isWide ? (
          <>
            <K3VText
              screenName={SCREEN_NAME.BOOK_TABLE}
              id={VIEW_ID.BOOK_TABLE}
              role="heading"
              aria-level={1}
              style={styles.title}
            >
              {texts.BOOK_TABLE.toUpperCase()}
            </K3VText>
            {/* Rows, so that the fields stay level and the tab key goes from left to right. */}
            <Row left={fields.firstName} right={fields.lastName} />
            <Row left={fields.phone} right={fields.email} />
            <Row left={fields.date} right={fields.time} />
            <Row left={fields.people} />
            {fields.comment}
          </>
        ) : (
          <>
            {fields.firstName}
            {fields.lastName}
            {fields.phone}
            {fields.email}
            {fields.date}
            {fields.time}
            {fields.people}
            {fields.comment}
          </>
        )}
      </Form>
      <SubmitArea tick={tick} isBookingOn={isBookingOn} onPress={handleConfirmAction} />
      <BookingConfirmation
        isModalVisible={eventDetails !== null}
        setModalVisible={hideConfirmation}
        data={eventDetails}
      />
    </KeyboardAwareScrollView>
  );
}

/** Asks the takeaway for a table. */
export default function TableReservationScreen() {
  // The empty list of dependencies logs the screen once for each mount, not at every drawing.
  useEffect(() => logScreen(ANALYTICS_SCREENS.TABLE_RESERVATION), []);
  // Without a store config, or with one that lacks these fields, both names are empty strings. The
  // defaults stand in for undefined, not for null.
  const { town = '', name = '' } = useAppSelector(selectStoreConfigResponse) ?? {};
  // Outside the frame, which mounts its page anew when a tablet is turned.
  const handle = useBookingForm();
  // Needs the handle, so it comes second. It is called out here for the same reason: what it holds
  // outlives a new mount of the page inside the frame.
  const submit = useBookingSubmit(handle);
  return (
    <AccountWrapper screenName={SCREEN_OPTIONS.TABLE_BOOKING.route_name}>
      <MetaTagsWeb page="table_booking" takeAwayTown={town} takeAwayName={name} />
      <BookingForm handle={handle} submit={submit} />
    </AccountWrapper>
  );
}

/**
 * With flex: 1 both columns get the same width, whatever they hold. In a row 824 wide the gap of
 * 24 leaves 800, so each column is 400 wide.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  form: { padding: 16, paddingBottom: 32 },
  wideForm: { padding: 32 },
  title: { ...typography('MEDIUM', 24), color: colors.textMain, marginBottom: 24 },
  row: { flexDirection: 'row', gap: 24 },
  column: { flex: 1 },
}));
