/*
 * Invites the customer to install the app with two lines of text above the store badges.
 * `selectHasApp` answers from the Redux state whether there is an app to offer; the box draws
 * without asking it, so the choice to show the box lies with whoever mounts it.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { AppBadges } from '#/Web/AppDownload/AppBadges';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { showAppDownloadView } from '../../Utils/storeLinks';

const SCREEN = SCREEN_NAME.ORDER_HISTORY;

/**
 * Undefined while the state has no initial web config or the config has no links, hence the `??
 * {}` where it is read.
 */
const selectAppLinks = ({ appState }: RootState) => appState.initialConfigWeb?.appUrl;

/** Whether the app can be had from a shop. */
export const selectHasApp = (state: RootState): boolean => {
  // Any one yes is enough: the store config can decide alone, and so can a single link that passes
  // the guard, whatever the other one holds.
  const { androidStoreUrl, iosStoreUrl } = selectAppLinks(state) ?? {};
  return (
    showAppDownloadView(selectStoreConfigResponse(state)) ||
    [androidStoreUrl, iosStoreUrl].some(isValidNotEmptyString)
  );
};

/** Beside the orders of a site: there is an app too. */
export function DownloadBox() {
  const styles = useStyles();
  const texts = useTexts();
  const { isTabletLandscapeMode, isSmallScreenMode } = useScreenModes();
  const isCentred = isTabletLandscapeMode || isSmallScreenMode;
  // Either a style or `false`. React Native skips `false` in a style array, so both texts can list
  // it without a condition.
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
        <AppBadges screenName={SCREEN} />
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
  badges: { paddingTop: 16 },
}));
