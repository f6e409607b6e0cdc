import { useEffect } from 'react';
import { LOCATION_SEARCH } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { goBackToTAListAction } from '../../TakeawayListActions';
import { selectIsSearching } from '../../TakeawayListSelectors';

/** After a reload there is no list to filter, and no page to go back to: the last place's list opens. */
export function useListBehind(navigation: ScreenNavigation) {
  const store = useAppStore();
  useEffect(() => {
    const state = store.getState();
    if (state.takeawayListReducer.takeawayList || selectIsSearching(state)) return;
    if (!navigation.canGoBack()) store.dispatch(goBackToTAListAction(true));
    // Without a last place that was the location search, and the page's link came after it.
    else if (navigation.getState().routes.at(-2)?.name === LOCATION_SEARCH.name)
      navigation.goBack();
  }, [navigation, store]);
}
