/*
 * Draws a title with a switch beside it, on the profile's screen. It keeps no state: a flip calls
 * `toggleChange`, and the position shown is the `toggleValue` that the owner passes in. On a wide
 * screen the row turns grey and its title gets smaller.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { K3VSwitch } from '#/K3VBaseModule/UI/CustomUI/K3VSwitch/K3VSwitch';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

interface ProfileSwitchRowProps {
  readonly viewId: string;
  readonly title: string;
  /**
   * Names the switch and is also what `toggleChange` gets back, so one handler can tell several
   * rows apart.
   */
  readonly toggleId: string;
  readonly toggleValue: boolean;
  /**
   * Gets the id without the new position; the owner works that out from the value it holds.
   */
  readonly toggleChange: (toggleId: string) => void;
  /**
   * Comes last in the title's styles, so it wins over the wide one too.
   */
  readonly headerTextStyle?: StyleProp<TextStyle>;
}

const SCREEN = SCREEN_OPTIONS.PROFILE.route_name;

/** A consent with its switch; the owner answers a change with the new value. */
export function ProfileSwitchRow({
  viewId,
  title,
  toggleId,
  toggleValue,
  toggleChange,
  headerTextStyle,
}: ProfileSwitchRowProps) {
  const styles = useStyles();
  const isWide = useIsWide();
  return (
    <View style={[styles.row, isWide && styles.wideRow]}>
      <K3VText
        screenName={SCREEN}
        id={viewId}
        style={[styles.title, isWide && styles.wideTitle, headerTextStyle]}
      >
        {title}
      </K3VText>
      <K3VSwitch
        screenName={SCREEN}
        id={toggleId}
        aria-label={title}
        value={toggleValue}
        onValueChange={() => toggleChange(toggleId)}
      />
    </View>
  );
}

/**
 * `flexShrink` lets a long title give way instead of pushing the switch out of the row.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 44,
  },
  wideRow: { backgroundColor: colors.grey },
  title: { flexShrink: 1, ...typography('MEDIUM', 14), color: colors.black },
  wideTitle: typography('MEDIUM', 13),
}));
