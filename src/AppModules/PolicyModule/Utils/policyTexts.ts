import type { Policy } from '#/K3VBaseModule/AppState/AppModels';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';

const TYPE = BASE_PRODUCT_CONFIG.policy_type_id;

type Policies = readonly Policy[] | null | undefined;

/** Those of a type; the server may send one twice. */
export function getPolicyLookupResponseData(policies: Policies, type: number) {
  return policies
    ?.filter(({ id }, index) => policies.findIndex((other) => other.id === id) === index)
    .filter(({ policy_type_id }) => policy_type_id === type);
}

/** The HTML of a type; guests without a privacy policy of their own read everybody's. */
export function getPolicyLookupResponse(policies: readonly Policy[], type: number): string {
  const ofType = getPolicyLookupResponseData(policies, type) ?? [];
  if (type === TYPE.guest_privacy_policy && ofType.length === 0) {
    return getPolicyLookupResponse(policies, TYPE.privacy_policy);
  }
  return ofType.map(({ description }) => description ?? '').join();
}

/** Whether there is a policy of that type; null when nothing is known yet. */
export const isPolicyUpdated = (policies: Policies, type: number): boolean | null =>
  policies?.length ? policies.some(({ policy_type_id }) => Number(policy_type_id) === type) : null;
