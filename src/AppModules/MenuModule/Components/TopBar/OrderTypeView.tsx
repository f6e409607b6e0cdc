/*
 * Draws two forms of the order type: one with an arrow that opens a choice, and a plain text for
 * takeaways that have just one. Neither holds state; the caller gives the type or text and the
 * press handler. They share their height and outer style, so one can take the other's place
 * without the bar moving.
 */
import { View } from 'react-native';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { useOrderTypeViewStyle } from '../../Styles/OrderTypeViewStyle';

/**
 * What both forms hand to their pressable.
 */
interface Pressable {
  readonly screenName: string;
  readonly id: string;
  readonly onPress: () => void;
}

interface OrderTypeViewProps extends Pressable {
  readonly orderType?: string;
  readonly isFull?: boolean;
  /** On a light ground. */
  readonly isTransparent?: boolean;
  /** Says the order type outside the full form too. */
  readonly isBaseComponent?: boolean;
  /**
   * Comes on top of dining in, which is disabled in any case.
   */
  readonly disabled?: boolean;
}

/**
 * Holds keys into the texts, not the words, so the label follows the chosen language. Dining in
 * carries the same id as delivery.
 */
const LABELS = {
  [ORDER_TYPE.DELIVERY]: { text: 'DELIVERY', id: 'header_order_type_delivery_text' },
  [ORDER_TYPE.COLLECTION]: { text: 'COLLECTION', id: 'header_order_type_collection_text' },
  [ORDER_TYPE.RESTAURANT]: { text: 'DINE_IN', id: 'header_order_type_delivery_text' },
} as const;

/**
 * The height from which the press area around both forms is worked out. It has to change together
 * with the styles.
 */
const HEIGHT = 35;

/** How the order is had. A press opens the choice. */
export function OrderTypeView({
  screenName,
  id,
  onPress,
  orderType = ORDER_TYPE.DELIVERY,
  isFull = false,
  isTransparent = false,
  isBaseComponent = false,
  disabled = false,
}: OrderTypeViewProps) {
  const styles = useOrderTypeViewStyle();
  const texts = useTexts();
  const colors = useColors();
  // Dining in can't be swapped for another type here, so the press is off and the arrow is left
  // out.
  const isDineIn = orderType === ORDER_TYPE.RESTAURANT;
  // An order type without an entry gives undefined. The text and the spoken label then fall away,
  // but the arrow stays and can still be pressed.
  const label = Object.entries(LABELS).find(([type]) => type === orderType)?.[1];
  // White is for the full form on a dark ground. The menu's bar passes both isFull and
  // isTransparent, so there the text and arrow are black.
  const color = isFull && !isTransparent ? colors.defaultWhite : colors.black;
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={id}
      aria-label={label && `${texts.ORDER_TYPE}: ${texts[label.text]}`}
      disabled={isDineIn || disabled}
      hitSlop={slopAround(HEIGHT)}
      style={styles.orderTypeView}
      onPress={onPress}
    >
      <View style={styles.viewStyle}>
        {label && (isFull || isBaseComponent) && (
          <K3VText
            screenName={screenName}
            id={label.id}
            style={[styles.deliveryButtonText, { color }]}
          >
            {texts[label.text]}
          </K3VText>
        )}
        {!isDineIn && (
          <K3VIcon
            screenName={screenName}
            id="header_order_type_down_arrow_icon"
            icon={FONT_ICON.ARROW_DOWN}
            size={25}
            color={color}
          />
        )}
      </View>
    </K3VTouchableOpacity>
  );
}

/** The only order type of a takeaway, in place of the choice. */
export function StickyStoreStatusIndicatior({
  status,
  disabled,
  ...pressable
}: Pressable & { readonly status: string; readonly disabled: boolean }) {
  // The press handler arrives with the spread, and disabled is set after it. The text is given
  // ready-made, so there is no lookup that could miss.
  const styles = useOrderTypeViewStyle();
  return (
    <K3VTouchableOpacity
      {...pressable}
      disabled={disabled}
      hitSlop={slopAround(HEIGHT)}
      style={styles.orderTypeView}
    >
      <View style={styles.contentStyle}>
        <K3VText style={[styles.deliveryButtonText, styles.textColorBlack]}>{status}</K3VText>
      </View>
    </K3VTouchableOpacity>
  );
}
