/*
 * Draws the days as a group of radio tabs: the near ones by name, and one last tab for whatever
 * lies beyond them. The header decides which tabs appear, and each tab works out its own look from
 * the selected date. A press goes to the caller with the date and whether it was the later tab;
 * the selection itself is kept by the caller.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { type DayEntry, nearDays } from '../Utils/dayEntries';
import { checkIsPreorderAvailableforCustomDateRange } from '../Utils/slotChecks';
import type { SlotQuestion } from '../Utils/slots';
import { useScheduleOrderStyle } from './scheduleOrderStyle';

const CHOOSE_FROM = 'Choose From';
/**
 * In the order of the near days, so that a date's position there finds its name.
 */
const DAY_NAMES = ['Today', 'Tomorrow'];

interface Tabs extends Pick<SlotQuestion, 'orderWaitingTime' | 'preorderData' | 'timeZone'> {
  readonly selectedDate?: Text;
  /**
   * The date is undefined when the later tab has no day yet; the flag tells the caller what to
   * open.
   */
  readonly onPress: (date: string | undefined, isLater: boolean) => void;
  readonly showAsGrid?: boolean;
  readonly screenName?: string;
}

interface PreorderHeaderProps extends Tabs {
  readonly dates: readonly DayEntry[];
  readonly selectedOrderType: Text;
  readonly storeConfig: SlotQuestion['storeConfig'];
  readonly isEventOrder?: boolean;
  /** The later days can always be chosen. */
  readonly defaultLater?: boolean;
  /** The day after tomorrow has a tab too. */
  readonly enableNextDay?: boolean;
}

/** The days to choose from; all later ones share a tab, which opens the calendar. */
export const PreorderHeader = memo(function PreorderHeader({
  dates,
  selectedOrderType,
  storeConfig,
  orderWaitingTime,
  preorderData,
  isEventOrder = false,
  defaultLater = false,
  enableNextDay = false,
  ...tabs
}: PreorderHeaderProps) {
  const styles = useScheduleOrderStyle();
  const texts = useTexts();
  // Counted from today in the store's time zone. With the next day enabled, the later tab begins
  // one day further on.
  const near = nearDays(tabs.timeZone, enableNextDay ? 3 : 2);
  // The first entry outside the near days. It gives the later tab its date; without one, the tab
  // shows just its words and the icon.
  const later = dates.find(({ date }) => !near.includes(date));
  // A function, so that the check is skipped when the tab is shown anyway or an event decides. It
  // starts from the last of three days: on 5 June that is 7 June.
  const takesLaterOrders = () => {
    const [customStartDate = ''] = nearDays(tabs.timeZone, 3).slice(-1);
    return checkIsPreorderAvailableforCustomDateRange({
      customStartDate,
      preorderData,
      storeConfig,
      orderWaitingTime: orderWaitingTime ?? {},
      orderType: selectedOrderType,
      timeZone: tabs.timeZone,
    });
  };
  // For an event, the later tab needs an entry beyond the near days; otherwise the store's opening
  // for later orders decides.
  const showsLater = defaultLater || (isEventOrder ? Boolean(later) : takesLaterOrders());
  // The tabs are numbered by their place in the full list, not in this filtered one. A later tab
  // without a day takes the number after the near ones.
  const days = dates.filter(({ date }) => near.includes(date));
  return (
    <View
      role="radiogroup"
      aria-label={texts.DAY}
      style={[styles.tabs, tabs.showAsGrid && styles.grid]}
    >
      {days.map((day) => (
        <PreorderDayTab key={day.date} {...tabs} item={day.date} index={dates.indexOf(day)} />
      ))}
      {showsLater && (
        <PreorderDayTab
          {...tabs}
          isLater
          item={later?.date}
          index={later ? dates.indexOf(later) : days.length}
        />
      )}
    </View>
  );
});

interface PreorderDayTabProps extends Tabs {
  readonly item?: string;
  readonly index: number;
  readonly isLater?: boolean;
}

function PreorderDayTab({
  item,
  index,
  isLater = false,
  selectedDate,
  timeZone,
  showAsGrid = false,
  screenName,
  onPress,
}: PreorderDayTabProps) {
  const styles = useScheduleOrderStyle();
  const isWide = useIsWide();
  const { defaultWhite } = useColors();
  // The later tab also stands for a selected day after its own. With 2026-06-08 as its item and
  // 2026-06-10 selected, it is marked as chosen and shows 10 Jun. The comparison as text works
  // because the dates are "YYYY-MM-DD".
  const isBeyond = isLater && Boolean(item && selectedDate && selectedDate > item);
  // Without the check for an item, a tab with no date would count as chosen while nothing is
  // selected, since both are undefined.
  const isChosen = Boolean(item) && (selectedDate === item || isBeyond);
  const shown = isBeyond ? selectedDate : item;
  // A bare calendar date, so it is read in UTC and not in the zone of the device or the store.
  const day = shown ? readTime(shown, DATE_FORMAT.YYYY_MM_DD, 'UTC') : undefined;
  // A date that is neither today nor tomorrow isn't found and falls back to its weekday, as
  // 2026-06-07 becomes Sunday.
  const name = () => DAY_NAMES[nearDays(timeZone, 2).indexOf(item ?? '')] ?? day?.format('dddd');
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={`schedule_date${index}`}
      role="radio"
      aria-checked={isChosen}
      activeOpacity={0.7}
      style={[
        styles.tab,
        isLater && !showAsGrid && styles.laterTab,
        showAsGrid && (isWide ? styles.wideGridTab : styles.gridTab),
        isChosen && styles.chosenTab,
      ]}
      onPress={() => onPress(item, isLater)}
    >
      <View style={styles.tabHead}>
        <K3VText screenName={screenName} id="day" style={styles.day}>
          {isLater ? CHOOSE_FROM : name()}
        </K3VText>
        {isLater && <K3VIcon icon={FONT_ICON.CALENDAR} size={22} />}
      </View>
      {day && (
        <K3VText
          screenName={screenName}
          id="date"
          style={isChosen ? styles.chosenDate : styles.date}
        >
          {day.format('DD MMM')}
        </K3VText>
      )}
      {isChosen && !isLater && (
        <View style={styles.badge}>
          <K3VIcon icon={FONT_ICON.TICK} size={16} color={defaultWhite} />
        </View>
      )}
    </K3VTouchableOpacity>
  );
}
