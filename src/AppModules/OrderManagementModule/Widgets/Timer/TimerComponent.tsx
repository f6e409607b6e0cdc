/*
 * Displays the time left until an order is due and refreshes it once a second, or displays just a
 * date for a takeaway that promises days. An effect turns the due time into a fixed target on the
 * device's clock, and a helper turns that target into text on each tick. The text is kept in
 * state, and its form decides whether a label or a spoken label goes with it. Without a valid due
 * time and a zone no timer runs.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidDateString } from '#/K3VBaseModule/Utils/Guards';
import type { OrderRecord } from '../../OrderManagementModels';
import { DEFAULT_TIME } from '../../OrderScreenConstants';
import {
  CountDownTimerHelper,
  getFormattedDate,
  getFormattedDeliveryTimeInMinutes,
  plannedTime,
} from '../../Utils/deliveryCountdown';
import { useIsDateOnly } from './useIsDateOnly';

export interface TimerComponentProps {
  /** Of the order. */
  readonly id: LooseNumber | Missing;
  readonly delivery_time: Text;
  readonly time_zone: Text;
  readonly pre_order_time: Text;
  readonly status: OrderRecord['status'];
  /** The order's takeaway. */
  readonly store: StoreConfiguration | Missing;
  /** Off names a pre-order that is hours away only as such. */
  readonly showTimerForPreorder: boolean;
  /**
   * Laid over the default style, so it can change the colour or the face.
   */
  readonly textStyle?: StyleProp<TextStyle>;
  readonly screenName?: string;
  /** Stands before what is left, but not before a date. */
  readonly label?: ReactNode;
  /** In its place for screen readers, where it isn't shown. */
  readonly spokenLabel?: string;
}

/** "34:54" or "02 Days", but not a time that is over. */
const isTimeLeft = (text: string) => text !== DEFAULT_TIME && /^\d\d(:| Day)/.test(text);

const SECOND = 1000;

/** Counts down to an order's time, on the takeaway's clock. */
export function TimerComponent(props: TimerComponentProps) {
  const { delivery_time, time_zone, status, showTimerForPreorder, spokenLabel } = props;
  const styles = useStyles();
  const countryId = useAppSelector(selectCountryId);
  const isDateOnly = useIsDateOnly(props.store);
  // Empty until the effect has run, and it stays empty if the first due time is not valid.
  const [text, setText] = useState('');

  // An effect event sees the props of the latest render. A new status or pre-order time is
  // therefore picked up at the next tick, without being a dependency that would restart the
  // countdown.
  const showLeft = useEffectEvent((target: number) =>
    setText(
      CountDownTimerHelper(
        target,
        status,
        plannedTime(props),
        showTimerForPreorder,
        countryId ?? undefined,
      ),
    ),
  );
  useEffect(() => {
    // A time that turns invalid ends the old interval through its cleanup but leaves the last text
    // on display.
    if (!isValidDateString(delivery_time) || !time_zone) return;
    // A date doesn't change by the second, so it is set once and no interval is started.
    if (isDateOnly) {
      setText(getFormattedDate(delivery_time));
      return;
    }
    // The result is used as seconds, whatever the helper's name says. With 90 left, the target is
    // Date.now() + 90 * 1000. The takeaway's zone matters only here, because the target is a plain
    // instant.
    const left = getFormattedDeliveryTimeInMinutes(time_zone, delivery_time, true, true);
    const target = Date.now() + Number(left) * SECOND;
    // Shown at once, because setInterval first fires after a full second.
    showLeft(target);
    const timer = setInterval(() => showLeft(target), SECOND);
    return () => clearInterval(timer);
  }, [delivery_time, time_zone, isDateOnly]);

  // The visible label and the spoken one follow the same test, so neither stands before a date or
  // an expired time. Without an aria-label a screen reader is left with the text itself.
  return (
    <>
      {isTimeLeft(text) && props.label}
      <K3VText
        screenName={props.screenName}
        id={`timer_text_${props.id}`}
        role="timer"
        aria-label={spokenLabel && isTimeLeft(text) ? `${spokenLabel} ${text}` : undefined}
        style={[styles.text, props.textStyle]}
      >
        {text}
      </K3VText>
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  text: { ...typography('MEDIUM', 14), letterSpacing: 0.5, color: colors.green },
}));
