import { createStructuredSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import {
  enableCollapsedTakeAway,
  enableSubCatCollapsedTakeAway,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectCustomerWebCSS,
  selectInitialConfigWeb,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { replaceHyphenWithSpace } from '#/Web/Seo/replaceSeoTags';
import { HAEDER_DEFAULT_HEIGHT } from '../MenuConstants';
import { getCategoryMetaTags } from '../MenuSelectors';

const selectAdvancedCategoryImage = (state: RootState): boolean =>
  Boolean(
    selectCountryBaseFeatureGateSelector(state)?.advanced_category_image?.enable ||
      state.appConfiguratorState.advanced_category_image,
  );

/** One record for all rows, made anew only when one of its values has changed. */
const selectMenuStore = createStructuredSelector({
  cssTemplate: selectCustomerWebCSS,
  collapsedStore: (state: RootState) => Boolean(enableCollapsedTakeAway(state)),
  subCatCollapsedStore: (state: RootState) => Boolean(enableSubCatCollapsedTakeAway(state)),
  storeConfigName: (state: RootState) => selectStoreConfigResponse(state)?.name,
  storeConfigId: (state: RootState) => selectStoreConfigResponse(state)?.id,
  town: (state: RootState) => selectStoreConfigResponse(state)?.town,
  slug_name: (state: RootState) => selectStoreConfigResponse(state)?.slug_name,
  businessType: (state: RootState) => selectStoreConfigResponse(state)?.businessType,
  storeName: (state: RootState) => replaceHyphenWithSpace(selectStoreConfigResponse(state)?.name),
  franchiseName: (state: RootState) => selectInitialConfigWeb(state)?.franchise?.name ?? '',
  isItemVerticalView: (state: RootState) =>
    Boolean(state.appConfiguratorState.menu_item_vertical_view),
  advancedCategoryImage: selectAdvancedCategoryImage,
  dynamicHeaderHeight: (state: RootState) =>
    state.appState.dynamicHeaderHeight || HAEDER_DEFAULT_HEIGHT,
  categoryMetaTags: getCategoryMetaTags,
});

/** What the rows of the wide menu go by. Nothing here changes with the basket. */
export function useMenuStoreSelectors() {
  const modes = useScreenModes();
  return {
    ...useAppSelector(selectMenuStore),
    isCustomer: isCustomerApp(),
    isMediumScreen: !modes.isSmallScreenMode && !modes.isTabletPortraitMode,
    isLandscapeTabletWebDevice: isLandscapeMode(modes),
  };
}
