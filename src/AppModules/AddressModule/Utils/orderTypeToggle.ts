import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import { Constants } from '#/K3VBaseModule/Constants/Constants';

/** The order type with which the country starts. */
export function getOrderTypeToggleDefaultValue(gates: FeatureGateSet | null | undefined): unknown {
  const gate = gates?.order_type_toggle;
  return gate?.status === Constants.ENABLED ? gate.options?.default : 'delivery';
}
