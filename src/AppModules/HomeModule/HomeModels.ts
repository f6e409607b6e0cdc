import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

export interface RecommendedItem {
  readonly id?: LooseNumber;
  readonly price?: LooseNumber;
  readonly dualPrice?: LooseNumber;
}

export interface CurrentOffer {
  readonly image?: string;
  /** A category of the menu. */
  readonly category?: string;
}

export interface HomeState {
  readonly currentOrderSResponse: OrderRecord | null;
  readonly ourRecommendationsResponse: readonly RecommendedItem[] | null;
  /** Those that the menu offers now. */
  readonly filteredOurRecommendation: readonly RecommendedItem[] | null;
  readonly ourRecommendationsLoading: boolean;
  readonly chatNotificationCount: number;
  /** Orders whose rating prompt was dismissed. */
  readonly previousOrderId: readonly LooseNumber[];
  readonly currentOffersResponse: readonly CurrentOffer[];
}
