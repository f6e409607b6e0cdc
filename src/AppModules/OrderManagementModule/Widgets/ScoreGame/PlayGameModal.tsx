/*
 * Shows a popup that thanks for the order and invites to the score game. It keeps no state of its
 * own: useInvitation says whether it is visible and supplies the handlers for closing, playing and
 * reading the terms. The same visibility goes to useEntrance, which gives the ball, the title, the
 * texts and the button an animated style each. On a landscape web page it takes the popup frame,
 * elsewhere it is a sheet at the bottom of the screen.
 */
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { GAMIFICATION_IMAGES } from '../../OrderScreenConstants';
import type { OrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { GAME_REDS } from '../../Styles/scoreGameStyles';
import { selectGamePicture } from './gameSelectors';
import { useEntrance } from './useEntrance';
import { useInvitation } from './useInvitation';

export interface PlayGameModalProps {
  /**
   * Handed in by the parent instead of being read from the hook; own adds what only this popup
   * needs.
   */
  readonly styles: OrderStatusStyles;
  readonly isLandscapeWebMode?: boolean;
  /**
   * Used, together with the time zone, only to ask useInvitation for the popup's state and
   * handlers.
   */
  readonly orderId: string;
  readonly timeZone?: Text;
}

const screenName = SCREEN_NAME.ORDER_STATUS_SCREEN;
const BACKDROP_OPACITY = 0.7;
/**
 * The space under the button where there is no bottom inset. An inset of 34 gives a padding of 34,
 * while 0 is falsy and gives 20; the two are not added up.
 */
const LEAST_FOOT = 20;

/** Thanks for an order with an invitation to guess the score of a match. */
export function PlayGameModal({
  styles,
  isLandscapeWebMode = false,
  orderId,
  timeZone,
}: PlayGameModalProps) {
  const texts = useTexts();
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  // May be missing. The picture is then left out, but its box keeps the height of 150, so the
  // texts below stay where they are.
  const title = useAppSelector((state) => selectGamePicture(state, 'guess_score_image'));
  // onClose serves both the close button and the modal's own close request, such as the back
  // button on Android, so both ways out end alike.
  const { isVisible, onClose, onPressPlay, onPressTerms } = useInvitation(orderId, timeZone);
  // Gets the visibility and not just the mount, because this component stays mounted while the
  // popup is hidden.
  const entrance = useEntrance(isVisible);
  // Chosen by the same flag as the modal's opening animation: the web popup zooms in, while the
  // sheet fades in upwards.
  const frame: StyleProp<ViewStyle> = isLandscapeWebMode ? styles.gamePopupWeb : own.sheet;
  return (
    <K3VModalWrapper
      isVisible={isVisible}
      backdropColor={colors.defaultBlack}
      backdropOpacity={BACKDROP_OPACITY}
      animationIn={isLandscapeWebMode ? 'zoomIn' : 'fadeInUp'}
      style={frame}
      onRequestClose={onClose}
      aria-label={texts.JOIN_OUR_GAME}
    >
      <K3VLinearGradient
        colors={GAME_REDS}
        style={[styles.popupViewStyle, own.panel, { paddingBottom: bottom || LEAST_FOOT }]}
      >
        <CloseButton
          screenName={screenName}
          id={VIEW_ID.PLAY_MODAL_CLOSE}
          size={25}
          color={colors.defaultWhite}
          style={styles.gamePopupClose}
          onPress={onClose}
        />
        <Animated.View style={entrance.ball}>
          <K3VFastImage
            source={{ uri: GAMIFICATION_IMAGES.BALL_IMAGE }}
            style={styles.ballImage}
            resizeMode="contain"
            accessible={false}
          />
        </Animated.View>
        <Animated.View style={[own.title, entrance.title]}>
          {title && (
            <K3VFastImage
              source={{ uri: title }}
              style={own.picture}
              resizeMode="contain"
              accessible={false}
            />
          )}
        </Animated.View>
        <Animated.View style={[own.texts, entrance.texts]}>
          <K3VText style={styles.gameText}>{texts.THANK_YOU_FOR_ORDER}</K3VText>
          <K3VText style={styles.gameText}>{texts.JOIN_OUR_GAME}</K3VText>
          <K3VText style={styles.gameText}>{texts.PREDICT_AND_WIN}</K3VText>
          <K3VTouchableOpacity role="link" hitSlop={8} style={own.terms} onPress={onPressTerms}>
            <K3VText style={styles.termsAndConditionText}>{`${texts.T_AND_C_TEXT}*`}</K3VText>
          </K3VTouchableOpacity>
        </Animated.View>
        <Animated.View style={[own.button, entrance.button]}>
          <K3VTouchableOpacity
            screenName={screenName}
            id={VIEW_ID.PLAY_GAME_BUTTON}
            style={styles.playButtonContainer}
            onPress={onPressPlay}
          >
            <K3VText style={[own.play, { color: GAME_REDS[0] }]}>{texts.PLAY_AND_WIN}</K3VText>
          </K3VTouchableOpacity>
        </Animated.View>
      </K3VLinearGradient>
    </K3VModalWrapper>
  );
}

/**
 * The sheet drops its margin and pushes the panel to the bottom edge. The panel fills the width up
 * to 630 and is centred beyond that, so a sheet 800 wide leaves 85 free on each side. The picture
 * takes its size from the title box, which therefore needs its fixed height.
 */
const own = StyleSheet.create({
  sheet: { margin: 0, justifyContent: 'flex-end' },
  panel: { width: '100%', maxWidth: 630, alignSelf: 'center' },
  title: { width: '100%', height: 150 },
  picture: { width: '100%', height: '100%' },
  texts: { alignItems: 'center', paddingTop: 12 },
  terms: { paddingVertical: 12 },
  button: { width: '100%' },
  play: typography('BOLD', 18),
});
