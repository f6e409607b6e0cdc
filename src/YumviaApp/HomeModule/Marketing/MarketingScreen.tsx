/*
 * Shows one configured picture over the whole screen and goes back when it is pressed. The
 * picture's address comes from the configuration in the store, so a change there redraws the
 * screen or empties it while it is open. The button and the area around it share one closing
 * function, which acts only while the screen is in front. Showing is reported to analytics from an
 * effect that runs on mounting.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { getMarketingBannerURL } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VCustomStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VCustomStatusBar';
import { K3VTouchableWithoutFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableWithoutFeedback/K3VTouchableWithoutFeedback';
import { VIEW_ID } from '../YumviaHomeViewIds';

/** A picture over the whole screen, once a launch; a press anywhere closes it. */
export default function MarketingScreen({ navigation, route }: ScreenProps<'marketing_screen'>) {
  const texts = useTexts();
  // Read through the store's hook, so that switching the banner off takes effect on a screen that
  // is already open.
  const imageUrl = getMarketingBannerURL(useAppSelector(selectS3Response));
  const screenName = route.name;
  // An effect event reads the current address without making it a dependency; as a dependency, a
  // changed address would report the screen again.
  const logShown = useEffectEvent(() =>
    trackEvent(SEGMENT_EVENTS.MARKETING_PROMOTION_BANNER_DISPLAYED, { imageUrl }),
  );
  useEffect(() => logShown(), []);
  // This has to stay below the hooks: the address can vanish between two drawings, and React needs
  // the same hooks in the same order each time.
  if (!imageUrl) return null;
  function close() {
    // A second press would close the list below too.
    if (navigation.isFocused()) navigation.goBack();
  }
  // Order makes the layers: the picture comes first, and the pressable area is stretched over it
  // with the button inside, so a press beside the button closes the screen as well.
  return (
    <View style={styles.screen}>
      <K3VCustomStatusBar isDark />
      <K3VImage source={imageUrl} resizeMode="cover" style={styles.picture} />
      {/* Keys and screen readers take the button. */}
      <K3VTouchableWithoutFeedback
        screenName={screenName}
        id={VIEW_ID.MARKETING_BANNER_SCREEN}
        accessible={false}
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={close}
      >
        <View style={styles.foot}>
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.MARKETING_BANNER_CONTINUE_BUTTON}
            title={texts.CONTINUE}
            uppercase
            onPress={close}
          />
        </View>
      </K3VTouchableWithoutFeedback>
    </View>
  );
}

/**
 * The foot is taken out of the flow and set 35 above the lower edge; on a screen 360 wide it
 * measures 324, centred.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  foot: { position: 'absolute', bottom: 35, width: '90%', alignSelf: 'center' },
});
