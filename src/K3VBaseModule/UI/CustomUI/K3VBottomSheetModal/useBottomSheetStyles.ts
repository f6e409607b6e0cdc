/*
 * Builds the bottom sheet modal's styles from the theme's colours.
 */
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * Later keys win, so the sheet's paddings follow the spread of sheetSurface to hold against it.
 * `flex: 1` gives the two answers equal widths, and `flexShrink` lets a long title wrap beside the
 * close button. That button is 35 wide, so a radius of 20, more than half of it, makes a circle.
 */
export const useBottomSheetStyles = makeStyles((colors) => ({
  frame: { margin: 0, justifyContent: 'flex-end' },
  sheet: {
    ...sheetSurface(colors),
    paddingHorizontal: 15,
    paddingBottom: 28,
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingBottom: 15,
  },
  title: {
    flexShrink: 1,
    ...typography('BOLD', 18),
    color: colors.textMain,
  },
  titleOverText: { paddingBottom: 5 },
  description: {
    flex: 1,
    marginVertical: 10,
    color: colors.black,
    ...typography('REGULAR', 14, 21),
    textAlign: 'left',
  },
  close: {
    width: 35,
    height: 35,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.grey,
  },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  button: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    marginHorizontal: 7,
    paddingVertical: 12,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.primaryColor,
  },
  label: { ...typography('BOLD', 16), textAlign: 'center' },
}));
