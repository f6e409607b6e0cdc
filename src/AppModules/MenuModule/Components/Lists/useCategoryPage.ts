import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useMemo } from 'react';
import type { RootState } from '#/App/rootReducer';
import { selectNewBasketResponse } from '#/AppModules/BasketModule/BasketSelectors';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { checkIfSameMenuParamsReceivedForStore } from '#/AppModules/TakeawayDetailsModule/Utils/checkIfSameMenuParamsReceivedForStore';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { handleBack, type ScreenHandle } from '#/K3VBaseModule/Navigation/NavigationService';
import { redirectURL } from '#/K3VBaseModule/Navigation/RouterConstants';
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import {
  selectIsMenuEmpty,
  selectIsMenuFailed,
  selectIsMenuLoading,
} from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isArrayNonEmpty, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { replaceWindowRoute } from '#/K3VBaseModule/Utils/WebPage';
import { routePlace } from '../../Utils/routePlace';
import { findSections, isOneSubcategory } from '../../Utils/subcategorySections';

/** On the route of a category, or of one of its subcategories. */
export interface CategoryPageProps {
  readonly navigation: ScreenHandle;
  readonly route: Omit<ScreenRoute<'subcat_items'>, 'name'> & { readonly name: string };
}

const hasMissingItems = (state: RootState) =>
  isArrayNonEmpty(selectNewBasketResponse(state)?.missing_items);

/** Whether the menu that is held is that of the route's takeaway. */
const holdsMenu = (state: RootState, { params }: CategoryPageProps['route']) =>
  isArrayNonEmpty(state.menuState.uiFilteredMenu) &&
  (isCustomerApp() ||
    checkIfSameMenuParamsReceivedForStore(selectStoreConfigResponse(state), params));

/** What the page shows of the menu, and the way back from it. */
export function useCategoryPage({ navigation, route }: CategoryPageProps) {
  const { params = {} } = route;
  const { categoryId, categoryName, subCategoryId, subCategoryName } = params;
  const store = useAppStore();
  const menu = useAppSelector((state) => state.menuState.uiFilteredMenu);
  const isOwnMenu = useAppSelector((state) => holdsMenu(state, route));
  const isLoading = useAppSelector(selectIsMenuLoading);
  const isEmpty = useAppSelector(selectIsMenuEmpty);
  const isFailed = useAppSelector(selectIsMenuFailed);
  const search = useAppSelector(({ uiState }) => uiState.takeawayDetailsUIState);
  const isMissing = useAppSelector(hasMissingItems);
  const found = useMemo(
    () => findSections(menu, { categoryId, categoryName, subCategoryId, subCategoryName }),
    [menu, categoryId, categoryName, subCategoryId, subCategoryName],
  );

  // Of a page that a link opened the address is all that is known. Before it is painted, so that
  // it never shows the menu of another takeaway.
  useLayoutEffect(() => {
    if (isWeb() || !holdsMenu(store.getState(), route)) store.dispatch(fetchTakeawayDetails(route));
  }, [store, route]);

  function back() {
    const { town, slug_name } = params;
    const place = slug_name
      ? { town, slug_name }
      : routePlace(selectStoreConfigResponse(store.getState()));
    if (isOneSubcategory(params) && categoryName) {
      handleBack(navigation, 'item', { ...place, categoryId, categoryName });
    } else {
      handleBack(navigation, 'menu_screen', place);
    }
  }

  // After a change of the order type the basket may still ask about what is gone.
  const isNamed = isValidString(categoryId) || isValidString(categoryName);
  const isGone = isNamed && isOwnMenu && !found && !isLoading && !isMissing;
  // Below another page it waits for its turn: going back would close that one.
  const isLeaving = useIsFocused() && isGone;
  useEffect(() => {
    if (!isLeaving) return;
    back();
    if (isCustomerApp() && !isOneSubcategory(params)) {
      replaceWindowRoute(null, null, redirectURL.ORDER_NOW);
    }
  }, [isLeaving]);

  function lookOf() {
    if (isLoading && !isOwnMenu) return 'loading';
    // The address may have an older name of the takeaway, so a load that has ended tells too.
    if (found && (isOwnMenu || search === UI_STATE_TYPES.SUCCESS)) return 'content';
    if (isLoading || isGone) return 'loading';
    if (isEmpty || isOwnMenu) return 'empty';
    // Between the takeaway and its menu nothing loads for a moment.
    return isFailed || search === UI_STATE_TYPES.FAILURE ? 'failed' : 'loading';
  }
  return { look: lookOf(), found, back, title: found?.title ?? params.title };
}
