import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { SuggestedItem } from '#/AppModules/UpsellingModule/UpsellingModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

/** A dish of the takeaway's that sells well. */
export interface RecommendedItem extends SuggestedItem {
  readonly category_id?: LooseNumber;
}

export interface RecommendationsAnswer {
  readonly data?: readonly RecommendedItem[] | null;
  /** From the service that learns from orders; adds from them name its id. */
  readonly recommendations?: readonly RecommendedItem[] | null;
  readonly recommendation_id?: unknown;
}

export interface CurrentOffer {
  readonly image?: string;
  /** A category of the menu. */
  readonly category?: string;
}

export interface CurrentOffers {
  readonly data?: readonly CurrentOffer[] | null;
}

export interface HomeState {
  readonly currentOrderSResponse: OrderRecord | null;
  readonly ourRecommendationsResponse: readonly RecommendedItem[] | null;
  /** The recommended dishes that the menu offers now. */
  readonly filteredOurRecommendation: readonly RecommendedItem[] | null;
  readonly ourRecommendationsLoading: boolean;
  readonly chatNotificationCount: number;
  /** Orders whose rating prompt was dismissed. */
  readonly previousOrderId: readonly LooseNumber[];
  readonly currentOffersResponse: readonly CurrentOffer[];
}
