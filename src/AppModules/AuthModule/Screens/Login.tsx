/*
 * Draws the sign-in form and sends an address and password on through the reCAPTCHA step. What is
 * typed lives in local state, while the loading flags and the refusal text come from the store, so
 * an attempt's outcome reaches the page through selectors and not as a return value. The header
 * action, the form's submit and the button all run the same signIn, which checks the input first
 * and then dispatches. The address typed here is passed along to the recovery, magic-link and
 * sign-up routes, so it need not be typed again.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance, View } from 'react-native';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  handleGoBack,
  handleNavigation,
  handleReplace,
  rootRoutes,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { FormMessage } from '#/K3VBaseModule/UI/Form/FormMessage';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { checkIsValidEmail } from '#/K3VBaseModule/Utils/Guards';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import {
  handleAsGuestAction,
  resetEmailExistingAction,
  resetLoginErrorMessage,
} from '../AuthActions';
import { SCREEN_NAME, VIEW_ID } from '../AuthConstants';
import { AuthPage } from '../Components/AuthPage';
import { BusyBar } from '../Components/BusyBar';
import { EmailField } from '../Components/EmailField';
import { LinkLine } from '../Components/LinkLine';
import { PasswordField } from '../Components/PasswordField';
import { useHeaderAction } from '../Components/useHeaderAction';
import { useAuthStyle } from '../Styles/useAuthStyle';

const SCREEN = SCREEN_NAME.LOGIN_SCREEN;
const FORGOT_PASSWORD = SCREEN_OPTIONS.FORGOT_PASSWORD.route_name;
const EMAIL_VERIFICATION = SCREEN_OPTIONS.EMAIL_VERIFICATION.route_name;
const MAGIC_LOGIN = SCREEN_OPTIONS.MAGIC_LOGIN.route_name;

/**
 * Both the starting state of the marks and the value that clears them; its shape also types what
 * mark accepts, so a new field has to be added here first.
 */
const NOTHING = { email: false, password: false };

const log = (event: string) => logAction(ANALYTICS_SCREENS.LOGIN_SCREEN, event);

/** The way in for who doesn't know the password: a new one, or no password at all. */
function RecoveryLink({ email }: { readonly email: string }) {
  const texts = useTexts();
  const styles = useAuthStyle();
  const isByLink = useAppSelector(selectIsLoginWithEmailEnabled);
  // With login by link enabled, this returns to the page below or replaces itself with the
  // magic-link page, and logs nothing. Otherwise it logs the click and opens the
  // forgotten-password page. Both routes that open a page carry the address as it stands in the
  // field.
  function recover() {
    if (isByLink) {
      // Opened by its address, the page has nothing below it.
      if (rootRoutes().length > 1) handleGoBack();
      else handleReplace(MAGIC_LOGIN, { email });
      return;
    }
    log(ANALYTICS_EVENTS.FORGOT_PASSWORD_BUTTON_CLICKED);
    handleNavigation(FORGOT_PASSWORD, { email });
  }
  return (
    <View style={[styles.forgotPwdViewStyle, styles.textInputViewStyle]}>
      <K3VLinkButton to={{ screen: FORGOT_PASSWORD }} action={recover} hitSlop={slopAround(17)}>
        <K3VText screenName={SCREEN} id={VIEW_ID.FORGOT_PASSWORD} style={styles.forgotPwdTextStyle}>
          {isByLink ? texts.LOGIN_WITH_LINK : texts.FORGOT_PASSWORD}
        </K3VText>
      </K3VLinkButton>
    </View>
  );
}

