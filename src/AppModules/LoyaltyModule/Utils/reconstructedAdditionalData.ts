/*
 * Renames the tiers in both places that use their names, the list and the keys of the bonus
 * record, and copies the rest without changing the input.
 */
import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { TIER_MAPPING } from '../LoyaltyConstants';

interface NamedTier {
  readonly name?: string;
}

interface TierRecord extends ServerRecord {
  readonly tiers?: ServerRecord & { readonly tiers?: readonly NamedTier[] | null };
  /** By the tiers' names. */
  readonly bonus?: ServerRecord | null;
}

const names: Readonly<Partial<Record<string, string>>> = TIER_MAPPING;

/** The record with the tiers' names as people see them. */
export function reconstructedAdditionalData(data: TierRecord | Missing): TierRecord {
  // Without tiers the whole record is dropped, its bonus included.
  if (!data?.tiers) return {};
  const tiers = (data.tiers.tiers ?? []).map((tier) => ({
    ...tier,
    name: names[tier.name ?? ''] ?? tier.name,
  }));
  // If two keys map to one name, the later value wins.
  const bonus = Object.fromEntries(
    Object.entries(data.bonus ?? {}).map(([name, value]) => [names[name] ?? name, value]),
  );
  return { ...data, tiers: { ...data.tiers, tiers }, bonus };
}
