import { useEffect, useEffectEvent } from 'react';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { updateCurrentRouteURL } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectPrevRouteURLData } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { authLoginLinkAction } from '../../AuthRequestActions';
import { useLeaveOnReturn } from '../../Components/useLeaveOnReturn';

/** Where the link of a sign-in mail lands. The sign-in itself leads on. */
export default function EmailAuth({ navigation, route }: ScreenProps<'email_auth'>) {
  const texts = useTexts();
  const store = useAppStore();
  const token = route.params?.token;

  const signIn = useEffectEvent(() => {
    if (!token) {
      handleReplace(SCREEN_OPTIONS.SOCIAL_LOGIN.route_name);
      return;
    }
    if (isWeb() && !selectPrevRouteURLData(store.getState()).prevRouteURLName)
      store.dispatch(updateCurrentRouteURL({ name: '' }));
    const is_web = isWeb() ? 'YES' : 'NO';
    store.dispatch(authLoginLinkAction({ token, required_login_info: 'YES', is_web }));
    trackEvent(SEGMENT_EVENTS.MAGIC_LINK_AUTH_PAGE_VIEWED);
  });
  useEffect(() => signIn(), [token]);
  useLeaveOnReturn(navigation);

  return <LoadingScreen loaderMsg={texts.WAIT_AUTHENTICATED} />;
}
