import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VProgressBar } from '#/K3VBaseModule/UI/CustomUI/K3VProgressBar/K3VProgressBar';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { firstCharacterUpperCased, trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { checkIsValidEmail } from '#/K3VBaseModule/Utils/Guards';
import { announce } from '#/platform/ui/announce';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { SCREEN_NAME, VIEW_ID } from '../../AuthConstants';
import { AuthPage } from '../../Components/AuthPage';
import { BrandLogo } from '../../Components/BrandLogo';
import { EmailField } from '../../Components/EmailField';
import { useHeaderAction } from '../../Components/useHeaderAction';
import { useAuthStyle } from '../../Styles/useAuthStyle';
import { startMagicLinkSignIn } from '../requestLink';
import { useEmailLookup } from './useEmailLookup';

const SCREEN = SCREEN_NAME.EMAIL_VERIFY_SCREEN;
const { FORGOT_PASSWORD, LOGIN, SIGN_UP } = SCREEN_OPTIONS;

/** What somebody who has an account already may want. */
function KnownAddress({ email }: { readonly email: string }) {
  const texts = useTexts();
  const styles = useAuthStyle();
  // The question comes with the service's answer, when no focus moves to it.
  useEffect(() => announce(texts.REGISTERED_EMAIL_ERROR), [texts]);
  return (
    <View style={[styles.loginViewStyle, { marginTop: 0, marginBottom: 12 }]}>
      <K3VText screenName={SCREEN} id={VIEW_ID.DO_YOU_WANT_TO} style={styles.alreadyTextStyle}>
        {texts.DO_YOU_WANT_TO}
      </K3VText>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.LOGIN_BUTTON}
        hitSlop={slopAround(17)}
        onPress={() => handleNavigation(LOGIN.route_name, { email, isFromEmailVerify: true })}
      >
        <K3VText screenName={SCREEN} id={VIEW_ID.LOGIN_TEXT} style={styles.loginTextStyle}>
          {` ${texts.LOG_IN}`}
        </K3VText>
      </K3VTouchableOpacity>
      <K3VText screenName={SCREEN} id={VIEW_ID.OR_TEXT} style={styles.alreadyTextStyle}>
        {` ${texts.OR}`}
      </K3VText>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.LOGIN_BUTTON}
        hitSlop={slopAround(17)}
        onPress={() => handleNavigation(FORGOT_PASSWORD.route_name, { email })}
      >
        <K3VText screenName={SCREEN} id={VIEW_ID.RESET_PASSWORD_TEXT} style={styles.loginTextStyle}>
          {` ${texts.RESET_PASSWORD}`}
        </K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

/** The first step to an account: the address, by which people are found who have one. */
export default function EmailVerification({
  navigation,
  route,
}: ScreenProps<'email_verification'>) {
  const texts = useTexts();
  const styles = useAuthStyle();
  const colors = useColors();
  const isWide = useIsWide();
  const isByLink = useAppSelector(selectIsLoginWithEmailEnabled);
  const [email, setEmail] = useState(route.params?.email ?? '');
  const [isRefused, setIsRefused] = useState(false);
  const form = useForm();
  const [isReady, setIsReady] = useState(false);
  const lookup = useEmailLookup(email, () => handleNavigation(SIGN_UP.route_name, { email }));
  useEffect(() => logScreen(ANALYTICS_SCREENS.EMAIL_LOOKUP_SCREEN), []);

  // On a first start the press waits for the app's switches, which tell how people sign in.
  const isDecided = useAppSelector(
    ({ appConfiguratorState }) => appConfiguratorState.server_update === true,
  );
  const [isPressed, setIsPressed] = useState(false);
  const isBusy = isPressed || lookup.isChecking;
  const goOn = useEffectEvent(() => {
    setIsPressed(false);
    if (!navigation.isFocused()) return;
    if (isByLink) startMagicLinkSignIn(email);
    else lookup.ask();
  });
  useEffect(() => {
    if (isPressed && isDecided) goOn();
  }, [isPressed, isDecided]);

  function type(text: string) {
    setIsPressed(false);
    lookup.forget();
    setEmail(trimBlankSpacesInText(text));
    setIsReady(checkIsValidEmail(text));
    setIsRefused(false);
  }

  function handleTick() {
    if (!checkIsValidEmail(email)) {
      setIsRefused(true);
      form.refuse();
    } else if (!isBusy) {
      setIsPressed(true);
    }
  }
  const isKnown = !isByLink && lookup.isKnown;
  const looksReady = isReady && !isKnown;
  useHeaderAction(navigation, {
    label: firstCharacterUpperCased(texts.NEXT.toLowerCase()),
    onPress: handleTick,
    isLoading: isBusy,
    labelStyle: looksReady ? styles.nextActive : styles.nextInActive,
    screenName: SCREEN,
    id: VIEW_ID.TICK,
    labelId: VIEW_ID.TICK,
  });

  return (
    <>
      <MetaTagsWeb page="email_verification" />
      {isBusy && <K3VProgressBar color={colors.secondary_color} />}
      <AuthPage
        title={texts.CREATE_ACCOUNT}
        titleScreenName={SCREEN_NAME.LOGIN_SCREEN}
        titleId={VIEW_ID.CREATE_ACCOUNT_BUTTON}
      >
        {!isWide && <BrandLogo />}
        <View style={styles.emailInputContainer}>
          <Form form={form} onSubmit={handleTick}>
            <EmailField
              screenName={SCREEN}
              value={email}
              onChangeText={type}
              onEndEditing={() => setIsRefused(!checkIsValidEmail(email))}
              error={
                (isRefused && texts.ERROR_MESSAGE_EMAIL) ||
                (isKnown && texts.REGISTERED_EMAIL_ERROR)
              }
            />
          </Form>
        </View>
        {isKnown && <KnownAddress email={email} />}
        <Button
          uppercase
          hoverGradient={looksReady}
          color={looksReady ? 'primary' : 'default'}
          screenName={SCREEN}
          id={VIEW_ID.NEXT_BUTTON}
          onPress={handleTick}
        >
          {texts.NEXT}
        </Button>
      </AuthPage>
    </>
  );
}
