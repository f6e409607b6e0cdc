/*
 * Reads one flag from the store and hands over to the older or the newer points page. When the
 * flag changes, the page shown is unmounted with its local state and the other is mounted.
 */
import { selectHasOldLoyaltyScheme } from '#/AppModules/ProfileModule/Utils/selectLoyaltyMember';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { LoyaltyPointsScreen } from './FirstScheme/LoyaltyPointsScreen';
import { LoyaltyPointsScreenV2 } from './SecondScheme/LoyaltyPointsScreenV2';

/** The customer's points, in the scheme that the takeaway has. */
export default function LoyaltyPointDecideScreen(_props: ScreenProps) {
  return useAppSelector(selectHasOldLoyaltyScheme) ? (
    <LoyaltyPointsScreen />
  ) : (
    <LoyaltyPointsScreenV2 />
  );
}
