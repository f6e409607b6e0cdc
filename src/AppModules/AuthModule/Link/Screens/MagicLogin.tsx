import { useEffect, useRef, useState } from 'react';
import { type TextInputInstance, View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { isPasswordLoginEnabled } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { checkIsValidEmail } from '#/K3VBaseModule/Utils/Guards';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { resetLoginErrorMessage } from '../../AuthActions';
import { SCREEN_NAME, VIEW_ID } from '../../AuthConstants';
import { AuthPage } from '../../Components/AuthPage';
import { EmailField } from '../../Components/EmailField';
import { LinkLine } from '../../Components/LinkLine';
import { useHeaderAction } from '../../Components/useHeaderAction';
import { useAuthStyle } from '../../Styles/useAuthStyle';
import { startMagicLinkSignIn } from '../requestLink';

const EMAIL_VERIFICATION = SCREEN_OPTIONS.EMAIL_VERIFICATION.route_name;
const LOGIN = SCREEN_OPTIONS.LOGIN.route_name;
const { LOGIN_SCREEN, MAGIC_LOGIN_SCREEN } = SCREEN_NAME;

function openPasswordLogin() {
  logAction(
    ANALYTICS_SCREENS.SOCIAL_LOGIN_SCREEN,
    ANALYTICS_EVENTS.LOGIN_NAVIGATION_BUTTON_CLICKED,
  );
  handleNavigation(LOGIN);
}

/** Asks for a link that signs in, by e-mail. */
export default function MagicLogin({ navigation, route }: ScreenProps<'signin-with-email'>) {
  const texts = useTexts();
  const styles = useAuthStyle();
  const dispatch = useAppDispatch();
  const hasPasswordLogin = useAppSelector(isPasswordLoginEnabled);
  const [email, setEmail] = useState(() => trimBlankSpacesInText(route.params?.email));
  const [isRefused, setIsRefused] = useState(false);
  const field = useRef<TextInputInstance>(null);
  const form = useForm();

  useEffect(() => {
    dispatch(resetLoginErrorMessage());
    logScreen(ANALYTICS_SCREENS.LOGIN_SCREEN);
  }, [dispatch]);
  useEffect(() => navigation.addListener('focus', () => field.current?.focus()), [navigation]);

  function handleMagicLinkAction() {
    if (!checkIsValidEmail(email)) {
      setIsRefused(true);
      form.refuse();
    } else if (navigation.isFocused()) {
      // A second press comes when the next screen is in front already.
      startMagicLinkSignIn(email, { email });
    }
  }
  useHeaderAction(navigation, {
    label: texts.SIGN_IN,
    onPress: handleMagicLinkAction,
    screenName: LOGIN_SCREEN,
    id: VIEW_ID.LOGIN_BUTTON,
    labelId: VIEW_ID.LOGIN_TEXT,
  });

  return (
    <AuthPage title={texts.LOGIN_WITH_LINK} startsLower>
      <MetaTagsWeb page="login" />
      <View style={styles.textInputViewStyle}>
        <Form form={form} onSubmit={handleMagicLinkAction}>
          <EmailField
            screenName={MAGIC_LOGIN_SCREEN}
            inputRef={field}
            value={email}
            onChangeText={(text) => {
              setEmail(trimBlankSpacesInText(text));
              setIsRefused(false);
            }}
            error={isRefused && texts.ERROR_MESSAGE_EMAIL}
          />
        </Form>
      </View>
      <Button
        uppercase
        hoverGradient
        screenName={MAGIC_LOGIN_SCREEN}
        id={VIEW_ID.LOGIN}
        onPress={handleMagicLinkAction}
      >
        {texts.SIGN_IN}
      </Button>
      <View style={styles.magicLinkContent}>
        <K3VText
          screenName={MAGIC_LOGIN_SCREEN}
          id={VIEW_ID.MORE_INFO_TEXT_LINK}
          style={styles.magicLinkContentText}
        >
          {texts.MAGIC_LINK_DESC}
        </K3VText>
      </View>
      <LinkLine
        text={texts.NEW_USER}
        link={texts.SIGN_UP}
        to={{ screen: EMAIL_VERIFICATION }}
        onPress={() => handleNavigation(EMAIL_VERIFICATION)}
        screenName={MAGIC_LOGIN_SCREEN}
        id={VIEW_ID.LOGIN_BUTTON}
      />
      {hasPasswordLogin && (
        <LinkLine
          text={texts.ALREADY_ACCOUNT}
          link={texts.SIGN_IN_USING_PASSWORD}
          to={{ screen: LOGIN }}
          onPress={openPasswordLogin}
          screenName={MAGIC_LOGIN_SCREEN}
          id={VIEW_ID.SIGNIN_TOUCHABLE}
          textId={VIEW_ID.SOCIAL_LOGIN_SIGNIN}
        />
      )}
    </AuthPage>
  );
}
