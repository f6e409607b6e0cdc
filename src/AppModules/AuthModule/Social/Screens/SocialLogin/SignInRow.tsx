import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { FlexBox } from '#/K3VBaseModule/UI/CustomUI/FlexBox/FlexBox';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { SCREEN_NAME, VIEW_ID } from '../../../AuthConstants';
import { useSignUpStyle } from '../../../Styles/useSignUpStyle';

const { MAGIC_LOGIN, LOGIN } = SCREEN_OPTIONS;
const NEXT_ROUTES = [MAGIC_LOGIN.route_name, LOGIN.route_name];

/** The way to sign in by e-mail. */
export function SignInRow() {
  const texts = useTexts();
  const { socialLoginTextStyle } = useSignUpStyle();
  const isByLink = useAppSelector(selectIsLoginWithEmailEnabled);
  usePreload(NEXT_ROUTES);
  const screen = isByLink ? MAGIC_LOGIN.route_name : LOGIN.route_name;

  function open() {
    logAction(SCREEN_NAME.SOCIAL_LOGIN_SCREEN, ANALYTICS_EVENTS.LOGIN_NAVIGATION_BUTTON_CLICKED);
    handleNavigation(screen);
  }

  return (
    <FlexBox alignItems="center" justifyContent="center">
      <Typography color="textGrey" style={{ fontSize: socialLoginTextStyle.fontSize }}>
        {texts.GUEST_HAVE_ACC}
      </Typography>
      <Button
        variant="link"
        size="md"
        color="info"
        screenName={SCREEN_NAME.SOCIAL_LOGIN_SCREEN}
        id={VIEW_ID.LOGIN_BUTTON}
        to={{ screen }}
        action={open}
        buttonTextStyle={socialLoginTextStyle}
      >
        {texts.SIGN_IN}
      </Button>
    </FlexBox>
  );
}
