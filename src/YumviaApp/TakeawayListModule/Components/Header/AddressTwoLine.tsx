/*
 * Draws a pressable row with an icon and up to two lines of text, and beside it an edit button if
 * asked for. Sizes and colours come from the theme's tokens for this row, and touchable props that
 * are not named here go on to the main press area. The outer frame carries the caller's style, the
 * separator and the room below.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import {
  K3VTouchableOpacity,
  type K3VTouchableOpacityProps,
} from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import type { SpacingToken } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

/**
 * The touchable's own onPress is taken out so that it can be declared again without arguments: the
 * row calls it with none, and the press event stays in here. The children go because the row
 * builds its own.
 */
interface AddressTwoLineProps extends Omit<K3VTouchableOpacityProps, 'onPress' | 'children'> {
  readonly icon: IconName;
  readonly lineOne: Text;
  readonly lineTwo: Text;
  readonly lineOneID: string;
  readonly lineTwoID: string;
  readonly seperator?: boolean;
  /** Room below. */
  readonly spacing?: SpacingToken;
  readonly onPress: () => void;
  readonly screenName: string;
  readonly id: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly editable?: boolean;
  /**
   * May be left out even when editable is set; the button then shows, but a press on it does
   * nothing.
   */
  readonly onEdit?: () => void;
}

/** A place or an address to pick. */
export function AddressTwoLine({
  icon,
  lineOne,
  lineTwo,
  lineOneID,
  lineTwoID,
  seperator,
  spacing = 'none',
  onPress,
  style,
  editable,
  onEdit,
  ...touchable
}: AddressTwoLineProps) {
  const theme = useTheme();
  const colors = useSchemeColors();
  const texts = useTexts();
  const tokens = theme.microComponents.address.addressTwoLine;
  // Shared by the row's icon and the edit icon, so that the two keep the same size and colour.
  const glyph = { size: tokens.icon.size, color: colors[tokens.icon.color] };
  const line = { screenName: touchable.screenName, numberOfLines: 1 };
  // The border is 1 thick in either case and only its colour changes. Rows with and without a
  // separator therefore have the same height, and switching it moves nothing.
  const frame = {
    marginBottom: theme.spacing[spacing],
    borderBottomColor: seperator ? colors[tokens.separatorColor] : 'transparent',
  };
  const inside = {
    paddingVertical: theme.spacing[tokens.verticalSpacing],
    gap: theme.spacing[tokens.icon.spacing],
  };
  // The edit button stands beside the row's own: a screen reader can't reach one inside another.
  return (
    <View style={[styles.frame, frame, style]}>
      <K3VTouchableOpacity
        activeOpacity={0.8}
        {...touchable}
        style={[styles.row, inside]}
        onPress={() => onPress()}
      >
        <K3VIcon icon={icon} {...glyph} />
        <View style={styles.lines}>
          {isValidString(lineOne) && (
            <Typography {...line} id={lineOneID} fontWeight="bold" spacing="xs">
              {lineOne}
            </Typography>
          )}
          {isValidString(lineTwo) && (
            <Typography {...line} id={lineTwoID} variant="body1" color="textGrey">
              {lineTwo}
            </Typography>
          )}
        </View>
      </K3VTouchableOpacity>
      {editable && (
        <K3VTouchableOpacity
          aria-label={`${texts.EDIT}, ${lineOne || lineTwo}`}
          activeOpacity={0.8}
          style={styles.edit}
          onPress={() => onEdit?.()}
        >
          <K3VIcon icon={FONT_ICON.EDIT_UNFILL} {...glyph} />
        </K3VTouchableOpacity>
      )}
    </View>
  );
}

/**
 * The row takes the width that the edit button leaves, and within it the lines take what the icon
 * leaves. Without these flex values a long address would push the button out of the frame.
 */
const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', borderRadius: 8 },
  lines: { flex: 1 },
  edit: circle(SMALLEST_TARGET),
});
