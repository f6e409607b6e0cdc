/*
 * Draws a pressable row with a title and an icon at its end. A press hands the row's `viewId` to
 * `onRowClicked`, so one handler can serve several rows. The same id looks up the icon: a row with
 * an entry in `OWN_ICONS` shows that one, slightly raised, and another row shows the arrow. `memo`
 * spares a redraw as long as the handler keeps its identity.
 */
import { memo } from 'react';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { VIEW_ID } from '../ProfileViewIds';

interface ProfileTextRowProps {
  readonly viewId: string;
  readonly title: string;
  readonly onRowClicked: (viewId: string) => void;
}

const SCREEN = SCREEN_OPTIONS.PROFILE.route_name;

/**
 * An entry here changes two things: the icon and its raised place.
 */
const OWN_ICONS: Readonly<Record<string, IconName>> = {
  [VIEW_ID.EXPORT_DATA]: FONT_ICON.EMAIL,
  [VIEW_ID.DELETE_ACCOUNT]: FONT_ICON.DELETE,
};

/** A row of the profile that opens something. */
export const ProfileTextRow = memo(function ProfileTextRow({
  viewId,
  title,
  onRowClicked,
}: ProfileTextRowProps) {
  const styles = useStyles();
  const { textGrey } = useColors();
  const isWide = useIsWide();
  // Undefined for a row without an entry, though the record's type may not say so; hence the `??`
  // for the icon and the `&&` for the style.
  const ownIcon = OWN_ICONS[viewId];
  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      id={viewId}
      style={styles.row}
      onPress={() => onRowClicked(viewId)}
    >
      <K3VText style={[styles.title, isWide && styles.wideTitle]}>{title}</K3VText>
      <K3VIcon
        screenName={SCREEN}
        id={VIEW_ID.RIGHT_ARROW_ICON}
        icon={ownIcon ?? FONT_ICON.RIGHT_ARROW_2}
        size={25}
        color={textGrey}
        style={ownIcon && styles.raised}
      />
    </K3VTouchableOpacity>
  );
});

/**
 * `bottom: 1` shifts the icon up from where the layout put it, without moving its neighbours.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 44,
  },
  title: { flexShrink: 1, ...typography('MEDIUM', 14), color: colors.black },
  wideTitle: typography('MEDIUM', 13),
  raised: { bottom: 1 },
}));
