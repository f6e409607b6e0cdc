/*
 * Builds an order's title from its `sending` value: a labelled customer name unless it is a
 * delivery, and otherwise the address. An order without that value has no title.
 */
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getUserName } from '#/K3VBaseModule/Utils/ProfileFields';
import type { OrderCustomer, OrderRecord } from '../OrderManagementModels';
import { getViewOrderType, isDeliveryOrderType } from './orderTypeWords';

type Order = OrderRecord & Pick<OrderCustomer, 'houseno' | 'address1' | 'postcode'>;

/**
 * The ending is dropped with its value: 12, High Street and AB1 give "12 High Street, AB1", and
 * without the house number "High Street, AB1".
 */
const part = (value: unknown, ending = '') => (isValidString(value) ? `${value}${ending}` : '');

/** Who collects the order, or where it goes. */
export function getTitleTxt(order: Order | Missing, profile: UserProfile | Missing): string | null {
  if (!order?.sending) return null;
  if (!isDeliveryOrderType(getViewOrderType(order.sending)))
    return texts.formatString(texts.LABELLED, texts.COLLECTION, getUserName(profile));
  return part(order.houseno, ' ') + part(order.address1, ', ') + part(order.postcode);
}
