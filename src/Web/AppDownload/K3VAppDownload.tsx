import { View } from 'react-native';
import { VIEW_ID } from '#/AppModules/OrderManagementModule/OrderManagementViewIds';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { openLinkInNewTab } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isYumviaDomain } from '#/K3VBaseModule/Utils/Platform';
import { AppBadges } from './AppBadges';

const address = AppConfig.TRACKIER_APP_DOWNLOAD_LINK;
/** Tells the product which of its own sites has brought a customer to the app. */
const DETOUR = { address, open: () => openLinkInNewTab(address) };

/** In the footer: there is an app too. */
export function K3VAppDownload({ screenName }: { readonly screenName: string }) {
  const styles = useStyles();
  const texts = useTexts();
  const text = { screenName, id: VIEW_ID.DOWNLOAD_APP_TEXT };
  return (
    <View style={styles.block}>
      <View>
        <K3VText {...text} style={styles.text}>
          {texts.DOWNLOAD}
        </K3VText>
        <K3VText {...text} style={[styles.text, styles.bold]}>
          {texts.GET_EXCLUSIVE_DISCOUNTS}
        </K3VText>
      </View>
      <AppBadges
        screenName={screenName}
        detour={!isCustomerApp() && isYumviaDomain() ? DETOUR : undefined}
      />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  block: { gap: 8 },
  text: typography('REGULAR', 14, 20),
  bold: typography('BOLD', 14, 20),
}));
