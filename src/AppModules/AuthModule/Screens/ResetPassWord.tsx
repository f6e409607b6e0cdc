/*
 * Lets someone who followed a reset link choose a new password, or sends them elsewhere when login
 * by e-mail link is enabled. The screen itself only decides between a loading page with a redirect
 * and the form, to which it hands the route's token. The form checks the password as it is typed,
 * dispatches the update and then watches authState.resetPassword for the result. That store value
 * must be set back to null before each attempt, because both the busy bar and the error message
 * are derived from it.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { handleReplace, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import {
  getPasswordMaxLength,
  getPasswordMinLength,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import { resetErrorAction } from '../AuthActions';
import { SCREEN_NAME, VIEW_ID } from '../AuthConstants';
import { updatePasswordAction } from '../AuthRequestActions';
import { AuthPage } from '../Components/AuthPage';
import { BusyBar } from '../Components/BusyBar';
import { PasswordField } from '../Components/PasswordField';
import { useAuthStyle } from '../Styles/useAuthStyle';
import { checkConfirmPassword, passwordErrorOf } from '../Utils/passwordRules';

const SCREEN = SCREEN_NAME.RESET_PASSWORD;
const ACCOUNT = SCREEN_OPTIONS.ACCOUNT.route_name;
const SOCIAL_LOGIN = SCREEN_OPTIONS.SOCIAL_LOGIN.route_name;

function SiteLogo() {
  const { resetLogoStyle } = useAuthStyle();
  // Every step of the path is optional, so until the web configuration is there, or if it names no
  // logo, nothing is drawn.
  const uri = useAppSelector(({ appState }) => appState.initialConfigWeb?.images?.websiteLogoUrl);
  if (!uri) return null;
  return (
    <K3VFastImage
      source={{ uri }}
      resizeMode="contain"
      style={[resetLogoStyle, { width: '100%' }]}
      accessible={false}
    />
  );
}

interface InputTextProps {
  readonly id: string;
  readonly label: string;
  readonly value: string;
  readonly onChangeText: (text: string) => void;
  readonly error: string | false | undefined;
  readonly autoFocus?: boolean;
  readonly returnKeyType: 'next' | 'go';
}

/**
 * Each instance keeps its own mask, so revealing the password leaves the confirmation hidden. The
 * props are spread last and would win over the defaults set before them.
 */
function InputText(props: InputTextProps) {
  const styles = useAuthStyle();
  const [isMasked, setIsMasked] = useState(true);
  return (
    <View style={styles.textInputViewStyle}>
      <PasswordField
        required
        screenName={SCREEN}
        isMasked={isMasked}
        onToggleMask={() => setIsMasked(!isMasked)}
        {...props}
      />
    </View>
  );
}

