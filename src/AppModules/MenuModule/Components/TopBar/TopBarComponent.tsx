/*
 * Draws the bar above a takeaway's menu and above the pages below it, in one of two states. Over
 * the picture it has no ground and fades out; otherwise it is a white bar, which fades in if it
 * floats over the menu. The back arrow and name stand on the left and the actions on the right,
 * and both sides get the same flags, so they change together. The caller owns the scrolling: it
 * says when the name is shown and gives the two opacities.
 */
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Logo } from '#/K3VBaseModule/Images/Logo/Logo';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors, useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { SCREEN_NAME, VIEW_ID } from '../../MenuViewIds';
import { useTopBarComponentStyle } from '../../Styles/TopBarComponentStyle';
import { BarActions, BarButton } from './BarActions';

/**
 * A value driven by the caller's animation, so the bar can fade without a render for each step of
 * the scroll.
 */
type Opacity = Animated.AnimatedInterpolation<number>;

interface TopBarProps {
  /** Over the takeaway's picture; the pages below it have a compact bar. */
  readonly isFromCategory?: boolean;
  /** Scrolled past the picture, so the bar has to tell whose menu this is. */
  readonly showName?: boolean;
  readonly takeAwayName?: string;
  /**
   * Used over the picture, where the bar goes away as the page scrolls.
   */
  readonly opacityDecrease?: Opacity;
  /**
   * Used by the floating bar of the menu once the name is shown. The compact bar of other pages
   * ignores it and stays fully visible.
   */
  readonly opacityIncrease?: Opacity;
  readonly showGradientShadowAndroid?: boolean;
  /**
   * Takes away the arrow, not the name, which can still lead back.
   */
  readonly hideBackIcon?: boolean;
  /** Leaves out all actions, not only the search. */
  readonly hideSearchIcon?: boolean;
  /** Lies over the picture. */
  readonly isFLoatingStickyHeader?: boolean;
  /**
   * Replaces the usual way back; without it the navigation service goes back.
   */
  readonly handleGoBack?: () => void;
}

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;
/** On a dark page it would be a line of light. */
const SHADOW = ['rgba(206, 201, 201, 0.5)', 'rgba(206, 201, 201, 0.2)', 'rgba(229, 229, 229, 0.1)'];

/**
 * The left side of the bar. The arrow and the name run the same handler, so both lead to the same
 * place.
 */
function BackGroup({
  isFromCategory,
  showName,
  takeAwayName,
  hideBackIcon,
  handleGoBack,
}: TopBarProps) {
  const styles = useTopBarComponentStyle();
  const texts = useTexts();
  // Needed for the name: where the arrow is hidden, a participant in a group order can't go back
  // by pressing the name either.
  const isParticipant = useAppSelector(selectGroupParticipant);
  const back = () => (handleGoBack ? handleGoBack() : void handleSafeGoBack());
  return (
    <>
      {!hideBackIcon && (
        <BarButton
          id={VIEW_ID.BACK_ARROW_VIEW}
          iconId={VIEW_ID.BACK_ARROW}
          icon={FONT_ICON.BACK}
          label={texts.BACK}
          look={showName ? 'plain' : 'raised'}
          onPress={back}
        />
      )}
      {showName && isValidString(takeAwayName) && (
        <K3VTouchableOpacity
          // The menu has one below its picture.
          role={isFromCategory ? 'none' : 'heading'}
          aria-level={isFromCategory ? undefined : 1}
          // The arrow says it; here it is only a larger place to press.
          focusable={false}
          disabled={hideBackIcon && Boolean(isParticipant)}
          hitSlop={{ ...defaultTouchArea(10), left: 0 }}
          style={styles.takeawayTextWrapper}
          onPress={back}
        >
          <K3VText
            screenName={screenName}
            id={`${VIEW_ID.TAKEAWAY_NAME_TITLE_TEXT}_${takeAwayName}`}
            numberOfLines={1}
            style={styles.textStyle}
          >
            {takeAwayName}
          </K3VText>
        </K3VTouchableOpacity>
      )}
    </>
  );
}

/** The bar on top of a takeaway's menu. */
export function TopBarComponent(props: TopBarProps) {
  // The defaults hold for this component alone. The left side gets the props as they came, where a
  // missing flag is undefined and counts as false, just as the defaults for those two flags do.
  const { isFromCategory = false, showName = false, isFLoatingStickyHeader = true } = props;
  const styles = useTopBarComponentStyle();
  const colors = useColors();
  const isDark = useIsDark();
  const { top } = useSafeAreaInsets();
  // The pages below the menu have no other way back.
  const isWide = useIsWide() && isFromCategory;
  // True for the menu before its name is shown. A page below the menu is never over the picture,
  // even when showName is missing, so it gets the white ground.
  const isOverPicture = isFromCategory && !showName;
  // The wide page keeps the takeaway's head in sight by itself.
  if (isWide && showName) return null;

  // Pages below the menu don't float, though the flag is true by default; they take the ordinary
  // container and no fading.
  const isFloating = isFromCategory && isFLoatingStickyHeader;
  // Built once and placed in whichever wrapper is drawn below. On a wide menu the left side stays
  // empty, but its view remains, so the actions keep their place at the right.
  const parts = (
    <>
      <View
        {...setTestId(screenName, VIEW_ID.BACK_ARROW_MAIN_VIEW)}
        style={styles.headerWrapperWithName}
      >
        {!isWide && <BackGroup {...props} />}
        {isOverPicture && isYumviaApp() && !isWide && (
          <View style={styles.headerLogoImgContainer}>
            <Logo size={35} />
          </View>
        )}
      </View>
      {!props.hideSearchIcon && (
        <View
          {...setTestId(screenName, VIEW_ID.SEARCH_ORDER_TYPE_MAIN_VIEW)}
          style={styles.subContainer}
        >
          <BarActions
            isFromCategory={isFromCategory}
            showName={showName}
            isFLoatingStickyHeader={isFLoatingStickyHeader}
          />
        </View>
      )}
    </>
  );
  // The safe area's top is added as padding on the outer view, so the ground reaches up behind the
  // status bar while the buttons stay clear of it. The two wrappers differ in style and in which
  // opacity they follow.
  return (
    <View
      style={[
        isFloating ? styles.containerWithImg : styles.container,
        { paddingTop: top },
        !isOverPicture && { backgroundColor: colors.white },
      ]}
    >
      {isOverPicture ? (
        <Animated.View
          {...setTestId(screenName, VIEW_ID.HEADER_VIEW)}
          style={[styles.headerImgContainer, { opacity: props.opacityDecrease }]}
        >
          {parts}
        </Animated.View>
      ) : (
        <Animated.View
          style={[styles.stickyHeaderContainer, isFloating && { opacity: props.opacityIncrease }]}
        >
          {parts}
        </Animated.View>
      )}
      {props.showGradientShadowAndroid && isAndroid() && !isOverPicture && !isDark && (
        <K3VLinearGradient colors={SHADOW} style={styles.shadow} />
      )}
    </View>
  );
}
