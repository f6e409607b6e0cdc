/*
 * Styles and column spans for the address form, with colours taken from the palette that
 * makeStyles hands in. The scroller's margin of -16 is given back as padding, by content above and
 * below and by top at the sides, so these values have to change together.
 */
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * Column spans by screen width: 6 is half of the 12 used at sm and md, so two fields can share a
 * row from lg upwards.
 */
export const HALF_WHEN_WIDE = { sm: 12, md: 12, lg: 6, xl: 6 };

export const useFormStyles = makeStyles((colors) => ({
  fill: { flex: 1 },
  // Out to the card's edges, so that the content scrolls under title and footer.
  scroller: { flexGrow: 1, flexBasis: 0, margin: -16 },
  content: { paddingVertical: 16 },
  top: { paddingHorizontal: 16 },
  collection: { marginBottom: 8 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    marginBottom: 20,
    borderRadius: 8,
    backgroundColor: colors.backgroundGrey,
  },
  lineText: { ...typography('SEMI_BOLD', 15, 21), flex: 1, color: colors.textMain },
  link: {
    ...typography('SEMI_BOLD', 14),
    color: legibleOn(colors.backgroundGrey, colors.primaryColor),
  },
  heading: {
    ...typography('SEMI_BOLD', 14),
    color: colors.textMain,
    marginTop: 4,
    marginBottom: 8,
  },
  headingOfInput: { marginBottom: 10 },
  inputUnderChips: { marginBottom: 5 },
  instructions: { height: 60 },
  footer: { flexDirection: 'row', gap: 12 },
}));
