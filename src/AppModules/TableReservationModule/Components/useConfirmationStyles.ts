/*
 * Builds the themed styles of a confirmation that can stand as a sheet at the bottom or as a
 * centred box. The sheet and the box differ in surface and padding, while header, banner and
 * details fit either.
 */
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { dialogSurface, sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * React Native doesn't shrink row items by default, so title and bannerText need flexShrink to
 * wrap long text instead of pushing their neighbour out. The details wrap too: an entry that
 * doesn't fit moves to the next line.
 */
export const useConfirmationStyles = makeStyles((colors) => ({
  bottom: { margin: 0, justifyContent: 'flex-end' },
  sheet: { ...sheetSurface(colors), padding: 20 },
  box: {
    ...dialogSurface(colors),
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    padding: 24,
    borderRadius: 16,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { flexShrink: 1, ...typography('BOLD', 18), color: colors.textMain },
  close: {
    ...circle(30),
    backgroundColor: colors.backgroundGrey,
  },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.greenPostive,
    backgroundColor: colors.greenLight,
  },
  bannerText: { flexShrink: 1, ...typography('REGULAR', 14), color: colors.textMain },
  divider: { height: 1, marginVertical: 16, backgroundColor: colors.borderColor },
  name: { ...typography('BOLD', 16), color: colors.textMain },
  details: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 12, marginBottom: 20 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  detailText: { ...typography('REGULAR', 14), color: colors.textGrey },
}));
