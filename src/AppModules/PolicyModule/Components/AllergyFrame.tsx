import { useWindowDimensions, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { WebView } from '#/platform/ui/webView';
import { ON_WIDE_PAGE, policyCard } from './policyCard';

const SCREEN_NAME = 'web_view';

/** The takeaway's own page about allergens, on its site. */
export function AllergyFrame({ address }: { readonly address: string }) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.card, isWide && ON_WIDE_PAGE, { height: height * 0.8 }]}>
      {isWide && (
        <K3VTouchableOpacity
          screenName={SCREEN_NAME}
          id="back_button"
          onPress={() => handleReplace(SCREEN_OPTIONS.BASKET.route_name)}
          style={styles.back}
        >
          <K3VIcon icon={FONT_ICON.BACK} size={24} />
          <K3VText screenName={SCREEN_NAME} id="back_text" style={styles.backText}>
            {texts.BACK}
          </K3VText>
        </K3VTouchableOpacity>
      )}
      <WebView title={texts.ALLERGY_INFORMATION} url={address} testID="web_view" />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: { ...policyCard(colors), overflow: 'hidden' },
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    padding: 16,
  },
  backText: { ...typography('MEDIUM', 16), color: colors.textMain },
}));
