/*
 * Styles the popup for a basket below the minimum order, as a padded panel with a header row,
 * texts and two buttons of equal width. The sheet entry is added to the panel on narrow layouts
 * only.
 */
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * orderMoreValueText sets no colour, since it is nested in a text with minOrderText and inherits
 * from it. The cancel entries likewise only add to the shared button.
 */
export const useMinOrderPopupStyle = makeStyles((colors) => ({
  panel: { paddingHorizontal: 16, paddingTop: 16, gap: 12 },
  sheet: sheetSurface(colors),
  headerRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  minOrderHeader: { ...typography('BOLD', 18, 24), flex: 1, color: brandText(colors) },
  closeButton: {
    ...circle(36),
    backgroundColor: colors.grey,
  },
  minOrderText: { ...typography('REGULAR', 15, 21), color: colors.textMain },
  orderMoreValueText: typography('BOLD', 15, 21),
  bottomButtonView: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1, height: 52 },
  cancelButtonStyle: {
    borderWidth: 1,
    borderColor: brandText(colors),
    backgroundColor: colors.white,
  },
  cancelButtonText: { color: brandText(colors) },
}));
