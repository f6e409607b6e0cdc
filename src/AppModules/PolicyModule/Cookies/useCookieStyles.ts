import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

export const useCookieStyles = makeStyles((colors) => ({
  group: { gap: 8 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...typography('BOLD', 16), color: colors.textMain },
  link: {
    ...typography('REGULAR', 14),
    color: legibleOn(colors.white, colors.blue),
    alignSelf: 'flex-start',
  },
  accept: { alignSelf: 'center', minWidth: 160 },
  documentTitle: { ...typography('BOLD', 20), color: colors.textMain },
  documentHead: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  tableFrame: { flexGrow: 0 },
  table: { minWidth: 560, flex: 1, borderWidth: 1, borderColor: colors.borderColor },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: colors.borderColor },
  head: { backgroundColor: colors.grey },
  cell: { ...typography('REGULAR', 14, 20), flex: 1, padding: 10, color: colors.textMain },
  purpose: { flex: 2 },
  headCell: typography('BOLD', 14, 20),
}));
