import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { IMAGES } from '#/AppModules/MenuModule/MenuConstants';
import { OS_PLATFORM } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { Picture } from '#/platform/ui/picture';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { getStoreURL, handleDownloadAppClick, showAppDownloadView } from '../../Utils/storeLinks';

const SCREEN = SCREEN_NAME.ORDER_HISTORY;

const selectAppLinks = ({ appState }: RootState) => appState.initialConfigWeb?.appUrl;

/** Whether the app can be had from a shop. */
export const selectHasApp = (state: RootState): boolean => {
  const { androidStoreUrl, iosStoreUrl } = selectAppLinks(state) ?? {};
  return (
    showAppDownloadView(selectStoreConfigResponse(state)) ||
    [androidStoreUrl, iosStoreUrl].some(isValidNotEmptyString)
  );
};

const BADGES = [
  {
    platform: OS_PLATFORM.iOS,
    id: VIEW_ID.DOWNLOAD_ON_APPSTORE_BUTTON,
    label: 'App Store',
    picture: IMAGES.APP_STORE,
    links: ['ios_link', 'iosStoreUrl'],
  },
  {
    platform: OS_PLATFORM.ANDROID,
    id: VIEW_ID.DOWNLOAD_ON_PLAYSTORE_BUTTON,
    label: 'Google Play',
    picture: IMAGES.PLAY_STORE,
    links: ['android_link', 'androidStoreUrl'],
  },
] as const;

/** Beside the orders of a site: there is an app too. */
export function DownloadBox() {
  const styles = useStyles();
  const texts = useTexts();
  const { isTabletLandscapeMode, isSmallScreenMode } = useScreenModes();
  const store = useAppSelector(selectStoreConfigResponse);
  const links = getStoreURL(store, useAppSelector(selectAppLinks));
  const isCentred = isTabletLandscapeMode || isSmallScreenMode;
  const centred = isCentred && styles.centred;
  return (
    <View style={[styles.box, isCentred && styles.centredBox]}>
      <K3VText screenName={SCREEN} id={VIEW_ID.DOWNLOAD_APP_TEXT} style={[styles.text, centred]}>
        {texts.DOWNLOAD}
      </K3VText>
      <K3VText
        screenName={SCREEN}
        id={VIEW_ID.DOWNLOAD_APP_TEXT}
        style={[styles.text, styles.bold, centred]}
      >
        {texts.GET_EXCLUSIVE_DISCOUNTS}
      </K3VText>
      <View style={styles.badges}>
        {BADGES.filter((badge) =>
          badge.links.some((name) => isValidNotEmptyString(links?.[name])),
        ).map(({ platform, id, label, picture }) => (
          <K3VTouchableOpacity
            key={platform}
            role="link"
            aria-label={label}
            screenName={SCREEN}
            id={id}
            onPress={() => void handleDownloadAppClick(platform, links)}
          >
            <Picture source={{ uri: picture }} style={styles.badge} resizeMode="contain" alt="" />
          </K3VTouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: { padding: 20, borderRadius: 12, backgroundColor: colors.white },
  centredBox: { alignItems: 'center' },
  text: { ...typography('REGULAR', 18), color: colors.textMain },
  bold: typography('BOLD', 18),
  centred: { textAlign: 'center' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingTop: 16 },
  badge: { width: 130, height: 43 },
}));
