/*
 * Shows one month as a grid of seven columns and reports the day that is pressed. The only state
 * is `month`, the first date of the month on show: the arrows move it, and `placesOf` turns it
 * into the cells. The chosen day belongs to the caller, so the mark moves only when a new `marked`
 * comes in. `marked` also picks the month at mounting, but a later change of it doesn't turn the
 * page.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { readTime, twoDigits } from '#/K3VBaseModule/Utils/TimeValue';
import { FONT_ICON, type IconName } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VText } from '../K3VText/K3VText';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

/**
 * A seventh of the row, about 14.29%, so the eighth cell wraps to the next line.
 */
const CELL = `${100 / 7}%` as const;

// Plain calendar days: no clock and no zone can move them.
const dayOf = (date: string) => readTime(date, DATE_FORMAT.YYYY_MM_DD, 'UTC');

/** Any week; it starts on a Sunday. */
const WEEK = Array.from({ length: 7 }, (_, at) => dayOf(`2023-01-0${at + 1}`));

/** The month's dates, after an empty place for each weekday before its first. */
function placesOf(month: string): readonly { readonly key: string; readonly date?: string }[] {
  // `month` must be the first of a month. '2024-02-01' is a Thursday, day 4 counted from Sunday,
  // so four empty places and 29 dates make 33.
  const first = dayOf(month);
  // The day before the next month's first is this month's last, so leap years need no case of
  // their own.
  const length = first.add(1, 'month').subtract(1, 'day').date();
  return [
    ...Array.from({ length: first.day() }, (_, at) => ({ key: `before-${at}` })),
    ...Array.from({ length }, (_, at) => {
      // '2024-02-' and '05' for `at` 4; the same form as `marked`, which is compared with it as
      // text.
      const date = `${month.slice(0, 8)}${twoDigits(at + 1)}`;
      // Another month keeps the cells, and only writes into them.
      return { key: `day-${at}`, date };
    }),
  ];
}

/**
 * '2024-02-17' gives '2024-02-01'.
 */
const monthOf = (date: string) => `${date.slice(0, 7)}-01`;

interface MonthCalendarProps {
  /** All dates are "YYYY-MM-DD". */
  readonly marked: string;
  /**
   * Both limits can themselves be chosen; a missing one leaves that side open.
   */
  readonly first?: string;
  readonly last?: string;
  /**
   * Asked only about days within the limits.
   */
  readonly isDisabled?: (date: string) => boolean;
  readonly onChoose: (date: string) => void;
}

/** A month of days, one of which can be chosen. */
export function MonthCalendar({ marked, first, last, isDisabled, onChoose }: MonthCalendarProps) {
  const styles = useStyles();
  const texts = useTexts();
  const [month, setMonth] = useState(() => monthOf(marked));
  // Dates of this form sort as text in the order of time, so no parsing is needed.
  const isOutside = (date: string) =>
    (first ? date < first : false) || (last ? date > last : false);
  // Starting from the first of a month, a step can't land on a day the next month lacks:
  // '2024-01-01' less one gives '2023-12-01'. The limits don't stop the arrows; days beyond them
  // are drawn disabled.
  const move = (months: number) =>
    setMonth(dayOf(month).add(months, 'months').format(DATE_FORMAT.YYYY_MM_DD));

  // The row of weekday letters is hidden from screen readers because each day announces its
  // weekday in full. The heading is live, so a change of month is read out.
  return (
    <View>
      <View style={styles.head}>
        <Arrow icon={FONT_ICON.LEFT_ARROW} label={texts.PREVIOUS_MONTH} onPress={() => move(-1)} />
        <K3VText role="heading" aria-level={3} aria-live="polite" style={styles.month}>
          {texts.formatDate(dayOf(month), 'MMM YYYY')}
        </K3VText>
        <Arrow icon={FONT_ICON.ARROW_RIGHT} label={texts.NEXT_MONTH} onPress={() => move(1)} />
      </View>
      <View style={styles.grid} aria-hidden>
        {WEEK.map((day) => (
          <K3VText key={day.date()} style={[styles.cell, styles.weekday]}>
            {texts.formatDate(day, 'dd').charAt(0)}
          </K3VText>
        ))}
      </View>
      <View style={styles.grid}>
        {placesOf(month).map(({ key, date }) => (
          <View key={key} style={styles.cell}>
            {date && (
              <Day
                date={date}
                isMarked={date === marked}
                disabled={isOutside(date) || Boolean(isDisabled?.(date))}
                onPress={() => onChoose(date)}
              />
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

interface ArrowProps {
  readonly icon: IconName;
  readonly label: string;
  readonly onPress: () => void;
}

/**
 * The icon carries no text, so `label` is all that a screen reader has to announce.
 */
function Arrow({ icon, label, onPress }: ArrowProps) {
  const styles = useStyles();
  const { primaryColor } = useColors();
  return (
    <K3VTouchableOpacity aria-label={label} style={styles.arrow} onPress={onPress}>
      <K3VIcon icon={icon} size={22} color={primaryColor} />
    </K3VTouchableOpacity>
  );
}

interface DayProps {
  readonly date: string;
  readonly isMarked: boolean;
  readonly disabled: boolean;
  readonly onPress: () => void;
}

/**
 * The marked style comes last, so a day that is both marked and disabled keeps the marked text
 * colour, not the grey.
 */
function Day({ date, isMarked, disabled, onPress }: DayProps) {
  const styles = useStyles();
  const texts = useTexts();
  const day = dayOf(date);
  return (
    <K3VTouchableOpacity
      aria-label={texts.formatDate(day, 'dddd D MMMM')}
      aria-pressed={isMarked}
      disabled={disabled}
      style={[styles.day, isMarked && styles.marked]}
      onPress={onPress}
    >
      <K3VText
        style={[styles.number, disabled && styles.disabled, isMarked && styles.markedNumber]}
      >
        {day.date()}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/**
 * Empty places wear `cell` too, and so take up their seventh and push the first day under its
 * weekday.
 */
const useStyles = makeStyles((colors) => ({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: typography('BOLD', 16),
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: CELL, alignItems: 'center', paddingVertical: 2 },
  weekday: { ...typography('SEMI_BOLD', 14), textAlign: 'center', color: colors.textGrey },
  day: circle(40),
  number: { ...typography('REGULAR', 15), color: colors.textMain },
  disabled: { color: colors.textGrey, opacity: 0.5 },
  marked: { backgroundColor: colors.primaryColor },
  markedNumber: {
    ...typography('BOLD', 15),
    color: legibleOn(colors.primaryColor, colors.defaultWhite),
  },
}));
