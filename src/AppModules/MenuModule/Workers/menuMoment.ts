import { selectSlotOfJoined } from '#/AppModules/BasketModule/Utils/slotOfCart';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectSlotAt } from '#/AppModules/PreorderModule/PreorderSelectors';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { getCurrentMoment } from '#/K3VBaseModule/Utils/Dates';
import { getDynamicBusinessMoment } from '../Utils/storeRules';

// The first look at a time zone takes a browser long. This file is mostly there before a press needs it.
getCurrentMoment('UTC');

/** For which time the menu is wanted, and what that means for the basket. */
export interface MenuTime {
  /** A slot, or "ASAP". Without one the slot that the user has chosen counts. */
  readonly preorderSlot?: Text;
  /** The menu of now, whatever slot is chosen. */
  readonly fallbackCurrentDay?: boolean;
  /** Compare the basket with the menu even without a slot. */
  readonly validateCart?: boolean;
}

export const preorderDataOf = (slot: Text) => (slot && slot !== ORDER_TYPE.ASAP ? slot : undefined);

/** The moment whose menu is shown, on the takeaway's clock. */
export function* getDynamicCurrentTimeInMoment({
  storeConfigResponse,
  preorderData,
  fallbackCurrentDay,
}: {
  readonly storeConfigResponse?: StoreConfiguration | null;
  readonly preorderData?: Text;
  readonly fallbackCurrentDay?: boolean;
}) {
  const zone = yield* select((state) => selectTimeZone(state, storeConfigResponse));
  // In somebody else's group the time isn't his to choose.
  const storeId = storeConfigResponse?.id ?? (yield* select(selectStoreId));
  const slotOfJoined = yield* select(selectSlotOfJoined, storeId);
  if (slotOfJoined) return getDynamicBusinessMoment(slotOfJoined, zone);
  const slot = preorderData ?? (yield* select(selectSlotAt, storeId));
  return getDynamicBusinessMoment(fallbackCurrentDay ? null : slot, zone);
}
