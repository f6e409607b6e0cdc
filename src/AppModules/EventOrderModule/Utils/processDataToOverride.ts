import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import type { StoreConfigOverride } from '../EventOrderModels';
import type { SlotsWithDate } from './eventSlots';

/** An event is served for collection alone, at its own times. */
export const processDataToOverride = (
  store: StoreConfiguration | Missing,
  slots: SlotsWithDate | Missing,
): StoreConfigOverride =>
  store && slots
    ? {
        general: {
          show_delivery: 0,
          show_collection: 1,
          store_status: { collection: 'open', delivery: 'closed', restaurant: 'closed' },
          preorder: 'ENABLED',
          preorder_status: 'ENABLED',
          preorder_asap_label: 'NO',
          pre_order_asap: 'DISABLED',
          preorder_date: 0,
        },
        collection: { status: 'open', slot: { ...slots } },
      }
    : {};
