import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { dialogSurface, sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** The notice of substituted items and its popup. */
export const useItemSubstitutedInfoStyle = makeStyles((colors) => ({
  widget: {
    marginHorizontal: 16,
    marginVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderColor,
    overflow: 'hidden',
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: colors.greyDark,
  },
  title: { ...typography('BOLD', 16, 22), flex: 1, color: colors.textMain },
  touchable: { padding: 12 },
  text: { ...typography('REGULAR', 14, 21), color: colors.textMain },
  link: { color: colors.blue },

  sheet: { ...sheetSurface(colors), overflow: 'hidden' },
  widePanel: {
    ...dialogSurface(colors),
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    borderRadius: 12,
    overflow: 'hidden',
  },
  close: {
    ...circle(32),
    backgroundColor: colors.white,
  },
  body: { padding: 16, gap: 14 },
  list: { maxHeight: 300, borderWidth: 1, borderRadius: 8, borderColor: colors.borderColor },
  line: { ...typography('REGULAR', 14, 21), padding: 12, color: colors.textMain },
  quantity: typography('BOLD'),
  // The box is light in both themes.
  refund: { padding: 12, borderRadius: 8, backgroundColor: colors.lightBlue },
  refundText: { ...typography('REGULAR', 14, 21), color: colors.defaultBlack },
  refundLink: { textDecorationLine: 'underline', color: colors.defaultBlack },
}));
