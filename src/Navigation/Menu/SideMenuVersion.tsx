/*
 * Shows the app's logos and version number as one pressable block, with a link to join the beta
 * above it in some builds. The build's flavour picks the logos: the Yumvia app shows the given
 * logo, while a franchise app shows the website's logo, the given one, both or neither. The
 * version number is drawn in every case, and a press anywhere on the block calls handleVersion
 * unless it is disabled.
 */
import { Image, type ImageRequireSource, Text, View } from 'react-native';
import { handleJoinBetaClick } from '#/AppModules/OrderManagementModule/Utils/storeLinks';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_NAME, VIEW_ID } from '#/K3VBaseModule/Navigation/SideMenuConstants';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getVersionNumber } from '#/K3VBaseModule/Utils/DeviceInfo';
import { isFranchiseApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { reachable } from '#/platform/network/reachable';

interface SideMenuVersionProps {
  readonly handleVersion: () => void;
  /** The product's logo, as the country wants it. */
  readonly yumvia_logo: ImageRequireSource;
  readonly disabled?: boolean;
  /**
   * Decides three things: whether the Yumvia app offers the beta link, whether the block gets its
   * extra vertical margin (only when false), and which version text getVersionNumber returns.
   */
  readonly isMobileDevice: boolean;
  /**
   * Read only in a franchise app. Null, undefined and an empty string all leave out the picture
   * and the separator with it.
   */
  readonly websiteLogoUrl?: string | null;
  /**
   * Also read only in a franchise app. The separator needs both this and a website logo, so a
   * single logo never has a line beside it.
   */
  readonly showPoweredByYumviaLogo?: boolean;
}

/**
 * A sibling of the version block, not a child, so a press here doesn't run handleVersion as well.
 * The hitSlop widens the touch area by 12 on each side, as the small text alone would be hard to
 * hit.
 */
function JoinBetaLink() {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <K3VTouchableOpacity
      role="link"
      screenName={SCREEN_NAME.SIDE_MENU}
      id={VIEW_ID.JOIN_BETA_TEXT}
      hitSlop={12}
      onPress={handleJoinBetaClick}
    >
      <Text style={styles.beta}>{texts.JOIN_BETA_TEXT}</Text>
    </K3VTouchableOpacity>
  );
}

/** Whose app this is and which version, at the foot of the account page. */
export function SideMenuVersion({
  handleVersion,
  yumvia_logo,
  disabled = false,
  isMobileDevice,
  websiteLogoUrl,
  showPoweredByYumviaLogo = false,
}: SideMenuVersionProps) {
  const styles = useStyles();
  // One element for two places: alone in the Yumvia app, and after the website's logo in a
  // franchise app. A change to its size or style shows in both.
  const logo = <Image source={yumvia_logo} resizeMode="contain" style={styles.logo} />;
  return (
    <View style={styles.block}>
      {isYumviaApp() && isMobileDevice && <JoinBetaLink />}
      <K3VTouchableOpacity
        screenName={SCREEN_NAME.SIDE_MENU}
        id={VIEW_ID.APP_VERSION_TEXT}
        disabled={disabled}
        style={[styles.version, !isMobileDevice && styles.roomy]}
        onPress={handleVersion}
      >
        {isYumviaApp() && logo}
        {isFranchiseApp() && (
          <View style={styles.logos}>
            {websiteLogoUrl ? (
              <Image
                source={{ uri: reachable(websiteLogoUrl) }}
                resizeMode="contain"
                style={styles.logo}
              />
            ) : null}
            {websiteLogoUrl && showPoweredByYumviaLogo ? <View style={styles.separator} /> : null}
            {showPoweredByYumviaLogo && logo}
          </View>
        )}
        <Text style={styles.text}>{getVersionNumber(isMobileDevice)}</Text>
      </K3VTouchableOpacity>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  block: { width: '100%', alignItems: 'center' },
  beta: {
    padding: 3,
    ...typography('REGULAR', 12),
    color: legibleOn(colors.white, colors.blue),
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
  version: { alignItems: 'center', minHeight: 44, justifyContent: 'center' },
  roomy: { marginVertical: 30 },
  logos: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // A browser would take the picture's own width.
  logo: { width: 85, height: 15, margin: 5 },
  separator: { width: 1, height: 15, marginLeft: 7, backgroundColor: colors.borderColor },
  text: {
    ...typography('REGULAR', 10),
    color: colors.textGrey,
    textAlign: 'center',
  },
}));
