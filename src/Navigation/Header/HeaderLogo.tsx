/*
 * Draws the brand as a link to the target that useLogoLink gives. Whether it is the site's brand
 * or the takeaway's is settled first, and both the logo's address and the name follow from that.
 * In a browser or a customer app the picture comes from an address in the store, with the name
 * standing in where none is set; elsewhere a built-in picture is shown.
 */
import { lazy, Suspense } from 'react';
import { Image, Text } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { getDefaultAppSignatureLogo } from '#/K3VBaseModule/Config/FeatureGates/LogoGetters';
import { selectThemeEnabled } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { useColors, useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { SiteLogo } from './SiteLogo';
import { useHeaderStyles } from './useHeaderStyles';
import { useLogoLink } from './useLogoLink';

// Only a tablet's app shows it, so no site's first screen waits for it.
const Logo = lazy(async () => ({
  default: (await import('#/K3VBaseModule/Images/Logo/Logo')).Logo,
}));

/** Where the logo lies that the site or, on pages in its colours, the takeaway has set. */
function selectLogo(state: RootState, isOfTakeaway: boolean): string | undefined {
  const { storeConfigResponse, initialConfigWeb } = state.appState;
  // Until storeConfigResponse is there, the empty object leaves both addresses undefined.
  const { website_logo_url, logo_url } = storeConfigResponse ?? {};
  const ofTakeaway = isWeb() ? website_logo_url : logo_url;
  const address = isOfTakeaway ? ofTakeaway : initialConfigWeb?.images?.websiteLogoUrl;
  // Anything but a filled string counts as no logo, so the component shows the name alone.
  return typeof address === 'string' && address !== '' ? address : undefined;
}

/** The brand, in the header of wide layouts; leads back to the start. */
export function HeaderLogo({ isOfSite = false }: { isOfSite?: boolean }) {
  const styles = useHeaderStyles();
  const { navbarMenuTextColor } = useColors();
  const isDark = useIsDark();
  const isThemed = useAppSelector(selectThemeEnabled);
  // isOfSite wins over the other two conditions, which lets a header show the site's logo beside
  // that of a themed takeaway.
  const isOfTakeaway = !isOfSite && (isCustomerApp() || isThemed);
  const siteLogo = useAppSelector((state) => selectLogo(state, isOfTakeaway));
  const { target, open } = useLogoLink();
  const appName = useAppSelector(({ appState }) => appState.appName);
  const takeawayName = useAppSelector(({ appState }) => appState.storeConfigResponse?.name);
  // Empty names are passed over like missing ones. The result is also the link's label, so the
  // link can be read out when only a picture is drawn.
  const name = (isOfTakeaway && takeawayName) || appName || AppConfig.APP_NAME;
  const nameText = (
    <Text style={[styles.logoText, isCustomerApp() && { color: navbarMenuTextColor }]}>{name}</Text>
  );
  // The picture's letters are drawn for a light ground.
  const builtInLogo = isDark ? (
    <Suspense>
      <Logo size={36} name={AppConfig.APP_NAME} />
    </Suspense>
  ) : (
    <Image
      id="header_logo_img"
      source={getDefaultAppSignatureLogo()}
      resizeMode="contain"
      style={styles.portalLogo}
    />
  );
  // The name goes along as an element, because SiteLogo draws it beside a narrow picture and in
  // place of one that can't be measured.
  const setLogo = siteLogo ? <SiteLogo address={siteLogo} name={nameText} /> : nameText;
  return (
    <K3VLinkButton
      screenName="header"
      id="header_logo"
      to={target}
      action={open}
      aria-label={name}
      style={[styles.logoLink, { outlineColor: navbarMenuTextColor }]}
    >
      {isWeb() || isCustomerApp() ? setLogo : builtInLogo}
    </K3VLinkButton>
  );
}
