import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import * as Screens from '../LazyScreens';

const Tabs = createBottomTabNavigator();

type TabRow = [
  route: keyof typeof SCREEN_OPTIONS,
  screen: ComponentType<ScreenProps>,
  label: string,
  icon: IconName,
];

/** The bottom tabs of narrow layouts. */
export default function TabNavigation() {
  const texts = useTexts();
  const colors = useColors();
  const rows: readonly TabRow[] = [
    [
      'HOME',
      isCustomerApp() ? Screens.HomeScreenLazyWrapper : Screens.TakeawaySearchListLazyWrapper,
      texts.HOME,
      FONT_ICON.HOME,
    ],
    isCustomerApp()
      ? ['MENU_SCREEN', Screens.MenuScreenLazyWrapper, texts.ORDER_NOW, FONT_ICON.FOOD_MENU]
      : ['OFFERS', Screens.OffersLazyWrapper, texts.OFFER_TEXT, FONT_ICON.DISCOUNTS],
    ['ORDER_HISTORY', Screens.OrderHistoryScreenLazyWrapper, texts.ORDERS, FONT_ICON.Order],
    ['ACCOUNT', Screens.AccountLazyWrapper, texts.MORE_TXT, FONT_ICON.DASHBOARD],
  ];
  return (
    <Tabs.Navigator
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: colors.primaryColor,
        tabBarInactiveTintColor: colors.textMain,
      }}
    >
      {rows.map(([route, screen, title, icon]) => (
        <Tabs.Screen
          key={route}
          name={SCREEN_OPTIONS[route].route_name}
          component={screen as unknown as ComponentType}
          options={{
            title,
            tabBarIcon: ({ color }) => <K3VIcon name={icon} size={28} color={String(color)} />,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
