/*
 * Draws a banner with an icon and a message, as a touchable when it can be pressed and as a plain
 * view when it can't. The frame's props and the content are built once and go into either, so both
 * look alike and carry the same ids. memo compares props by identity, so it saves a new draw only
 * for callers that pass stable styles and handlers.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import {
  K3VTouchableOpacity,
  type K3VTouchableOpacityProps,
} from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { VIEW_ID } from '../../BasketViewIds';
import { useBasketStyle } from '../../Styles/BasketStyle';

interface FreeGiftComponentProps {
  readonly screenName: string;
  /**
   * Stem of three ids: the frame, the icon and the text each add a suffix of their own, so it must
   * differ between banners for these to be unique.
   */
  readonly id: string;
  readonly icon: IconName;
  readonly message: string;
  /** Without it the banner only tells something. */
  readonly handleTapped?: () => void;
  /**
   * Comes last in the frame's styles and so wins over the basic and the wide one.
   */
  readonly wrapperStyle?: StyleProp<ViewStyle>;
  readonly iconColor?: string;
  readonly textStyle?: StyleProp<TextStyle>;
  /**
   * Wins over handleTapped: a disabled banner is drawn as a plain view even when it has a handler.
   */
  readonly disabled?: boolean;
}

/** A banner of the basket: a gift to claim, an offer, a warning, an error. */
export const FreeGiftComponent = memo(function FreeGiftComponent({
  screenName,
  id,
  icon,
  message,
  handleTapped,
  wrapperStyle,
  iconColor,
  textStyle,
  disabled = false,
}: FreeGiftComponentProps) {
  const styles = useBasketStyle();
  const { defaultWhite } = useColors();
  // Off the web this is false whatever the width, so wideFreeGift is a style for the web only.
  const isWide = isWeb() && useIsWide();
  const frame: K3VTouchableOpacityProps = {
    screenName,
    id: `${id}${VIEW_ID.TOUCH}`,
    style: [styles.freeGiftContainerStyle, isWide && styles.wideFreeGift, wrapperStyle],
  };
  const content = (
    <>
      <View style={styles.iconContainer}>
        <K3VIcon
          screenName={screenName}
          id={`${id}${VIEW_ID.ICON}`}
          icon={icon}
          size={22}
          color={iconColor ?? defaultWhite}
        />
      </View>
      <K3VText
        screenName={screenName}
        id={`${id}${VIEW_ID.TEXT}`}
        style={[styles.freeGiftTextStyle, textStyle]}
      >
        {message}
      </K3VText>
    </>
  );
  if (disabled || !handleTapped) return <K3VView {...frame}>{content}</K3VView>;
  return (
    <K3VTouchableOpacity {...frame} onPress={handleTapped}>
      {content}
    </K3VTouchableOpacity>
  );
});
