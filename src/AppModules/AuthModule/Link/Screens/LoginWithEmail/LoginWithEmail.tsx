import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { handleNavigation, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { isPasswordLoginEnabled } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectEnteredEmail } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { Vector } from '#/platform/ui/vector';
import { SCREEN_NAME, VIEW_ID } from '../../../AuthConstants';
import { useAuthStyle } from '../../../Styles/useAuthStyle';
import { MailApps } from './MailApps';
import { sentMail } from './mailPictures';
import { TimerCountdown } from './TimerCountdown';
import { useLinkPoll } from './useLinkPoll';
import { useResend } from './useResend';

const SCREEN = SCREEN_NAME.EMAIL_CONFIRMATION_SCREEN;
const LOGIN = SCREEN_OPTIONS.LOGIN.route_name;

/** A line would end at a hyphen; the sign that keeps it from that has no width. */
const inOneLine = (address: string) => address.replaceAll('-', '-\u2060');

function PasswordLink({ email }: { readonly email: string }) {
  const texts = useTexts();
  const styles = useAuthStyle();
  if (!useAppSelector(isPasswordLoginEnabled)) return null;
  return (
    <View style={[styles.signInTxtContent, styles.signInTxtcontentPadding]}>
      <K3VLinkButton
        to={{ screen: LOGIN }}
        action={() => handleNavigation(LOGIN, { email })}
        screenName={SCREEN_NAME.LOGIN_SCREEN}
        id={VIEW_ID.SIGN_UP_BUTTON}
        hitSlop={slopAround(17)}
      >
        <K3VText style={styles.signInTextLinkStyle}>{texts.SIGN_IN}</K3VText>
      </K3VLinkButton>
      <K3VText style={styles.signInRemainingTextStyle}>{texts.PASSWORD_INSTEAD}</K3VText>
    </View>
  );
}

/** Says where the link went, and signs in by itself once it was opened on another device. */
export default function LoginWithEmail({ route }: ScreenProps<'email_confirmation'>) {
  const texts = useTexts();
  const styles = useAuthStyle();
  const colors = useColors();
  const isFocused = useIsFocused();
  const email = useAppSelector(selectEnteredEmail);
  const [pictureSize] = useState(() => styles.mailSentImageStyle);
  const { canResend, showsCountdown, resend, allowResend } = useResend();
  useLinkPoll();
  useEffect(() => {
    // As after a restart, which keeps no address.
    if (isFocused && !email) handleReplace(SCREEN_OPTIONS.SOCIAL_LOGIN.route_name);
  }, [isFocused, email]);

  if (!email || (route.params && 'token' in route.params)) return <LoadingScreen />;
  return (
    <KeyboardAwareScrollView
      style={styles.container}
      contentContainerStyle={[styles.checkMailContainer, { flex: undefined, flexGrow: 1 }]}
    >
      <View style={styles.checkMailWebBox}>
        <K3VText
          screenName={SCREEN}
          role="heading"
          aria-level={1}
          style={styles.checkMailCardTitle}
        >
          {texts.CHECK_YOUR_EMAIL}
        </K3VText>
        <K3VText screenName={SCREEN} style={styles.signInTxtStyle}>
          {texts.MAGIC_LINK_TXT}
          <K3VText style={styles.emailBold}>{inOneLine(email)}</K3VText>
          {`. ${texts.INSTANT_TXT}`}
        </K3VText>
        <Vector svg={sentMail(colors)} {...pictureSize} />
        <K3VText
          screenName={SCREEN}
          style={[styles.signInTxtStyle, styles.signInTxtcontentPadding]}
        >
          {texts.DONT_SEE_MAIL}
        </K3VText>
        <Button
          uppercase
          hoverGradient
          screenName={SCREEN}
          id={VIEW_ID.LOGIN}
          disabled={!canResend}
          onPress={resend}
          style={{ width: 285, alignSelf: 'center' }}
        >
          {texts.RESEND_EMAIL}
        </Button>
        {showsCountdown && <TimerCountdown onEnd={allowResend} />}
        <View style={styles.bottomContainer}>
          <PasswordLink email={email} />
          <MailApps />
        </View>
      </View>
    </KeyboardAwareScrollView>
  );
}
