/*
 * Stacks the content of one tab: figures, levels and questions. The figures appear in landscape
 * only, the levels only when the store has tiers, and the questions in either case. Its props
 * extend a shape that History builds on too.
 */
import { selectLoyaltyData } from '#/AppModules/ProfileModule/ProfileSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { FaqAccordion } from '../../Components/FaqAccordion';
import { StatsDashboard } from '../../Components/StatsDashboard';
import { TierStatus } from '../../Components/Tiers/TierStatus';
import { SCREEN_NAME } from '../../LoyaltyConstants';
import type { LoyaltyCounts } from '../../Utils/tierRules';

export interface TabContentProps {
  readonly points: LoyaltyCounts;
  readonly isLandscapeDevice: boolean;
  readonly screenName: string;
}

interface DashboardProps extends TabContentProps {
  /**
   * May stay undefined, in which case TierStatus falls back to SILVER.
   */
  readonly activeTier?: string;
}

export function Dashboard({ points, activeTier, isLandscapeDevice, screenName }: DashboardProps) {
  // Missing and empty tiers both give false, which spares the page a level header with no cards
  // under it. A bare length of 0 would itself be handed to React as a child.
  const hasTiers = Boolean(useAppSelector(selectLoyaltyData).tiers?.length);
  return (
    <K3VView screenName={screenName}>
      {isLandscapeDevice && (
        <StatsDashboard points={points} screenName={SCREEN_NAME.LOYALTY_STATE_DASHBOARD} />
      )}
      {hasTiers && (
        <TierStatus
          activeTier={activeTier}
          earnedPoints={points.earned}
          isLandscapeDevice={isLandscapeDevice}
          screenName={SCREEN_NAME.LOYALTY_TIER_STATUS}
        />
      )}
      <FaqAccordion screenName={SCREEN_NAME.LOYALTY_FAQ} />
    </K3VView>
  );
}
