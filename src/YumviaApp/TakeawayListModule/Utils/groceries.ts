import { ORDER_TYPE_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isDeliveryOrCollectionOnlyAvailable } from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { isOrderTypeEnabled } from '#/K3VBaseModule/Utils/openStatus';
import { isGiftStore, isGroceryType, isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { SMOOTH_TOGGLE, ZEDARA_LABELS } from '../TakeawayListConstants';
import type { TakeawayListItem, TakeawayListState } from '../TakeawayListModels';
import { hasGroceries } from './hasGroceries';
import { QUICK_LIST_PICTURES } from './listPictures';

type Takeaways = readonly TakeawayListItem[];

export function getZedaraList(takeaways: Takeaways | Missing) {
  const all = safeArray(takeaways);
  return {
    groceries: all.filter(({ businessType }) => isGroceryType(businessType)),
    gifts: all.filter(({ businessType }) => isGiftStore(businessType)),
    restaurants: all.filter(({ businessType }) => !isNotRestaurant(businessType)),
  };
}

interface QuickListRequest {
  readonly groceries: Takeaways | Missing;
  readonly isZedaraEnabled: unknown;
  readonly offersData: readonly unknown[] | Missing;
}

/** The tiles that lead to the groceries and the offers. */
export function getZedaraListData({ groceries, isZedaraEnabled, offersData }: QuickListRequest) {
  if (!hasGroceries(isZedaraEnabled, groceries)) return [];
  const tile = (labelTxt: keyof typeof QUICK_LIST_PICTURES, labelVal: string) => ({
    labelTxt,
    labelVal,
    ...QUICK_LIST_PICTURES[labelTxt],
  });
  return [
    tile(ZEDARA_LABELS.GROCERIES, LOCALIZATION_STRINGS.GROCERY),
    ...(offersData?.length ? [tile(ZEDARA_LABELS.OFFERS, LOCALIZATION_STRINGS.OFFERS_TITLE)] : []),
  ];
}

export const getStoreAvailabilityForGrocery = (stores: Takeaways | Missing) => ({
  delivery: safeArray(stores).some(({ show_delivery }) => isOrderTypeEnabled(show_delivery)),
  collection: safeArray(stores).some(({ show_collection }) => isOrderTypeEnabled(show_collection)),
});

/** A switch where the stores offer both order types, else the only one; nothing for none. */
export function getToggleTypeForGrocery(offered: TakeawayListState['groceryStoreAvailability']) {
  const only = isDeliveryOrCollectionOnlyAvailable(offered?.delivery, offered?.collection);
  if (only === ORDER_TYPE_STATUS.CLOSED) return undefined;
  return only || SMOOTH_TOGGLE;
}
