import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** The question whether an item comes with the same add-ons again. */
export const useRepeatAddOnWidgetStyle = makeStyles((colors) => {
  const button = { flex: 1, height: 48 } as const;
  return {
    modal: { margin: 0, justifyContent: 'flex-end' },
    sheet: { width: '100%', padding: 16, rowGap: 16, backgroundColor: colors.white },
    top: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12 },
    texts: { flex: 1, rowGap: 4 },
    itemName: { ...typography('BLACK', 20), color: colors.textMain },
    addOnText: { ...typography('REGULAR', 13), color: colors.textGrey },
    addOnTotal: { ...typography('REGULAR', 16), color: colors.textMain },
    closeButton: {
      ...circle(36),
      backgroundColor: colors.greyDark,
    },
    buttons: { flexDirection: 'row', columnGap: 12 },
    repeatButton: { ...button, borderWidth: 1, borderColor: brandText(colors) },
    repeatButtonText: { ...typography('BOLD', 15), color: brandText(colors) },
    newAddOnButton: button,
    newAddOnButtonText: { ...typography('BOLD', 15), color: colors.buttonTextColor },
  };
});
