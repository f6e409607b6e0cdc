/*
 * Shows one event of the list with its date, name and times, and either a button to order or a
 * warning that says why ordering isn't possible. The `kind` handed in decides which of these is
 * drawn; the card works out nothing about opening times itself. A press on the card or on its
 * button gives the event and its kind back to the parent, which decides where to go.
 */
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { isPreOrderOrder } from '#/AppModules/OrderManagementModule/Utils/deliveryCountdown';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import {
  datePattern,
  EVENT_TYPE,
  type EventType,
  SCREEN_NAME,
  VIEW_ID,
} from '../EventOrderConstants';
import type { EventRecord } from '../EventOrderModels';
import { useEventOrderStyle } from '../Styles/eventOrderStyle';
import { getFormattedDate } from '../Utils/getFormattedDate';
import { getFormattedTime } from '../Utils/getFormattedTime';

const screenName = SCREEN_NAME.EVENT_ORDER;

/**
 * The parts of the date and their styles are paired by position: the n-th line of
 * `getFormattedDate` is shown as the n-th entry of `datePattern`. A change to the order or number
 * of one needs the same change in the other.
 */
function EventDate({ date }: { readonly date: string }) {
  const styles = useEventOrderStyle();
  const lines = getFormattedDate(date);
  return (
    <View style={styles.eventLeft}>
      {datePattern.map((part, at) => (
        <K3VText
          key={part}
          screenName={screenName}
          id={VIEW_ID[`EVENT_${part}`]}
          style={styles[`${part}Text`]}
        >
          {lines[at]}
        </K3VText>
      ))}
    </View>
  );
}

function Warning({ children }: { readonly children: string }) {
  const styles = useEventOrderStyle();
  return (
    <View style={styles.eventTimeRow}>
      <K3VIcon icon={FONT_ICON.INFO_ICON_FILLED} size={18} style={styles.warningIcon} />
      <K3VText screenName={screenName} id={VIEW_ID.WARNING_TEXT} style={styles.warningText}>
        {children}
      </K3VText>
    </View>
  );
}

interface EventCardProps {
  readonly event: EventRecord;
  readonly kind: EventType;
  /**
   * Takes the event as an argument, so one function can serve a whole list. `memo` compares props
   * by identity, so a function made anew at each render of the parent would have the cards drawn
   * again.
   */
  readonly onChoose: (event: EventRecord, kind: EventType) => void;
}

/** An event, and what it takes at the moment. */
export const EventCard = memo(function EventCard({ event, kind, onChoose }: EventCardProps) {
  const styles = useEventOrderStyle();
  const texts = useTexts();
  const { event_date, event_end_time, event_start_time, name, preorder_start_date } = event;
  const isOpen = kind === EVENT_TYPE.ORDER_NOW || kind === EVENT_TYPE.PREORDER;
  // For the closed kinds this holds the pre-order text too, but it isn't shown, because the button
  // is drawn only when `isOpen` is true.
  const action = kind === EVENT_TYPE.ORDER_NOW ? texts.ORDER_NOW : texts.EVENT_PREORDER;
  // Shared by the card and its button, so both ways of pressing lead to the same result.
  const choose = () => onChoose(event, kind);

  // Needed for the CLOSED warning alone. If the event's pre-order date doesn't pass the check, the
  // day of the event itself is named, so the text doesn't end without a date.
  function opensOn() {
    const date = isPreOrderOrder(preorder_start_date) ? preorder_start_date : event_date;
    return texts.formatDate(readTime(date, DATE_FORMAT.YYYY_MM_DD, 'UTC'), 'dddd DD MMM');
  }

  // Only fingers and pointers press the card; keys and screen readers take its button.
  return (
    <Pressable
      {...setTestId(screenName, VIEW_ID.EVENT_VIEW)}
      accessible={false}
      tabIndex={-1}
      disabled={!isOpen}
      style={styles.eventCard}
      onPress={choose}
    >
      <EventDate date={event_date} />
      <View style={styles.eventRight}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.EVENT_NAME}
          role="heading"
          aria-level={2}
          style={styles.eventName}
        >
          {name}
        </K3VText>
        <View style={styles.eventTimeRow}>
          <K3VIcon
            screenName={screenName}
            id={VIEW_ID.CLOCK_ICON}
            icon={FONT_ICON.CLOCK}
            size={18}
            style={styles.clockIcon}
          />
          <K3VText screenName={screenName} id={VIEW_ID.EVENT_TIME} style={styles.eventTime}>
            {`${getFormattedTime(event_start_time)} - ${getFormattedTime(event_end_time)}`}
          </K3VText>
        </View>
        {kind === EVENT_TYPE.CLOSED && <Warning>{`${texts.PREORDER_FROM} ${opensOn()}`}</Warning>}
        {kind === EVENT_TYPE.PREORDER_CLOSED && <Warning>{texts.PREORDER_CLOSED}</Warning>}
        {isOpen && (
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.EVENT_ORDER_NOW}
            title={action}
            uppercase
            aria-label={texts.formatString(texts.LABELLED, name, action)}
            buttonStyle={styles.eventButton}
            onPress={choose}
          />
        )}
      </View>
    </Pressable>
  );
});