function NewPassword({ token }: { readonly token: string | undefined }) {
  const texts = useTexts();
  const styles = useAuthStyle();
  const isWide = useIsWide();
  const dispatch = useAppDispatch();
  const shortest = useAppSelector(getPasswordMinLength);
  const longest = useAppSelector(getPasswordMaxLength);
  // Null means no result yet; Constants.FAILED is the one result this form tells apart.
  const outcome = useAppSelector(({ authState }) => authState.resetPassword);
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const form = useForm();
  // Null until the first submit, then a snapshot of whether the entries were good at that press.
  // Typing afterwards doesn't change it, so the failure message keeps referring to what was
  // actually sent.
  const [sent, setSent] = useState<{ readonly isGood: boolean } | null>(null);
  // What became of an earlier link says nothing of this one.
  useEffect(() => {
    dispatch(resetErrorAction(null));
  }, [dispatch]);

  // Derived, not stored: before a submit sent is null and this is false; after it, outcome is null
  // and this is true; once the store holds any result it is false again.
  const isBusy = sent !== null && outcome === null;
  // An empty password gives '' here and so shows no error, which is why submit tests for emptiness
  // separately.
  const passwordError = password && passwordErrorOf(password, shortest, longest);
  const isSame = checkConfirmPassword(password, confirmation);
  // Stays falsy until both fields have text, so no mismatch is shown while the confirmation is
  // still untouched.
  const isMismatch = password && confirmation && !isSame;

  function submit() {
    if (isBusy) return;
    // Clears the last result before sending. With FAILED still in place, a second attempt would
    // never count as busy and the old error would stay on screen.
    dispatch(resetErrorAction(null));
    // Needs a non-empty password, no rule broken and a matching confirmation. The result drives
    // form.refuse and decides whether a failure may be blamed on the link; the update is
    // dispatched either way.
    const isGood = password !== '' && !passwordError && isSame;
    if (!isGood) form.refuse();
    setSent({ isGood });
    // The confirmation goes first and the password second. Both are strings, so the type checker
    // would not notice a swap.
    dispatch(updatePasswordAction(confirmation, password, token));
  }

  return (
    <>
      <BusyBar isBusy={isBusy} isAlwaysHere />
      <AuthPage
        title={texts.RESET_PASSWORD}
        titleScreenName={SCREEN}
        titleId={VIEW_ID.RESET_PASSWORD_TITLE}
        startsLower
      >
        {!isWide && <SiteLogo />}
        <K3VText screenName={SCREEN} id={VIEW_ID.RESET_PASSWORD_DESC} style={styles.resetDesc}>
          {texts.ENTER_NEW_PASSWORD}
        </K3VText>
        <Form form={form} onSubmit={submit}>
          <InputText
            autoFocus
            returnKeyType="next"
            id={VIEW_ID.PASSWORD_TEXT}
            label={texts.PASSWORD}
            value={password}
            onChangeText={setPassword}
            error={passwordError ? texts[passwordError] : undefined}
          />
          <InputText
            returnKeyType="go"
            id={VIEW_ID.CONFIRM_PASSWORD_TEXT}
            label={texts.CONFIRM_PASSWORD}
            value={confirmation}
            onChangeText={setConfirmation}
            error={isMismatch ? texts.ERROR_MESSAGE_PASSWORD_MISMATCH : undefined}
          />
        </Form>
        {/* A password that is none was refused for itself, and the link still holds. */}
        {sent?.isGood && outcome === Constants.FAILED && (
          <K3VText
            screenName={SCREEN}
            id={VIEW_ID.RESET_PASSWORD_ERROR}
            style={[styles.loginErrorMessageStyle, styles.textInputViewStyle]}
          >
            {texts.INVALID_TOKEN_PLEASE_REISSUE_YOUR_RESET_PASSWORD_REQUEST}
          </K3VText>
        )}
        <Button
          uppercase
          hoverGradient
          screenName={SCREEN}
          id={VIEW_ID.RESET_BUTTON_TEXT}
          onPress={submit}
        >
          {texts.SUBMIT}
        </Button>
      </AuthPage>
    </>
  );
}

/** Where the link of the mail for a forgotten password leads. */
export default function ResetPassWord({ navigation, route }: ScreenProps<'reset_password'>) {
  const isByLink = useAppSelector(selectIsLoginWithEmailEnabled);
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  // The mail may open the app on a device that has never asked for its switches.
  const isDecided = useAppSelector(
    ({ appConfiguratorState }) => appConfiguratorState.server_update,
  );
  // Redirecting waits until the switches have come from the server. With isByLink true but
  // undecided, the loading screen stays and nothing is replaced; once decided, a signed-in user
  // goes to the account and anyone else to the social login.
  const isElsewhere = isDecided && isByLink;
  useEffect(() => {
    if (isElsewhere) handleReplace(isSignedIn ? ACCOUNT : SOCIAL_LOGIN);
  }, [isElsewhere, isSignedIn]);
  // A screen can stay mounted beneath another one, so back is handled only while this one has the
  // focus.
  useEffect(
    () => onHardwareBack(() => navigation.isFocused() && handleSafeGoBack(navigation)),
    [navigation],
  );
  return isByLink ? <LoadingScreen /> : <NewPassword token={route.params?.token} />;
}
