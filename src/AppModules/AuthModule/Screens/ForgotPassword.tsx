/*
 * Takes an email address and either starts a password reset or has a sign-in link mailed. The
 * feature gate read into isByLink decides which, and with it the title, the texts and whether the
 * header has a button. Header button, form and page button share one submit, which checks the
 * address first. A reset then goes on through the reCAPTCHA check, a link through
 * startMagicLinkSignIn.
 */
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { checkIsValidEmail } from '#/K3VBaseModule/Utils/Guards';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { SCREEN_NAME, VIEW_ID } from '../AuthConstants';
import { AuthPage } from '../Components/AuthPage';
import { BusyBar } from '../Components/BusyBar';
import { EmailField } from '../Components/EmailField';
import { useHeaderAction } from '../Components/useHeaderAction';
import { startMagicLinkSignIn } from '../Link/requestLink';
import { useAuthStyle } from '../Styles/useAuthStyle';

const SCREEN = SCREEN_NAME.FORGOT_PASSWORD_SCREEN;

interface HeaderButtonProps extends Pick<ScreenProps, 'navigation'> {
  readonly onPress: () => void;
}

/**
 * Draws only the busy bar itself. The button is handed to the navigation header by
 * useHeaderAction, which is why this is a component: it can be left out as a whole when the screen
 * works by link.
 */
function HeaderButton({ navigation, onPress }: HeaderButtonProps) {
  const texts = useTexts();
  const { headerResetTextStyle } = useAuthStyle();
  const isLoading = useAppSelector(({ reCaptchaState }) => reCaptchaState.isReCaptchaOpen);
  useHeaderAction(navigation, {
    label: texts.RESET,
    onPress,
    isLoading,
    labelStyle: headerResetTextStyle,
    screenName: SCREEN,
    id: VIEW_ID.RESEND_BUTTON_TEXT,
    labelId: VIEW_ID.RESEND_BUTTON_TEXT,
  });
  return <BusyBar isBusy={isLoading} />;
}

/** Sends a mail to who has forgotten the password: to set a new one, or with a link that signs in. */
export default function ForgotPassword({ navigation, route }: ScreenProps<'forgot_password'>) {
  const texts = useTexts();
  const styles = useAuthStyle();
  const dispatch = useAppDispatch();
  const isByLink = useAppSelector(selectIsLoginWithEmailEnabled);
  // The address given with the route is only the starting value, read at the first render; later
  // changes of the params don't overwrite what was typed.
  const [email, setEmail] = useState(() => trimBlankSpacesInText(route.params?.email));
  // For a reset, the end of editing sets or clears this as well as a refused press. By link the
  // field isn't checked until submit.
  const [isRefused, setIsRefused] = useState(false);
  const form = useForm();
  useEffect(() => logScreen(ANALYTICS_SCREENS.FORGOT_PASSWORD_SCREEN), []);

  function submit() {
    const isValid = checkIsValidEmail(email);
    // Logged before the outcome of the check is used, so a press with an invalid address counts
    // too. By link this is skipped, as startMagicLinkSignIn tracks its own event.
    if (!isByLink)
      logAction(
        ANALYTICS_SCREENS.FORGOT_PASSWORD_SCREEN,
        ANALYTICS_EVENTS.RESET_PASSWORD_BUTTON_CLICKED,
      );
    if (!isValid) {
      setIsRefused(true);
      form.refuse();
    } else if (!isByLink) {
      Keyboard.dismiss();
      // No mail is asked for here directly: the address travels with the check, and the kind says
      // what it is for.
      dispatch(initiateReCaptchaToken('FORGOTPASSWORD', { email }));
    } else if (navigation.isFocused()) {
      // Reached only while this page has the focus. The call opens the confirmation page, so a
      // further press from beneath it would otherwise send a second mail and restart the window.
      startMagicLinkSignIn(email);
    }
  }

  return (
    <>
      <MetaTagsWeb page="forgot_password" />
      {!isByLink && <HeaderButton navigation={navigation} onPress={submit} />}
      <AuthPage title={isByLink ? texts.LOGIN_WITH_LINK : texts.FORGOT_PASSWORD_TITLE}>
        <View style={styles.emailInputContainer}>
          <Form form={form} onSubmit={submit}>
            <EmailField
              screenName={SCREEN}
              value={email}
              onChangeText={(text) => setEmail(trimBlankSpacesInText(text))}
              onEndEditing={isByLink ? undefined : () => setIsRefused(!checkIsValidEmail(email))}
              error={isRefused && texts.ERROR_MESSAGE_EMAIL}
            />
          </Form>
        </View>
        <K3VText
          screenName={SCREEN}
          id={VIEW_ID.RESEND_MESSAGE_TEXT}
          style={[styles.moreInfoContentTextStyle, styles.textInputViewStyle]}
        >
          {isByLink ? texts.LOGIN_WITH_LINK_TXT : texts.RESEND_EMAIL_TEXT}
        </K3VText>
        <Button
          uppercase
          hoverGradient
          screenName={SCREEN}
          id={VIEW_ID.RESEND_BUTTON_TEXT}
          onPress={submit}
        >
          {isByLink ? texts.SEND_LINK : texts.RESET}
        </Button>
      </AuthPage>
    </>
  );
}
