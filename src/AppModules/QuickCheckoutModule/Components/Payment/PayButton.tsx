/*
 * Offers two buttons to pay with, one for the checkout page and one for other places. Both first
 * ask useIsProcessing whether a payment is under way and, if so, draw the shared Processing view
 * instead of a button. Otherwise both are disabled while the basket loads, and the checkout's
 * button also while cash is barred. The payment itself is left to onPress.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { selectBasketLoader } from '#/AppModules/BasketModule/BasketSelectors';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { selectIsCashBarred } from '../../CheckoutSelectors';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { ProcessingView } from './ProcessingView';
import { usePaymentCardStyle } from './paymentCardStyle';

const screenName = SCREEN_OPTIONS.PAYMENT_METHOD.route_name;

interface PayButtonProps {
  /** The way to pay. */
  readonly type: Text;
  readonly title: string;
  readonly onPress: () => void;
  /** On the page of a payment link. */
  readonly isPBL?: boolean;
  /** In the form of a guest, who knows himself whether he is busy. */
  readonly guestUser?: boolean;
  readonly showLoader?: boolean;
  readonly isLandscapeDevice?: boolean;
  readonly disabled?: boolean;
}

const idOf = (type: Text) => `${VIEW_ID.PAY_BUTTON}_${type}`;

/**
 * The guest flag decides first: showLoader then counts alone, even with isPBL set, and means false
 * if left out. Without a guest, a payment link reads its own flag in orderManagementState and
 * everything else reads the basket's. The selector is called before the choice because a hook may
 * not depend on it.
 */
function useIsProcessing({ isPBL, guestUser, showLoader = false }: PayButtonProps): boolean {
  const isPaying = useAppSelector(({ basketState, orderManagementState }) =>
    isPBL ? orderManagementState.showPBLOrderProcessing : basketState.showOrderProcessingLoader,
  );
  return guestUser ? showLoader : Boolean(isPaying);
}

function Processing({ type, isPBL, guestUser, isLandscapeDevice }: PayButtonProps) {
  const styles = usePaymentCardStyle();
  const isBesideCvv = type === PAYMENT_TYPE.CARD_FROM_LIST || isPBL;
  // A saved card or a payment link takes the first frame, also for a guest. Next comes a guest who
  // is not in landscape, where a missing isLandscapeDevice counts as portrait. In the remaining
  // cases the value is false or undefined, which React Native takes as no style.
  const frame = isBesideCvv
    ? styles.processingCard
    : guestUser && !isLandscapeDevice && styles.processingGuest;
  return <ProcessingView screenName={screenName} style={frame} />;
}

/** Pays, outside of the checkout page. */
export function PayButton(props: PayButtonProps) {
  const { type, title, onPress, disabled = false } = props;
  const isLoading = useAppSelector(selectBasketLoader);
  // The call stands in a condition but runs on each render, as no return comes before it. Keep it
  // and the other hooks ahead of any early return.
  if (useIsProcessing(props)) return <Processing {...props} />;
  return (
    <Button
      uppercase
      screenName={`primary_solid_btn_${screenName}`}
      id={idOf(type)}
      disabled={Boolean(isLoading) || disabled}
      onPress={onPress}
    >
      {title}
    </Button>
  );
}

/** The checkout's own pay button. */
export function PayButtonCommon(
  props: PayButtonProps & { readonly buttonStyle?: StyleProp<ViewStyle> },
) {
  const { type, title, onPress, buttonStyle } = props;
  const colors = useColors();
  const isLoading = useAppSelector(selectBasketLoader);
  const isCashBarred = useAppSelector(selectIsCashBarred);
  if (useIsProcessing(props)) return <Processing {...props} />;
  // The opacity of 0.4 or 1 follows from this same flag. It stands after buttonStyle, so an
  // opacity given there is overridden.
  const disabled = Boolean(isLoading) || isCashBarred;
  return (
    <K3VButton
      screenName={screenName}
      id={idOf(type)}
      title={title}
      uppercase
      color={colors.primaryColor}
      disabled={disabled}
      showAsDisabled={false}
      style={[buttonStyle, { opacity: disabled ? 0.4 : 1 }]}
      onPress={onPress}
    />
  );
}
