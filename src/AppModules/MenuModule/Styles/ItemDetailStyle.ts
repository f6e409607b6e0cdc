/*
 * Builds the item sheet's styles from the theme's colours as two tables, a general one and one for
 * the web, and hands both to menuTables. Values that several entries need are made first and
 * spread in, so a change to them reaches each of those entries. On the web the picture's entries
 * repeat the shared values as well as adding rounded corners and a height limit, so they are
 * complete in themselves.
 */
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { menuTables } from './menuTables';
import { sheetText } from './sheetText';

/** What the parts of the item sheet draw: its header, notes, and choices within choices. */
export const useItemDetailStyle = makeResponsiveStyles((colors) => {
  // Used by the picture's entry in both tables. The grey ground shows wherever the image does not
  // cover its box, such as before it has loaded; one flavour of the app leaves that ground
  // transparent instead.
  const picture = {
    width: '100%',
    backgroundColor: isYumviaApp() ? 'transparent' : colors.grey,
  } as const;
  // Lines above and below a block. The sides get none, because a border colour without a width
  // draws nothing.
  const rules = {
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: colors.borderColor,
  } as const;
  // Sets the shape of a label but no ground. Whatever draws it has to supply one on which the
  // label's defaultBlack text can be read.
  const label = { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 } as const;
  // Some numbers below depend on each other. Nested choices are indented by 28, and the line
  // beside them starts at 27 and is 1 wide, so within the same parent it ends exactly where they
  // begin; move both together. The outline offset of -2 draws the focus ring inside the row's
  // edge, where a neighbour or a clipping parent cannot cut it off. In the bottom bar the dialog
  // surface is spread first, so that the border values after it win.
  return menuTables(
    {
      // Picture
      imageContainer: { minHeight: 52, flexGrow: 0 },
      itemImage: picture,
      itemImageContainerStyle: { overflow: 'hidden', borderRadius: 10 },
      arButtonContainer: { alignItems: 'flex-end', marginTop: 10, marginHorizontal: 16 },
      arButtonView: {
        borderRadius: 5,
        paddingHorizontal: 12,
        paddingVertical: 8,
        backgroundColor: colors.primaryColor,
      },
      arText: { ...typography('BOLD', 13), color: colors.buttonTextColor },

      // Name, price and labels
      headerDetails: { paddingHorizontal: 16, paddingTop: 12, rowGap: 6 },
      itemNameRow: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12 },
      itemNameText: { ...sheetText('BLACK', 18, 28), flex: 1, color: colors.textMain },
      priceText: { ...typography('SEMI_BOLD', 16), color: colors.textMain },
      dualPriceColor: { color: colors.blue },
      itemLabels: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
      offerLabelBox: label,
      offerLabel: { ...typography('SEMI_BOLD', 10), color: colors.defaultBlack },
      itemQtyTxt: {
        ...sheetText('REGULAR', 13, 18),
        color: colors.textGrey,
        textDecorationLine: 'underline',
      },
      itemCalories: { ...sheetText('REGULAR', 13, 18), color: colors.textGrey },
      itemDescription: { ...sheetText('REGULAR', 14, 21), color: colors.textGrey },
      itemDescriptionLink: {
        ...sheetText('REGULAR', 14, 21),
        color: colors.textGrey,
        textDecorationLine: 'underline',
      },
      allergenInfoContainer: { ...rules, marginTop: 12, padding: 16, rowGap: 4 },
      allergenInfoText: { ...typography('BOLD', 14), color: colors.black },
      allergenContentText: { ...typography('REGULAR', 14), color: colors.textGrey },

      // Notes
      notesRow: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
      notesPress: { flex: 1, flexDirection: 'row' },
      notesText: { ...typography('BOLD', 14), flex: 1, color: colors.black },
      itemInstructionText: { ...typography('REGULAR', 14), color: colors.textGrey },
      notesBasket: { fontSize: setFont(10), marginVertical: 0, paddingVertical: 0 },

      // Sticky header
      stickyHeaderViewStyle: {
        flexDirection: 'row',
        alignItems: 'center',
        height: 50,
        paddingHorizontal: 17,
        columnGap: 12,
        borderTopLeftRadius: 12,
        borderTopRightRadius: 12,
      },
      twoColumnHeaderSpacing: { height: 60, paddingVertical: 12, paddingHorizontal: 12 },
      itemNameStyle: { ...typography('BOLD', 18), color: colors.textMain },
      itemNameStyleForTwoColumn: { ...typography('BLACK', 22), textAlign: 'center' },
      closeButtonSticky: {
        ...circle(40),
        backgroundColor: colors.greyDark,
      },

      // Bar at the bottom
      quantityView: {
        ...dialogSurface(colors, '0 -2px 6px rgba(0,0,0,0.12)'),
        borderTopWidth: 1,
        borderColor: colors.white,
      },

      addOnPress: { outlineOffset: -2 },
      // Choices within choices
      nestedAddonContainer: { marginLeft: 28 },
      addOnBorderStyle: {
        position: 'absolute',
        top: 0,
        bottom: 0,
        left: 27,
        width: 1,
        backgroundColor: colors.lightBorderColor,
      },
      nestedAddonCategoryName: { paddingHorizontal: 12, backgroundColor: colors.grey },
    },
    {
      web: {
        imageContainer: {
          minHeight: 52,
          flexGrow: 0,
          borderTopLeftRadius: 10,
          borderTopRightRadius: 10,
          overflow: 'hidden',
        },
        itemImage: {
          ...picture,
          maxHeight: 200,
          borderTopLeftRadius: 10,
          borderTopRightRadius: 10,
          objectFit: 'cover',
        },
        quantityView: {
          borderTopWidth: 2,
          borderColor: colors.borderColor,
          backgroundColor: colors.white,
        },
        offerLabel: { ...typography('SEMI_BOLD', 11), color: colors.defaultBlack },
        itemQtyTxt: {
          ...sheetText('SEMI_BOLD', 13, 18),
          color: colors.textGrey,
          textDecorationLine: 'underline',
        },
      },
    },
  );
});
