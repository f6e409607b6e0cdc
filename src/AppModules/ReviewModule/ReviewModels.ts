import type { OrderReceipt } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

/** One customer's review of one order. */
export interface ReviewRecord {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly value?: LooseNumber;
  readonly delivery?: LooseNumber;
  readonly food?: LooseNumber;
  readonly message?: string | null;
  /** What the takeaway answered. */
  readonly response?: string | null;
  readonly date?: string;
  readonly updated_at?: string;
  readonly product_id?: LooseNumber;
  /** "YES": the customer declined to review, or deleted the review. */
  readonly is_ignored?: string;
}

export interface ReviewsPage {
  readonly data?: readonly ReviewRecord[];
  readonly current_page?: number;
  readonly next_page_url?: string | null;
}

export interface RatingCount {
  readonly rating: number;
  readonly count: number;
}

/** A number of stars, or "All". */
export type RatingFilter = number | string | undefined;

export interface ReviewState {
  readonly storeId: LooseNumber | null;
  readonly reviewResponse: ReviewsPage | null;
  readonly reviewsList: readonly ReviewRecord[];
  readonly isFetching: boolean;
  readonly ratings: readonly RatingCount[];
  readonly selectedRating: RatingFilter;
  /** The filter that the reviews in the list were asked for with. */
  readonly selectedRatingResponse: RatingFilter;
  readonly selectedOrderReciptData: OrderReceipt;
}
