import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useHref } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isInAppBrowser } from '#/K3VBaseModule/Utils/WebPage';
import { VIEW_ID } from '../AuthConstants';
import { useSignUpStyle } from '../Styles/useSignUpStyle';

const { TERMS_AND_CONDITIONS, TERMS_OF_USE, PRIVACY_POLICY } = SCREEN_OPTIONS;

interface PolicyLineProps {
  readonly screenName: string;
  /**
   * On a site the policies open in a tab of their own: a form in a dialog would close for them. Browsers
   * inside other apps may have no tabs: there they open within the site, and "Back" leads to the form.
   */
  readonly opensTab?: boolean;
}

interface PolicyLinkProps extends PolicyLineProps {
  readonly page: (
    | typeof TERMS_AND_CONDITIONS
    | typeof TERMS_OF_USE
    | typeof PRIVACY_POLICY
  )['route_name'];
  readonly id: string;
  readonly name: string;
  /** What follows a link stays with it at the end of a line. */
  readonly after?: string;
}

function PolicyLink({ screenName, opensTab = false, page, id, name, after }: PolicyLinkProps) {
  const styles = useSignUpStyle();
  const address = useHref({ screen: page });
  const open = () =>
    opensTab && isWeb() && !isInAppBrowser()
      ? void openLink(address)
      : handleNavigation(page, { showBackButton: true });
  return (
    <View style={styles.policyLink}>
      <K3VLinkButton
        screenName={screenName}
        id={id}
        to={{ screen: page }}
        action={open}
        style={styles.policyPress}
      >
        <K3VText style={styles.linkStyle}>{name}</K3VText>
      </K3VLinkButton>
      {after && <K3VText style={styles.commonTextStyle}>{after}</K3VText>}
    </View>
  );
}

/** What somebody agrees to by going on, with links to read it. */
export function PolicyLine(props: PolicyLineProps) {
  const texts = useTexts();
  const styles = useSignUpStyle();
  return (
    <View style={styles.privacyPolicyView}>
      <K3VText style={styles.commonTextStyle}>{texts.PRIVACY_POLICY_TEXT}</K3VText>
      <PolicyLink
        {...props}
        page={TERMS_AND_CONDITIONS.route_name}
        id={VIEW_ID.TERMS_AND_CONDITIONS_TEXT}
        name={texts.TERMS_AND_CONDITIONS}
        after={texts.PRIVACY_POLICY_COMMA}
      />
      <PolicyLink
        {...props}
        page={TERMS_OF_USE.route_name}
        id={VIEW_ID.TERMS_OF_USE_TEXT}
        name={texts.TERMS_OF_USE}
        after=" "
      />
      <K3VText style={styles.commonTextStyle}>{texts.PRIVACY_POLICY_AND}</K3VText>
      <PolicyLink
        {...props}
        page={PRIVACY_POLICY.route_name}
        id={VIEW_ID.PRIVACY_POLICY_TEXT}
        name={texts.PRIVACY_POLICY}
      />
    </View>
  );
}
