import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { sheetText } from './sheetText';

const circle = (size: number) =>
  ({
    minWidth: size,
    minHeight: size,
    borderRadius: size / 2,
    borderWidth: 1.8,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/** The sizes of the glyphs, which are no styles. */
export const QUANTITY_ICON_SIZES = isWeb() ? { item: 20, addOn: 12 } : { item: 25, addOn: 15 };

/** How many of an item, and how many of an add-on. */
export const useQuantityButtonStyle = makeStyles((colors) => ({
  quantityContainer: { flexDirection: 'row', alignItems: 'center' },
  quantityButton: {
    ...circle(isWeb() ? 30 : 40),
    margin: 15,
    borderColor: colors.textMain,
  },
  quantityText: {
    ...sheetText('BOLD', 24, 26),
    minWidth: 28,
    textAlign: 'center',
    color: colors.textMain,
  },
  addonQuantityContainer: { flexDirection: 'row', alignItems: 'center', marginLeft: 38 },
  addonQuantityButton: {
    ...circle(25),
    margin: 8,
    borderColor: colors.textMain,
  },
  addonQuantityText: {
    ...sheetText('BOLD', 20, 25),
    minWidth: 24,
    textAlign: 'center',
    color: colors.textMain,
  },
  dimmed: { opacity: 0.4 },
}));
