import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';

import { SCREEN_NAME } from '../../OrderManagementViewIds';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { isPreOrderOrder } from '../../Utils/deliveryCountdown';
import { selectIsGameOn } from '../../Widgets/ScoreGame/gameSelectors';
import { PlayGameModal } from '../../Widgets/ScoreGame/PlayGameModal';
import { ItemSubstitutedInfoPopup } from '../../Widgets/Substitution/ItemSubstitutedInfoPopup';
import type { OrderPageProps } from './OrderPage';

/** What opens over the widgets of an order under way. */
export function OrderPopups({ order, route, actions, flags }: OrderPageProps) {
  const styles = useOrderStatusStyles();
  const isLandscapeWebMode = useIsWide();
  const hasGame = useAppSelector((state) => selectIsGameOn(state) && selectHasUserLoggedIn(state));
  const orderId = route.params?.orderId ?? order.id;
  return (
    <>
      {hasGame && !isPreOrderOrder(order.pre_order_time) && (
        <PlayGameModal
          styles={styles}
          isLandscapeWebMode={isLandscapeWebMode}
          orderId={String(orderId)}
          timeZone={order.time_zone}
        />
      )}
      <ItemSubstitutedInfoPopup
        isVisible={flags.showItemsSubstitutedPopup}
        isLandscapeWebMode={isLandscapeWebMode}
        onClose={actions.closeSubstitutions}
        onHelpClicked={actions.handleChatBotAction}
        screenName={SCREEN_NAME.ORDER_STATUS_SCREEN}
        orderId={orderId}
      />
    </>
  );
}
