/*
 * Shows one of two fixed web pages inside the app, with a spinner while it loads. The route's
 * address is only compared with the winners' page and is never loaded itself.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { userAgent } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { WebView } from '#/platform/ui/webView';
import { WindowHighPage } from '#/Web/Page/WindowHighPage';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { GUESS_SCORE_CONSTANTS } from '../../OrderScreenConstants';

/**
 * The two addresses that this screen can load; a further page needs a constant and a case of its
 * own.
 */
const { TERMS_AND_CONDITIONS_URL, LUCKY_DRAW_WINNERS_URL } = GUESS_SCORE_CONSTANTS;

/** The winners of the score game when asked for, else its terms. */
export default function GuessScoreTermsConditions({
  route,
}: ScreenProps<'guess_score_terms_and_conditions'>) {
  const texts = useTexts();
  const { primaryColor } = useColors();
  // A site's address can carry any page here, which would then pass for the app's own.
  const isWinners = route.params?.url === LUCKY_DRAW_WINNERS_URL;
  // Address and title follow the same flag, so they can't disagree. A route without params, or
  // with any other address, gets the terms.
  return (
    <SafeAreaView style={styles.fill}>
      <WindowHighPage>
        <WebView
          {...setTestId(
            SCREEN_OPTIONS.GUESS_SCORE_TERMS_AND_CONDITIONS.route_name,
            VIEW_ID.GUESS_SCORE_WEBVIEW,
          )}
          url={isWinners ? LUCKY_DRAW_WINNERS_URL : TERMS_AND_CONDITIONS_URL}
          title={isWinners ? texts.VIEW_RESULT : texts.T_AND_C_TEXT}
          userAgent={userAgent}
          loadingView={
            <View style={styles.loader}>
              <ActivityIndicator color={primaryColor} />
            </View>
          }
          style={styles.fill}
        />
      </WindowHighPage>
    </SafeAreaView>
  );
}

/**
 * The loader is laid over its container's full area, which puts the spinner in the middle.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
