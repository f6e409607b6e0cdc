/*
 * Draws a back arrow with its word as one pressable row and leaves it to the caller what a press
 * does.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import { touchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { VIEW_ID } from '../../OrderManagementViewIds';

interface GameBackControlProps {
  /**
   * When given, it tags the row, the icon and the text for tests; `MatchPredictionResult` leaves
   * it out.
   */
  readonly screenName?: string;
  readonly iconSize?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly onPress: () => void;
}

/**
 * Made once, outside the component, because it depends on nothing that is drawn.
 */
const HIT_SLOP = touchArea(20, 30, 20, 20);

/** The game's pages have pictures where others have a header. */
export function GameBackControl({
  screenName,
  iconSize = 22,
  style,
  onPress,
}: GameBackControlProps) {
  // The word is lowered before its first letter is raised, so "BACK" becomes "Back" however the
  // translation is cased.
  const texts = useTexts();
  const styles = useStyles();
  const { defaultWhite } = useColors();
  // Without a screen name this gives undefined, and spreading undefined into JSX adds no props.
  const idOf = (id: string) => (screenName ? { screenName, id } : undefined);
  return (
    <K3VTouchableOpacity
      {...idOf(VIEW_ID.BACK_BUTTON)}
      hitSlop={HIT_SLOP}
      style={[styles.row, style]}
      onPress={onPress}
    >
      <K3VIcon
        {...idOf(VIEW_ID.BACK_ICON)}
        icon={FONT_ICON.BACK}
        size={iconSize}
        color={defaultWhite}
      />
      <K3VText {...idOf(VIEW_ID.BACK_BUTTON_TEXT)} style={styles.text}>
        {firstLetterCapital(texts.BACK.toLowerCase())}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/**
 * `alignSelf` keeps the row as wide as its content. Stretched over its parent, it would take
 * presses far from the arrow.
 */
const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  text: { ...typography('MEDIUM', 16), color: colors.defaultWhite },
}));
