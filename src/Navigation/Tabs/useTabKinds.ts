import { useSelector } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { selectHideGroceryRoute } from '#/AppModules/TakeawayListModule/TakeawayListSelectors';
import {
  selectIsTop10ListEnabled,
  selectTop10ToggleEnabled,
} from '#/AppModules/Top10Module/Top10Selectors';
import { selectCountryForTabNavigation } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { tabSet } from './tabSet';

/** Name of the page that a site has added to the app; it takes the place of the orders. */
export function selectExtraPage({ appState }: RootState): string | undefined {
  const extraPage = appState.initialConfigWeb?.extra_page;
  return isValidString(extraPage) ? String(extraPage) : undefined;
}

/** The tabs of the moment, in their order. */
export const useTabKinds = () =>
  tabSet({
    hasGrocery: !useSelector(selectHideGroceryRoute),
    hasOffers: useSelector(
      ({ appConfiguratorState }: RootState) => appConfiguratorState.show_offer_tab_option !== false,
    ),
    isUK: isUKApp(useSelector(selectCountryForTabNavigation)),
    showsTop10: useSelector(selectTop10ToggleEnabled),
    hasTop10List: useSelector(selectIsTop10ListEnabled),
    hasExtraPage: useSelector(selectExtraPage) !== undefined,
  });
