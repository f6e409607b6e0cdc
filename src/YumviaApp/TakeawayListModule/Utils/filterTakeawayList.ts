import { VALID_TEST_POSTCODE } from '#/AppModules/AddressModule/AddressConstants';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { UserPosition } from '#/K3VBaseModule/AppState/AppModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isTarnbyApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidObject, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { isOrderTypeEnabled } from '#/K3VBaseModule/Utils/openStatus';
import { DEFAULT_MILE_RESTRICTION } from '../TakeawayListConstants';
import type { TakeawayListItem, TakeawayListPartition } from '../TakeawayListModels';
import { takeawaySortBasedOnUserLocation } from './distances';
import { getStatusOrder, STATUS_ORDER, showFlagOf } from './takeawayStatus';

export interface PartitionRequest {
  /** In the order that each group shall have. */
  readonly takeAwayList: readonly TakeawayListItem[] | Missing;
  /** Off: a takeaway that is open for either order type counts as open. */
  readonly checkByOrderType?: boolean | null;
  readonly orderType?: Text;
  readonly postcode?: Text;
  readonly mileRestrictionConfig?: { readonly enable?: unknown; readonly miles?: unknown } | null;
  readonly isSimpleTakeawayListing?: boolean | null;
  readonly lastKnownUserLocation?: UserPosition | null;
}

/** From which distance on takeaways are left out; nothing where there is no limit. */
function distanceLimit({ mileRestrictionConfig, postcode, orderType }: PartitionRequest) {
  const applies =
    mileRestrictionConfig?.enable &&
    (isYumviaApp() || isTarnbyApp()) &&
    orderType === ORDER_TYPE.DELIVERY &&
    postcode &&
    postcode !== VALID_TEST_POSTCODE;
  return applies ? Number(mileRestrictionConfig.miles ?? DEFAULT_MILE_RESTRICTION) : undefined;
}

function logExcluded(excluded: readonly TakeawayListItem[], postcode: Text) {
  trackEvent(SEGMENT_EVENTS.TA_BEYOND_MILE_RESTRICTION, {
    excludedCount: excluded.length,
    excludedTAs: excluded.map(({ id }) => id),
    postcode,
    value: excluded.length,
  });
}

/** Splits a list into the open takeaways, those that take pre-orders, and the closed ones. */
export function filterTakeawayList(request: PartitionRequest): Required<TakeawayListPartition> {
  const { checkByOrderType, orderType } = request;
  const judged = orderType === ORDER_TYPE.DELIVERY ? orderType : ORDER_TYPE.COLLECTION;
  const limit = distanceLimit(request);
  const isTooFar = ({ distanceInMiles }: TakeawayListItem) =>
    limit !== undefined && typeof distanceInMiles === 'number' && distanceInMiles >= limit;
  const isListedWhenClosed = (takeaway: TakeawayListItem) =>
    !checkByOrderType || (orderType === judged && isOrderTypeEnabled(showFlagOf(takeaway, judged)));

  const groups: [TakeawayListItem[], TakeawayListItem[], TakeawayListItem[]] = [[], [], []];
  const excluded: TakeawayListItem[] = [];
  for (const takeaway of safeArray(request.takeAwayList).filter(isValidObject)) {
    if (isTooFar(takeaway)) {
      excluded.push(takeaway);
      continue;
    }
    const status = getStatusOrder(takeaway, checkByOrderType ? judged : undefined);
    if (status !== STATUS_ORDER.CLOSED || isListedWhenClosed(takeaway))
      groups[status].push(takeaway);
  }
  if (request.mileRestrictionConfig?.enable) logExcluded(excluded, request.postcode);

  const ordered = (group: readonly TakeawayListItem[]) =>
    request.isSimpleTakeawayListing
      ? takeawaySortBasedOnUserLocation(group, request.lastKnownUserLocation)
      : group;
  return {
    onlineTakeaways: ordered(groups[STATUS_ORDER.OPEN]),
    preOrderTakeaways: ordered(groups[STATUS_ORDER.PREORDER]),
    closedTakeawayList: ordered(groups[STATUS_ORDER.CLOSED]),
  };
}

export const isTakeawayListEmpty = (partition: TakeawayListPartition | Missing): boolean =>
  !partition?.onlineTakeaways?.length &&
  !partition?.preOrderTakeaways?.length &&
  !partition?.closedTakeawayList?.length;

export const isValidFavSearchedTakeawayList = (partition: TakeawayListPartition | Missing) =>
  !isTakeawayListEmpty(partition);
