/*
 * Returns a copy of a profile with one value written to each consent field that the key names,
 * leaving the given profile untouched. A missing profile, key or value gives the profile back as
 * it is.
 */
import type { PolicyLookup } from '#/K3VBaseModule/AppState/AppModels';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { UserProfile } from '../ProfileModels';

const { email, sms, pushNotification } = BASE_PRODUCT_CONFIG.policy_type_id;

const CONSENT_FIELDS = [
  ['is_subscribed_email', email],
  ['is_subscribed_sms', sms],
  ['is_subscribed_notification', pushNotification],
] as const;

/** The profile with a consent changed, named by its field or by the ids of the policies it belongs to. */
export function getUpdatedProfileResponse(
  profile: UserProfile | null,
  key: string | readonly LooseNumber[] | null | undefined,
  value: string | null | undefined,
  policies: PolicyLookup | null | undefined,
): UserProfile | null {
  if (!profile || !key || !value) return profile;
  const policyOf = (kind: number) =>
    policies?.data?.find(({ policy_type_id }) => Number(policy_type_id) === kind)?.id;
  // Ids are compared strictly, so a text "7" doesn't match a policy whose id is the number 7. A
  // list can name several fields at once.
  const isNamed = (field: string, kind: number) =>
    typeof key === 'string' ? key === field : key.some((id) => id === policyOf(kind));
  const changed = CONSENT_FIELDS.filter(([field, kind]) => isNamed(field, kind));
  return { ...profile, ...Object.fromEntries(changed.map(([field]) => [field, value])) };
}
