/*
 * Picks the side menu entries that this app flavour may show and splits them by is_more into
 * default and hidden ones.
 */
import type { SideMenuEntry } from '#/K3VBaseModule/AppState/AppModels';
import { menu } from '#/K3VBaseModule/Navigation/SideMenu';
import { FeatureVisible } from '#/K3VBaseModule/Navigation/SideMenuConstants';
import { isCustomerApp, isFranchiseApp, isNonCustomerApp, isYumviaApp } from './Flavour';

/**
 * Holds functions rather than results, so the flavour is asked at each check and not at load.
 */
const SHOWN: Readonly<Record<string, () => boolean>> = {
  [FeatureVisible.ALL]: () => true,
  [FeatureVisible.YUMVIA]: isYumviaApp,
  [FeatureVisible.FRANCHISE]: isFranchiseApp,
  [FeatureVisible.IS_NOT_CUSTOMER_APP]: isNonCustomerApp,
  [FeatureVisible.CUSTOMER_APP]: isCustomerApp,
};

/**
 * An entry whose featureVisible has no key in the table is hidden.
 */
export const isFeatureVisible = (entry: Pick<SideMenuEntry, 'featureVisible'>): boolean =>
  SHOWN[entry.featureVisible]?.() ?? false;

const visibleEntries = (isMore: boolean) =>
  menu().filter((entry) => entry.is_more === isMore && isFeatureVisible(entry));

export const getDefaultVisibleSideMenuItems = (): SideMenuEntry[] => visibleEntries(false);
export const getDefaultHiddenSideMenuItems = (): SideMenuEntry[] => visibleEntries(true);
