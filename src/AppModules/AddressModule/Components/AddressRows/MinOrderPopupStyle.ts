import { BACKDROP, dialogSurface, sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';

/** The minimum-order popup: a sheet in an upright window, else a box in the middle. */
export const useMinOrderPopupStyle = makeStyles((colors) => ({
  container: isLandscapeDevice
    ? { flex: 1, alignItems: 'center', justifyContent: 'center' }
    : { flex: 1, backgroundColor: isAndroid() ? colors.transparent : BACKDROP },
  /** Above the sheet; a press on it closes. */
  emptyArea: { flex: isLandscapeDevice ? 0 : 1 },
  sheet: {
    ...(isLandscapeDevice
      ? { ...dialogSurface(colors), width: '100%', maxWidth: 700, borderRadius: 10 }
      : sheetSurface(colors)),
    gap: 16,
    padding: 20,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: typography('BOLD', 18),
  text: typography('REGULAR', 15, 22),
  amount: typography('BOLD', 15, 22),
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
}));
