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

/** A bar below the page, which makes room for it: a form's end or a table to book stays in reach. */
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
      style={styles.bar}
    >
      {logo ? <Image aria-hidden source={{ uri: reachable(logo) }} style={styles.logo} /> : null}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {storeConfigResponse?.name}
        </Text>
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
  bar: {
    // A sheet takes the whole window, and its button stands at the foot.
    zIndex: -1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderColor: colors.greyDark,
    backgroundColor: colors.white,
  },
  logo: { width: 44, height: 44, borderRadius: 10 },
  texts: { flex: 1, alignItems: 'flex-start' },
  name: { ...typography('REGULAR'), fontSize: 14, paddingTop: 6, color: colors.textGrey },
  button: { minHeight: 44, justifyContent: 'center' },
  label: { ...typography('BOLD'), fontSize: 14, color: brandText(colors) },
}));
