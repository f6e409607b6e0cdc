/*
 * Builds the styles that the category pages share with other lists, among them the search results
 * and the list of subcategories, so a change here shows in several places. The item rows come from
 * itemRowStyles in a phone and a web form, and each is spread first into its table, which lets an
 * entry written after it replace one of the same name. Both tables then go to menuTables.
 */
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { itemRowStyles } from './itemRowStyles';
import { menuTables } from './menuTables';

/** The category pages: the list, its subcategories, the items with their labels, the big picture. */
export const useMenuCategoryItemsStyle = makeResponsiveStyles((colors) => {
  // Made once for each build of the styles, with the same colours as the rest, and used for both
  // tables.
  const rows = itemRowStyles(colors);
  // The small grey text behind descriptions and price notes. Where an entry needs another weight,
  // the font is spread after it: priceByaddonStyle takes the bold font and keeps the grey.
  const text = { ...typography('REGULAR', 13, 18), color: colors.textGrey };
  // The shape of the labels for offers, preparation time and deals. It may shrink, so a long label
  // stays within its row. It has no ground of its own: offers add yellow, deals add green, and the
  // preparation time gets none here.
  const badge = {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
  } as const;
  // The empty entries keep a name readable where it has no effect, so components need not ask for
  // the platform first. The separator is a line of 1 in the general table but a bare gap of 12 on
  // the web. The subcategory picture gets its height from its width in the general table, 375 wide
  // giving 175, and a fixed 200 on the web. In the big picture, zIndex keeps the close button
  // above the image whatever their order.
  return menuTables(
    {
      ...rows.phone,

      // The list
      container: { flex: 1, backgroundColor: colors.white },
      flex1: { flex: 1 },
      subCategoryListComponentWrapper: { flex: 1, backgroundColor: colors.white },
      subCategoryListContainer: {},
      itemSeparator: { height: 1, backgroundColor: colors.greyDark },
      padding: { padding: 10 },
      cartStyle: { height: 80 },

      // Subcategories, whose names begin where those of their dishes do
      subCatHeaderContainer: { paddingHorizontal: 15, paddingTop: 24, paddingBottom: 8 },
      subCatHeaderinSearch: { paddingHorizontal: 15, paddingTop: 16, paddingBottom: 8 },
      subCatHeaderSubContainer: { flexDirection: 'row', alignItems: 'center' },
      // Large enough to be read in the brand's colour.
      subCatHeaderText: { ...typography('BOLD', 19, 24), color: colors.textMain, flexShrink: 1 },
      subCatSectionTextStyle: text,
      subCatImageContainer: { width: '100%', aspectRatio: 2.142857142857143 },
      subCatDescriptionColumn: { ...text, padding: 8 },
      descriptionForColumn: { ...text, width: '100%' },
      categoryDescription: text,
      marginViewStyle: { marginHorizontal: 12, marginVertical: 10 },
      takeawayNameStyle: { ...typography('BOLD', 18, 24), color: colors.textMain },

      // Prices and quantities
      priceTextStyle: { ...typography('SEMI_BOLD', 14, 20), color: colors.textMain },
      menuPrice: { ...typography('SEMI_BOLD', 14, 20), color: colors.textMain },
      priceByaddonStyle: { ...text, ...typography('BOLD', 13, 18) },
      renderAddonPriceStyle: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
      fromTextImaggeColumn: text,
      previousPriceText: {
        ...typography('REGULAR', 13, 18),
        color: colors.textMain,
        opacity: 0.5,
      },
      priceLabelWrapper: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems: 'center',
        columnGap: 6,
      },
      dualPriceColor: { ...typography('SEMI_BOLD', 14, 20), color: colors.blue },
      quantityTextStule: { ...typography('BOLD', 14, 20), color: colors.primaryColor },

      // Labels of offers, preparation time and deals, on grounds that are pale in both themes
      miscLabel: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingTop: 4 },
      miscLabelStyle: {
        ...typography('SEMI_BOLD', 12, 16),
        color: colors.defaultBlack,
        flexShrink: 1,
      },
      menuItemOfferWrapper: { flexDirection: 'row', paddingTop: 4 },
      menuItemOfferInnerWrapper: { ...badge, backgroundColor: colors.yellowLight },
      offerLabelWrapper: { flexDirection: 'row' },
      offerLabelInner: { ...badge, backgroundColor: colors.yellowLight },
      offerForColumnView: { position: 'absolute', top: 8, left: 8 },
      prepTimeForColumnView: { position: 'absolute', top: 8, right: 8 },
      prepTimeWrapper: { flexDirection: 'row' },
      prepTimeInnerWrapper: { ...badge, columnGap: 4 },
      prepTimeIcon: { color: colors.textMain },
      offerbannerSpacing: { marginTop: 6 },
      dealLabelText: { ...typography('SEMI_BOLD', 12, 16), color: colors.defaultBlack },
      dealLabelView: { ...badge, backgroundColor: colors.greenLight },

      // The big picture
      imageViewContainerBackground: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.9)' },
      imageCloseButtonView: {
        position: 'absolute',
        top: 10,
        right: 10,
        zIndex: 1,
        width: 40,
        height: 40,
        alignItems: 'center',
        justifyContent: 'center',
      },
      closeButtonColor: { color: colors.defaultWhite },
      itemImageContainer: { flex: 1, justifyContent: 'center' },
      itemImageContainerWeb: {},
      modalStyle: { margin: 0 },
    },
    {
      web: {
        ...rows.web,
        container: { flex: 1 },
        subCategoryListComponentWrapper: { flex: 1, backgroundColor: 'transparent' },
        subCategoryListContainer: { backgroundColor: 'transparent' },
        itemSeparator: { height: 12 },
        marginViewStyle: { marginVertical: 10 },
        subCatImageContainer: { width: '100%', height: 200, borderRadius: 12 },
        miscLabel: {
          flexDirection: 'row',
          flexWrap: 'wrap',
          alignItems: 'center',
          gap: 8,
          paddingTop: 6,
        },
        itemImageContainerWeb: { width: '80%', height: '80%', margin: 'auto' },
      },
    },
  );
});
