import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';

export const useFieldStyles = makeStyles((colors) => ({
  box: { flexDirection: 'row', alignItems: 'stretch' },
  outlined: { borderRadius: 6, paddingHorizontal: 12 },
  label: { position: 'absolute', top: 0, left: 0, right: 0, transformOrigin: 'left top' },
  labelText: { fontFamily: FONT_FAMILY.REGULAR, color: colors.black, fontSize: setFont(14) },
  labelInError: { fontFamily: FONT_FAMILY.REGULAR, color: colors.red },
  prefix: { paddingBottom: 8, paddingRight: 6, justifyContent: 'center' },
  text: {
    fontFamily: FONT_FAMILY.REGULAR,
    fontSize: setFont(14),
    color: colors.black,
    textAlignVertical: 'center',
  },
  input: { flex: 1, minWidth: 0, paddingBottom: 8, paddingHorizontal: 0 },
  accessory: { justifyContent: 'center', paddingLeft: 8 },
  error: { fontFamily: FONT_FAMILY.REGULAR, fontSize: setFont(12), marginTop: 4 },
}));
