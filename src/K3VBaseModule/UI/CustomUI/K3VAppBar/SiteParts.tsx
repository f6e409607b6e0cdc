/*
 * Renders the two parts of the app bar that lead somewhere, the logo and the account button. The
 * logo takes its picture address and name from the app state, while useSiteLogo gives it both a
 * link target and the action that a press runs. The account button gets its label and its press
 * behaviour from the same sign-in selector, so what it says and where it leads agree.
 */
import { StyleSheet } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { FONT_ICON } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { Image } from '../Image/Image';
import { K3VLinkButton } from '../K3VLinkButton/K3VLinkButton';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { useSiteLogo } from './useSiteLogo';

export const selectSiteLogo = ({ appState }: RootState) => {
  const address = appState.initialConfigWeb?.images?.websiteLogoUrl;
  // An empty string, or a value that isn't a string, counts as no logo, so SiteLogo passes no
  // source instead of an empty uri.
  return typeof address === 'string' && address !== '' ? address : undefined;
};

/** The site's logo, a link back to the takeaways or to the start. */
export function SiteLogo({ screenName }: { screenName: string }) {
  const { target, open } = useSiteLogo(screenName);
  const address = useAppSelector(selectSiteLogo);
  // With `||` an empty app name also gives way to the configured one; the result is the link's
  // spoken label.
  const name = useAppSelector(({ appState }) => appState.appName) || AppConfig.APP_NAME;
  return (
    <K3VLinkButton to={target} action={open} screenName={screenName} id="logo" aria-label={name}>
      <Image
        source={address ? { uri: address } : undefined}
        screenName={screenName}
        id="header_logo_img"
        resizeMode="contain"
        loading="eager"
        style={styles.logo}
      />
    </K3VLinkButton>
  );
}

/** What readers hear of the button below. */
export function useAccountLabel() {
  const { LOG_IN, MY_ACCOUNT } = useTexts();
  return useAppSelector(selectHasUserLoggedIn) ? MY_ACCOUNT : LOG_IN;
}

/** Leads to the account, by way of the sign-in where that is missing. */
export function AccountButton({ screenName }: { screenName: string }) {
  const dispatch = useAppDispatch();
  const { textMain } = useColors();
  const label = useAccountLabel();
  const isParticipant = useAppSelector(selectGroupParticipant);
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);

  function open() {
    // A group participant's press does nothing, signed in or not, though the button still shows.
    if (isParticipant) return;
    if (isSignedIn) {
      // The account opens as a nested screen of the takeaway list's route, so its name travels in
      // the params.
      const screen = SCREEN_OPTIONS.ACCOUNT.route_name;
      handleNavigation(SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name, { screen });
    } else {
      // The current page has to be read before the navigation below moves away from it.
      dispatch(redirectRouteAction(getCurrentPageFromNavigation()));
      handleNavigation(SCREEN_OPTIONS.SOCIAL_LOGIN.route_name);
    }
  }
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id="login_button"
      aria-label={label}
      hitSlop={7}
      style={styles.account}
      onPress={open}
    >
      <K3VIcon icon={FONT_ICON.USER} size={30} color={textMain} />
    </K3VTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  logo: { aspectRatio: 3.5, height: 45, marginTop: 4 },
  account: { marginLeft: 'auto', marginRight: 10, alignSelf: 'center' },
});
