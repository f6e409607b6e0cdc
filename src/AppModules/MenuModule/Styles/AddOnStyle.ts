/*
 * Gives the item sheet's add-ons their looks in two ways. The modifier buttons are a static sheet,
 * built once when the module loads from the light palette, so they need no hook and do not follow
 * the theme. Rows, grid and toggles come from a hook that is given the theme's colours. Some of
 * its entries, such as selectedAddon and selectedPriceText, hold just a font or a colour and need
 * a base style for the rest.
 */
import { StyleSheet } from 'react-native';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { lightPalette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import type { ADDON_POSITION } from '../MenuConstants';
import { sheetText } from './sheetText';

// The same in both themes.
const { green, red } = lightPalette;

/** The modifier buttons of a group. */
export const AddOnStyle = StyleSheet.create({
  modifierAddOnStyle: { borderColor: green, borderRadius: 5 },
  selectedModifierAddOnStyle: { borderColor: green, backgroundColor: green, borderRadius: 5 },
  noModifierAddOnStyle: { borderColor: red, borderRadius: 5 },
  noSelectedModifierAddOnStyle: { borderColor: red, backgroundColor: red, borderRadius: 5 },
});

/**
 * Fixed colours instead of theme ones, because the caller states through isOnDark what ground the
 * circle lies on.
 */
const DARK = '#000000';
const LIGHT = '#ffffff';

/**
 * Which part of the dish a half-and-half add-on covers: a circle, filled from left to right.
 * On a dark ground the light part is the one that looks filled.
 */
export function circleGradient(position: keyof typeof ADDON_POSITION, isOnDark: boolean) {
  // Swaps the roles of the two colours, so that the filled part stands out from its ground in both
  // cases.
  const [filled, empty] = isOnDark ? [LIGHT, DARK] : [DARK, LIGHT];
  // Each half is emptied just by the opposite position, so a position that is neither 'LEFT' nor
  // 'RIGHT' fills both.
  const left = position === 'RIGHT' ? empty : filled;
  const right = position === 'LEFT' ? empty : filled;
  // Gives two stops to each half: 'LEFT' off a dark ground is black, black, white, white. 'RIGHT'
  // on a dark ground gives the same list, since there white is the filled colour.
  return [left, left, right, right];
}

/** The groups and add-on rows of the item sheet. */
export const useAddOnStyle = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 16,
    columnGap: 10,
  },
  rowTexts: { flex: 1 },
  priceBox: { flexShrink: 0, alignItems: 'flex-end' },
  itemFontStyle: { ...sheetText('REGULAR', 14, 21), color: colors.textMain },
  selectedAddon: typography('BOLD'),
  itemCalories: { ...sheetText('REGULAR', 12, 19), color: colors.textGrey },
  dualPriceColor: { color: colors.blue },

  modifierGrid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 11 },
  modifierCell: { width: '25%', padding: 5 },
  defaultModifierStyle: { borderWidth: 1, alignItems: 'center', paddingHorizontal: 4 },
  modifierFont: { ...typography('REGULAR', 12), paddingVertical: 10 },
  maximumValidationText: {
    ...typography('REGULAR', 13),
    color: colors.textMain,
    marginLeft: 16,
    marginVertical: 5,
  },

  toggleGroup: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginLeft: 45,
    marginRight: 20,
    marginBottom: 8,
    borderRadius: 50,
    backgroundColor: colors.greyDark,
  },
  toggle: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    paddingVertical: 6,
    paddingHorizontal: 6,
    borderRadius: 50,
  },
  selected: { backgroundColor: colors.candyPink },
  toggleRow: { flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  circle: {
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 1,
    borderColor: colors.textGrey,
  },
  h_a_h_title: { ...typography('BOLD', 14), color: colors.textMain },
  selectedTitle: { ...typography('BOLD'), color: colors.defaultBlack },
  h_a_h_priceText: { ...typography('REGULAR', 11), color: colors.textMain },
  selectedPriceText: { color: colors.defaultBlack },
}));
