import { isStoreClosed } from '#/AppModules/BasketModule/Utils/storeStatus';
import { isStoreAvailableForDelivery } from '#/AppModules/HomeModule/Utils/storeStatus';
import { isOrderTypeAvailable } from '#/AppModules/MenuModule/Utils/isOrderTypeAvailable';
import { checkIsASAPPossible } from '#/AppModules/PreorderModule/Utils/checkIsASAPPossible';
import { isDeliveryOpened } from '#/AppModules/QuickCheckoutModule/Utils/orderTypeNow';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { isDeliveryOpen } from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';

/** What list, basket, menu, home, times and checkout say of a takeaway's delivery. */
function answersFor(flag: unknown, status: string | undefined) {
  const store = {
    id: 5,
    show_delivery: flag,
    show_collection: 0,
    store_status: { delivery: status },
  } as StoreConfiguration;
  return [
    isDeliveryOpen(store),
    !isStoreClosed({
      storeConfigShowDelivery: store.show_delivery,
      storeConfigShowCollection: 0,
      storeStatusDelivery: status,
      storeStatusCollection: 'closed',
      nextNearBySlot: null,
    }),
    isOrderTypeAvailable(flag, status, 0, 'closed', 'delivery'),
    isStoreAvailableForDelivery(store.id, flag, status),
    checkIsASAPPossible({ storeConfig: store, orderType: 'delivery' }),
    isDeliveryOpened(store),
  ];
}

it.each([
  [1, 'open', true],
  ['1', 'Open', true],
  [true, 'open', true],
  ['YES', 'open', true],
  [0, 'open', false],
  ['0', 'open', false],
  [false, 'open', false],
  [undefined, 'open', false],
  [1, 'closed', false],
  [1, 'CLOSED', false],
  [1, 'paused', false],
  [true, undefined, false],
] as const)('all pages agree on a delivery shown as %j that is "%s"', (flag, status, isServed) => {
  expect(answersFor(flag, status)).toEqual(Array(6).fill(isServed));
});
