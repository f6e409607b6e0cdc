/*
 * Turns the stored menu into what the screens show for one moment, order type and takeaway.
 * `findWhatIsSold` filters the categories, `selectDisplay` builds the tree and item map from them,
 * and `showFilteredMenu` stores both before it sets the UI state, checks the basket and refreshes
 * the recommendations. When an event's day sells nothing, it stops before storing a display and
 * tells its caller to load today's menu.
 */
import type { SagaGenerator } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { isItemRecommendationsEnabled } from '#/AppModules/BasketModule/BasketSelectors';
import { IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import { resetRecommendationAction } from '#/AppModules/HomeModule/HomeActions';
import { getRecommendationResponse } from '#/AppModules/HomeModule/HomeSelectors';
import { filterOurRecommendations } from '#/AppModules/HomeModule/Workers/filterOurRecommendations';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { fetchUpsellableCategoriesAction } from '#/AppModules/UpsellingModule/UpsellingActions';
import { getSchemaAction } from '#/K3VBaseModule/AppState/StartupActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectTwoColumnImageThreshold } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectDualPricePercentage,
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateMenuUIState } from '#/K3VBaseModule/UIState/UIStateActions';
import { getCurrentBusinessDay } from '#/K3VBaseModule/Utils/Dates';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { reportFailure } from '#/platform/services/reportFailure';
import {
  getFilteredMenuSuccessAction,
  menuHasZeroPriceItemAction,
  updateChangeOrdertypeAction,
} from '../MenuActions';
import type { MenuCategory, OrderTypeAvailability } from '../MenuModels';
import {
  selectMenuResponse,
  selectRecentOrders,
  selectShowPreviousOrderItem,
} from '../MenuSelectors';
import { getUIfilteredMenuData } from '../Utils/displayMenu';
import { filterCurrentTakeAwayOrder, getUpdatedMenuItemObj } from '../Utils/itemLists';
import { filterCurrentMenu, getMenuAvailability } from '../Utils/menuFilter';
import {
  getUpdatedPreviousOrderData,
  previousOrderDataOf,
  previousOrdersCategory,
} from '../Utils/previousOrders';
import { selectLinesAt, showEmptyMenu, validateCartBasedOnMemnu } from './basketAgainstMenu';
import { getDynamicCurrentTimeInMoment, type MenuTime, preorderDataOf } from './menuMoment';

const { DELIVERY, COLLECTION } = ORDER_TYPE;

/**
 * What is left out is taken from the app's state: the takeaway shown, its time zone and the
 * current order type.
 */
export interface FilterOptions extends MenuTime {
  readonly storeID?: LooseNumber | null;
  /** Without it, the order type that the app goes by. */
  readonly selectedOrderType?: Text;
  readonly timezone?: Text;
}

/**
 * Undefined covers more than success: it also comes back when no menu is stored and after a
 * failure.
 */
export type FilterOutcome = 'needsTodaysMenu' | undefined;

/** The order type to go over to, when the takeaway shows both and its menu serves only that one. */
function selectOnlyServedType(state: RootState, orderType: string, serves: OrderTypeAvailability) {
  const store = selectStoreConfigResponse(state);
  const showsBoth = boolValue(store?.show_delivery) && boolValue(store?.show_collection);
  // Dine-in is filtered as collection, so it must not be moved to another type.
  if (!showsBoth || IsDineInEnabled(state)) return undefined;
  // With delivery chosen and a menu that serves only collection, the result is collection. If the
  // menu serves both or neither, no line here matches and the type stays.
  if (orderType === DELIVERY && serves.collection && !serves.delivery) return COLLECTION;
  if (orderType === COLLECTION && serves.delivery && !serves.collection) return DELIVERY;
  return undefined;
}

/** Cuts the menu down to what can be ordered; on the way the order type may change. */
function* findWhatIsSold(menu: readonly MenuCategory[], options: FilterOptions) {
  // An empty text also falls back to the app's order type.
  const selected = options.selectedOrderType || (yield* select(selectOrderType));
  const moment = yield* getDynamicCurrentTimeInMoment({
    storeConfigResponse: yield* select(selectStoreConfigResponse),
    preorderData: preorderDataOf(options.preorderSlot),
    fallbackCurrentDay: options.fallbackCurrentDay,
  });
  const zone = options.timezone || (yield* select((state) => selectTimeZone(state)));
  const day = getCurrentBusinessDay(zone, moment);
  // Availability and both possible filter runs share one day and moment, so they can't disagree
  // when midnight passes in between.
  const when = { currentBusinessDay: day, currentBusinessMoment: moment };

  const availability = getMenuAvailability({
    ...when,
    menuResponse: menu,
    orderType: selected,
    twoColumnImageThreshold: yield* select(selectTwoColumnImageThreshold),
  });
  const soldFor = (orderType: string) => filterCurrentMenu({ ...when, menuData: menu, orderType });
  // For dine-in the items are those of collection, but the order type returned below is still the
  // selected one.
  const sold = soldFor((yield* select(IsDineInEnabled)) ? COLLECTION : selected);
  // A change is considered only when the selected type sells nothing at this moment. One category
  // left is enough to keep it.
  const other =
    sold.data.length === 0 &&
    (yield* select(selectOnlyServedType, selected, availability.menuAvailable));
  if (other) yield* put(updateChangeOrdertypeAction(other));
  // The second filter run happens here with the new type, so the result doesn't depend on how the
  // action above is handled.
  return { ...availability, ...(other ? soldFor(other) : sold), day, orderType: other || selected };
}

