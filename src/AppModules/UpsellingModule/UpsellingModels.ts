/*
 * Shapes what the server suggests and what the store keeps of it: the items of an answer end up as
 * lists in the state, beside the counters and cart maps that help decide when to suggest.
 */
import type { MenuItemRecord, ShownCategory } from '#/AppModules/MenuModule/MenuModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

/** An item that is offered beside the chosen ones. */
export interface SuggestedItem extends MenuItemRecord {
  readonly dualPrice?: LooseNumber;
  readonly cat_name?: string;
  readonly subcat_name?: string;
}

export interface UpsellAnswer {
  readonly items?: readonly SuggestedItem[];
}

export interface UpsellingState {
  /** The last categories of the menu. */
  readonly upsellableCategories: readonly ShownCategory[] | null;
  /**
   * Null until an answer is stored and after a reset; an empty list means the asking ended with
   * nothing to offer.
   */
  readonly upsellableCatergoriesForItem: readonly SuggestedItem[] | null;
  readonly newItemAdditionCountForCurrentOrder: number;
  readonly upsellFor: LooseNumber | null;
  readonly isUpsellForPreviousOrder: boolean;
  readonly cartItemMap: Readonly<Record<string, number>>;
  readonly cartSubCategoryMap: Readonly<Record<string, boolean>>;
  readonly basketUpsellRecommendation: readonly SuggestedItem[];
  readonly basketRecommendationShowCount: number;
}
