import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { usePaymentCardStyle } from './paymentCardStyle';

interface CvvErrorProps {
  /** The field names this line by it. */
  readonly nativeID: string;
  readonly screenName: string;
  readonly text: string;
}

/** What is wrong with a card's security code. */
export const CvvError = ({ nativeID, screenName, text }: CvvErrorProps) => (
  <K3VText
    screenName={screenName}
    id={VIEW_ID.CVV_ERROR_TEXT}
    nativeID={nativeID}
    style={usePaymentCardStyle().cvvError}
  >
    {text}
  </K3VText>
);
