import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useHref } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

const { TERMS_AND_CONDITIONS, TERMS_OF_USE, PRIVACY_POLICY } = SCREEN_OPTIONS;
type Policy = (
  | typeof TERMS_AND_CONDITIONS
  | typeof TERMS_OF_USE
  | typeof PRIVACY_POLICY
)['route_name'];

function PolicyLink({ screen, name }: { readonly screen: Policy; readonly name: string }) {
  const styles = useStyles();
  const address = useHref({ screen });
  // On a site it opens beside the form, which keeps what was typed.
  const open = () =>
    isWeb() ? void openLink(address) : handleNavigation(screen, { showBackButton: true });
  return (
    <K3VLinkButton to={{ screen }} action={open} hitSlop={12}>
      <K3VText style={styles.link}>{name}</K3VText>
    </K3VLinkButton>
  );
}

/** What a guest agrees to by going on. */
export function Acknowledgement() {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View style={styles.line}>
      <K3VText style={styles.text}>{texts.PRIVACY_POLICY_TEXT}</K3VText>
      <PolicyLink screen={TERMS_AND_CONDITIONS.route_name} name={texts.TERMS_AND_CONDITIONS} />
      <K3VText style={styles.text}>{texts.PRIVACY_POLICY_COMMA}</K3VText>
      <PolicyLink screen={TERMS_OF_USE.route_name} name={texts.TERMS_OF_USE} />
      <K3VText style={styles.text}> {texts.PRIVACY_POLICY_AND}</K3VText>
      <PolicyLink screen={PRIVACY_POLICY.route_name} name={texts.PRIVACY_POLICY} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: 12 },
  text: { ...typography('REGULAR', 12, 20), color: colors.textGrey },
  // It stands on white pages and on grey cards.
  link: { ...typography('REGULAR', 12, 20), color: legibleOn(colors.backgroundGrey, colors.blue) },
}));
