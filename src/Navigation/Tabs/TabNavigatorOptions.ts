/*
 * Gives each kind of tab its label, its title and whether a header is shown. The record is keyed
 * by TabKind, so a new kind doesn't compile until it is named here.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { TabKind } from './tabSet';

export type TabOptions = Pick<
  BottomTabNavigationOptions,
  'headerTitle' | 'tabBarLabel' | 'headerShown'
>;

/**
 * The title falls back to the label; only `account` passes its own.
 */
const named = (tabBarLabel: string, headerShown = false, headerTitle = tabBarLabel) => ({
  headerTitle,
  tabBarLabel,
  headerShown,
});

/** How each tab and the head of its screen are called. */
export const TabNavigatorOptions = (texts: Texts): Readonly<Record<TabKind, TabOptions>> => ({
  home: named(texts.HOME),
  orders: named(texts.ORDERS, true),
  account: named(texts.MORE_TXT, true, texts.ACCOUNT),
  offers: named(texts.OFFER_TEXT, true),
  menu: named(texts.ORDER_NOW),
  grocery: named(texts.GROCERY),
  extra: named(texts.EXTRA_PAGE),
  favourites: named(texts.FAVOURITES),
  top10_list: named(texts.TOP_10),
});
