/*
 * Draws a single option with a title, an optional description and a tick if it is chosen. It holds
 * no selection itself: the caller says which row is selected and reacts to the press, so it is
 * also the caller who keeps just one row of a group chosen.
 */
import { View } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

interface ChoiceRowProps {
  readonly title: string;
  /**
   * Null, undefined and an empty string all leave the line out, so no empty text takes up room
   * under the title.
   */
  readonly description?: string | null;
  readonly isSelected: boolean;
  readonly screenName?: string;
  /**
   * Given as a whole or not at all. Without it each part gets an undefined id, and the row works
   * the same.
   */
  readonly ids?: {
    readonly row: string;
    readonly content: string;
    readonly title: string;
    readonly description: string;
    readonly tick: string;
  };
  readonly onPress: () => void;
}

/** One of the values of a setting; the chosen one has a tick. */
export function ChoiceRow(props: ChoiceRowProps) {
  const { title, description, isSelected, screenName, ids, onPress } = props;
  const styles = useStyles();
  const { primaryColor } = useColors();
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={ids?.row}
      role="radio"
      aria-checked={isSelected}
      activeOpacity={1}
      style={styles.row}
      onPress={onPress}
    >
      <View {...setTestId(screenName, ids?.content)} style={styles.texts}>
        <K3VText screenName={screenName} id={ids?.title} style={styles.title}>
          {title}
        </K3VText>
        {description ? (
          <K3VText screenName={screenName} id={ids?.description} style={styles.description}>
            {description}
          </K3VText>
        ) : null}
      </View>
      {isSelected && (
        <K3VIcon
          screenName={screenName}
          id={ids?.tick}
          icon={FONT_ICON.TICK}
          size={30}
          color={primaryColor}
        />
      )}
    </K3VTouchableOpacity>
  );
}

/**
 * The tick doesn't make a row with a short title taller: 30 for the icon, 28 for the paddings and
 * 1 for the border make 59, which is below the minimum of 64. In texts, flex: 1 takes the
 * remaining width, which pushes the tick to the far edge and makes long texts wrap before it.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.grey,
  },
  texts: { flex: 1, gap: 4 },
  title: { ...typography('REGULAR', 16), color: colors.textMain },
  description: { ...typography('REGULAR', 13), color: colors.textGrey },
}));
