import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';

interface SignInNoticeProps {
  readonly route: { readonly name?: string; readonly params?: object };
}

/** For who opened an order's address without an account or a token: nothing can be asked for him. */
export function SignInNotice({ route }: SignInNoticeProps) {
  const dispatch = useAppDispatch();
  const { SIGN_IN_TO_CONTINUE, SIGN_IN } = useTexts();
  function signIn() {
    if (isRouteName(route.name)) dispatch(redirectRouteAction(route.name, { ...route.params }));
    // A guest would end on the menu.
    handleNavigation('social_login_modal', { hideGuest: true });
  }
  return (
    <EmptyView
      icon={FONT_ICON.ORDER_TAB_FILL}
      title={SIGN_IN_TO_CONTINUE}
      button={{ title: SIGN_IN, onPress: signIn }}
    />
  );
}
