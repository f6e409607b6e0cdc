import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

/** Order times that are full. */
export interface DisabledInterval {
  readonly startTime: string;
  readonly endTime: string;
}

export interface PreorderState {
  readonly preorderData: ServerRecord | null;
  readonly nextAvailableDaysSlots: ServerRecord | null;
  /** "YYYY-MM-DD HH:mm"; null: as soon as possible. */
  readonly userSelectedPreorderSlot: string | null;
  readonly disabledPreOrderSlots: readonly DisabledInterval[] | null;
  /** The menu may ask for the postcode. */
  readonly showAFP: boolean;
  readonly storeId: LooseNumber | null;
  /** What the order-time controls show: a slot, "ASAP", or null before any choice. */
  readonly uiPreorderSlot: string | null;
}
