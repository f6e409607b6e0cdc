import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isSameString } from '#/K3VBaseModule/Utils/Guards';
import { isOrderTypeToggleEnabled } from '#/K3VBaseModule/Utils/StoreStatus';

/** Says so when the takeaway serves only the other order type; else the empty text. */
export function getToastMessageForTakeawayOpenStatus(
  countryId: unknown,
  name: Text,
  featureGates: unknown,
  orderType: Text,
  delivers: boolean,
  collects: boolean,
): string {
  if (delivers === collects) return '';
  const lacking = delivers ? ORDER_TYPE.COLLECTION : ORDER_TYPE.DELIVERY;
  if (isOrderTypeToggleEnabled(countryId, featureGates) && !isSameString(orderType, lacking))
    return '';
  const { DELIVERY_ONLY, COLLECTION_ONLY } = LOCALIZATION_STRINGS;
  return `'${name ?? ''}' ${delivers ? DELIVERY_ONLY : COLLECTION_ONLY}`;
}
