/*
 * Collects the details of a new account and hands them to the reCAPTCHA step as a SIGNUP request.
 * useSignUpForm holds the values, rules and checks, SignUpFields draws them, and this screen adds
 * the consent boxes, the loading state and the submit. The header action, the form and the button
 * share one handler, which validates before it looks at the loading flag and logs only after
 * dispatching.
 */
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { logAutoOptInOut } from '#/AppModules/ProfileModule/Utils/consentEvents';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectEnteredEmail } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { checkIsValidEmail } from '#/K3VBaseModule/Utils/Guards';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { handleAsGuestAction, setRegisterError } from '../../AuthActions';
import { SCREEN_NAME, VIEW_ID } from '../../AuthConstants';
import { AuthPage } from '../../Components/AuthPage';
import { BusyBar } from '../../Components/BusyBar';
import { PolicyLine } from '../../Components/PolicyLine';
import { PromotionBoxes, usePromotionBoxes } from '../../Components/PromotionBoxes';
import { useHeaderAction } from '../../Components/useHeaderAction';
import { useAuthStyle } from '../../Styles/useAuthStyle';
import { useSignUpStyle } from '../../Styles/useSignUpStyle';
import { SignUpFields } from './SignUpFields';
import { useSignUpForm } from './useSignUpForm';

const SCREEN = SCREEN_NAME.SIGN_UP_SCREEN;

/** The form for a new account. */
export default function SignUp({ navigation, route }: ScreenProps<'sign_up'>) {
  const texts = useTexts();
  const authStyles = useAuthStyle();
  const styles = useSignUpStyle();
  const store = useAppStore();
  const dispatch = useAppDispatch();
  // Read once from the store, without subscribing, and kept for the life of the screen. An empty
  // entered address falls through to the route's. It must not follow the typing, because a valid
  // address here locks the e-mail field: if it tracked the input, the field would lock as soon as
  // the text became a valid address.
  const [given] = useState(() =>
    trimBlankSpacesInText(selectEnteredEmail(store.getState()) || route.params?.email),
  );
  const entries = useSignUpForm(given);
  const form = useForm();
  const boxes = usePromotionBoxes();
  const isLoading = useAppSelector(
    ({ authState, reCaptchaState }) => authState.signUpLoading || reCaptchaState.isReCaptchaOpen,
  );
  const hasFailed = useAppSelector(({ authState }) => authState.registerError);

  useEffect(() => logScreen(ANALYTICS_SCREENS.SIGN_UP_SCREEN), []);
  // Treats registerError as a one-time signal: as soon as it is true it is set back to false, so
  // the next failure is a fresh change in the store.
  useEffect(() => {
    if (hasFailed) dispatch(setRegisterError(false));
  }, [hasFailed, dispatch]);

  function handleSubmit() {
    // Checked before the loading flag, so a press on a faulty form points out its errors even
    // while a request is running.
    if (!entries.check()) {
      form.refuse();
      return;
    }
    if (isLoading) return;
    const { firstName, lastName, email, password } = entries.values;
    const { emailChecked, smsChecked } = boxes;
    Keyboard.dismiss();
    dispatch(handleAsGuestAction(false));
    // Where accounts have no password, the spread of false adds nothing and the request has no
    // password key at all, rather than an empty one. The phone entries come ready-made from the
    // form. The GDPR and notification consents are fixed to true; only e-mail and SMS follow the
    // boxes.
    dispatch(
      initiateReCaptchaToken('SIGNUP', {
        email,
        ...(entries.rules.hasPassword && { password }),
        first_name: firstName,
        last_name: lastName,
        ...entries.phoneToSend(),
        gdprChecked: true,
        emailChecked,
        smsChecked,
        notificationChecked: true,
      }),
    );
    // Reached only by a press that was really sent; refused presses and those made while loading
    // return earlier and are not logged.
    logEvent(ANALYTICS_SCREENS.SIGN_UP_SCREEN, ANALYTICS_EVENTS.SIGN_UP_BUTTON_CLICKED);
    logAutoOptInOut(ANALYTICS_SCREENS.SIGN_UP_SCREEN, smsChecked, emailChecked);
  }

  // Never disabled: a press on an unfinished form tells what it lacks.
  const looksReady = entries.isFilledIn && !isLoading;
  // Built once for the header and the button, so both read the same: 'Agree' and 'Sign up' give
  // 'AGREE & SIGN UP'.
  const label = `${texts.AGREE} & ${texts.SIGN_UP}`.toUpperCase();
  useHeaderAction(navigation, {
    label,
    onPress: handleSubmit,
    isLoading,
    labelStyle: looksReady ? styles.signUpTextStyle : authStyles.nextInActive,
    screenName: SCREEN,
    id: VIEW_ID.SIGN_UP_BUTTON,
    labelId: VIEW_ID.SIGN_UP_TEXT,
  });

  return (
    <>
      <MetaTagsWeb page="sign_up" />
      <BusyBar isBusy={isLoading} />
      <AuthPage
        title={texts.CREATE_ACCOUNT}
        titleScreenName={SCREEN_NAME.LOGIN_SCREEN}
        bottomOffset={100}
      >
        <Form form={form} onSubmit={handleSubmit}>
          <SignUpFields form={entries} isEmailLocked={checkIsValidEmail(given)} />
        </Form>
        <PolicyLine screenName={SCREEN} />
        <View style={styles.promotionTextView}>
          <K3VText style={styles.promotionsText}>{texts.PROMOTIONS_TEXT}</K3VText>
        </View>
        <PromotionBoxes screenName={SCREEN} boxes={boxes} />
        <Button
          uppercase
          hoverGradient
          color={looksReady ? 'primary' : 'default'}
          screenName={SCREEN}
          id={VIEW_ID.NEXT_BUTTON}
          onPress={handleSubmit}
          style={{ marginVertical: 16 }}
        >
          {label}
        </Button>
      </AuthPage>
    </>
  );
}
