import { useEffect, useEffectEvent, useState } from 'react';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { animateNextLayout } from '#/platform/ui/layoutAnimation';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import type { SetOrderScreenFlag } from '../../Utils/orderScreenProps';
import { AnimationTimerComponent } from './AnimationTimerComponent';
import { stepOf } from './firstMinute';
import { OrderAccepted } from './OrderAccepted';
import { OrderSlide } from './OrderSlide';

export interface OrderStatusAnimationProps {
  readonly status: Text;
  readonly orderPlacedTime: Text;
  readonly timeZone: Text;
  /** The one that the page was opened with. */
  readonly orderId: LooseNumber | Missing;
  readonly orderDetails: OrderRecord;
  readonly setState: SetOrderScreenFlag;
  readonly screenName: string;
  readonly businessType?: Text;
}

/** The status before the present one. */
function useEarlierStatus(status: Text): Text {
  const [held, setHeld] = useState<{ readonly status: Text; readonly earlier?: Text }>({ status });
  if (held.status !== status) setHeld({ status, earlier: held.status });
  return held.earlier;
}

/** Passes the time until the takeaway has accepted an order, then gives way to the tracker. */
export function OrderStatusAnimation(props: OrderStatusAnimationProps) {
  const { status, orderPlacedTime, timeZone, orderId, orderDetails, screenName } = props;
  const [firstSecond, setFirstSecond] = useState<number>();
  const [slide, setSlide] = useState<number>();
  const [isAccepted, setIsAccepted] = useState(false);
  const earlierStatus = useEarlierStatus(status);
  const showTracker = () => props.setState('showTracking', true);
  const showSlide = (next: number) => {
    animateNextLayout('linear');
    setSlide(next);
  };

  const heldId = orderDetails.id;
  const takeStep = useEffectEvent(() => {
    const order = { status, earlierStatus, orderPlacedTime, timeZone, orderId, heldId };
    const step = stepOf(order);
    if (step === 'tracker') showTracker();
    else if (step === 'accepted') setIsAccepted(true);
    // An order that waits for its payment hasn't been sent to anybody.
    else if (status === ORDER_STATUS.PLACED)
      setFirstSecond(step === 'as before' ? (firstSecond ?? 0) : step);
  });
  useEffect(() => takeStep(), [status, orderPlacedTime, timeZone, orderId, heldId]);

  if (isAccepted) return <OrderAccepted screenName={screenName} onEnd={showTracker} />;
  return (
    <>
      {firstSecond !== undefined && (
        <AnimationTimerComponent key={firstSecond} seconds={firstSecond} updateData={showSlide} />
      )}
      <OrderSlide
        slide={slide}
        order={{ ...orderDetails, businessType: props.businessType ?? orderDetails.businessType }}
        screenName={screenName}
      />
    </>
  );
}