/** Signs in with address and password. */
export default function Login({ navigation, route }: ScreenProps<'login'>) {
  const texts = useTexts();
  const styles = useAuthStyle();
  const dispatch = useAppDispatch();
  const isByLink = useAppSelector(selectIsLoginWithEmailEnabled);
  // Busy spans two stages, the open reCAPTCHA and the login request, so either one alone is enough
  // to block a second submit.
  const isLoading = useAppSelector(
    ({ authState, reCaptchaState }) => authState.loginLoading || reCaptchaState.isReCaptchaOpen,
  );
  const refusal = useAppSelector(({ authState }) => authState.loginErrorMessage);
  // The initializer runs on the first render only: a later change of the route's email doesn't
  // overwrite what the user has typed.
  const [email, setEmail] = useState(() => trimBlankSpacesInText(route.params?.email));
  const [password, setPassword] = useState('');
  const [wrong, setWrong] = useState(NOTHING);
  const [isMasked, setIsMasked] = useState(true);
  const emailField = useRef<TextInputInstance>(null);
  const form = useForm();

  // The refusal lives in the store and outlasts this screen, so one left by an earlier visit is
  // cleared on mount before it can be taken for a new one.
  useEffect(() => {
    dispatch(resetLoginErrorMessage());
    logScreen(ANALYTICS_SCREENS.LOGIN_SCREEN);
  }, [dispatch]);
  // Runs on every focus of the screen, so coming back from another page puts the cursor in the
  // address again. The effect returns the listener's unsubscribe function, which React calls on
  // unmount.
  useEffect(() => navigation.addListener('focus', () => emailField.current?.focus()), [navigation]);

  // Dispatches only while a refusal is held; it is called on each keystroke, and most of those
  // have nothing to clear.
  const forgetRefusal = () => refusal && dispatch(resetLoginErrorMessage());
  // Merges into the marks held at that moment, so marking one field leaves the other as it was.
  const mark = (fields: Partial<typeof NOTHING>) => setWrong((held) => ({ ...held, ...fields }));

  function signIn() {
    Keyboard.dismiss();
    const isEmailWrong = !checkIsValidEmail(email);
    // One field is marked per press, the address first. With a malformed address and an empty
    // password only email becomes true; once the address is right, the next press marks the
    // password.
    if (isEmailWrong || !password) {
      mark(isEmailWrong ? { email: true } : { password: true });
      form.refuse();
    } else if (!isLoading) {
      forgetRefusal();
      log(ANALYTICS_EVENTS.LOGIN_BUTTON_CLICKED);
      // The guest flag is dropped before the token request starts. The credentials travel with
      // that request, and this screen dispatches no login of its own.
      dispatch(handleAsGuestAction(false));
      dispatch(initiateReCaptchaToken('LOGIN', { email, password }));
    }
  }
  useHeaderAction(navigation, {
    label: texts.SIGN_IN,
    onPress: signIn,
    isLoading,
    screenName: SCREEN,
    id: VIEW_ID.LOGIN_BUTTON,
    labelId: VIEW_ID.LOGIN_TEXT,
  });

  function signUp() {
    log(ANALYTICS_EVENTS.SIGN_UP_NAVIGATION_BUTTON_CLICKED);
    dispatch(resetEmailExistingAction());
    // Coming from the verification page, the stack is [verification, login]. Going back leaves
    // [verification], and the replace swaps that for one with the current address. Replacing
    // without going back would leave the old verification page underneath.
    if (route.params?.isFromEmailVerify) {
      // The page below has another address in its field.
      handleGoBack();
      handleReplace(EMAIL_VERIFICATION, { email });
    } else {
      handleNavigation(EMAIL_VERIFICATION, { email });
    }
  }

  return (
    <>
      <MetaTagsWeb page="login" />
      <BusyBar isBusy={isLoading} />
      <AuthPage title={texts.SIGN_IN} startsLower>
        <Form form={form} onSubmit={signIn}>
          <View style={styles.textInputViewStyle}>
            <EmailField
              screenName={SCREEN}
              label={texts.EMAIL}
              inputRef={emailField}
              value={email}
              onChangeText={(text) => {
                // A new address makes both marks stale, so they are cleared together; typing a
                // password clears only its own.
                setEmail(trimBlankSpacesInText(text));
                setWrong(NOTHING);
                forgetRefusal();
              }}
              returnKeyType="next"
              error={wrong.email && texts.ERROR_MESSAGE_EMAIL}
            />
          </View>
          <View style={styles.textInputViewStyle}>
            <PasswordField
              screenName={SCREEN}
              id={VIEW_ID.PASSWORD_TEXT}
              label={texts.PASSWORD}
              autoComplete="current-password"
              value={password}
              onChangeText={(text) => {
                // Kept exactly as typed, unlike the address, since spaces may belong to a
                // password.
                setPassword(text);
                mark({ password: false });
                forgetRefusal();
              }}
              onEndEditing={() => mark({ password: !password })}
              returnKeyType="go"
              isMasked={isMasked}
              onToggleMask={() => setIsMasked(!isMasked)}
              eyeId={isMasked ? VIEW_ID.EYE_CLOSE : VIEW_ID.EYE_OPEN}
              error={
                wrong.password && (isByLink ? texts.INVALID_PASSWORD_TXT : texts.INVALID_PASSWORD)
              }
            />
          </View>
        </Form>
        {refusal ? (
          <FormMessage style={styles.loginErrorMessageStyle}>{refusal}</FormMessage>
        ) : null}
        <RecoveryLink email={email} />
        <Button uppercase hoverGradient screenName={SCREEN} id={VIEW_ID.LOGIN} onPress={signIn}>
          {texts.SIGN_IN}
        </Button>
        <LinkLine
          text={texts.NEW_USER}
          link={texts.SIGN_UP}
          to={{ screen: EMAIL_VERIFICATION }}
          onPress={signUp}
          screenName={SCREEN}
          id={VIEW_ID.SIGN_UP_BUTTON}
        />
      </AuthPage>
    </>
  );
}
