import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

export const useOrderTypeSelectionStyle = makeStyles((colors) => ({
  // At the bottom of a wide window too.
  sheet: { ...sheetSurface(colors), marginTop: 'auto', overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  title: { ...typography('BOLD', 16), flexShrink: 1 },
  close: {
    ...circle(40),
    backgroundColor: colors.smoothDark,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 8 },
  label: { ...typography('REGULAR', 16), flexShrink: 1 },
  dimmed: { opacity: 0.6 },
}));
