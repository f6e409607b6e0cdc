/*
 * Turns one change of a basket line into an analytics event. The change decides between the add
 * and the remove event, and the store, deal, discount and group properties are merged into a
 * single flat record. A Facebook event with the currency, count and basket id follows. A failure
 * on the way is reported and goes no further.
 */
import { fbAddtoCart } from '#/K3VBaseModule/Analytics/FacebookEvents';
import { SEGMENT_EVENTS, SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectCurrencyFromS3Config,
  selectCurrencyISOForLog,
  selectS3Response,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn, selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { safeFloatValue, safeIntValue, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { ADD_BUTTON_CONSTANT, BasketConstants } from '../BasketConstants';
import { selectStoreOfBasket } from '../BasketPaymentSelectors';
import type { LineChange } from '../Utils/chooseLineRequest';
import { getAdvancedDiscounts } from '../Utils/getAdvancedDiscounts';
import { groupRecord } from '../Utils/groupRecord';
import { constructItemDataForLog } from '../Utils/itemTexts';

const { STORE_LIST, TAKEAWAY_LIST } = SEGMENT_STRINGS;

/**
 * The store may be null: discount then becomes an empty string, and the banner and logo stay
 * undefined.
 */
const storeProperties = (store: StoreConfiguration | null) => ({
  discount: valueAt(store, ['discount']) ?? '',
  affiliation: safeStringValue(store?.name),
  source: isNotRestaurant(store?.businessType) ? STORE_LIST : TAKEAWAY_LIST,
  takeaway_banner: store?.banner_url,
  takeaway_logo: store?.logo_url,
  takeaway_town: seoFriendlyUrl(store?.town),
  takeawaySlug: seoFriendlyUrl(store?.slug_name),
});

/** Only items of a promotion or with a discount say so. */
function dealProperties(item: LineChange['item']) {
  // Deals named A and B give "A, B". Without a list of deals the name is empty and its key is left
  // out, while a discount without a title still gets its key, with an empty text.
  const deals = valueAt(item, ['deals']);
  const names = Array.isArray(deals) ? deals.map((deal) => valueAt(deal, ['name'])).join(', ') : '';
  const discounts = valueAt(item, ['discounts']);
  return {
    ...(names && { is_from_itemised_promotion: names }),
    ...(discounts ? { is_from_itemised_discount: valueAt(discounts, ['title']) ?? '' } : {}),
  };
}

/** Tells analytics what went into the basket or out of it, and what the basket costs since. */
export function* logAddRemoveItem(
  { item, quantity, quantityType }: LineChange,
  total: LooseNumber | undefined,
) {
  try {
    // One snapshot of the whole state, so that the properties read from it below describe the same
    // moment.
    const state = yield* select();
    const store = selectStoreOfBasket(state);
    const currency = selectCurrencyISOForLog(state);
    const count = safeIntValue(quantity);
    const value = safeFloatValue(total);
    // A count of 0 is a removal whatever the type says. MINUS with a quantity of 2 is one too, and
    // is sent with qty_remaining 2 and qty_removed 1.
    const isRemoval = quantityType === ADD_BUTTON_CONSTANT.MINUS || count === 0;
    // Order matters in this record: where two spreads share a key, the later one wins. value and
    // price both carry the basket's total, while item_price is that of the item.
    trackEvent(isRemoval ? SEGMENT_EVENTS.REMOVE_ITEM : SEGMENT_EVENTS.ADD_ITEM, {
      ...getAdvancedDiscounts(
        state.menuState.advanced_discounts,
        selectCurrencyFromS3Config(state),
      ),
      ...storeProperties(store),
      transaction_id: selectBasketID(state),
      item_id: item.id,
      item_name: item.name,
      item_price: safeFloatValue(item.price),
      quantity: count,
      user_id: (selectHasUserLoggedIn(state) && selectUserResponse(state)?.id) || '',
      country_code: selectS3Response(state)?.country?.iso,
      value,
      price: value,
      discount_types: item.offer ?? BasketConstants.NONE,
      currency,
      store_id: selectStoreIdOfCart(state),
      pre_order: null,
      items: [constructItemDataForLog(item, store, count)],
      ...dealProperties(item),
      ...groupRecord(state),
      ...(isRemoval && { qty_remaining: count, qty_removed: 1 }),
    });
    fbAddtoCart(currency, count, selectBasketID(state));
  } catch (failure) {
    // Not thrown again: a property that can't be built costs the event, not the caller's change of
    // the basket.
    reportUnexpected(failure);
  }
}
