/*
 * Builds the styles that the section, its chips, the inline field and the sheet share, from the
 * colours of the present theme. Several entries are meant to be laid over others in a style array,
 * where the later one wins, so their order in the components matters.
 */
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * Chips take it as a minimum, so a label of two lines or a larger font can make them taller. The
 * inline field and the sheet's field take it as a fixed height, which gives the input's 100%
 * something to refer to.
 */
const CHIP_HEIGHT = 50;

/**
 * `entry` goes after `chip`, whose growth, smallest width and padding it replaces. Growth shares
 * out the room that is left over: beside four chips of 1, `otherChip` gets 1.4 of 5.4 parts, about
 * a quarter, and `entry` gets 2.5 of 6.5, well over a third. `wideChip` lowers the smallest width
 * to 36. `chipsInRow` takes away the top margin that `chips` needs below the title.
 */
export const useDriverTipsStyle = makeStyles((colors) => ({
  // The section
  section: { padding: 15 },
  spaced: { marginBottom: 10 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  title: { marginBottom: 0 },
  side: { flexGrow: 1, alignItems: 'flex-end' },
  required: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  requiredText: { ...typography('MEDIUM', 14), color: colors.borderRed },
  info: { flexDirection: 'row', alignItems: 'center', columnGap: 5, marginTop: 8 },
  infoText: { ...typography('REGULAR', 12, 16), flexShrink: 1, color: colors.textGrey },
  error: { ...typography('REGULAR', 14, 20), marginTop: 8, color: colors.borderRed },

  // The chips
  chips: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    borderRadius: 8,
    backgroundColor: colors.darkGrey,
  },
  chipsInRow: { flexGrow: 2, flexShrink: 1, marginTop: 0 },
  chip: {
    flexGrow: 1,
    flexShrink: 1,
    // A long "No tip" gets the room that the percentages don't need.
    flexBasis: 'auto',
    minWidth: SMALLEST_TARGET,
    minHeight: CHIP_HEIGHT,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  wideChip: { minWidth: 36 },
  otherChip: { flexGrow: 1.4 },
  chosenChip: {
    borderWidth: 1,
    borderColor: colors.primaryColor,
    backgroundColor: colors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)',
  },
  chipText: { ...typography('REGULAR', 14, 18), textAlign: 'center', color: colors.textMain },
  chosenChipText: { ...typography('BOLD', 14, 18) },
  chipDivider: { width: 1, height: 38 },
  hidden: { opacity: 0 },

  // An amount of the customer's own
  entry: {
    height: CHIP_HEIGHT,
    flexGrow: 2.5,
    minWidth: 122,
    flexDirection: 'row',
    columnGap: 4,
    paddingHorizontal: 8,
  },
  currency: { ...typography('BOLD', 16), color: colors.textMain },
  amount: { ...typography('REGULAR', 16), flex: 1, minWidth: 40, height: '100%' },
  add: { ...typography('BOLD', 14), color: brandText(colors) },
  disabled: { opacity: 0.5 },

  // The sheet for it
  sheetFrame: { margin: 0, justifyContent: 'flex-end' },
  sheet: { ...sheetSurface(colors), padding: 20, rowGap: 16 },
  sheetTitle: { ...typography('BOLD', 20), color: colors.textMain },
  sheetClose: {
    ...circle(40),
    backgroundColor: colors.grey,
  },
  sheetEntry: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    height: CHIP_HEIGHT,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.textMain,
  },
  total: { ...typography('REGULAR', 14, 20), color: colors.textMain },
}));
