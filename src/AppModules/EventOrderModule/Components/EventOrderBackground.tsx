/*
 * Draws the common frame around the pages of an event order: the background picture, a logo at the
 * bottom and, except on the list of events, an arrow back. Where the arrow leads depends on a flag
 * in the store that tells whether the customer came from the basket.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getYumviaLogoStatus } from '#/K3VBaseModule/Config/FeatureGates/LogoGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectCustomerWebCSS } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VImageBackground } from '#/K3VBaseModule/UI/CustomUI/K3VImageBackground/K3VImageBackground';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { touchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { Picture } from '#/platform/ui/picture';
import { VIEW_ID } from '../EventOrderConstants';
import { selectIsfromBasketFlow } from '../EventOrderSelectors';
import { useEventOrderStyle } from '../Styles/eventOrderStyle';

/**
 * `screenName` does two things: it goes into the arrow's test id, and compared with the route name
 * of the event list it decides whether there is an arrow.
 */
interface EventOrderBackgroundProps {
  readonly screenName: string;
  readonly children: ReactNode;
}

function BackArrow({ screenName }: { readonly screenName: string }) {
  const styles = useEventOrderStyle();
  const texts = useTexts();
  const navigation = useNavigation();
  const isWide = useIsWide();
  const isFromBasket = useAppSelector(selectIsfromBasketFlow);
  // A customer who came from the basket is sent to a named page, not to the previous one: 'basket'
  // on a wide screen, 'checkout' on a narrow one. Otherwise the arrow goes back through the
  // navigation's history.
  function back() {
    if (isFromBasket) handleNavigation(isWide ? 'basket' : 'checkout');
    else handleSafeGoBack(navigation);
  }
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.BACK_ARROW_VIEW}
      aria-label={texts.BACK}
      hitSlop={touchArea(10, 10, 30, 10)}
      style={styles.backArrow}
      onPress={back}
    >
      <K3VIcon icon={FONT_ICON.BACK} size={22} />
    </K3VTouchableOpacity>
  );
}

/** The frame of an event order's pages. */
export function EventOrderBackground({ screenName, children }: EventOrderBackgroundProps) {
  const styles = useEventOrderStyle();
  // The bottom inset is used twice, as padding for the page's content and as the offset of the
  // logo's strip, so both keep clear of the device's edge.
  const { top, bottom } = useSafeAreaInsets();
  // Optional, as the customer's own styling may not be there. Without a valid string the
  // background gets `null` as its source, and the page is drawn without a picture.
  const ownPicture = useAppSelector(selectCustomerWebCSS)?.eventBgImage;
  const gates = useAppSelector(selectCountryBaseFeatureGateResponse);
  return (
    <K3VImageBackground
      source={isValidString(ownPicture) ? { uri: String(ownPicture) } : null}
      style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
    >
      {/* First, so that it lies under a long list, not over its texts. */}
      <View style={[styles.poweredBy, { bottom }]}>
        <Picture
          source={getYumviaLogoStatus(gates?.yumvia_logo)}
          resizeMode="contain"
          style={styles.poweredByPicture}
        />
      </View>
      {screenName !== SCREEN_OPTIONS.EVENT_ORDER.route_name && (
        <View style={styles.topRow}>
          <BackArrow screenName={screenName} />
        </View>
      )}
      {children}
    </K3VImageBackground>
  );
}
