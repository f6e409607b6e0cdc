/*
 * Picks one of several ways to write the order time, using the texts that useScheduleTexts
 * supplies. An event's text goes first, then the text for the menu or the checkout, and where that
 * is undefined PreOrderTime draws the chosen time. The look props and isFromMenuScreen are passed
 * on to whichever is drawn.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useCheckoutComponentStyle } from '../Styles/CheckoutComponentStyle';
import { CustomSubLabelText, type SubLabelProps, SubLabelText } from './SubLabelText';
import { useScheduleTexts } from './useScheduleTexts';

interface RenderSubLabelProps extends Pick<SubLabelProps, 'customTextStyle' | 'numberOfLines'> {
  /** On the menu, not in the checkout. */
  readonly isFromMenuScreen?: boolean;
  /** On a small screen, day and time stand on a line each. */
  readonly isMoreOption?: boolean;
}

/** For when the order is wanted. */
export function RenderSubLabel({
  isFromMenuScreen = false,
  isMoreOption = false,
  ...look
}: RenderSubLabelProps) {
  const { isSmallScreenMode } = useScreenModes();
  const { eventText, menuText, readyText, hasChoice, ...preOrder } = useScheduleTexts();
  const label = { ...look, isFromMenuScreen };

  // Undefined and empty differ here: undefined goes on to the ordinary texts, while an empty event
  // text draws nothing at all.
  if (eventText !== undefined)
    return eventText ? <SubLabelText {...label} text={eventText} /> : null;
  const text = isFromMenuScreen ? menuText : readyText;
  if (text === undefined) return <PreOrderTime {...label} {...preOrder} />;
  // Only a chosen time on the menu of a small screen is split, and only if the caller asks with
  // isMoreOption. "Tomorrow, 06:30 PM" then takes two lines.
  const isSplit = isFromMenuScreen && hasChoice && isSmallScreenMode && isMoreOption;
  return isSplit ? (
    <CustomSubLabelText {...label} text={text} />
  ) : (
    <SubLabelText {...label} text={text} />
  );
}

interface PreOrderTimeProps extends Omit<SubLabelProps, 'text'> {
  readonly chosenTime: string;
  readonly isDateOnly: boolean;
}

/**
 * In the checkout a label stands before the time, which is in brackets: PRE-ORDER (Tomorrow, 06:30
 * PM). The menu shows the bare time. With isDateOnly the label goes but the brackets stay, and an
 * empty chosenTime leaves out the time.
 */
function PreOrderTime({
  chosenTime,
  isDateOnly,
  isFromMenuScreen,
  customTextStyle,
  numberOfLines = 0,
}: PreOrderTimeProps) {
  const styles = useCheckoutComponentStyle();
  const texts = useTexts();
  return (
    <View style={styles.preOrderRow}>
      {!isFromMenuScreen && !isDateOnly && (
        <View style={styles.preOrderViewStyle}>
          <K3VText
            screenName="checkout"
            id="pre_order"
            webID="pre_order_label"
            numberOfLines={numberOfLines}
            style={[styles.preOrderTextStyle, customTextStyle]}
          >
            {texts.PREORDER.toUpperCase()}
          </K3VText>
        </View>
      )}
      {chosenTime !== '' && (
        <K3VText
          webID="pre_order_time"
          numberOfLines={numberOfLines}
          style={[
            styles.preOrderTimeText,
            isFromMenuScreen && styles.preOrderTimeOnMenu,
            customTextStyle,
          ]}
        >
          {isFromMenuScreen ? chosenTime : `(${chosenTime})`}
        </K3VText>
      )}
    </View>
  );
}
