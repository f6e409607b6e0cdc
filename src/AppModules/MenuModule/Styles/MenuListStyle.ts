import { Dimensions } from 'react-native';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { menuTables } from './menuTables';

/** The menu's lists and search, the recommendations, and the takeaway's name block. */
export const useMenuListStyle = makeResponsiveStyles((colors) => {
  const page = { width: '100%', height: '100%', backgroundColor: colors.white } as const;
  const field = {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12,
    paddingHorizontal: 12,
    backgroundColor: colors.grey,
  } as const;
  const searchBar = {
    flexDirection: 'row',
    alignItems: 'center',
    height: Dimensions.get('window').height / 12,
    paddingHorizontal: 12,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
  } as const;
  return menuTables(
    {
      // The takeaway's name block
      favoriteIconView: { ...circle(36), backgroundColor: colors.greyDark },
      infoIconStyle: { top: 3 },

      // The lists' frame
      parentContainer: { flex: 1, top: -30 },

      // Recommendations
      recommendedWrapper: { marginTop: 20, paddingVertical: 12, backgroundColor: colors.grey },
      bestSellingHeaderText: { ...typography('BOLD', 15, 20), color: colors.textMain },
      bestSellingTitleView: {
        flexDirection: 'row',
        alignItems: 'center',
        columnGap: 6,
        paddingHorizontal: 12,
        paddingBottom: 10,
      },
      likeIconStyle: { color: colors.primaryColor },

      // The search
      // Leaves room for the cart's bar.
      searchMainContainer: { ...page, flexShrink: 1 },
      noMenuStyle: page,
      sectionListContainer: page,
      searchMainView: searchBar,
      searchMainViewWithResult: {
        ...searchBar,
        borderBottomWidth: 1,
        borderBottomColor: colors.greyDark,
      },
      searchSubView: { ...field, height: 45 },
      SearchWithBack: { ...field, height: 50 },
      searchSecondaryView: { flex: 1, flexDirection: 'row', alignItems: 'center' },
      searchIcon: { color: colors.textGrey, marginRight: 8 },
      searchTextInputContainer: {
        ...typography('REGULAR', 14),
        flex: 1,
        minHeight: 40,
        color: colors.textMain,
      },
      searchTouchStyle: { ...circle(17), backgroundColor: colors.white },
      backIconStyle: { color: colors.textMain, marginRight: 8 },
      cancelContainer: { paddingLeft: 12, justifyContent: 'center' },
      cancelTextStyle: { ...typography('REGULAR', 16, 22), color: colors.blue },
      categoryContainer: { paddingHorizontal: 12, paddingVertical: 10 },
      categoryStyle: { ...typography('BOLD', 18, 24), color: colors.textMain },

      // What others borrow
      offerLabel: {
        flexDirection: 'row',
        alignItems: 'center',
        paddingHorizontal: 6,
        borderRadius: 4,
        backgroundColor: colors.yellowLight,
      },
      offerStyle: { ...typography('SEMI_BOLD', 13, 18), color: colors.textMain },
      itemContainer: { flexDirection: 'row', justifyContent: 'space-between' },
      descriptionStyle: { fontSize: 13, color: colors.textGrey },
    },
    {
      web: {
        favoriteIconView: { ...circle(35), backgroundColor: colors.greyDark },
        parentContainer: { flex: 1 },
        recommendedWrapper: {
          marginTop: 20,
          padding: 16,
          borderRadius: 10,
          backgroundColor: colors.white,
        },
        bestSellingHeaderText: { ...typography('HEAVY', 22, 28), color: colors.textMain },
        searchMainView: {
          flexDirection: 'row',
          alignItems: 'center',
          marginVertical: 15,
          paddingHorizontal: 12,
        },
      },
    },
  );
});
