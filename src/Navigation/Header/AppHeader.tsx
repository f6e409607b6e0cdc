/*
 * Draws the bar above a screen and tells the store how high it is. AppHeader works out height and
 * colours, then hands its props to WideContent or NarrowContent by the width of the layout. What a
 * screen sets in its options can replace the standard parts or add to them. An error thrown while
 * drawing either content leaves the bar standing with just the back button in it.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorBoundary } from '#/App/ErrorBoundary';
import { setDynamicHeaderHeight } from '#/K3VBaseModule/AppState/StartupActions';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectSkipLocationWithTemplate } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectCustomerWebCSS, selectThemeEnabled } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { theme } from '#/K3VBaseModule/UI/Theme/WebTokens';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { StackHeaderProps } from '#/platform/ui/stackNavigator/types';
import { NavigationMenu } from '../Menu/NavigationMenu';
import { AddressComponent } from './AddressComponent';
import { BackButton } from './BackButton';
import { getDefaultHeaderHeight } from './getDefaultHeaderHeight';
import { HeaderLogo } from './HeaderLogo';
import { useHeaderStyles } from './useHeaderStyles';
import { useSiteHeaderHeight } from './useSiteHeaderHeight';

const RECEIPT = SCREEN_OPTIONS.RECEIPT_VIEW_SCREEN.route_name;
const WITHOUT_ADDRESS: readonly string[] = [
  SCREEN_OPTIONS.BRAND_HOME_PAGE.route_name,
  SCREEN_OPTIONS.LOCATE_US.route_name,
];

function useHasAddress(routeName: string): boolean {
  const isParticipant = useAppSelector(selectGroupParticipant);
  const hasTemplate = useAppSelector(selectSkipLocationWithTemplate);
  const skipsLocation = useAppSelector(
    (state) => state.appConfiguratorState.skip_location_for_takeaway_listing,
  );
  // Each of the four conditions is enough to leave the address out; a route in WITHOUT_ADDRESS
  // leaves it out even when none of them holds.
  const isNeeded = !isCustomerApp() && !isParticipant && !hasTemplate && !skipsLocation;
  return isNeeded && !WITHOUT_ADDRESS.includes(routeName);
}

function WideContent({ route, options }: StackHeaderProps) {
  // These hooks stand before the receipt's early return, so that their order is the same for each
  // route.
  const styles = useHeaderStyles();
  const hasAddress = useHasAddress(route.name);
  const isThemed = useAppSelector(selectThemeEnabled);
  const { isLargeScreenMode } = useScreenModes();
  // A receipt may be printed, so it stands alone.
  if (route.name === RECEIPT) return options.headerLeft?.();
  // A headerLeft takes the place of logo and address together. With a theme the first logo is the
  // takeaway's, so on large screens a second one shows the site's.
  return (
    <>
      <View style={styles.leftContainer}>
        {options.headerLeft ? (
          options.headerLeft()
        ) : (
          <>
            <HeaderLogo />
            {hasAddress && <AddressComponent isOfOrder={options.showsOrderAddress} />}
          </>
        )}
      </View>
      {isThemed && isLargeScreenMode && <HeaderLogo isOfSite />}
      <NavigationMenu routeName={route.name} />
    </>
  );
}

function NarrowContent(props: StackHeaderProps) {
  const styles = useHeaderStyles();
  // A headerLeft replaces BackButton entirely, so a screen that sets it has to bring its own way
  // back.
  const { headerLeft, headerRight } = props.options;
  return (
    <>
      <View style={styles.leftContainer}>
        {headerLeft ? headerLeft() : <BackButton {...props} />}
      </View>
      <View style={styles.rightContainer}>{headerRight?.()}</View>
    </>
  );
}

/** The header of every screen that doesn't hide it. */
export function AppHeader(props: StackHeaderProps) {
  const dispatch = useAppDispatch();
  const styles = useHeaderStyles();
  const { top } = useSafeAreaInsets();
  const isWide = useIsWide();
  const { navbarBackgroundColor } = useColors();
  // An empty navColor counts as none, and the bar then keeps the colour of its container style.
  const hasOwnColor = Boolean(useAppSelector(selectCustomerWebCSS)?.navColor);
  const ownHeight = getDefaultHeaderHeight(useSafeAreaFrame(), top);
  // Only null or undefined falls back to ownHeight, which is reckoned from the frame and the top
  // inset.
  const height = useSiteHeaderHeight() ?? ownHeight;
  const { removeHeader, hideElevation, headerStyle } = props.options;

  // Pages and messages reckon with the room that it takes.
  useEffect(() => {
    dispatch(setDynamicHeaderHeight(height));
  }, [height, dispatch]);

  // Comes after the effect, as hooks can't follow an early return; so the height is dispatched for
  // a screen without a header too.
  if (removeHeader) return null;
  // The inset is padding inside the height: a bar of 100 with an inset of 44 leaves 56 for the
  // row. Later styles win, so headerStyle can override colour, height and padding.
  return (
    <View
      id="app_header"
      role="banner"
      style={[
        styles.container,
        !hideElevation && styles.elevationContainer,
        { height, paddingTop: top },
        // The menu's text has the colour that goes with it.
        isWide && isCustomerApp() && hasOwnColor && { backgroundColor: navbarBackgroundColor },
        headerStyle,
      ]}
    >
      <View style={[styles.row, isWide && isWeb() && { maxWidth: theme.containerWidth }]}>
        {/* A screen puts parts of its own here. Whatever fails, the way back stays. */}
        <ErrorBoundary canSendLog fallback={<BackButton {...props} />}>
          {isWide ? <WideContent {...props} /> : <NarrowContent {...props} />}
        </ErrorBoundary>
      </View>
    </View>
  );
}
