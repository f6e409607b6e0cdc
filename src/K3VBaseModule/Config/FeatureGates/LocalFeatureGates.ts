import { isFranchiseApp, isYumviaApp } from '../../Utils/Flavour';
import { CUSTOMER_FEATURE_GATE_CONFIG } from './CustomerFeatureGates';
import type { FeatureGateTable } from './FeatureGateModels';
import { FRANCHISE_FEATURE_GATE_CONFIG } from './FranchiseFeatureGates';
import { YUMVIA_FEATURE_GATE_CONFIG } from './YumviaFeatureGates';

/** Whose gates hold before any country is known. */
export const DEFAULT_FEATURE_GATE_ID = '1';

/** The flavour's built-in gates, by country id. */
export function getLocalFeatureConfigData(): FeatureGateTable {
  if (isYumviaApp()) return YUMVIA_FEATURE_GATE_CONFIG;
  return isFranchiseApp() ? FRANCHISE_FEATURE_GATE_CONFIG : CUSTOMER_FEATURE_GATE_CONFIG;
}
