/*
 * Builds the style hook for a card-like form section with a heading, labelled fields, option rows,
 * a dropdown and note and error texts. The function given to makeStyles gets the theme colours, so
 * borders, tints and greys follow the theme. notFilled and wrong hold nothing but colours.
 */
import { brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * notFilled repeats keys of section, and wrong repeats the borderColor of dropdown, so they take
 * effect when they come after the base style in a style array. flexShrink: 1 lets a long title or
 * option wrap beside its neighbour.
 */
export const useAdditionalInfoStyle = makeStyles((colors) => ({
  section: {
    padding: 15,
    marginBottom: 15,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  notFilled: { borderColor: colors.primaryColor, backgroundColor: brandTint(colors) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...typography('BOLD', 16), flexShrink: 1 },
  fields: { gap: 18, paddingTop: 14 },
  label: { ...typography('SEMI_BOLD', 14), marginBottom: 6 },
  star: { color: colors.borderRed },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: SMALLEST_TARGET, gap: 4 },
  optionText: { ...typography('REGULAR', 15), flexShrink: 1 },
  note: { ...typography('REGULAR', 13), color: colors.textGrey, marginTop: 4 },
  error: { ...typography('REGULAR', 12), color: colors.borderRed, marginTop: 4 },
  dropdown: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.borderColor,
  },
  wrong: { borderColor: colors.borderRed },
  placeholder: { color: colors.textGrey },
  radio: { width: 22, height: 22, borderRadius: 11, marginLeft: 0 },
}));
