/*
 * Draws the rows of the time list: one for "as soon as possible" and one for each set time, both
 * on top of the same radio row. The outer rows work out the label and whether the time is busy
 * from the store, and the inner one just draws them. A press reports the slot's own "HH:mm" text,
 * or null for now, so the list can treat both kinds alike.
 */
import { memo } from 'react';
import { shallowEqual } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { selectWaitingTimeHere } from '#/AppModules/BasketModule/Utils/selectWaitingTimeAt';
import {
  getConvertMinutesToTime,
  getMaxReadyTime,
} from '#/AppModules/QuickCheckoutModule/Utils/readyTime';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { RadioMark } from '#/K3VBaseModule/UI/CustomUI/K3VRadioIcon/RadioMark';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { isPreOrderTimeInSlotsAvailable } from '../Utils/slotChecks';
import { twelveHourTime } from '../Utils/timeOfDay';
import { useScheduleOrderStyle } from './scheduleOrderStyle';

interface RowProps {
  readonly index: number;
  readonly isChosen: boolean;
  readonly onPress: (time: string | null) => void;
}

/**
 * A busy row is disabled as well as greyed, so its press handler isn't called.
 */
function SlotRow({
  label,
  index,
  isChosen,
  isBusy = false,
  onPress,
}: Omit<RowProps, 'onPress'> & {
  readonly label: string;
  readonly isBusy?: boolean;
  readonly onPress: () => void;
}) {
  const styles = useScheduleOrderStyle();
  const id = `schedule_time${index}`;
  return (
    <K3VTouchableOpacity
      id={id}
      webID="schedule_time"
      role="radio"
      aria-checked={isChosen}
      disabled={isBusy}
      style={styles.row}
      onPress={onPress}
    >
      <RadioMark id={id} webID="schedule_radio_button" isChecked={isChosen} isGreyed={isBusy} />
      <K3VText
        id="slot_time"
        style={[styles.time, isChosen && styles.chosenTime, isBusy && styles.busy]}
      >
        {label}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/** A time of the shown day; in a busy stretch it can't be chosen. */
export const PreorderSlotRow = memo(function PreorderSlotRow({
  item,
  onPress,
  ...row
}: RowProps & { readonly item: string }) {
  // The busy check works on the twelve-hour text, while a press hands back the item as it came.
  const time = twelveHourTime(item);
  // The selector gives a boolean, so new busy slots redraw just the rows whose own state changes.
  const isBusy = useAppSelector(
    ({ preorderState }) =>
      !isPreOrderTimeInSlotsAvailable(time, preorderState.disabledPreOrderSlots),
  );
  return <SlotRow {...row} label={time} isBusy={isBusy} onPress={() => onPress(item)} />;
});

export interface LeadTimes {
  readonly collectionTime?: LooseNumber | Missing;
  readonly deliveryTime?: LooseNumber | Missing;
}

/**
 * A lead time that is null or undefined counts as 0 minutes; any other value is passed on as it
 * is. The order type and the waiting time come from the store.
 */
const selectReadyTime = (state: RootState, { collectionTime, deliveryTime }: LeadTimes) =>
  getMaxReadyTime({
    orderType: selectOrderType(state),
    collectionTime: collectionTime ?? 0,
    deliveryTime: deliveryTime ?? 0,
    orderWaitingTime: selectWaitingTimeHere(state),
  });

/** As soon as possible. */
export const PreorderNowRow = memo(function PreorderNowRow({
  collectionTime,
  deliveryTime,
  onPress,
  ...row
}: RowProps & LeadTimes) {
  const texts = useTexts();
  // Compared by its fields, so a newly built result with the same contents doesn't redraw the row.
  const ready = useAppSelector(
    (state) =>
      getConvertMinutesToTime(selectReadyTime(state, { collectionTime, deliveryTime }), texts),
    shallowEqual,
  );
  const label = `${texts.SCHEDULE_NOW} (${texts.formatString(texts.READY_IN_MIN, ready)})`;
  return <SlotRow {...row} label={label} onPress={() => onPress(null)} />;
});
