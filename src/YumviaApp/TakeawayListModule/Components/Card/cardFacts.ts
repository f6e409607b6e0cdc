/*
 * Works out what a card says about its takeaway from two inputs: the takeaway with its list
 * context, and a settings record shared by all cards. The selector builds that record anew only
 * when one of its inputs changes, and its slot input stays null while the schedule popup is off,
 * so choosing a slot then disturbs no card. `getCardFacts` settles the time zone and the open
 * status first, because the opening text, the same-day text and the waiting times depend on them.
 * Nothing here keeps state.
 */
import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectLastChosenSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { getAdvanceDiscountEnabled } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectHomeSchedulePopup } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isFranchiseApp } from '#/K3VBaseModule/Utils/Flavour';
import { distanceValue } from '#/K3VBaseModule/Utils/Formatting';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { getTakeawayCurrency } from '#/K3VBaseModule/Utils/Money';
import {
  getNearestBusinessHours,
  getPreorderStatus,
  getStoreStatusCollection,
  getStoreStatusDelivery,
} from '#/K3VBaseModule/Utils/openStatus';
import { FILTER_TAKEAWAY_CONSTANTS } from '../../TakeawayListConstants';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { getDistanceType } from '../../Utils/distances';
import { getTakeAwayCloseAndPreOrderStatus } from '../../Utils/getTakeAwayCloseAndPreOrderStatus';
import { checkIfTimeExceedsCloseTime, preorderTakeawayOpenTime } from '../../Utils/openingTimes';
import { getTakeawayLogoUrl, isNashTakeaway } from '../../Utils/takeawayFields';
import { isDeliveryAvailable } from '../../Utils/takeawayStatus';
import { getCollectionWaitingTime, getDeliveryWaitingTime } from '../../Utils/waitingTimes';

/** What every card needs of the store: one record for all, and nothing of the takeaway opened last. */
export const selectCardSettings = createSelector(
  [
    selectS3Response,
    selectInitialConfigWeb,
    (state: RootState) => getAdvanceDiscountEnabled(selectCountryBaseFeatureGateSelector(state)),
    (state: RootState) => Boolean(state.appConfiguratorState.skip_location_for_takeaway_listing),
    selectHomeSchedulePopup,
    (state: RootState) => (selectHomeSchedulePopup(state) ? selectLastChosenSlot(state) : null),
  ],
  (country, site, showsAdvancedDiscounts, isSimpleTakeawayListing, hasSchedulePopup, slot) => ({
    currency: country?.currency,
    distanceType: country?.country?.distance_type,
    countryTimeZone: country?.region?.time_zone,
    appName: site?.franchise?.name,
    externalLinks: site?.externalLinks,
    showsAdvancedDiscounts,
    isSimpleTakeawayListing,
    hasSchedulePopup,
    slot,
  }),
);

/**
 * Derived from the selector, so a setting added there reaches `getCardFacts` without a second
 * declaration.
 */
type CardSettings = ReturnType<typeof selectCardSettings>;

export interface CardView {
  readonly item: TakeawayListItem;
  /** The kind of list, of `FILTER_TAKEAWAY_CONSTANTS`. */
  readonly viewType: string;
  readonly filterByType?: string | null;
  /** A name stands in the list's search box. */
  readonly isSearched?: boolean;
}

/**
 * Decides whether the takeaway is closed and whether it takes preorders. The long argument list is
 * positional, with delivery before collection in each pair; swapping two of them could still
 * compile and give the wrong status.
 */
function statusOf({ item, viewType, filterByType, isSearched }: CardView, isSimple: boolean) {
  // Each store status is used twice: as an argument of its own and as the basis of the preorder
  // status for the same order type.
  const delivery = getStoreStatusDelivery(item);
  const collection = getStoreStatusCollection(item);
  return getTakeAwayCloseAndPreOrderStatus(
    viewType,
    !isSimple,
    isSearched,
    filterByType,
    item.show_delivery,
    delivery,
    item.show_collection,
    collection,
    getPreorderStatus(item, ORDER_TYPE.DELIVERY, delivery),
    getPreorderStatus(item, ORDER_TYPE.COLLECTION, collection),
  );
}

