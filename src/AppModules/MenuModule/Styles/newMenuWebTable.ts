/*
 * Turns a palette into the plain table of styles for the wide web page. Three small fragments are
 * spread into many entries, and a key written after the spread wins: `recommendedWrapper` starts
 * as a white card and ends with its own background. Some entries hold only as pairs. The header's
 * bottom padding of 84 and the info cards' top margin of -60 belong together: a card that directly
 * follows the header climbs 60 into the padding and leaves 24 of it clear. Widths that share a
 * line add up to the whole, as 25% and 75% do for the two columns.
 */
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getColorSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';

/** The browser's own; phones have no such position. */
const sticky: object = { position: 'sticky' };
/**
 * `as const` keeps the literal types, since a plain `string` doesn't fit a style's
 * `flexDirection`. Entries that must not centre across the line write their own direction instead:
 * `mainViewFlex` holds its columns at the top, and `subCatImageSection` lets its two parts stretch
 * to the full height.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
/**
 * The cell's width decides how many stand on a line: 100% gives one, 50% two and 33.33% three.
 * Three thirds make 99.99%, just inside the line; rounded up to 33.34% they would make 100.02%,
 * and the third cell would drop to the next line.
 */
const wrapping = { flexDirection: 'row', flexWrap: 'wrap' } as const;

/** The site's wide menu page: the picture, two columns, and the accordions in the second. */
export function newMenuWebTable(colors: Palette) {
  // Made inside the function because it needs the palette's white. `overflow` cuts the children
  // off at the rounded corners, so a picture inside needs no radius of its own; a `boxShadow` on
  // the card itself lies outside the box and isn't cut.
  const card = { backgroundColor: colors.white, borderRadius: 12, overflow: 'hidden' } as const;
  return {
    orderTypeView: { ...row, columnGap: 8 },
    selectOrderTypeView: {},
    itemStyle: { paddingVertical: 6 },
    noItemText: {
      ...typography('REGULAR', 16, 24),
      color: colors.textMain,
      textAlign: 'center',
      width: '50%',
    },

    // The picture on top
    imgStyle: { width: '100%', height: 240 },
    imageWrapper: { width: '100%', height: 240, overflow: 'hidden' },
    webImgStyle: { width: '100%', height: 240, objectFit: 'cover' },
    bannerPlaceHolder: { width: '100%', height: 240, backgroundColor: colors.greyDark },
    groceryImageWrapper: { width: '100%' },
    // The takeaway's card lies over its foot.
    groceryMenuHeader: { ...row, paddingHorizontal: 48, paddingTop: 24, paddingBottom: 84 },
    groceryMenuLeft: { width: '40%' },
    groceryMenuRight: { width: '60%', alignItems: 'flex-end' },

    // The column of categories
    renderViewStyle: {
      ...row,
      paddingVertical: 12,
      paddingHorizontal: 16,
      cursor: 'pointer',
      outlineOffset: -2,
    },
    selectedViewColorStyle: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 5 },

    // Categories with their items
    accordionWrapper: {
      padding: 12,
      borderRadius: 12,
      backgroundColor: colors.grey,
    },
    categoryAccordianFranchise: { marginTop: 16, paddingBottom: 15 },
    categoryAccordianCustomer: { marginTop: 23, paddingBottom: 15 },
    accordionBtn: { borderRadius: 8, cursor: 'pointer' },
    accordionBtnActive: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
    accordionBlock: { paddingVertical: 12 },
    collapsableAccordionBlock: { ...card, ...row, justifyContent: 'space-between', padding: 16 },
    subCatCustomerAccordian: { marginTop: 4 },

    // Items in columns, and the subcategories' banners
    // As far out as the cells stand in.
    gridRow: { ...wrapping, marginHorizontal: -6 },
    gridColumn: { width: '100%', padding: 6 },
    gridColumnHalf: { width: '50%', padding: 6 },
    gridThreeColumn: { width: '33.33%', padding: 6 },
    subCatImageTouch: { width: '100%', marginVertical: 6 },
    subCatImageSection: { ...card, flexDirection: 'row', minHeight: 80 },
    subCatAccordionSection: { flexDirection: 'row', alignItems: 'center' },
    subCatTitle: { ...typography('BOLD', 18, 24), color: colors.textMain },
    subCatImageWrapper: { width: '60%', overflow: 'hidden' },
    // Slants the picture's left edge.
    subCatImageShape: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: -40,
      width: 80,
      zIndex: 1,
      backgroundColor: colors.white,
      transform: [{ skewX: '-45deg' }],
    },
    subCatTextBlock: { width: '40%', justifyContent: 'center', padding: 16 },
    subCatImage: { width: '100%', height: '100%', minHeight: 80 },

    // The page
    menuSection: { width: '100%', maxWidth: 1440, marginHorizontal: 'auto', padding: 24 },
    mainViewStyle: { width: '100%' },
    mainViewFlex: { flexDirection: 'row', alignItems: 'flex-start', width: '100%' },
    categoryColumnStyle: { width: '25%', paddingRight: 24 },
    menuListColumnStyle: { width: '75%' },
    fixedStickyViewStyle: sticky,
    infoSection: { width: '100%', paddingHorizontal: 24 },
    infoContainer: {
      ...card,
      width: '100%',
      maxWidth: 1100,
      marginHorizontal: 'auto',
      marginTop: -60,
      boxShadow: '0 2px 12px rgba(0, 0, 0, 0.12)',
    },
    groceryInforContainer: {
      ...card,
      width: '100%',
      maxWidth: 900,
      marginHorizontal: 'auto',
      marginTop: -60,
      boxShadow: '0 2px 12px rgba(0, 0, 0, 0.12)',
    },
    leftSideListViewStyle: { ...card, paddingVertical: 8 },
    leftSideSubViewStyle: { width: '100%' },
    subCategoryListViewStyle: { flex: 1 },
    recommendedWrapper: {
      ...card,
      padding: 16,
      backgroundColor: getColorSchemeColors(colors).antiFlashWhite,
    },
    bestSellingTitleView: { ...row, columnGap: 8, paddingBottom: 12 },
    searchTextInputContainer: {
      ...typography('REGULAR', 14),
      flex: 1,
      minHeight: 40,
      color: colors.textMain,
    },
    searchMainView: { ...row, marginVertical: 15 },
    searchBarWrapper: { ...row, borderRadius: 20, backgroundColor: colors.grey },
  } as const;
}
