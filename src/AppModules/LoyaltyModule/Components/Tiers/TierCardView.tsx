/*
 * Turns the tier data into cards and picks their layout. lockTiers derives the cards from the
 * data, the points and the active tier, and one renderView draws a card for either layout: the
 * landscape branch calls it through map, while the carousel receives the function and the same
 * tiers. With no tiers nothing is drawn.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import type { DescribedTier } from '#/AppModules/ProfileModule/ProfileModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { lockTiers, type TierCard as Tier } from '../../Utils/tierRules';
import { MobileTierCardView } from './MobileTierCardView';
import { TierCard } from './TierCard';

interface TierCardViewProps {
  readonly earnedPoints: number;
  readonly activeTier: string;
  readonly tierData: readonly DescribedTier[] | Missing;
  readonly isLandscapeDevice: boolean;
  readonly screenName: string;
}

/** One card a level: all at once on wide screens, else a carousel. */
export function TierCardView({
  earnedPoints,
  activeTier,
  tierData,
  isLandscapeDevice,
  screenName,
}: TierCardViewProps) {
  const styles = useStyles();
  const tiers = useMemo(
    () => lockTiers(tierData, earnedPoints, activeTier),
    [tierData, earnedPoints, activeTier],
  );
  if (tiers.length === 0) return null;

  const renderView = (tier: Tier, position: number) => (
    <TierCard
      key={position}
      tier={tier}
      position={position}
      count={tiers.length}
      earnedPoints={earnedPoints}
      activeTier={activeTier}
      isLandscapeDevice={isLandscapeDevice}
      screenName={screenName}
    />
  );
  // Without the row style the cards stand in one column, so a landscape device off the web gets a
  // column and the web gets wrapping rows.
  return isLandscapeDevice ? (
    <View style={[styles.cards, isWeb() && styles.row]}>{tiers.map(renderView)}</View>
  ) : (
    <MobileTierCardView data={tiers} activeTier={activeTier} renderView={renderView} />
  );
}

/**
 * In a row, columnGap puts 20 between neighbours while gap still leaves 32 between wrapped lines.
 */
const useStyles = makeStyles(() => ({
  cards: { alignItems: 'center', gap: 32, paddingVertical: 40, paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 20,
    alignItems: 'stretch',
    justifyContent: 'space-evenly',
  },
}));
