import type { LoadState } from '#/K3VBaseModule/Constants/Constants';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

export interface EventSlot {
  /** "HH:mm" on the day of the event. */
  readonly slot: string;
  readonly label?: string;
}

export interface FormattedSlot extends EventSlot {
  readonly value: string;
  readonly desc: string;
  readonly _index: number;
}

export interface EventRecord {
  readonly id: number;
  /** The id under which an event is chosen and named to the service. */
  readonly event_store_id: number;
  readonly name?: string;
  readonly event_date: string;
  readonly event_start_time: string;
  readonly event_end_time: string;
  /** Empty, or beginning with "0000", when there is no pre-order window. */
  readonly preorder_start_date?: string;
  readonly preorder_end_date?: string;
  readonly time_slot_interval: number;
  readonly slots: readonly EventSlot[];
}

/** Ties a placed order to its event. */
export interface EventConfirmation {
  readonly orderId: string;
  readonly eventStoreId: number | null;
  /** "YYYY-MM-DD HH:mm"; only of an order that is wanted as soon as possible. */
  readonly asapOrderTime?: string;
}

/** What a confirmed slot changes in the takeaway's configuration. */
export interface StoreConfigOverride {
  readonly general?: ServerRecord;
  readonly collection?: ServerRecord;
}

export interface EventOrderState {
  readonly eventOrderList: readonly EventRecord[];
  /** How far the last load of the list has come. */
  readonly loadState: LoadState;
  readonly eventSlots: readonly FormattedSlot[];
  readonly eventOrderFlow: boolean;
  readonly selectedEventId: number | null;
  readonly selectedTableId: number | null;
  readonly selectedTableName: string | null;
  readonly selectedSlotTime: FormattedSlot | null;
  readonly selectEventType: string | null;
  readonly selectedEventDate: string | null;
  readonly selectedTimeInterval: number | null;
  /** "HH:mm"; "24:00" for an event that runs on past midnight. */
  readonly selectedEventEndTime: string | null;
  readonly dataToModifyStoreConfigResponse: StoreConfigOverride;
  readonly isFromBasket: boolean;
  readonly selectedBasketPreOrderSlots: readonly FormattedSlot[];
  readonly isASAPSlot: boolean;
}
