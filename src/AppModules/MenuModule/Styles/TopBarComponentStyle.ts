import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { menuTables } from './menuTables';

/** Of the narrow page's bar, below the notch. */
export const TOP_BAR_HEIGHT = 56;

/** The menu's top bar, and the sticky header of the item sheet. */
export const useTopBarComponentStyle = makeResponsiveStyles((colors) => {
  const raised = {
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  } as const;
  const row = { flexDirection: 'row', alignItems: 'center' } as const;
  const bar = { ...row, minHeight: TOP_BAR_HEIGHT, paddingHorizontal: 10, columnGap: 8 } as const;
  const searchBar = {
    ...row,
    flex: 1,
    height: 40,
    borderRadius: 20,
    paddingHorizontal: 12,
  } as const;
  const orderType = { ...row, borderRadius: 20, height: 40, paddingHorizontal: 4 } as const;
  const wide = { ...bar, minHeight: 64, paddingHorizontal: 24, columnGap: 12 } as const;
  const label = { ...typography('BOLD', 16, 22), color: colors.textMain };
  // Over a picture the bar floats on it.
  const floating = {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    pointerEvents: 'box-none',
  } as const;
  return menuTables(
    {
      container: {},
      stickyHeaderContainer: { ...bar, ...raised },
      stickyHeaderContainerForTwoColumn: {},
      positionSticky: { zIndex: 3 },
      containerWithImg: floating,
      // Touches beside the buttons are the picture's.
      headerImgContainer: { ...bar, pointerEvents: 'box-none' },
      shadow: {
        position: 'absolute',
        top: '100%',
        left: 0,
        right: 0,
        height: 7,
        pointerEvents: 'none',
      },
      headerWrapperWithName: { ...row, flex: 1, columnGap: 8, pointerEvents: 'box-none' },
      subContainer: { ...row, columnGap: 8 },
      headerBackIconImgContainer: { ...circle(35), ...raised },
      headerLogoImgContainer: { width: 100, height: 45, justifyContent: 'center' },

      favoriteIconView: { ...circle(36), ...raised },
      iconWrapper: circle(35),
      iconWrapperWithImg: { ...circle(35), ...raised },
      searchIconFabOutline: { ...circle(40), backgroundColor: colors.grey },
      moreButtonFabOutline: { ...circle(35), backgroundColor: colors.grey },
      moreButtonText: { ...typography('SEMI_BOLD', 13, 18), color: colors.textMain },

      searchBarWrapper: { ...searchBar, backgroundColor: colors.grey },
      searchBarWrapperWithImg: { ...searchBar, ...raised },
      searchBarItem: {
        ...typography('REGULAR', 14, 20),
        color: colors.textGrey,
        flexShrink: 1,
        paddingLeft: 8,
      },
      orderTypeWrapper: { ...orderType, backgroundColor: colors.grey },
      orderTypeWrapperWithImg: { ...orderType, ...raised },

      takeawayTextWrapper: { flex: 1, justifyContent: 'center' },
      textStyle: label,
      textStyles: { ...label, flexShrink: 1 },

      prepTimeWrapper: { ...row },
      prepTimeInnerWrapper: { ...row, columnGap: 4 },
      prepTimeIcon: { color: colors.textMain },
    },
    {
      landscape: {
        stickyHeaderContainer: { ...wide, ...raised },
        stickyHeaderContainerForTwoColumn: { ...wide, ...raised, borderRadius: 12 },
        headerImgContainer: { ...wide, pointerEvents: 'box-none' },
      },
    },
  );
});
