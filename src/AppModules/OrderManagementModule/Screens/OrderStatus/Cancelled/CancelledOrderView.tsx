/*
 * Puts the scrolling account of the cancellation above a bar of buttons that stays in place. A
 * guest, known by the token, gets no bar.
 */
import { ScrollView } from 'react-native';
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import { BottomButtonView, type BottomButtonViewProps } from './BottomButtonView';
import { OrderCancelStatusView } from './OrderCancelStatusView';

interface CancelledOrderViewProps extends BottomButtonViewProps {
  readonly route: ScreenRoute<'order_tracking'>;
}

/** Stands in place of the widgets once an order is cancelled. */
export function CancelledOrderView({ route, ...bar }: CancelledOrderViewProps) {
  // `bar` holds every prop but `route`, so a prop added to `BottomButtonViewProps` reaches the bar
  // without a change here.
  const { screenName, orderDetails, comparedGuestUserToken } = bar;
  return (
    <>
      <ScrollView>
        <OrderCancelStatusView
          screenName={screenName}
          orderDetails={orderDetails}
          guestUserToken={comparedGuestUserToken}
          route={route}
        />
      </ScrollView>
      {!comparedGuestUserToken && <BottomButtonView {...bar} />}
    </>
  );
}
