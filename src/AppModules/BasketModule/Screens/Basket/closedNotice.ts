import type { RootState } from '#/App/rootReducer';
import { isPreOrderEnabled } from '#/AppModules/PreorderModule/Utils/isPreOrderEnabled';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { isPreOrderAvailableSelector } from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import {
  preOrderSelectDateOnly,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { getDateSpecificMessage } from '#/K3VBaseModule/Utils/StoreStatus';
import { extractTimeLogicForNextOpening } from '#/YumviaApp/TakeawayListModule/Utils/openingTimes';
import { getTACloseMessage } from '../../Utils/closedTexts';

/** Why the takeaway doesn't serve the order type now, and whether it takes orders for tomorrow. */
export function selectClosedNotice(state: RootState): string {
  const takeaway = selectStoreConfigResponse(state);
  const zone = selectTimeZone(state);
  const canPreOrder = isPreOrderAvailableSelector(state);
  const message = getTACloseMessage(takeaway, selectOrderType(state), canPreOrder, zone);
  if (!message || selectIsEventOrder(state)) return '';
  const opensTomorrow = extractTimeLogicForNextOpening(takeaway?.next_open, zone).tomorrow;
  const takesPreOrders = isPreOrderEnabled(takeaway?.preorder);
  const invitation = LOCALIZATION_STRINGS.PREORDER_AVAILABLE;
  const invites = canPreOrder && opensTomorrow && takesPreOrders && invitation;
  const notice = getDateSpecificMessage(preOrderSelectDateOnly(state), message);
  return invites ? `${notice} ${invitation}` : notice;
}
