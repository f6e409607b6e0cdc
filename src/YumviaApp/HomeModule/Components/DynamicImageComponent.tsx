/*
 * Draws a promotion picture that may lead somewhere when pressed. On narrow screens its height
 * follows from the measured shape of the picture and the laid-out width of the frame; on wide ones
 * it is fixed. A press takes the first target there is: the caller's handler, a link, or a screen
 * from the configuration. With none of these the picture is drawn without anything to press.
 */
import { useEffect, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type {
  PromotionImageSettings,
  PromotionTarget,
} from '#/K3VBaseModule/AppState/HeaderConfigModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName } from '#/K3VBaseModule/Navigation/RouteTable';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { measurePicture } from '#/platform/ui/picture';

interface DynamicImageProps extends PromotionImageSettings {
  readonly imageUrl: string;
  /** Wins over the link and the routes. */
  readonly handleOnPress?: () => void;
  /** Where a press leads; "Offers" unless told. */
  readonly 'aria-label'?: string;
}

const LANDSCAPE_HEIGHT = 180;

function navigateToScreen({ screen, nestedScreen, routeParams }: PromotionTarget) {
  // The screen's name comes from configuration, so one that is no known route is turned into
  // undefined here.
  if (!isRouteName(screen)) return handleNavigation(undefined);
  // With a nested screen the route parameters go to that one, wrapped in the parameters of the
  // outer screen.
  handleNavigation(
    screen,
    nestedScreen ? { screen: nestedScreen, params: routeParams } : routeParams,
  );
}

function handleDeeplinkNavigation(targets: DynamicImageProps['deepLinkParams'], isWide: boolean) {
  // A wide screen without a landscape target falls back to the same two as a narrow one; with no
  // target at all the press leads nowhere.
  const target = (isWide && targets?.landscape) || targets?.potrait || targets?.defaults;
  if (target) navigateToScreen(target);
}

/** Of most banners: they keep about this much room free until they come. */
const USUAL_RATIO = 4;

/** Width by height; none for a picture that can't be had. */
function useAspectRatio(address: string) {
  // At the starting ratio of 4, a frame 360 wide keeps a height of 90 free.
  const [aspectRatio, setAspectRatio] = useState<number | undefined>(USUAL_RATIO);
  useEffect(() => {
    // Cleared when the address changes or the component goes, so a late answer for the old picture
    // can't overwrite the ratio of the new one.
    let isWanted = true;
    // A size of 0 by 0 would give NaN and a width of 0 a ratio of 0; both become undefined, as for
    // a picture that fails to load.
    measurePicture(address).then(
      ({ width, height }) => isWanted && setAspectRatio(width / height || undefined),
      () => isWanted && setAspectRatio(undefined),
    );
    return () => {
      isWanted = false;
    };
  }, [address]);
  return aspectRatio;
}

/** A promotion picture as wide as its frame. */
export function DynamicImageComponent(props: DynamicImageProps) {
  const { imageUrl, webImageUrl, handleOnPress, linkingUrl, deepLinkParams } = props;
  const texts = useTexts();
  const isWide = useIsWide();
  const aspectRatio = useAspectRatio(imageUrl);
  // Until it is laid out: the first drawing would leave no room.
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  // A picture of 1200 by 400 has a ratio of 3, so a width of 360 gives a height of 120. Without a
  // ratio the height stays undefined and the style sets none.
  const height = isWide ? LANDSCAPE_HEIGHT : aspectRatio && width / aspectRatio;

  function onPress() {
    // Reported before the press leads away, whichever target follows.
    if (props.trackOnClick) trackEvent(SEGMENT_EVENTS.ORDER_TRACKING_PROMOTION_BANNER_CLIKED);
    if (handleOnPress) handleOnPress();
    else if (isValidString(linkingUrl)) void openLink(linkingUrl);
    else handleDeeplinkNavigation(deepLinkParams, isWide);
  }

  // Only imageUrl is measured. The web picture can do without, as it is shown on wide screens
  // alone, where the height is fixed. The custom style comes last and may override that height.
  const picture = (
    <K3VImage
      source={isWide && isValidString(webImageUrl) ? webImageUrl : imageUrl}
      resizeMode={props.resizeMode ?? 'cover'}
      style={[styles.picture, { height }, props.customImageStyle]}
    />
  );
  return (
    <View
      style={props.customImageViewStyle}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {handleOnPress || isValidString(linkingUrl) || deepLinkParams ? (
        <K3VTouchableOpacity
          aria-label={props['aria-label'] ?? texts.OFFERS_TITLE}
          activeOpacity={0.8}
          onPress={onPress}
        >
          {picture}
        </K3VTouchableOpacity>
      ) : (
        picture
      )}
    </View>
  );
}

// As wide as its frame, less the margins that the configuration gives it.
const styles = StyleSheet.create({ picture: { alignSelf: 'stretch' } });
