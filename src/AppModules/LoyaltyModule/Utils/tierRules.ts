import type {
  DescribedTier,
  LoyaltyAdditionalData,
} from '#/AppModules/ProfileModule/ProfileModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNumber } from '#/K3VBaseModule/Utils/Guards';

export interface LoyaltyCounts {
  readonly available: number;
  /** All that was ever earned; unknown when the service leaves a part out. */
  readonly earned?: number;
  readonly used: number;
}

export function countPoints(points: LoyaltyAdditionalData['points']): LoyaltyCounts {
  const { loyalty_point_available: available, spentPoints: used } = points ?? {};
  return {
    available: Number(available ?? 0),
    earned:
      isValidNumber(available) && isValidNumber(used)
        ? Number(available) + Number(used)
        : undefined,
    used: Number(used ?? 0),
  };
}

type Tiers = readonly DescribedTier[] | Missing;

const startOf = ({ rangeStartsFrom }: DescribedTier) => Number(rangeStartsFrom ?? 0);

/** The last tier in the list that the points reach. */
export const findActiveTier = (tiers: Tiers, earned: number | undefined): string | undefined =>
  earned === undefined
    ? undefined
    : tiers?.filter((tier) => startOf(tier) <= earned).at(-1)?.tierName;

export interface TierCard extends DescribedTier {
  /** The points still needed for a tier that isn't reached yet. */
  readonly unlockToPoint?: number;
}

export const lockTiers = (tiers: Tiers, earned: number, activeTier: string): readonly TierCard[] =>
  (tiers ?? []).map((tier) =>
    tier.tierName !== activeTier && startOf(tier) > earned
      ? { ...tier, unlockToPoint: startOf(tier) - earned }
      : tier,
  );