/** An event on a day without a menu is ordered from today's. */
const selectNeedsTodaysMenu = (state: RootState, options: FilterOptions) =>
  !options.fallbackCurrentDay &&
  Boolean(options.preorderSlot || selectUserSelectedPreorderSlot(state)) &&
  selectSelectedEventOrderFlow(state);

/** Until the orders of this takeaway have come, those among the latest of all are known. */
function selectOrderedHere(state: RootState, storeId: LooseNumber | Missing) {
  // Undefined leaves the menu without a category of earlier orders.
  if (!selectShowPreviousOrderItem(state)) return undefined;
  const latest = selectRecentOrders(state)?.data;
  return (
    state.menuState.previousOrderData ??
    previousOrderDataOf(filterCurrentTakeAwayOrder(latest, storeId ?? undefined))
  );
}

/** The tree and the maps that the screens read, with what the customer has ordered before. */
function selectDisplay(
  state: RootState,
  menu: readonly MenuCategory[],
  orderType: string,
  storeId: LooseNumber | Missing,
) {
  // The returned map belongs to this call, which is why it can be changed in place at the end.
  // Until the configuration has a value for allergens, they count as disabled.
  const [tree, items, hasZeroPrice, dealItemsObject] = getUIfilteredMenuData({
    menu,
    dualPricePercentage: selectDualPricePercentage(state),
    disableAllergen: state.appConfiguratorState.disable_allergen ?? true,
  });
  const { recentTakeawayOrdersItems, missingItemIds } = selectOrderedHere(state, storeId) ?? {};
  const pastItems = getUpdatedMenuItemObj(recentTakeawayOrdersItems, missingItemIds);
  // Past items are matched with the map of this menu, so a dish that is no longer sold drops out.
  const ordered = getUpdatedPreviousOrderData(pastItems, items, orderType);
  // Ids become text keys as in the item map, so a marked dish replaces its plain entry instead of
  // standing beside it.
  const marked = Object.fromEntries(ordered.map((item) => [String(item.id), item]));
  return {
    hasZeroPrice,
    dealItemsObject,
    uiFilteredMenu: ordered.length > 0 ? [previousOrdersCategory(storeId, ordered), ...tree] : tree,
    // The map is new and not yet stored; copying a big one is slow.
    menuItemsObject: Object.assign(items, marked),
  };
}

export function* fetchRecommendationsPostMenuCall() {
  // Recommendations that are held are filtered against the new menu if the feature is on, and
  // reset if it is off. With none held, they are reset unless a load is running.
  const held = yield* select(getRecommendationResponse);
  if (held && (yield* select(isItemRecommendationsEnabled)))
    yield* guarded(filterOurRecommendations, held);
  // Those that are still on their way keep their place above the dishes.
  else if (held || !(yield* select((state) => state.homeState.ourRecommendationsLoading)))
    yield* put(resetRecommendationAction());
}

/** All of `filterMenu` but the load of another day's menu, which it leaves to its caller. */
export function* showFilteredMenu(options: FilterOptions): SagaGenerator<FilterOutcome> {
  try {
    const menu = yield* select(selectMenuResponse);
    // With no menu stored there is nothing to show, and the UI state stays untouched.
    if (!menu) return;
    const storeId = options.storeID ?? (yield* select(selectStoreId));
    const sold = yield* findWhatIsSold(menu, options);
    const isEmpty = sold.data.length === 0;
    // The caller has to load today's menu and filter again with `fallbackCurrentDay`. That option
    // makes this test false, so an empty menu today is shown as empty instead of being asked for
    // again.
    if (isEmpty && (yield* select(selectNeedsTodaysMenu, options))) return 'needsTodaysMenu';

    // The zero-price flag is split off because it has an action of its own and is no part of the
    // display.
    const { hasZeroPrice, ...display } = yield* select(
      selectDisplay,
      sold.data,
      sold.orderType,
      storeId,
    );
    // Read before the actions go out, so the last step goes by the page that was open when the
    // menu was ready.
    const route = getCurrentPageFromNavigation();
    if (hasZeroPrice) yield* put(menuHasZeroPriceItemAction());
    yield* put(
      getFilteredMenuSuccessAction({
        ...display,
        currentBusinessDay: sold.day,
        currentOrderType: sold.orderType,
        menuAvailableObject: sold.menuAvailable,
        hasImageForAllCategories: sold.showTwoColumnLayout,
        filterredFreeItems: sold.freeItems ?? null,
      }),
    );
    yield* put(fetchUpsellableCategoriesAction());
    // Decided by what is sold, not by the tree, and only after the new data is stored, so the
    // screen doesn't announce success over old items.
    if (isEmpty) yield* showEmptyMenu(storeId);
    else yield* put(updateMenuUIState(UI_STATE_TYPES.SUCCESS));

    // "ASAP" is a slot too and starts the check. Paid lines are looked up among the keys of the
    // item map, free ones among the free items.
    if (options.preorderSlot || options.validateCart)
      yield* validateCartBasedOnMemnu({
        cart: yield* select(selectLinesAt, storeId),
        menuItems: Object.keys(display.menuItemsObject),
        freeItems: sold.freeItems,
      });
    yield* fetchRecommendationsPostMenuCall();
    if (route === 'menu_screen') yield* put(getSchemaAction(route));
  } catch (failure) {
    // An error in any step above ends here, even one after the success state was set, and the
    // screen then shows a failure.
    console.error('Error in filterMenu:', failure);
    reportFailure(failure);
    yield* put(updateMenuUIState(UI_STATE_TYPES.FAILURE));
  }
}