/**
 * Works in two steps: it picks the nearest business hours for the chosen order type, then turns
 * them into the text to show. Both steps get the same time zone, or the hour picked and the hour
 * shown could disagree.
 */
function openingOf({ item, filterByType }: CardView, timeZone: Text, isSimple: boolean) {
  const { business_hours: hours, preorder_hours: preorderHours, next_open: next } = item;
  const time = getNearestBusinessHours(
    hours,
    filterByType,
    preorderHours,
    timeZone,
    next,
    isSimple,
  );
  return preorderTakeawayOpenTime(time, timeZone, VIEW_ID.OPENING_TIME_TEXT);
}

/**
 * Compares the chosen slot with the first closing time of the takeaway. With no slot there is
 * nothing to compare and the card gets no text, which is also the case whenever the schedule popup
 * is off.
 */
function sameDayTextOf(item: TakeawayListItem, slot: Text, timeZone: Text) {
  if (!slot) return undefined;
  // Missing or empty business hours give undefined here, and the comparison is still made with it.
  const closeAt = item.business_hours?.[0]?.close_at;
  return checkIfTimeExceedsCloseTime(closeAt, item.delivery_time, slot, timeZone).displayText;
}

/** What the card says of its takeaway. Times are worked out only where they are shown. */
export function getCardFacts(view: CardView, settings: CardSettings) {
  const { item, viewType, filterByType, isSearched } = view;
  const { isSimpleTakeawayListing: isSimple } = settings;
  // The most specific zone wins: the takeaway's own, then that of its first region, then the
  // country's. Only null or undefined moves on to the next one.
  const timeZone = item.time_zone ?? item.region?.[0]?.time_zone ?? settings.countryTimeZone;
  const isMainList = viewType === FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST;
  const isOrderTypeEnabled = isMainList && !isSearched;
  // Tells whether the card speaks of an order type. On the main list without a search, a delivery
  // filter gives true for delivery and false for collection, and no filter gives false for both. A
  // search, another kind of list or the simple listing gives true for both.
  const tellsOf = (type: string) => isSimple || !isOrderTypeEnabled || filterByType === type;

  const status = statusOf(view, isSimple);
  // The schedule popup takes away the preorder offer but not the closed state. A takeaway that is
  // open for preorders only, and not counted as closed, therefore loses its overlay and its
  // opening text too.
  const canPreOrder = status.canPreOrder && !settings.hasSchedulePopup;
  const hasOverlay = canPreOrder || status.isTakeAwayClosed;
  const delivers = isDeliveryAvailable(item.show_delivery, getStoreStatusDelivery(item));
  // All four conditions must hold. The simple listing is ruled out first, although `tellsOf` by
  // itself would let it through.
  const hasDeliveryLine =
    !isSimple &&
    tellsOf(ORDER_TYPE.DELIVERY) &&
    delivers &&
    !isNashTakeaway(item.assign_driver_through);

  // Facts that don't apply come in two forms: distance and waiting times become empty strings,
  // while `opening`, `displayText` and `delivery` become undefined. The delivery value falls back
  // to `charge` only when `delivery` is null or undefined, so a delivery value of 0 is kept as 0.
  return {
    isOrderTypeEnabled,
    canPreOrder,
    isTakeAwayClosed: status.isTakeAwayClosed,
    opening: hasOverlay ? openingOf(view, timeZone, isSimple) : undefined,
    displayText: sameDayTextOf(item, settings.slot, timeZone),
    logoUrl: getTakeawayLogoUrl(item, isMainList || isFranchiseApp(), settings.appName),
    milesText: isValidElement(item.distanceInMiles)
      ? `${distanceValue(item.distanceInMiles)}${getDistanceType(settings.distanceType)}`
      : '',
    deliveryWaitingTime: tellsOf(ORDER_TYPE.DELIVERY)
      ? getDeliveryWaitingTime({ item, timeZone })
      : '',
    collectionWaitingTime: tellsOf(ORDER_TYPE.COLLECTION)
      ? getCollectionWaitingTime({ item, timeZone })
      : '',
    currencySymbol: getTakeawayCurrency(item, settings.currency),
    delivery: hasDeliveryLine ? (item.delivery ?? item.charge) : undefined,
  };
}
