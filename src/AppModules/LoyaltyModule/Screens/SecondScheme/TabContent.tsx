/*
 * Chooses what stands below the tabs. Availability is checked first: without the scheme the
 * figures alone are drawn, whichever tab is active. Otherwise the active tab picks the component,
 * and the shared counts and layout flag go to it unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { selectLoyaltyData } from '#/AppModules/ProfileModule/ProfileSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { StatsDashboard } from '../../Components/StatsDashboard';
import { type LoyaltyTab, OPTIONS, SCREEN_NAME } from '../../LoyaltyConstants';
import { findActiveTier, type LoyaltyCounts } from '../../Utils/tierRules';
import { Dashboard } from './Dashboard';
import { History } from './History';
import { Rewards } from './Rewards';

interface TabContentProps {
  readonly activeTab: LoyaltyTab;
  readonly points: LoyaltyCounts;
  readonly isLandscapeDevice: boolean;
  /** Without the scheme every tab has only the figures. */
  readonly isAvailable: boolean;
}

export function TabContent({ activeTab, isAvailable, ...shared }: TabContentProps) {
  // Both selectors run before the early return, as hooks must, even when their values go unused.
  const { tiers } = useAppSelector(selectLoyaltyData);
  const transactions = useAppSelector(({ profileState }) => profileState.loyaltyTransactionData);
  if (!isAvailable) {
    return (
      <View style={!shared.isLandscapeDevice && styles.belowTabs}>
        <StatsDashboard
          isNotShowLoyalty
          points={shared.points}
          screenName={SCREEN_NAME.LOYALTY_STATE_DASHBOARD}
        />
      </View>
    );
  }
  switch (activeTab) {
    case OPTIONS.REWARDS:
      return <Rewards {...shared} screenName={SCREEN_NAME.LOYALTY_REWARDS} />;
    case OPTIONS.HISTORY:
      return (
        <History {...shared} transactions={transactions} screenName={SCREEN_NAME.LOYALTY_HISTORY} />
      );
    // Takes the dashboard tab and any value without a case of its own. If the earned points are
    // unknown, findActiveTier gives undefined and no tier is active.
    default:
      return (
        <Dashboard
          {...shared}
          activeTier={findActiveTier(tiers, shared.points.earned)}
          screenName={SCREEN_NAME.LOYALTY_DASHBOARD}
        />
      );
  }
}

const styles = StyleSheet.create({ belowTabs: { marginTop: 20 } });
