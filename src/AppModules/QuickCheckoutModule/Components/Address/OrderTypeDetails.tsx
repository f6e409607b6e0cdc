import { CHECKOUT_DETAILS } from '../../PayByLinkConstants';
import { ChangeEventOrderBox } from '../Blocks/ChangeEventOrderBox';
import { CheckoutCard } from '../Blocks/CheckoutCard';
import { DeliveryAdressDetailsComponent } from './DeliveryAdressDetailsComponent';

interface OrderTypeDetailsProps {
  readonly type: string;
  readonly screenName: string;
  /** Of the box for tables and seats only. */
  readonly onPress: () => void;
  readonly disableButton?: boolean;
}

/** Where the order goes: to a table or a seat, to an address, or into the customer's hands. */
export function OrderTypeDetails({
  type,
  screenName,
  onPress,
  disableButton,
}: OrderTypeDetailsProps) {
  if (type !== CHECKOUT_DETAILS.BOX)
    return <DeliveryAdressDetailsComponent screenName={screenName} />;
  return (
    <CheckoutCard type={type} screenName={screenName} disabled={disableButton} onPress={onPress}>
      <ChangeEventOrderBox screenName={screenName} />
    </CheckoutCard>
  );
}
