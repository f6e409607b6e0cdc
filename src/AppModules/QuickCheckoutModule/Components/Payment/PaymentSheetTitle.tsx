/*
 * Draws the top row of a payment sheet, with its title on the left and a round close button on the
 * right. It keeps no state: the caller supplies the texts, the button's background and what
 * closing does.
 */
import { View } from 'react-native';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { VIEW_ID } from '../../QuickCheckoutViewIds';

/**
 * Needs neither theme nor props, so one object serves all renders. The const assertion keeps words
 * such as 'row' as literal types, which the style prop requires.
 */
const ROW = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: 16,
  paddingVertical: 12,
} as const;

interface PaymentSheetTitleProps {
  /**
   * Handed to both the title and the button along with their view ids.
   */
  readonly screenName: string;
  readonly title: string;
  /** Under the cross. */
  readonly closeColor: string;
  readonly onClose: () => void;
}

/** Heads a sheet on which people choose how to pay. */
export const PaymentSheetTitle = (props: PaymentSheetTitleProps) => (
  <View style={ROW}>
    <K3VText
      screenName={props.screenName}
      id={VIEW_ID.SCHEDULE_HEADER_TEXT}
      role="heading"
      aria-level={2}
      style={typography('BLACK', 16, 22)}
    >
      {props.title}
    </K3VText>
    <CloseButton
      screenName={props.screenName}
      id={VIEW_ID.CLOSED_ICON}
      size={20}
      style={[circle(35), { backgroundColor: props.closeColor }]}
      onPress={props.onClose}
    />
  </View>
);
