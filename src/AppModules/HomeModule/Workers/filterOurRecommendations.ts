/*
 * Narrows the recommended dishes to those on the menu, adds a second price where a discount is
 * set, and then keeps those that fit the order type, business day and current time. The result
 * goes to the store for the home, and on request to the basket's suggestions as well.
 */
import type { RootState } from '#/App/rootReducer';
import { selectMenuItemsObject } from '#/AppModules/MenuModule/MenuSelectors';
import { filterArray } from '#/AppModules/MenuModule/Utils/availability';
import { getDualPrice } from '#/AppModules/MenuModule/Utils/getDualPrice';
import { basketUpsellRecommendationAction } from '#/AppModules/UpsellingModule/UpsellingActions';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectDualPricePercentage } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  getCurrentBusinessDay,
  getCurrentBusinessMoment,
  getCurrentMoment,
} from '#/K3VBaseModule/Utils/Dates';
import { filterOurRecommendationsAction } from '../HomeActions';
import type { RecommendedItem } from '../HomeModels';

/**
 * Limits the home's list only. With eight dishes left, the home gets five and the basket all
 * eight.
 */
const MOST_SHOWN = 5;

/** The recommended dishes that are on the menu, with the price for cash. */
function selectOnMenu(state: RootState, list: readonly RecommendedItem[]) {
  // Until a menu is held, the empty object makes every dish count as not on it.
  const items = selectMenuItemsObject(state) ?? {};
  const discount = selectDualPricePercentage(state);
  return list
    .filter(({ id }) => String(id) in items)
    .map((item) => (discount ? { ...item, dualPrice: getDualPrice(item.price, discount) } : item));
}

/** Keeps the recommended dishes that can be ordered now. */
export function* filterOurRecommendations(
  list: readonly RecommendedItem[],
  isFromBasketCreation = false,
) {
  const onMenu = yield* select(selectOnMenu, list);
  // Null is stored when no dish is on the menu, whereas dishes that merely can't be ordered now
  // leave an empty list. The basket's action isn't sent in this case.
  if (onMenu.length === 0) {
    yield* put(filterOurRecommendationsAction(null));
    return;
  }
  const zone = yield* select((state) => selectTimeZone(state));
  const day = getCurrentBusinessDay(zone, getCurrentBusinessMoment(zone));
  const orderType = yield* select(selectOrderType);
  const sold = filterArray(onMenu, orderType, day, getCurrentMoment(zone));
  yield* put(filterOurRecommendationsAction(sold.slice(0, MOST_SHOWN)));
  if (isFromBasketCreation) yield* put(basketUpsellRecommendationAction(sold));
}
