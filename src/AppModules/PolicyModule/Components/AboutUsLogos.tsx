/*
 * Draws the product's logo alone in the Yumvia app, and elsewhere a narrow row with the chain's
 * logo, the product's badge, or both. The logo comes from the feature gate, the chain's image and
 * the badge's switch from the store.
 */
import { Image, View } from 'react-native';
import { getYumviaLogoStatus } from '#/K3VBaseModule/Config/FeatureGates/LogoGetters';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';

/** Who is behind the app, below its page about us. */
export function AboutUsLogos() {
  const styles = useStyles();
  const gate = useAppSelector(selectCountryBaseFeatureGateResponse)?.yumvia_logo;
  const images = useAppSelector((state) => selectS3Response(state)?.config?.images);
  const showsBadge = useAppSelector(
    ({ appConfiguratorState }) => appConfiguratorState.show_powered_by_yumvia_logo,
  );
  const product = getYumviaLogoStatus(gate);
  // Stands below the hooks, which React needs called in the same order on each render.
  if (isYumviaApp()) {
    return <Image source={product} resizeMode="contain" style={[styles.row, styles.product]} />;
  }
  // An empty address falls through to the website's logo as well. With neither, the divider is
  // left out too, and the badge may stand alone.
  const uri = images?.logo_url || images?.website_logo_url;
  return (
    <View style={[styles.row, styles.chain]}>
      {uri ? <K3VFastImage source={{ uri }} resizeMode="contain" style={styles.half} /> : null}
      {uri && showsBadge ? <View style={styles.divider} /> : null}
      {showsBadge ? <Image source={product} resizeMode="contain" style={styles.half} /> : null}
    </View>
  );
}

/**
 * The height follows from the width: 142 / 5.68 makes the product's logo 25 high.
 */
const useStyles = makeStyles((colors) => ({
  row: { marginLeft: 15, marginBottom: 20, aspectRatio: 5.68, alignSelf: 'flex-start' },
  product: { width: 142 },
  chain: { width: '25%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  half: { width: '50%', height: '100%', flexShrink: 0 },
  divider: { width: 1, height: '100%', backgroundColor: colors.borderColor },
}));
