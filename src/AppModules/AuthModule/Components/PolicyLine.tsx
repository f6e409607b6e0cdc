import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { HyperlinkText } from '#/K3VBaseModule/UI/CustomUI/HyperlinkText/HyperlinkText';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../AuthConstants';
import { useSignUpStyle } from '../Styles/useSignUpStyle';

/** The policies that an account stands on. */
export const POLICY_PAGES = {
  terms: SCREEN_OPTIONS.TERMS_AND_CONDITIONS.route_name,
  use: SCREEN_OPTIONS.TERMS_OF_USE.route_name,
  privacy: SCREEN_OPTIONS.PRIVACY_POLICY.route_name,
} as const;

/** What somebody agrees to by going on, with links to read it. */
export function PolicyLine({ screenName }: { readonly screenName: string }) {
  const texts = useTexts();
  const styles = useSignUpStyle();
  const linkTo = (page: keyof typeof POLICY_PAGES, id: string, name: string) => (
    <HyperlinkText
      screenName={screenName}
      id={id}
      name={name}
      style={styles.linkStyle}
      onPress={() => handleNavigation(POLICY_PAGES[page], { showBackButton: true })}
    />
  );
  return (
    <View style={styles.privacyPolicyView}>
      <K3VText style={styles.commonTextStyle}>{texts.PRIVACY_POLICY_TEXT}</K3VText>
      {linkTo('terms', VIEW_ID.TERMS_AND_CONDITIONS_TEXT, texts.TERMS_AND_CONDITIONS)}
      <K3VText style={styles.commonTextStyle}>{texts.PRIVACY_POLICY_COMMA}</K3VText>
      {linkTo('use', VIEW_ID.TERMS_OF_USE_TEXT, texts.TERMS_OF_USE)}
      <K3VText style={styles.commonTextStyle}> {texts.PRIVACY_POLICY_AND}</K3VText>
      {linkTo('privacy', VIEW_ID.PRIVACY_POLICY_TEXT, texts.PRIVACY_POLICY)}
    </View>
  );
}
