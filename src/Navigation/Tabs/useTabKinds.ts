import { shallowEqual } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import {
  selectIsTop10ListEnabled,
  selectTop10ToggleEnabled,
} from '#/AppModules/Top10Module/Top10Selectors';
import {
  selectCountryForTabNavigation,
  selectHideGroceryRoute,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { tabSet } from './tabSet';

/** Name of the page that a site has added to the app; it takes the place of the orders. */
export function selectExtraPage({ appState }: RootState): string | undefined {
  const extraPage = appState.initialConfigWeb?.extra_page;
  return isValidString(extraPage) ? String(extraPage) : undefined;
}

/** The tabs of the moment, in their order. */
export const selectTabKinds = (state: RootState) =>
  tabSet({
    hasGrocery: !selectHideGroceryRoute(state),
    hasOffers: state.appConfiguratorState.show_offer_tab_option !== false,
    isUK: isUKApp(selectCountryForTabNavigation(state)),
    showsTop10: selectTop10ToggleEnabled(state),
    hasTop10List: selectIsTop10ListEnabled(state),
    hasExtraPage: selectExtraPage(state) !== undefined,
  });

export const useTabKinds = () => useAppSelector(selectTabKinds, shallowEqual);
