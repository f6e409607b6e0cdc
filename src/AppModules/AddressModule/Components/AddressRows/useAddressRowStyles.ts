import { hexToRgba, legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

export const ROW_GAP = 8;

/** The marketplace's red in every brand: a refusal in a green brand's colour would read as a yes. */
export const warningColor = (colors: Palette) => legibleOn(colors.grey, colors.yumviaPrimaryColor);

/** Of an address that can be chosen, wherever it stands. */
export const useAddressRowStyles = makeStyles((colors) => ({
  row: { marginBottom: ROW_GAP, borderWidth: 1, borderRadius: 12, borderColor: colors.transparent },
  containerBorder: { borderColor: colors.borderColor },
  nonDeliverableView: {
    borderColor: colors.yumviaPrimaryColor,
    backgroundColor: hexToRgba(colors.red, 0.04),
  },
  line: { flexGrow: 1, flexDirection: 'row' },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 12,
    paddingVertical: 10,
    borderRadius: 12,
    outlineOffset: -2,
  },
  texts: { flex: 1, gap: 2 },
  addressLabel: { ...typography('BOLD', 15), textTransform: 'capitalize' },
  address: { ...typography('REGULAR', 14, 20), color: colors.textMain },
  selectedBoldText: typography('BOLD', 14, 20),
  disabledText: { color: colors.textGrey },
  edit: {
    width: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    outlineOffset: -2,
  },
  note: { paddingLeft: 46, paddingRight: 12, paddingBottom: 10 },
  retry: {
    minHeight: SMALLEST_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 46,
    paddingRight: 17,
  },
  deliveryNotAvailableText: {
    ...typography('REGULAR', 13, 18),
    flexGrow: 1,
    flexShrink: 1,
    color: warningColor(colors),
  },
}));
