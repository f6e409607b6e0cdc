import type { PolicyLookup } from '#/K3VBaseModule/AppState/AppModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getPolicy } from '#/K3VBaseModule/Utils/Consents';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

/** The ids of the policies of these types; one that the product lacks is left out. */
export const policyIdsOf = (
  policies: PolicyLookup | Missing,
  types: readonly number[],
): LooseNumber[] => types.map((type) => getPolicy(policies, type)?.id).filter(isValidString);
