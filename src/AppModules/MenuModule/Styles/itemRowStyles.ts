import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

const IN_BASKET_EDGE = { borderLeftWidth: 5, borderStyle: 'solid' } as const;

/** What marks the rows of items and categories from which something is in the basket. */
export const basketEdges = (colors: Palette) => ({
  inBasket: { ...IN_BASKET_EDGE, borderLeftColor: colors.primaryColor },
  notInBasket: { ...IN_BASKET_EDGE, borderLeftColor: colors.white },
});

const border = (colors: Palette) => ({ borderWidth: 1, borderColor: colors.greyDark });

/** An item as a row, in columns on phones, and as a card. */
export function itemRowStyles(colors: Palette) {
  const { inBasket, notInBasket } = basketEdges(colors);
  const name = { ...typography('SEMI_BOLD', 15, 20), color: colors.textMain };
  const description = { ...typography('REGULAR', 13, 18), color: colors.textGrey };
  const card = {
    ...border(colors),
    flex: 1,
    borderRadius: 12,
    backgroundColor: colors.white,
    overflow: 'hidden',
  } as const;
  const phone = {
    menuTouchable: {},
    menuBtn: {},
    menuItem: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 55,
      backgroundColor: colors.white,
      paddingRight: 12,
    },
    leftViewItemWrapper: { flex: 1, paddingVertical: 12, paddingHorizontal: 10, rowGap: 2 },
    leftItemWrapperContentStyle: { flex: 1, justifyContent: 'center' },
    leftViewItemTitleStyle: name,
    leftViewItemDescriptionStyle: description,
    leftViewItemDescriptionStyleForColumn: { ...description, paddingHorizontal: 8 },
    itemInfoWrapper: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
    rightViewWrapper: { alignItems: 'flex-end', justifyContent: 'center', paddingVertical: 10 },
    subCatSelectedItemStyle: inBasket,
    subCatUnSelectedItemStyle: notInBasket,
    menuName: name,
    menuDesc: description,
    menuCalories: {},
    rowViewStyle: { flexDirection: 'row', alignItems: 'center' },
    bannerContainer: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },

    // Pictures
    itemImageStyle: { width: 120, height: 90, borderRadius: 8 },
    itemImageStyleForColumn: { width: '100%', aspectRatio: 1.45 },
    itemImageStyleTablet: {},
    noneItemImageView: { width: 120 },
    itemImage: { width: '100%', height: '100%' },
    verticalMenuItem: card,
    verticalImageStyle: { width: '100%', height: '100%' },
    cardImageContainer: {},
    itemDetailsContainer: { padding: 12, rowGap: 4 },

    // Columns on phones
    subCatListColumnContainer: { flexDirection: 'row', flexWrap: 'wrap' },
    subCatImageForColumn: { width: '100%', height: 120 },
    columnView: { width: '50%', padding: 6 },
    columnTitleStyle: name,
    columnTitlePadding: { paddingHorizontal: 8, paddingTop: 8 },
    columnItemView: card,
    verticalColumnItemView: { ...card, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)' },
    subCatColumnViewContainer: { flexDirection: 'row', flexWrap: 'wrap' },
    verticalLayoutColumnViewContainer: { width: '100%', padding: 6 },
    titleStyleForColumn: name,
  } as const;
  const web = {
    menuTouchable: { flex: 1, cursor: 'pointer' },
    menuBtn: { flex: 1, cursor: 'pointer' },
    menuItem: { ...card, flexDirection: 'row', minHeight: 150, cursor: 'pointer' },
    leftViewItemWrapper: { flex: 1, padding: 16, rowGap: 4 },
    // A narrow card keeps room for its texts
    rightViewWrapper: { width: '45%', maxWidth: 180 },
    menuCalories: description,
    // As high as the card, whose texts may need more
    itemImageStyle: { width: '100%', minHeight: 150, flexGrow: 1 },
    itemImageStyleForColumn: { width: '100%', height: 150 },
    noneItemImageView: {},
    verticalMenuItem: { ...card, cursor: 'pointer' },
    cardImageContainer: { width: '100%', height: 325 },
    itemDetailsContainer: { padding: 16, rowGap: 4 },
  } as const;
  return { phone, web };
}
