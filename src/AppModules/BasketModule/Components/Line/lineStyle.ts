/*
 * Builds the styles of a basket line: its title row, the labels and add-ons below it, its
 * substitutions, its warning and the rows for missing add-ons. The helpers title and small pair a
 * font with a colour, so that the entries built on them add little more than layout. Quantity,
 * name and price each come in a small and a large version. ComingDishes draws its rows with the
 * same styles, so a change here also shows on dishes that are still on their way.
 */
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * Each pair is spread into typography behind the face, so its order counts: large becomes
 * typography(face, 16, 22).
 */
const TITLE_SIZE = { large: [16, 22], small: [14, 20] } as const;

export const useLineStyle = makeStyles((colors) => {
  // Gives a fresh object on each call: title('REGULAR', 'small') is typography('REGULAR', 14, 20)
  // in textMain. The entries spread it first and add their own flex, minWidth or fontVariant.
  const title = (face: 'SEMI_BOLD' | 'REGULAR', size: keyof typeof TITLE_SIZE) => ({
    ...typography(face, ...TITLE_SIZE[size]),
    color: colors.textMain,
  });
  // Shared by all the grey texts. warningText sets its color after the spread, which is why it
  // comes out in textMain instead.
  const small = { ...typography('REGULAR', 12, 17), color: colors.textGrey };
  return {
    line: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12, paddingVertical: 12 },
    frozen: { opacity: 0.5 },
    body: { flex: 1, flexDirection: 'row', columnGap: 4 },
    content: { flex: 1, rowGap: 4 },

    // Title row; names of two lines leave the price on the first
    titleRow: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12 },
    substituted: { opacity: 0.2 },
    quantity: { ...title('SEMI_BOLD', 'small'), minWidth: 24 },
    largeQuantity: { ...title('SEMI_BOLD', 'large'), minWidth: 28 },
    name: { ...title('REGULAR', 'small'), flex: 1 },
    largeName: { ...title('REGULAR', 'large'), flex: 1 },
    price: { ...title('SEMI_BOLD', 'small'), fontVariant: ['tabular-nums'] },
    largePrice: { ...title('SEMI_BOLD', 'large'), fontVariant: ['tabular-nums'] },
    dualPrice: { color: legibleOn(colors.white, colors.blue) },
    mark: { color: colors.borderRed },

    // Below it
    labels: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
    offer: { flexDirection: 'row', columnGap: 2 },
    offerLabel: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 },
    // On a ground that is pale in both themes
    offerText: { ...typography('SEMI_BOLD', 11, 15), color: colors.defaultBlack },
    addOns: small,
    substitutions: { flexDirection: 'row', columnGap: 8 },
    substitutionRows: { flex: 1, rowGap: 2 },
    substitution: { flexDirection: 'row', columnGap: 12 },
    substitutionText: { ...small, flex: 1 },
    substitutionPrice: { ...small, fontVariant: ['tabular-nums'] },
    warning: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 8,
      padding: 8,
      borderRadius: 6,
      backgroundColor: colors.grey,
    },
    warningText: { ...small, flex: 1, color: colors.textMain },

    // What is missing of a line, add-on by add-on
    addOnRow: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 12,
      paddingVertical: 8,
      paddingLeft: 32,
    },
    addOnName: { ...typography('REGULAR', 14, 20), flex: 1, color: colors.textMain },
  };
});
