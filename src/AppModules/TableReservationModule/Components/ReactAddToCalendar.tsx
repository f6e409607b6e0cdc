/*
 * Shows a button that opens a list of calendars, and sends the booking to the one that is pressed.
 * Whether the list is open is the owner's state; the component only asks for a change through
 * setOptionsOpen. A press on a row closes the list, builds the links for that calendar's key and
 * passes them on with the event. Without an event nothing is drawn.
 */
import { useWindowDimensions, View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import type { TableBookingEvent } from '#/K3VBaseModule/Utils/TableBookingEvent';
import { Vector } from '#/platform/ui/vector';
import { CALENDAR_TYPES } from '../TableReservationConstants';
import { addToCalendar } from '../Utils/addToCalendar';
import { buildUrl } from '../Utils/buildUrl';
import type { CalendarOption } from '../Utils/CalendarOptions';

interface ReactAddToCalendarProps {
  readonly event: TableBookingEvent | null;
  readonly listItems?: readonly CalendarOption[];
  readonly buttonLabel?: string;
  readonly optionsOpen: boolean;
  readonly setOptionsOpen: (open: boolean) => void;
}

/** A lower window would cut off what opens below its dialog. */
const ROOM_BELOW = 540;

/** Offers calendars for a booking. */
export function ReactAddToCalendar({
  event,
  listItems = [],
  buttonLabel = 'Add to calendar',
  optionsOpen,
  setOptionsOpen,
}: ReactAddToCalendarProps) {
  const styles = useStyles();
  const colors = useColors();
  const { height } = useWindowDimensions();
  // The hook has to stand left of the &&: on the right it would be skipped in low windows, and the
  // order of hooks would change between drawings. A wide window 500 high still opens the list
  // upwards, one 540 high opens it below.
  const opensBelow = useIsWide() && height >= ROOM_BELOW;
  // Comes after the hooks, so that they run in the same order when the event changes from null to
  // a booking.
  if (!event) return null;
  return (
    <View style={styles.frame}>
      <K3VTouchableOpacity
        aria-expanded={optionsOpen}
        style={styles.button}
        onPress={() => setOptionsOpen(!optionsOpen)}
      >
        <K3VText style={styles.buttonText}>{buttonLabel}</K3VText>
      </K3VTouchableOpacity>
      {optionsOpen && (
        <View style={[styles.list, opensBelow ? styles.below : styles.above]}>
          {listItems.map(({ key, label = key, img }) => (
            <K3VTouchableOpacity
              key={key}
              style={styles.row}
              onPress={() => {
                // Closes before the calendar is asked, so the list doesn't stay open while that
                // work runs.
                setOptionsOpen(false);
                // Both links come from the same event and key; only the third argument sets them
                // apart. The promise isn't awaited, which void makes plain.
                void addToCalendar({
                  ...event,
                  link: buildUrl(event, key),
                  deeplinkUrl: buildUrl(event, key, true),
                  useNative: key === CALENDAR_TYPES.APPLE,
                });
              }}
            >
              <Vector svg={img(colors.black)} width={15} height={15} />
              <K3VText style={styles.label}>{label}</K3VText>
            </K3VTouchableOpacity>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * An offset of 100% puts the list just outside the frame, above or below, and the margin adds a
 * gap of 4. Being absolute, the list moves nothing else when it opens.
 */
const useStyles = makeStyles((colors) => ({
  // The list lies over what follows.
  frame: { zIndex: 1 },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.primaryColor,
    backgroundColor: colors.white,
  },
  buttonText: { ...typography('MEDIUM', 14), color: brandText(colors) },
  list: {
    ...dialogSurface(colors, '0 4px 16px rgba(0,0,0,0.2)'),
    position: 'absolute',
    minWidth: 160,
    borderRadius: 6,
    paddingVertical: 4,
  },
  above: { bottom: '100%', right: 0, marginBottom: 4 },
  below: { top: '100%', left: 0, marginTop: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 16,
  },
  label: { ...typography('REGULAR', 14), color: colors.textMain },
}));
