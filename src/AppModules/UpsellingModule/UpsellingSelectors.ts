/*
 * Reads the upselling state for screens and workers, and works out the ration: how often an item
 * gets suggestions and how many times an order may have them. The ration comes from the store's
 * configuration in a takeaway's own app and from the app configurator's state elsewhere.
 */
import type { RootState } from '#/App/rootReducer';
import { selectIsBasketRecommendationEnabled } from '#/AppModules/BasketModule/BasketSelectors';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isArrayNonEmpty, safeIntValue } from '#/K3VBaseModule/Utils/Guards';

export const selectUpsellableItems = (state: RootState) =>
  state.upsellingState.upsellableCatergoriesForItem;
/**
 * False before an answer is stored and after an empty one alike.
 */
export const selectHasUpsellableItems = (state: RootState): boolean =>
  isArrayNonEmpty(selectUpsellableItems(state));
export const selectUpsellForItem = (state: RootState) => state.upsellingState.upsellFor;
export const selectIsUpsellForPreviousOrderItem = (state: RootState) =>
  state.upsellingState.isUpsellForPreviousOrder;
export const selectNewItemCount = (state: RootState) =>
  state.upsellingState.newItemAdditionCountForCurrentOrder;
export const selectCartItemMap = (state: RootState) => state.upsellingState.cartItemMap;
export const selectBasketUpsellRecommendation = (state: RootState) =>
  state.upsellingState.basketUpsellRecommendation;
export const selectBasketUpsellRecommendationCount = (state: RootState) =>
  state.upsellingState.basketRecommendationShowCount;

/**
 * One name serves both sources, so a key must exist in the store's configuration and in the
 * configurator's state.
 */
type Ration = keyof NonNullable<StoreConfiguration['item_upselling_config']>;

/** In its own app the takeaway decides. */
const ration = (name: Ration) => (state: RootState) =>
  safeIntValue(
    isCustomerApp()
      ? state.appState.storeConfigResponse?.item_upselling_config?.[name]
      : state.appConfiguratorState[name],
  );

/**
 * The source is chosen when a selector is called, not when it is made here, so a configuration
 * that arrives later still counts.
 */
export const selectupsellFrequency = ration('upsell_frequency');
export const selectupsellMaxCountPerOrder = ration('upsell_max_count_per_order');
export const selectupsellBasketFrequency = ration('upsell_basket_frequency');
export const selectupsellBasketMaxCountPerOrder = ration('upsell_basket_max_count_per_order');

/**
 * Both must be above zero: a frequency of 0 turns the suggestions off even with a maximum of 5.
 */
export const selectIsUpsellEnabled = (state: RootState) =>
  selectupsellFrequency(state) > 0 && selectupsellMaxCountPerOrder(state) > 0;

/** Whether recommendations come in a modal before the basket, in place of the lists. */
export const selectShowUpsellPopup = (state: RootState) =>
  Boolean(state.appConfiguratorState.show_basket_upsell_modal) &&
  selectIsBasketRecommendationEnabled(state);

/**
 * When the switch isn't set this is false, and suggestions that are found open the modal.
 */
export const selectIsInlineUpsell = (state: RootState) =>
  state.appConfiguratorState.is_inline_upsell ?? false;
