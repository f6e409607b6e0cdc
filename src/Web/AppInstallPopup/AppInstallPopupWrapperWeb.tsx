import { Image, Text, View } from 'react-native';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { openLinkInNewTab } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { reachable } from '#/platform/network/reachable';
import { browserPage } from '#/platform/page/browserPage';

interface AppInstallPopupProps {
  readonly storeConfigResponse: StoreConfiguration | null | undefined;
  readonly android_link: string | undefined;
  readonly ios_link: string | undefined;
  /** Closes it and keeps it closed for a while. */
  readonly handleAppPopUP: () => void;
}

const isApplePhone = () => /iPhone|iPad|iPod/.test(browserPage.userAgent());

/** A card over the foot of the page, above the tabs. */
export function AppInstallPopupWrapperWeb({
  storeConfigResponse,
  android_link,
  ios_link,
  handleAppPopUP,
}: AppInstallPopupProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const address = isApplePhone() ? ios_link : android_link;
  if (!address) return null;
  const logo = storeConfigResponse?.logo_url;
  return (
    <View
      id="app_install_popup"
      role="complementary"
      aria-label={texts.DOWNLOAD}
      style={styles.card}
    >
      {logo ? <Image aria-hidden source={{ uri: reachable(logo) }} style={styles.logo} /> : null}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {storeConfigResponse?.name}
        </Text>
        <Text style={styles.reason}>{texts.GET_OUR_APP}</Text>
        <K3VLinkButton
          to={address}
          action={() => {
            handleAppPopUP();
            openLinkInNewTab(address);
          }}
          style={styles.button}
        >
          <Text style={styles.label}>{texts.DOWNLOAD}</Text>
        </K3VLinkButton>
      </View>
      <K3VIcon
        name={FONT_ICON.CLOSE}
        size={20}
        color={colors.textGrey}
        aria-label={texts.CLOSE}
        onPress={handleAppPopUP}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    position: 'absolute',
    right: 12,
    bottom: 72,
    left: 12,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    maxWidth: 480,
    marginHorizontal: 'auto',
    padding: 16,
    paddingBottom: 8,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 4px 24px rgba(0,0,0,0.24)',
  },
  logo: { width: 48, height: 48, borderRadius: 12 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { ...typography('BOLD'), fontSize: 16, color: colors.textMain },
  reason: { ...typography('REGULAR'), fontSize: 14, color: colors.textGrey },
  button: { minHeight: 44, justifyContent: 'center' },
  label: { ...typography('BOLD'), fontSize: 14, color: brandText(colors) },
}));
