import type { ListAnswer, LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

/** Where a refund of the order went. */
export interface RefundLogEntry {
  /** 3 is the wallet. */
  readonly destination?: LooseNumber;
  readonly refund_status_id?: LooseNumber;
}

/** A line, or one of its add-ons, that a refund was asked for. */
export interface RefundRequestEntry {
  readonly item_id?: LooseNumber;
  /** "MISSING" */
  readonly type?: string | null;
  readonly name?: string;
  readonly order_item_addon_refund_log?: readonly {
    readonly item_addon_id?: LooseNumber;
    readonly type?: string | null;
    readonly name?: string;
  }[];
}

/** What came of it. */
export interface RefundStatus {
  readonly requested_date?: string;
  readonly refund_date?: string;
  readonly amount?: string;
  /** Names the amount by "<amount>". */
  readonly data?: { readonly message?: string };
}

/** What of a cancelled order can go back to where. */
export interface RefundOption {
  readonly ask_for_refund_destination?: unknown;
  readonly terms_and_condition_message?: string | null;
  readonly destination?: {
    readonly CARD?: LooseNumber | null;
    readonly WALLET?: LooseNumber | null;
  } | null;
  readonly total_paid_by_wallet?: LooseNumber | null;
  readonly total_paid_by_card?: LooseNumber | null;
}

export type RefundOptions = ListAnswer<RefundOption>;

/** The lines of a receipt that didn't come, as they are sent. */
export interface MissingItemClaim {
  readonly item: readonly object[];
}
