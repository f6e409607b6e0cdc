import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { LIST_ITEM_HEIGHT } from '../MenuConstants';
import { basketEdges } from './itemRowStyles';
import { menuTables } from './menuTables';
import { newMenuWebTable } from './newMenuWebTable';

const row = { flexDirection: 'row', alignItems: 'center' } as const;

/** Named here, so that every layout knows them; only the wide site gives them a look. */
const WIDE_SITE_ONLY = {
  itemStyle: {},
  webImgStyle: {},
  groceryImageWrapper: {},
  selectedViewColorStyle: {},
  accordionWrapper: {},
  accordionBtn: {},
  accordionBtnActive: {},
  accordionBlock: {},
  collapsableAccordionBlock: {},
  categoryAccordianFranchise: {},
  categoryAccordianCustomer: {},
  subCatCustomerAccordian: {},
  gridRow: {},
  gridColumn: {},
  gridColumnHalf: {},
  gridThreeColumn: {},
  subCatImageTouch: {},
  subCatImageSection: {},
  subCatAccordionSection: {},
  subCatTitle: {},
  subCatImageWrapper: {},
  subCatImageShape: {},
  subCatTextBlock: {},
  subCatImage: {},
  menuSection: {},
  mainViewStyle: {},
  mainViewFlex: {},
  categoryColumnStyle: {},
  menuListColumnStyle: {},
  fixedStickyViewStyle: {},
  infoSection: {},
  infoContainer: {},
  groceryInforContainer: {},
  leftSideListViewStyle: {},
  leftSideSubViewStyle: {},
  subCategoryListViewStyle: {},
  recommendedWrapper: {},
  bestSellingTitleView: {},
  bestSellingHeaderText: {},
  searchTextInputContainer: {},
  searchMainView: {},
  searchBarWrapper: {},
};

function phoneTable(colors: Palette) {
  const { inBasket, notInBasket } = basketEdges(colors);
  const text = { ...typography('REGULAR', 14, 20), color: colors.textMain };
  return {
    ...WIDE_SITE_ONLY,

    // The screen's frame
    takeawayListScreenView: { flex: 1, backgroundColor: colors.white },
    container: { flex: 1, backgroundColor: colors.white },
    containerCust: { flex: 1, backgroundColor: colors.white },
    containerStyles: { flex: 1 },
    menuHeaderContainer: { backgroundColor: colors.white },
    dividerStyle: { height: 1, backgroundColor: colors.greyDark },
    filterColumn: { ...row, justifyContent: 'space-between', columnGap: 8 },
    orderTypeView: { ...row, paddingHorizontal: 12, paddingVertical: 8, columnGap: 8 },
    selectOrderTypeView: { alignSelf: 'stretch' },
    AdvancedDiscountContainer: { paddingHorizontal: 12, paddingVertical: 8 },
    AdvancedDiscountTopMargin: { marginTop: 10 },
    cartStyle: { height: 80 },
    takeawayNameStyle: { ...typography('BOLD', 18, 24), color: colors.textMain },

    // Notices
    emptyBody: { alignItems: 'center', justifyContent: 'center', padding: 24, rowGap: 8 },
    itemShimmerContainer: { padding: 12 },
    noItemText: {
      ...typography('REGULAR', 16, 24),
      color: colors.textMain,
      textAlign: 'center',
    },
    warningIcon: { color: colors.black },
    serviceUnavilableText: { ...typography('BOLD', 18, 24), color: colors.textMain },
    dualPriceContainer: { paddingHorizontal: 12, paddingVertical: 8 },
    dualPriceInstruction: {
      padding: 12,
      rowGap: 4,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.blue,
      backgroundColor: '#f8fdff',
    },
    // On a ground that is pale in both themes.
    dualPriceInstructionText: { ...text, color: colors.defaultBlack },
    dualPriceInstructionTextBlue: { ...typography('BOLD', 14, 20), color: '#0B6690' },
    dualPriceInstructionCard: { ...typography('BOLD', 9, 13), textTransform: 'uppercase' },
    dualPriceColor: { ...typography('SEMI_BOLD', 14, 20), color: colors.blue },

    // The picture on top
    imgStyle: { width: '100%', height: 200 },
    imageWrapper: { width: '100%', height: 200, overflow: 'hidden' },
    bannerPlaceHolder: { width: '100%', height: 200, backgroundColor: colors.greyDark },
    backgroundImageOverlay: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
      pointerEvents: 'none',
    },
    groceryMenuHeader: { ...row, height: isWeb() ? 220 : 250, paddingHorizontal: 16 },
    groceryMenuLeft: { width: '60%' },
    groceryMenuRight: { width: '40%', alignItems: 'center' },
    groceryImage: { width: '100%', height: 160 },
    groceryMenuSubHeaderLeft: {
      ...typography('HEAVY', 24, 30),
      // On a ground that is dark in both themes, as the text below it.
      color: colors.defaultWhite,
      textTransform: 'uppercase',
    },
    groceryMenuSubHeaderRight: { ...text, color: colors.defaultWhite },

    // Categories
    ColumnTouchableStyle: { width: '50%' },
    categoryColumnView: { flex: 1, padding: 6 },
    // A card is half as wide as the window, or a third of an upright tablet's.
    categoryImgStyle: { width: '100%', aspectRatio: 1.45, borderRadius: 10 },
    categoryImgStyleTablet: { width: '100%', aspectRatio: 1.63, borderRadius: 10 },
    categoryTitle: { ...typography('BOLD', 15, 20), color: colors.textMain, paddingTop: 8 },
    categoryTxt: { ...typography('SEMI_BOLD', 16, 22), color: colors.textMain },
    categoryTxtUpperCase: { ...typography('HEAVY', 18, 24), textTransform: 'uppercase' },
    listViewItemTitleStyle: { flexShrink: 1 },
    renderViewStyle: {
      ...row,
      minHeight: LIST_ITEM_HEIGHT,
      paddingHorizontal: 12,
      paddingVertical: 10,
      backgroundColor: colors.white,
    },
    listTitleWrapper: { flex: 1, rowGap: 2 },
    arrowIconStyle: { color: colors.black, marginLeft: 8 },
    flex1: { flex: 1 },
    selectedBorderStyle: inBasket,
    nonSelectedBorderStyle: notInBasket,
    marginViewStyle: { marginHorizontal: 12 },
    listItemSeparator: { height: 1, backgroundColor: colors.greyDark },
    dividerSpacing: { marginVertical: 8 },
    subCatSectionTextStyle: { ...typography('REGULAR', 13, 18), color: colors.textGrey },
  } as const;
}

/** The menu's page: frame, notices, picture, categories, and the wide site's columns. */
export const useNewMenuStyle = makeResponsiveStyles((colors) =>
  menuTables(phoneTable(colors), {
    landscape: {
      selectOrderTypeView: { alignSelf: 'stretch', minWidth: 280 },
      bestSellingHeaderText: { ...typography('BOLD', 18, 24), color: colors.textMain },
    },
    web: newMenuWebTable(colors),
  }),
);
