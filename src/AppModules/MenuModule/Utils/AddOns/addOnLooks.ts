import { Animated, type TextStyle } from 'react-native';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { glide } from '#/K3VBaseModule/UI/Theme/reducedMotion';
import { isSameString, isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnOption } from '../../AddOnModels';
import { ADDON_POSITION, DEFAULT_MODIFIER, MODIFIER_STYLE } from '../../MenuConstants';
import { AddOnStyle } from '../../Styles/AddOnStyle';
import { isNo } from './addOnKinds';

const BLINK_MS = 500;
const WAVE_MS = 900;
/** A row moves for two steps of the value, a quarter step after the one above: this passes 17 rows. */
const WAVE_END = 6;
const LAYOUT_MS = 250;

const isModified = (modifier: Text): modifier is string =>
  isValidString(modifier) && !isSameString(modifier, DEFAULT_MODIFIER);

/** "Onion", "Less Onion" or "No Onion". */
export function getAddonText(addOn: AddOnOption | Missing): string {
  if (!isValidString(addOn?.name)) return '';
  const { name, second_language_name, modifier } = addOn;
  return [isModified(modifier) ? modifier : '', name, second_language_name]
    .filter(isValidString)
    .join(' ');
}

export function getModifierStyle(name: Text, armed: Text) {
  if (name === armed)
    return isNo(name)
      ? AddOnStyle.noSelectedModifierAddOnStyle
      : AddOnStyle.selectedModifierAddOnStyle;
  return isNo(name) ? AddOnStyle.noModifierAddOnStyle : AddOnStyle.modifierAddOnStyle;
}

const modifierColor = (name: Text, colors: Palette) =>
  isNo(name) ? colors.borderRed : colors.turquoiseGreen;

/** The colour of a modifier button's text. */
export function getModifierColor(name: Text, armed: Text, colors: Palette): string {
  if (name !== armed) return modifierColor(name, colors);
  return legibleOn(getModifierStyle(name, armed).borderColor, colors.defaultWhite);
}

/** The style of an add-on's name. */
export function getModifiedTextStyle(modifier: Text, colors: Palette): TextStyle | undefined {
  if (!isModified(modifier)) return undefined;
  const color = modifierColor(modifier, colors);
  return isNo(modifier)
    ? { color, textDecorationLine: 'line-through', textDecorationColor: color }
    : { color, fontStyle: MODIFIER_STYLE.ITALIC };
}

const POSITIONS: readonly unknown[] = [
  ADDON_POSITION.LEFT,
  ADDON_POSITION.RIGHT,
  ADDON_POSITION.WHOLE,
];
const rankOf = ({ position }: AddOnOption) => POSITIONS.indexOf(position?.toUpperCase());

/** Those without a position first, then the left half, the right half and the whole. */
export const constructHalfAndHalfSequence = <AddOn extends AddOnOption>(
  addOns: readonly AddOn[] | Missing,
): AddOn[] => [...safeArray(addOns)].sort((one, other) => rankOf(one) - rankOf(other));

/** Two blinks. A colour follows the value, which the native driver can't move. */
export const animationSequence = (value: Animated.Value) =>
  Animated.sequence(
    [1, 0, 1, 0].map((toValue) =>
      Animated.timing(value, { toValue, duration: BLINK_MS, useNativeDriver: false }),
    ),
  );

/** One wave through the rows of a group that lacks a choice; each row moves at its own stretch. */
export const animateAddons = (value: Animated.Value) =>
  Animated.sequence([glide(value, WAVE_END, WAVE_MS), glide(value, 0, 0)]);

/** How long to wait before scrolling to the next section: one that is new must be laid out first. */
export const getScrollOffsetTime = (next: number, count: number, oldCount: number): number =>
  count > oldCount && next >= oldCount ? LAYOUT_MS : 0;
