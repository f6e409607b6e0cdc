/*
 * Hands the chosen order type to the status banner that the menu's header uses too. Nothing is
 * drawn until the configuration has come, the store is accessible and an order type is chosen.
 */
import { TakeawayStatusBanner } from '#/AppModules/MenuModule/Components/Header/TakeawayStatusBanner';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectIsStoreAccessible,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { SCREEN_NAME } from '../../HomeViewIds';

/** Says that the chosen order type isn't served now. */
export function StatusSection() {
  const orderType = useAppSelector(selectOrderType);
  // Without the null check, a takeaway not yet loaded could be judged before anything is known of
  // it.
  const isKnown = useAppSelector(
    (state) => selectStoreConfigResponse(state) !== null && selectIsStoreAccessible(state),
  );
  if (!isKnown || !orderType) return null;
  return (
    <TakeawayStatusBanner
      orderType={orderType}
      screenName={SCREEN_NAME.HOME_SCREEN}
      customStyles={{ marginTop: 0 }}
    />
  );
}
