import { useState } from 'react';
import { Animated } from 'react-native';
import { ADD_BUTTON_CONSTANT } from '#/AppModules/BasketModule/BasketConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { glide } from '#/K3VBaseModule/UI/Theme/reducedMotion';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { VIEW_ID } from '../../MenuViewIds';
import { QUANTITY_ICON_SIZES, useQuantityButtonStyle } from '../../Styles/QuantityButtonStyle';

export type Direction = keyof typeof ADD_BUTTON_CONSTANT;

interface ButtonState {
  readonly disabled?: boolean;
  /** Looks disabled, and answers a press with the reason. */
  readonly isDimmed?: boolean;
}

interface QuantityStepperProps {
  readonly quantity: number;
  /** Whose quantity it is, for screen readers. */
  readonly name?: string;
  readonly isAddOn?: boolean;
  readonly screenName?: string;
  readonly minus: ButtonState;
  readonly add: ButtonState;
  /** Answers whether the press was accepted. */
  readonly onPress: (direction: Direction) => boolean;
}

const JUMP = 10;
const SLIDE_MS = 100;

/** A count between a minus and a plus. */
export function QuantityStepper({
  quantity,
  name = '',
  isAddOn = false,
  screenName,
  minus,
  add,
  onPress,
}: QuantityStepperProps) {
  const styles = useQuantityButtonStyle();
  const texts = useTexts();
  const [offset] = useState(() => new Animated.Value(0));

  function press(direction: Direction) {
    if (!onPress(direction)) return;
    offset.setValue(direction === ADD_BUTTON_CONSTANT.ADD ? JUMP : -JUMP);
    glide(offset, 0, SLIDE_MS).start();
  }
  const button = (direction: Direction, { disabled = false, isDimmed = false }: ButtonState) => {
    const isMinus = direction === ADD_BUTTON_CONSTANT.MINUS;
    const id = isMinus ? VIEW_ID.MINUS : VIEW_ID.ADD;
    return (
      <K3VTouchableOpacity
        screenName={screenName}
        id={`${VIEW_ID.ITEM_QUANTITY_BUTTON}_${id}`}
        aria-label={`${isMinus ? texts.REMOVE : texts.ADD} ${name}`.trim()}
        disabled={disabled}
        hitSlop={defaultTouchArea(10)}
        onPress={() => press(direction)}
        style={[
          isAddOn ? styles.addonQuantityButton : styles.quantityButton,
          (disabled || isDimmed) && styles.dimmed,
        ]}
      >
        <K3VIcon
          screenName={screenName}
          id={id}
          icon={isMinus ? FONT_ICON.MINUS : FONT_ICON.ADD}
          size={isAddOn ? QUANTITY_ICON_SIZES.addOn : QUANTITY_ICON_SIZES.item}
        />
      </K3VTouchableOpacity>
    );
  };
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.QUANTITY_VIEW}
      style={isAddOn ? styles.addonQuantityContainer : styles.quantityContainer}
    >
      {button(ADD_BUTTON_CONSTANT.MINUS, minus)}
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.COUNT}
          aria-live="polite"
          style={isAddOn ? styles.addonQuantityText : styles.quantityText}
        >
          {quantity}
        </K3VText>
      </Animated.View>
      {button(ADD_BUTTON_CONSTANT.ADD, add)}
    </K3VView>
  );
}
