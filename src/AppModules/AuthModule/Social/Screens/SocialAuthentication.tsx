import { useEffect, useEffectEvent, useRef } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { redirectionAction } from '../../AuthActions';
import { handleSocialAuthenticationAction } from '../../AuthRequestActions';
import { useLeaveOnReturn } from '../../Components/useLeaveOnReturn';
import { loginTypeOf } from '../loginTypeOf';
import { readReturnData } from '../readReturnData';

type Landing = 'social_login_authentication' | 'social_login_authentication_v1';

interface Return {
  readonly token?: string;
  readonly type?: string;
  readonly data?: string;
}

/** Where a provider's page of the web leads back to. The sign-in itself leads on. */
export default function SocialAuthentication({ navigation, route }: ScreenProps<Landing>) {
  const dispatch = useAppDispatch();
  const storedKind = useAppSelector(({ authState }) => authState.loginType);
  const { token, type, data }: Return = route?.params ?? {};
  const sent = useRef<string>(undefined);

  const signIn = useEffectEvent(() => {
    if (!token) {
      handleReplace(SCREEN_OPTIONS.SOCIAL_LOGIN.route_name);
      return;
    }
    // A token counts once, and signing in stores the kind anew.
    if (sent.current === token) return;
    sent.current = token;
    dispatch(redirectionAction(false));
    const kind = loginTypeOf(type) ?? loginTypeOf(storedKind);
    dispatch(handleSocialAuthenticationAction(kind, token, isWeb() ? readReturnData(data) : {}));
  });
  useEffect(() => signIn(), [token, type, data]);
  useLeaveOnReturn(navigation);

  return (
    <SafeAreaView style={{ flex: 1 }}>
      <LoadingScreen />
    </SafeAreaView>
  );
}
