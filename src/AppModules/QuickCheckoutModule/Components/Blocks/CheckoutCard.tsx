import type { ReactNode } from 'react';
import { View } from 'react-native';
import { K3VTouchableNativeFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableNativeFeedback/K3VTouchableNativeFeedback';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { useCheckoutComponentStyle } from '../../Styles/CheckoutComponentStyle';

export const CHECKOUT_SCREEN = 'checkout';

interface CheckoutCardProps {
  /** What the card is about; part of its test id. */
  readonly type: string;
  readonly screenName?: string;
  /** What a press does, for a screen reader. */
  readonly 'aria-label'?: string;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  readonly isNonDeliverable?: boolean;
  readonly children?: ReactNode;
}

/** A block of the checkout page, which is pressed as a whole. */
export function CheckoutCard({
  type,
  screenName = CHECKOUT_SCREEN,
  onPress,
  disabled,
  isNonDeliverable = false,
  children,
  ...labels
}: CheckoutCardProps) {
  const styles = useCheckoutComponentStyle();
  return (
    <K3VView webID="checkout_section" style={styles.section}>
      <K3VTouchableNativeFeedback
        {...labels}
        screenName={screenName}
        id={`${type}_${VIEW_ID.BUTTON_VIEW}`}
        disabled={disabled}
        viewStyle={styles.componentBorderStyle}
        onPress={onPress}
      >
        <View style={[styles.cardContainer, isNonDeliverable && styles.nonDeliverable]}>
          {children}
        </View>
      </K3VTouchableNativeFeedback>
    </K3VView>
  );
}
