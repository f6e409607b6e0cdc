import { useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import { type DayEntry, NOW_MARKER } from '../Utils/dayEntries';
import { splitSlotAndDateFromSelectedSlot } from '../Utils/slotText';
import { type LeadTimes, PreorderNowRow, PreorderSlotRow } from './SlotRows';
import { ROW_HEIGHT, SHEET_SHARE, useScheduleOrderStyle } from './scheduleOrderStyle';

/** How many rows are in sight; the others follow in one go, and don't hold up the first frame. */
const firstRows = (isWide: boolean, windowHeight: number) =>
  isWide ? 8 : Math.ceil((windowHeight * SHEET_SHARE - ABOVE_ROWS) / ROW_HEIGHT);
/** The title, the days, and the space below the list. */
const ABOVE_ROWS = 150;
const FOLLOWING_ROWS = 30;
/** How much is drawn around what is seen. */
const SCREENS_OF_ROWS = 5;

interface TimeListProps extends LeadTimes {
  readonly day: DayEntry;
  readonly chosen: string | null;
  readonly onChoose: (slot: string | null) => void;
}

/** The times of one day, with the chosen one in the middle. */
export function TimeList({ day, chosen, onChoose, ...leadTimes }: TimeListProps) {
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
