import type {
  OrderReceipt,
  PostedReview,
} from '#/AppModules/OrderManagementModule/OrderManagementModels';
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
  readonly current_page?: LooseNumber;
  readonly next_page_url?: string | null;
}

export interface RatingCount {
  readonly rating: number;
  readonly count: number;
}

/** A number of stars, or "All". */
export type RatingFilter = number | string | undefined;

interface Scores {
  readonly value?: LooseNumber;
  readonly delivery?: LooseNumber;
  readonly food?: LooseNumber;
}

/** A review as it is posted. The workflow adds who, where and when, unless they are given. */
export interface ReviewPost extends PostedReview, Scores {
  readonly name?: string;
  readonly host?: string | false;
  readonly device?: string;
  readonly date?: string;
}

/** What a customer changed in a review. */
export interface EditedReview extends Scores {
  readonly id: LooseNumber;
  readonly orderId: LooseNumber;
  readonly message?: string;
}

/** An order that its customer doesn't want to review. */
export interface IgnoredReview {
  readonly storeID?: LooseNumber | null;
  readonly order_info_id: LooseNumber;
  /** The customer's first name. */
  readonly name?: string | null;
  readonly is_ignored: 'YES';
}

/** Whose reviews, and which of them. */
export interface ReviewsQuery {
  readonly storeId: LooseNumber;
  readonly rating: RatingFilter;
}

export interface ReviewState {
  readonly storeId: LooseNumber | null;
  readonly reviewResponse: ReviewsPage | null;
  readonly reviewsList: readonly ReviewRecord[];
  /** What was asked for last; the list may still be that of the query before. */
  readonly query: ReviewsQuery | null;
  readonly isFetching: boolean;
  /** The page that was asked for last, if it didn't come. */
  readonly missingPage: number | null;
  readonly ratings: readonly RatingCount[];
  /** The takeaway that they count for. */
  readonly ratingsStoreId: LooseNumber | null;
  readonly selectedRating: RatingFilter;
  /** The filter that the reviews in the list were asked for with. */
  readonly selectedRatingResponse: RatingFilter;
  readonly selectedOrderReciptData: OrderReceipt;
  /** The order whose review is on its way; one that was submitted goes before one saved by itself. */
  readonly postingOrderId: LooseNumber | null;
}
