/*
 * Draws a pressable header icon and, when a count is given, a badge at its corner. The same count
 * also goes into the accessible label, so that a screen reader hears what the badge shows. The
 * badge takes the theme's colours unless the caller brings a different background, in which case a
 * text colour is worked out to go with it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { getTextColor } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

interface CountButtonProps {
  readonly screenName: string;
  /**
   * Separate ids for the touchable, the icon and the badge, all under the same screenName.
   */
  readonly ids: { readonly button: string; readonly icon: string; readonly count: string };
  readonly label: string;
  readonly icon: IconName;
  readonly size: number;
  /** Without it there is no badge. */
  readonly count?: number;
  readonly color?: string;
  /**
   * Changes the badge's background, and through it the colour of the number.
   */
  readonly badgeColor?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly onPress: () => void;
}

/** An icon of the lists' headers, with a number at its corner. */
export function CountButton({
  screenName,
  ids,
  label,
  count,
  badgeColor,
  ...props
}: CountButtonProps) {
  const styles = useStyles();
  const colors = useColors();
  // The theme's primary colour counts as no colour of one's own, so passing it keeps the
  // stylesheet's pairing of button text on primary.
  const isOwnColor = badgeColor !== undefined && badgeColor !== colors.primaryColor;
  // Becomes false when the theme's colours stand, and a style list skips false. Otherwise it must
  // follow styles.badge in the list to override both colours.
  const ownLook = isOwnColor && {
    backgroundColor: badgeColor,
    color: getTextColor(badgeColor, colors),
  };
  // The label "Filters" with a count of 2 is read as "Filters, 2". The checks are against
  // undefined, so a count of 0 is still read out and still has its badge.
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={ids.button}
      aria-label={count === undefined ? label : `${label}, ${count}`}
      style={[styles.button, props.style]}
      onPress={() => props.onPress()}
    >
      <K3VIcon
        screenName={screenName}
        id={ids.icon}
        icon={props.icon}
        size={props.size}
        color={props.color}
      />
      {count !== undefined && (
        <K3VText
          screenName={screenName}
          id={ids.count}
          allowFontScaling={false}
          style={[styles.badge, ownLook]}
        >
          {count}
        </K3VText>
      )}
    </K3VTouchableOpacity>
  );
}

/**
 * The badge's line height and least width are both 18 and its radius is 9, so a single digit sits
 * in a circle. A longer number widens it into a pill, with 4 of padding at each side.
 */
const useStyles = makeStyles((colors) => ({
  button: circle(SMALLEST_TARGET),
  badge: {
    ...typography('BOLD'),
    position: 'absolute',
    top: 2,
    right: 0,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.buttonTextColor,
    backgroundColor: colors.primaryColor,
  },
}));
