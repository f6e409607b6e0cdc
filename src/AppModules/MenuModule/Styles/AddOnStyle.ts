import { StyleSheet } from 'react-native';
import { lightPalette } from '#/K3VBaseModule/UI/Theme/Palettes';

// The same in both themes.
const { green, red } = lightPalette;

/** The add-on rows of the item sheet. */
export const AddOnStyle = StyleSheet.create({
  modifierAddOnStyle: { borderColor: green, borderRadius: 5 },
  selectedModifierAddOnStyle: { borderColor: green, backgroundColor: green, borderRadius: 5 },
  noModifierAddOnStyle: { borderColor: red, borderRadius: 5 },
  noSelectedModifierAddOnStyle: { borderColor: red, backgroundColor: red, borderRadius: 5 },
});
