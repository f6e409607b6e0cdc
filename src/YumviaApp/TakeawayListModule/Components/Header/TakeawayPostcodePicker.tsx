import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VIcon, K3VText, K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { NewLocationTooltip } from './NewLocationTooltip';
import { useTakeawayPostcodePicker } from './useTakeawayPostcodePicker';

interface TakeawayPostcodePickerProps {
  readonly screenName: string;
  readonly style?: StyleProp<ViewStyle>;
  /** Of the address and the arrow. */
  readonly textColor?: string;
  /** Of the pin. */
  readonly iconColor?: string;
}

/** The screen may still be sliding in when its header is laid out. */
const UNTIL_SETTLED_MS = 500;

/** The top of a tooltip that hangs under an element. */
export const calculateTipModalYAxis = (height = 0, y = 0) => height + y;

/** Where an element ends in the window; 0 until it has been measured. */
function useBottomEdge() {
  const ref = useRef<ViewInstance>(null);
  const timer = useTimer();
  const [bottom, setBottom] = useState(0);

  const measure = () =>
    ref.current?.measureInWindow((_x, y, _width, height) =>
      setBottom(calculateTipModalYAxis(height, y)),
    );
  const onLayout = () => timer.start(UNTIL_SETTLED_MS, measure);
  return [bottom, { ref, onLayout }] as const;
}

/** Shows the searched place, and opens the location search. */
export function TakeawayPostcodePicker(props: TakeawayPostcodePickerProps) {
  const { screenName } = props;
  const texts = useTexts();
  const colors = useColors();
  const isFocused = useIsFocused();
  const { displayPostcode, defaultArea, handleAddressClick } = useTakeawayPostcodePicker();
  const [tooltipTop, measured] = useBottomEdge();
  const color = props.textColor ?? colors.black;
  const isShown = isValidString(displayPostcode) && isFocused;

  return (
    <>
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.POST_CODE}
        aria-label={isShown ? undefined : texts.SELECT_ADDRESS}
        hitSlop={defaultArea}
        style={[styles.picker, props.style]}
        onPress={handleAddressClick}
      >
        {isShown && (
          <>
            <K3VIcon
              icon={FONT_ICON.MAP_FILL}
              size={25}
              color={props.iconColor ?? colors.primaryColor}
            />
            <View {...measured} collapsable={false} style={styles.line}>
              <K3VText
                screenName={screenName}
                id={`${VIEW_ID.POST_CODE}_${displayPostcode}`}
                numberOfLines={1}
                ellipsizeMode="middle"
                style={[styles.address, { color }]}
              >
                {displayPostcode}
              </K3VText>
            </View>
            <K3VIcon
              screenName={screenName}
              id={VIEW_ID.ARROW_DOWN_ICON}
              icon={FONT_ICON.ARROW_DOWN_1}
              size={18}
              color={color}
            />
          </>
        )}
      </K3VTouchableOpacity>
      <NewLocationTooltip screenName={screenName} top={tooltipTop} isFocused={isShown} />
    </>
  );
}

const styles = StyleSheet.create({
  picker: {
    minHeight: SMALLEST_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderRadius: 8,
  },
  line: { flexShrink: 1 },
  address: typography('BOLD', 16),
});
