/*
 * Lays out small pressable choices in a wrapping row. The container works out one gutter and
 * shares it through a provider, and each item reads it back as its own margin, so the spacing is
 * set in one place. Items hold no state: selection, badge and icon come in as props, and a press
 * only calls the caller back.
 */
import { memo, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { boxShadow } from '#/K3VBaseModule/UI/CustomUI/Card/boxShadow';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { hexToRgba } from '#/K3VBaseModule/UI/Theme/colorMath';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { GutterProvider, useGutter } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { type SpacingToken, theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { arrowsChoose } from '#/platform/ui/roleKeys';

/**
 * Leaves out 'auto', because the container does arithmetic with the token's value and needs a
 * number.
 */
type Space = Exclude<SpacingToken, 'auto'>;

interface ChipContainerProps extends TestIdProps, Pick<ViewProps, 'role' | 'aria-label'> {
  readonly spacing?: Space;
  /**
   * The space below the whole row, apart from the gutter between chips.
   */
  readonly mb?: Space;
  readonly children: ReactNode;
}

function ChipContainer({ spacing = 'xs', mb = 'md', ...props }: ChipContainerProps) {
  const styles = useStyles();
  // Each chip has this margin on every side, and the row's negative side margins cancel it at the
  // outer edges. With a spacing of 4 the gutter is 6, so neighbours stand 12 apart while the first
  // chip still lines up with the content around the row.
  const gutter = theme.spacing[spacing] + 2;
  return (
    <View
      {...setTestId(props.screenName, props.id)}
      role={props.role}
      aria-label={props['aria-label']}
      style={[styles.row, { marginHorizontal: -gutter, marginBottom: theme.spacing[mb] }]}
    >
      <GutterProvider gutter={gutter}>{props.children}</GutterProvider>
    </View>
  );
}

interface ChipItemProps extends TestIdProps, Pick<ViewProps, 'aria-label'> {
  /**
   * An empty string draws no text element, just as a missing label does, which leaves room for
   * chips with an icon alone.
   */
  readonly label?: string;
  readonly onPress: () => void;
  /** A screen reader tells of a check box or a radio whether it is `selected`. */
  readonly role?: 'button' | 'checkbox' | 'radio';
  /**
   * Changes the corner radius and nothing else.
   */
  readonly variant?: 'rounded' | 'default';
  /**
   * Changes the border, background, shadow and label weight. For a plain button it is looks only,
   * since aria-checked is then left out.
   */
  readonly selected?: boolean;
  /** It ignores presses, and looks the same. */
  readonly disabled?: boolean;
  /**
   * Governs the icon and its badge together: an iconName or a showBadgeCount without it draws
   * nothing.
   */
  readonly isIconEnabled?: boolean;
  readonly iconName?: IconName;
  /**
   * Falls back to 14.
   */
  readonly iconSize?: number;
  /**
   * Falls back to the main text colour, whether the chip is selected or not.
   */
  readonly iconColor?: string;
  /** On the icon. */
  readonly showBadgeCount?: boolean;
  /**
   * A missing count is drawn as 0, because showBadgeCount alone decides whether the badge appears.
   */
  readonly badgeCount?: number;
}

/**
 * The memo compares props shallowly, so an onPress built anew on each render of the caller makes
 * every chip draw again. A change of gutter or colours reaches the chip through hooks, whatever
 * the memo says.
 */
const ChipItem = memo(function ChipItem(props: ChipItemProps) {
  const { label, role = 'button', variant = 'rounded', selected = false } = props;
  const styles = useStyles();
  const { textMain } = useColors();
  const { gutter } = useGutter();
  // Only a radio gets the arrow key props. In the style list later entries win, so the selected
  // look must come after the base chip, whose border, background and shadow it replaces.
  return (
    <K3VTouchableOpacity
      screenName={props.screenName}
      id={props.id}
      webID={props.webID}
      role={role}
      {...(role === 'radio' && arrowsChoose)}
      aria-checked={role === 'button' ? undefined : selected}
      aria-label={props['aria-label']}
      disabled={props.disabled}
      activeOpacity={1}
      hitSlop={4}
      style={[
        styles.chip,
        variant === 'rounded' && styles.rounded,
        selected && styles.selected,
        { margin: gutter },
      ]}
      onPress={() => props.onPress()}
    >
      {label ? (
        <K3VText style={[styles.label, selected && styles.selectedLabel]}>{label}</K3VText>
      ) : null}
      {props.isIconEnabled && (
        <View>
          <K3VIcon
            icon={props.iconName}
            size={props.iconSize ?? 14}
            color={props.iconColor ?? textMain}
          />
          {props.showBadgeCount && (
            <K3VText allowFontScaling={false} style={styles.badge}>
              {props.badgeCount ?? 0}
            </K3VText>
          )}
        </View>
      )}
    </K3VTouchableOpacity>
  );
});

/** Small choices that wrap across lines. The caller says which are selected. */
export const Chip = { Container: ChipContainer, Item: ChipItem };

const useStyles = makeStyles((colors) => {
  // The primary colour at 15 percent serves a selected chip twice, as its background and as its
  // shadow colour.
  const tint = hexToRgba(colors.primaryColor, 0.15);
  // The colour comes after the spread, so it replaces whatever colour the theme's elevation
  // carries and keeps the rest of that elevation.
  const shadow = (shadowColor?: string) =>
    boxShadow([{ ...theme.component.chip.elevation, shadowColor }]);
  return {
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
    chip: {
      minHeight: 36,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: theme.borderRadius.sm,
      borderColor: colors.borderColor,
      backgroundColor: colors.white,
      boxShadow: shadow(hexToRgba(colors.black, 0.06)),
    },
    rounded: { borderRadius: theme.borderRadius.xl },
    selected: { borderColor: colors.primaryColor, backgroundColor: tint, boxShadow: shadow(tint) },
    label: { ...typography('REGULAR', 12, 14), color: colors.textMain },
    selectedLabel: typography('BOLD'),
    badge: {
      ...typography('MEDIUM', 9),
      position: 'absolute',
      top: -15,
      right: -15,
      minWidth: 15,
      lineHeight: 15,
      borderRadius: 7.5,
      overflow: 'hidden',
      textAlign: 'center',
      color: colors.buttonTextColor,
      backgroundColor: colors.primaryColor,
    },
  };
});
