import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

export const useCookieStyles = makeStyles((colors) => ({
  // The day stands at the end of the policy's first line.
  besideDay: { flexDirection: 'row-reverse', alignItems: 'baseline', gap: 24 },
  policy: { flex: 1 },
  group: { gap: 8 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...typography('BOLD', 16), color: colors.textMain },
  link: {
    ...typography('REGULAR', 14),
    color: legibleOn(colors.white, colors.blue),
    alignSelf: 'flex-start',
  },
  accept: { alignSelf: 'center', minWidth: 160 },
  documentTitle: { ...typography('BOLD', 20), color: brandText(colors) },
  documentHead: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
}));
