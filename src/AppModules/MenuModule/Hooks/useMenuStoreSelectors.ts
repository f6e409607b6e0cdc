/*
 * Collects the settings that shape a menu row, so that a component subscribes to the store once
 * instead of once per setting. Each entry reads the Redux state on its own, and flags that may be
 * missing there are turned into real booleans. The hook then adds which app is running, which
 * doesn't come from the store.
 */
import { createStructuredSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import {
  enableCollapsedTakeAway,
  enableSubCatCollapsedTakeAway,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { HAEDER_DEFAULT_HEIGHT } from '../MenuConstants';

/**
 * Either source is enough: the country's feature gate is asked first, and the app configurator's
 * flag counts when the gate is missing or off.
 */
const selectAdvancedCategoryImage = (state: RootState): boolean =>
  Boolean(
    selectCountryBaseFeatureGateSelector(state)?.advanced_category_image?.enable ||
      state.appConfiguratorState.advanced_category_image,
  );

/** One record for all rows, made anew only when one of its values has changed. */
const selectMenuStore = createStructuredSelector({
  collapsedStore: (state: RootState) => Boolean(enableCollapsedTakeAway(state)),
  subCatCollapsedStore: (state: RootState) => Boolean(enableSubCatCollapsedTakeAway(state)),
  businessType: (state: RootState) => selectStoreConfigResponse(state)?.businessType,
  isItemVerticalView: (state: RootState) =>
    Boolean(state.appConfiguratorState.menu_item_vertical_view),
  advancedCategoryImage: selectAdvancedCategoryImage,
  // With || a measured height of 0 counts as not measured too, so the rows get 64 and not 0.
  dynamicHeaderHeight: (state: RootState) =>
    state.appState.dynamicHeaderHeight || HAEDER_DEFAULT_HEIGHT,
});

/** What the rows of the wide menu go by. Nothing here changes with the basket. */
export function useMenuStoreSelectors() {
  // The spread makes a new object at each render, so effects and memos should depend on its
  // fields, not on the object itself.
  return { ...useAppSelector(selectMenuStore), isCustomer: isCustomerApp() };
}
