/*
 * Fills the safe area with a web page and swaps it for a message with a retry button once the web
 * view reports a failure. One piece of state, hasFailed, decides which of the two is mounted:
 * onFailed sets it and the button clears it. FallbackScreen and TakeawayFallbackScreen supply the
 * url, and a null goes on to the WebView as it is.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { getAppName } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { WebView } from '#/platform/ui/webView';

const SCREEN_NAME = 'Fallback Screen';
const WEB_VIEW_ID = 'web_view';
/** As a desktop browser the page shows itself whole, without asking people into the app. */
const DESKTOP_BROWSER =
  'Mozilla/5.0 (Windows NT 6.1) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/67.0.3396.99 Safari/537.36';

/** The site in place of the app's own screens. */
export function FallbackPage({ url }: { readonly url: string | null }) {
  const styles = useStyles();
  const texts = useTexts();
  // While this is true the WebView is unmounted, so trying again mounts a new one instead of
  // reviving the one that failed.
  const [hasFailed, setHasFailed] = useState(false);
  // The empty list ties the log to mounting: a failure or a retry only changes state and doesn't
  // log the screen again.
  useEffect(() => logScreen(SCREEN_NAME), []);

  return (
    <SafeAreaView style={styles.page}>
      {hasFailed ? (
        <View style={styles.failure}>
          <K3VText style={styles.message}>{texts.LOOK_LIKE_SOMETHING_WENT_WRONG}</K3VText>
          <K3VButton title={texts.TRY_AGAIN} onPress={() => setHasFailed(false)} />
        </View>
      ) : (
        <WebView
          url={url}
          title={getAppName() ?? ''}
          userAgent={DESKTOP_BROWSER}
          onFailed={() => setHasFailed(true)}
          {...setTestId(SCREEN_NAME, WEB_VIEW_ID)}
        />
      )}
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24 },
  message: { textAlign: 'center' },
}));
