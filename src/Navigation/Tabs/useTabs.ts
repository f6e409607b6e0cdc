/*
 * Joins the kinds of tabs with what a navigator needs to render them. `useTabKinds` decides which
 * tabs there are and in which order; the options are prepared for all kinds and then picked,
 * together with route and screen, for those present. Fixed options come from
 * `TabNavigatorOptions`, while the store adds the badge, the extra page's title and the hidden
 * bar.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { selectPendingOrderLength } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import { DISPLAY_NONE } from '#/K3VBaseModule/Constants/AppConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectSkipLocationWithTemplate } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import * as Screens from '../LazyScreens';
import { TabNavigatorOptions } from './TabNavigatorOptions';
import { TAB_ROUTES, type TabKind } from './tabSet';
import { selectExtraPage, useTabKinds } from './useTabKinds';

/**
 * There is no default case, so under strict null checks a new kind without a screen fails to
 * compile. The template matters only outside the customer app, whose home is the same with or
 * without it.
 */
function screenOf(kind: TabKind, hasTemplateHome: boolean): ComponentType<ScreenProps> {
  switch (kind) {
    case 'home':
      if (isCustomerApp()) return Screens.HomeScreenLazyWrapper;
      return hasTemplateHome
        ? Screens.WebAppComponentLazyWrapper
        : Screens.TakeawaySearchListLazyWrapper;
    case 'orders':
      return Screens.OrderHistoryScreenLazyWrapper;
    case 'account':
      return Screens.AccountLazyWrapper;
    case 'offers':
      return Screens.OffersLazyWrapper;
    case 'menu':
      return Screens.MenuScreenLazyWrapper;
    case 'grocery':
      return Screens.GroceryLazyWrapper;
    case 'extra':
      return Screens.ExtraPageLazyWrapper;
    case 'favourites':
      return Screens.FavouriteTakeawayScreenLazyWrapper;
    case 'top10_list':
      return Screens.Top10ListLazyWrapper;
  }
}

/** The tabs of the moment, each with its route, screen and options. */
export function useTabs() {
  const texts = useTexts();
  const hasTemplateHome = Boolean(useAppSelector(selectSkipLocationWithTemplate));
  const pendingOrders = useAppSelector(selectPendingOrderLength);
  const isNewDineInFlow = useAppSelector(selectIsNewDineInFlow);
  const extraTitle = useAppSelector(selectExtraPage);
  const kinds = useTabKinds();

  const named = TabNavigatorOptions(texts);
  const about = { headerTitle: texts.ABOUT_TEXT, tabBarLabel: texts.ABOUT_TEXT };
  // Who orders at the table sees nothing of the app but the menu.
  const tabBarStyle = isNewDineInFlow ? DISPLAY_NONE : undefined;
  // The record demands an entry for each kind, and those not listed here come from `named`
  // unchanged. Later keys win over the spread ones. With 3 pending orders the badge is 3; with 0
  // it is undefined, so no "0" appears. `headerLeft` is set only in the dine-in flow, because even
  // an undefined value would override the one from `named`.
  const options: Readonly<Record<TabKind, BottomTabNavigationOptions>> = {
    ...named,
    home: { ...named.home, ...(isCustomerApp() && isWeb() && about) },
    extra: { ...named.extra, headerTitle: extraTitle, tabBarLabel: extraTitle },
    orders: { ...named.orders, tabBarBadge: pendingOrders || undefined },
    menu: { ...named.menu, tabBarStyle },
    account: {
      ...named.account,
      tabBarStyle,
      // The arrow back, in place of the tab's title.
      ...(isNewDineInFlow && { headerLeft: undefined }),
    },
  };
  return kinds.map((kind) => ({
    route: TAB_ROUTES[kind],
    screen: screenOf(kind, hasTemplateHome),
    options: options[kind],
  }));
}
