import { useEffect, useEffectEvent, useState } from 'react';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isAndroid, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { storeSocialLoginType } from '../../../AuthActions';
import { LOGIN_TYPE } from '../../../AuthConstants';
import { handleSocialLoginAction } from '../../../AuthRequestActions';
import { type ProviderKind, signInPageOf } from '../../providers';

/** By then the device holds the kind of sign-in, which the way back needs. */
const LEAVE_AFTER = 60;
/** Apple's page may open beside this one, which then stays. */
const APPLE_READY_AFTER = 5000;
const GOOGLE_STARTS_AFTER = 500;

/** What a press on a provider does: its own sheet on phones, the back end's page on the site. */
export function useProviderPress() {
  const dispatch = useAppDispatch();
  const isSigningIn = useAppSelector(({ authState }) => authState.socialLoginLoading);
  const [pressed, setPressed] = useState<ProviderKind | null>(null);
  useEffect(() => browserPage.onShownAgain(() => setPressed(null)), []);

  function leaveFor(kind: ProviderKind) {
    setPressed(kind);
    dispatch(storeSocialLoginType(kind));
    setTimeout(() => browserPage.load(signInPageOf(kind)), LEAVE_AFTER);
    if (kind === LOGIN_TYPE.APPLE) setTimeout(() => setPressed(null), APPLE_READY_AFTER);
  }

  function press(kind: ProviderKind) {
    trackEvent(SEGMENT_EVENTS.SIGN_UP_STARTED, { method: kind });
    if (isWeb()) {
      leaveFor(kind);
      return;
    }
    // While a sign-in runs, another press starts none.
    if (!isSigningIn) setPressed(kind);
    dispatch(handleSocialLoginAction(kind));
  }

  const startGoogle = useEffectEvent(() => press(LOGIN_TYPE.GOOGLE));
  useEffect(() => {
    if (!isAndroid()) return;
    const timer = setTimeout(startGoogle, GOOGLE_STARTS_AFTER);
    return () => clearTimeout(timer);
  }, []);

  return {
    press,
    isDisabled: isWeb() && pressed !== null,
    isLoading: (kind: ProviderKind) => kind === pressed && (isWeb() || isSigningIn === true),
  };
}
