import { Image, Text } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { getDefaultAppSignatureLogo } from '#/K3VBaseModule/Config/FeatureGates/LogoGetters';
import { selectThemeEnabled } from '#/K3VBaseModule/Selectors/UserSelectors';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { reachable } from '#/platform/reachable';
import { useHeaderStyles } from './useHeaderStyles';
import { useLogoLink } from './useLogoLink';

/** The logo as the site or the takeaway has set it; phones bring the flavour's own. */
function useLogoSource() {
  const takeaway = useSelector(({ appState }: RootState) => appState.storeConfigResponse);
  const site = useSelector(({ appState }: RootState) => appState.initialConfigWeb);
  const hasTheme = useSelector(selectThemeEnabled);
  if (!isWeb()) return getDefaultAppSignatureLogo();
  const address =
    isCustomerApp() || hasTheme ? takeaway?.website_logo_url : site?.images?.websiteLogoUrl;
  return typeof address === 'string' && address !== '' ? { uri: reachable(address) } : undefined;
}

/** The brand, on the left of the header in wide layouts; leads back to the start. */
export function HeaderLogo() {
  const styles = useHeaderStyles();
  const { navbarMenuTextColor } = useColors();
  const source = useLogoSource();
  const { target, open } = useLogoLink();
  const appName = useSelector(({ appState }: RootState) => appState.appName);
  const takeawayName = useSelector(({ appState }: RootState) => appState.storeConfigResponse?.name);
  const name = (isCustomerApp() && takeawayName) || appName || AppConfig.APP_NAME;
  return (
    <K3VLinkButton
      screenName="header"
      id="header_logo"
      to={target}
      action={open}
      aria-label={name}
      style={styles.logoLink}
    >
      {source ? (
        <Image
          id="header_logo_img"
          source={source}
          resizeMode="contain"
          style={styles.portalLogo}
        />
      ) : (
        <Text style={[styles.logoText, isCustomerApp() && { color: navbarMenuTextColor }]}>
          {name}
        </Text>
      )}
    </K3VLinkButton>
  );
}
