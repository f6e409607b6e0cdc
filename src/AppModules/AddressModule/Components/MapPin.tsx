/*
 * Stacks a hint, a short line and a dot over the map, ending at the middle of the parent. The
 * overlay takes no touches, so the map below can still be moved. A warning recolours the hint and
 * the line, while the dot stays blue.
 */
import { StyleSheet, View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { SCREEN_NAME, VIEW_ID } from '../AddressViewConstants';

interface MapPinProps {
  readonly hint: string;
  readonly isWarning?: boolean;
}

const DOT = 14;

/** Lies over a map, with its foot on the map's centre. */
export function MapPin({ hint, isWarning = false }: MapPinProps) {
  const styles = useStyles();
  // Shared by the tag and the line, so that they look like one piece.
  const tint = isWarning ? styles.warning : styles.calm;
  return (
    <View style={styles.upperHalf}>
      <View style={[styles.tag, tint]}>
        <K3VText
          screenName={SCREEN_NAME.MAP_CONTAINER}
          id={VIEW_ID.PIN_LOCATION_TEXT}
          aria-live="polite"
          style={[styles.hint, isWarning ? styles.warningHint : styles.calmHint]}
        >
          {hint}
        </K3VText>
      </View>
      <View style={[styles.line, tint]} />
      <View style={styles.dot} />
    </View>
  );
}

/**
 * The overlay ends at half the height and pushes its content to that edge. The dot's negative
 * margin lets it hang 7 of its 14 points below, which puts its centre, not its lower rim, on the
 * middle of the map. bottom must follow the spread absoluteFill, whose 0 it replaces.
 */
const useStyles = makeStyles((colors) => ({
  upperHalf: {
    ...StyleSheet.absoluteFill,
    bottom: '50%',
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  calm: { backgroundColor: colors.black },
  warning: { backgroundColor: colors.red },
  tag: { maxWidth: '90%', borderRadius: 16, paddingHorizontal: 12, paddingVertical: 6 },
  hint: { ...typography('SEMI_BOLD', 12), textAlign: 'center' },
  calmHint: { color: colors.white },
  warningHint: { color: colors.defaultWhite },
  line: { width: 2, height: 14 },
  dot: {
    width: DOT,
    height: DOT,
    marginBottom: -DOT / 2,
    borderRadius: DOT / 2,
    borderWidth: 2,
    borderColor: colors.defaultWhite,
    backgroundColor: colors.blue,
  },
}));
