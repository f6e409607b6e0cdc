import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { HyperlinkText } from '#/K3VBaseModule/UI/CustomUI/HyperlinkText/HyperlinkText';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../AuthConstants';
import { useSignUpStyle } from '../Styles/useSignUpStyle';

const { TERMS_AND_CONDITIONS, TERMS_OF_USE, PRIVACY_POLICY } = SCREEN_OPTIONS;
type Policy = (
  | typeof TERMS_AND_CONDITIONS
  | typeof TERMS_OF_USE
  | typeof PRIVACY_POLICY
)['route_name'];

/** What somebody agrees to by going on, with links to read it. */
export function PolicyLine({ screenName }: { readonly screenName: string }) {
  const texts = useTexts();
  const styles = useSignUpStyle();
  /** What follows a link stays with it at the end of a line. */
  const linkTo = (page: Policy, id: string, name: string, after?: string) => (
    <View style={styles.policyLink}>
      <HyperlinkText
        screenName={screenName}
        id={id}
        name={name}
        style={styles.linkStyle}
        onPress={() => handleNavigation(page, { showBackButton: true })}
      />
      {after && <K3VText style={styles.commonTextStyle}>{after}</K3VText>}
    </View>
  );
  return (
    <View style={styles.privacyPolicyView}>
      <K3VText style={styles.commonTextStyle}>{texts.PRIVACY_POLICY_TEXT}</K3VText>
      {linkTo(
        TERMS_AND_CONDITIONS.route_name,
        VIEW_ID.TERMS_AND_CONDITIONS_TEXT,
        texts.TERMS_AND_CONDITIONS,
        texts.PRIVACY_POLICY_COMMA,
      )}
      {linkTo(TERMS_OF_USE.route_name, VIEW_ID.TERMS_OF_USE_TEXT, texts.TERMS_OF_USE, ' ')}
      <K3VText style={styles.commonTextStyle}>{texts.PRIVACY_POLICY_AND}</K3VText>
      {linkTo(PRIVACY_POLICY.route_name, VIEW_ID.PRIVACY_POLICY_TEXT, texts.PRIVACY_POLICY)}
    </View>
  );
}
