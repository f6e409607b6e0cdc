/*
 * Tells whether the pre-order gate covers a store: `enable` must be exactly true, and the list in
 * `options.stores` must hold the store's id, compared without converting between text and number.
 */
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';

export function checkPreorderFutureFeatureGateEnabled(
  gates: FeatureGateSet | Missing,
  store: StoreConfiguration | Missing,
): boolean {
  const gate = gates?.show_menu_with_preorder_for_future_date;
  return gate?.enable === true && safeArray(gate.options?.stores).includes(store?.id);
}
