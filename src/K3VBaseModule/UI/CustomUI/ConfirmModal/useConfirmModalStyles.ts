import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';

export const useConfirmModalStyles = makeResponsiveStyles((colors) => ({
  defaultStyle: {
    promptContainer: {
      width: '100%',
      maxWidth: 630,
      alignSelf: 'center',
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      backgroundColor: colors.white,
      paddingVertical: 12,
      paddingHorizontal: 10,
    },
    headerRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
    title: {
      flexShrink: 1,
      fontFamily: FONT_FAMILY.BOLD,
      fontSize: setFont(18),
      color: colors.textMain,
    },
    desc: {
      fontFamily: FONT_FAMILY.REGULAR,
      fontSize: setFont(15),
      color: colors.textGrey,
      textAlign: 'left',
      marginRight: 20,
      marginVertical: 10,
    },
    closeIconStyle: {
      width: 40,
      height: 40,
      margin: 5,
      borderRadius: 45,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.grey,
    },
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: 20,
    },
    cancelButton: { flex: 1, borderWidth: 2, backgroundColor: colors.transparent },
    acceptButton: { flex: 1, backgroundColor: colors.primaryColor, marginHorizontal: 10 },
    buttonTxt: {
      color: colors.primaryColor,
      fontFamily: FONT_FAMILY.BOLD,
      fontSize: setFont(14),
      letterSpacing: 1,
      textTransform: 'uppercase',
    },
    confirmBtnText: { color: colors.buttonTextColor, textTransform: 'uppercase' },
  },
  webLargeScreenStyle: {
    promptContainer: { backgroundColor: colors.white, padding: 16, borderRadius: 12 },
  },
}));
