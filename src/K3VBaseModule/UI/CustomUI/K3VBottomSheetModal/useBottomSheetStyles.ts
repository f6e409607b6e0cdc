import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';

export const useBottomSheetStyles = makeStyles((colors) => ({
  frame: { margin: 0, justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    maxWidth: 630,
    alignSelf: 'center',
    paddingHorizontal: 15,
    paddingBottom: 28,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingBottom: 15,
  },
  title: {
    flexShrink: 1,
    fontSize: setFont(18),
    fontFamily: FONT_FAMILY.BOLD,
    color: colors.textMain,
  },
  titleOverText: { paddingBottom: 5 },
  description: {
    flex: 1,
    marginVertical: 10,
    color: colors.black,
    fontSize: setFont(14),
    lineHeight: setFont(21),
    fontFamily: FONT_FAMILY.REGULAR,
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
  label: { fontSize: setFont(16), fontFamily: FONT_FAMILY.BOLD, textAlign: 'center' },
}));
