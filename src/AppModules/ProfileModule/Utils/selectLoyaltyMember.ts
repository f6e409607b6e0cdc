import type { RootState } from '#/App/rootReducer';
import { ENTITY_TYPES } from '#/AppModules/LoyaltyModule/LoyaltyConstants';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import {
  selectAdvanceLoyaltySchemeStatus,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { selectUserID } from '../ProfileSelectors';
import { getCurrentFranchiseId } from './getCurrentFranchiseId';

/** Only a takeaway's own app may still have the older scheme. */
export const selectHasOldLoyaltyScheme = (state: RootState): boolean =>
  isCustomerApp() && selectAdvanceLoyaltySchemeStatus(state) !== 'ENABLED';

/** Who collects points, and where; nothing without a takeaway or a brand. */
export function selectLoyaltyMember(state: RootState) {
  const entityId = isCustomerApp() ? selectStoreId(state) : getCurrentFranchiseId(state);
  if (!entityId) return undefined;
  return {
    envConfig: getConfiguration(state),
    customer_id: selectUserID(state),
    entityType: isCustomerApp() ? ENTITY_TYPES.CUSTOMER : ENTITY_TYPES.FRNACHISE,
    entityId,
  };
}
