/*
 * Draws a back arrow and a title as one button, and a press anywhere on it goes back. It keeps no
 * state and knows nothing of the dialog around it but the title.
 */
import { handleGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { touchArea } from '#/K3VBaseModule/Utils/ScreenModes';

const HIT_SLOP = touchArea(20, 30, 20, 20);

/** Leaves a settings dialog of a wide window, which has no header. */
export function BackRow({ title }: { readonly title: string }) {
  const styles = useStyles();
  const { black } = useColors();
  return (
    <K3VTouchableOpacity role="button" hitSlop={HIT_SLOP} style={styles.row} onPress={handleGoBack}>
      <K3VIcon icon={FONT_ICON.BACK} size={22} color={black} />
      <K3VText numberOfLines={1} style={styles.title}>
        {title}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/**
 * alignSelf keeps the row as wide as its content, so the space to the right of a short title isn't
 * part of the button. flexShrink lets a long title give way, and it is then cut to its single line
 * instead of running over the edge.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    alignSelf: 'flex-start',
  },
  title: { ...typography('BOLD', 18), color: colors.textMain, flexShrink: 1 },
}));
