/*
 * Picks the logo to draw above a form by the kind of app that is running. BrandLogo decides first
 * and then mounts one of two components, so the selectors of the other never run. Both share the
 * same sizing and are hidden from screen readers as decoration.
 */
import { Image } from 'react-native';
import { getYumviaLogoStatus } from '#/K3VBaseModule/Config/FeatureGates/LogoGetters';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { useAuthStyle } from '../Styles/useAuthStyle';

/**
 * Comes last in the style arrays, so its width and top margin win over those of applogo.
 */
const IN_LINE = { width: '100%', marginTop: 12 } as const;

function ProductLogo() {
  const { applogo } = useAuthStyle();
  const gate = useAppSelector(selectCountryBaseFeatureGateResponse)?.yumvia_logo;
  return (
    <Image
      source={getYumviaLogoStatus(gate)}
      resizeMode="contain"
      style={[applogo, IN_LINE]}
      aria-hidden
    />
  );
}

function ChainLogo() {
  const { applogo } = useAuthStyle();
  // Any step of this chain may be missing, and then the image gets an undefined uri. An empty
  // logo_url also falls through to website_logo_url, because the choice is made with || and not
  // ??.
  const images = useAppSelector((state) => selectS3Response(state)?.config?.images);
  return (
    <K3VFastImage
      source={{ uri: images?.logo_url || images?.website_logo_url }}
      resizeMode="contain"
      style={[applogo, IN_LINE]}
      accessible={false}
    />
  );
}

/** Over the forms of narrow screens; a single takeaway's app shows none. */
export function BrandLogo() {
  if (isCustomerApp()) return null;
  return isYumviaApp() ? <ProductLogo /> : <ChainLogo />;
}
