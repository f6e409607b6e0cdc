/*
 * Tells from the way a takeaway assigns its drivers whether another firm delivers, first for the
 * takeaway alone and then for one order.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { CONSTANTS } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isNashTakeaway } from '#/YumviaApp/TakeawayListModule/Utils/takeawayFields';

/** Whether the takeaway's drivers are of another firm. */
export const isThirdPartyDriverAvailable = (assignDriverThrough: Text): boolean =>
  isNashTakeaway(assignDriverThrough) || assignDriverThrough === CONSTANTS.VANTOR_DELIVERY;

/**
 * The same takeaway gives true for a delivery and false for a collection.
 */
export const isThirdPartyDriverEnabled = (orderType: Text, assignDriverThrough: Text): boolean =>
  orderType === ORDER_TYPE.DELIVERY && isThirdPartyDriverAvailable(assignDriverThrough);
