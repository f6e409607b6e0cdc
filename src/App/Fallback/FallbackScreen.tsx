/*
 * Shows the page whose url the store holds, and takes the splash screen away after a set time,
 * whether or not the page has loaded by then.
 */
import { useEffect } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { onHideSplashScreenAction } from '#/K3VBaseModule/UIState/UIStateActions';
import { getSplashTimeout } from '#/K3VBaseModule/Utils/AppDetails';
import { splash } from '#/platform/device/splash';
import { FallbackPage } from './FallbackPage';

/** The whole app as a web page, when the service decides so. */
export default function FallbackScreen() {
  const dispatch = useAppDispatch();
  // Only the FALLBACK_SCREEN status has its fallbackUrl read; under another status the page gets
  // null.
  const url = useAppSelector(({ appState: { initAPIStatus } }) =>
    initAPIStatus.status === 'FALLBACK_SCREEN' ? initAPIStatus.fallbackUrl : null,
  );
  useEffect(() => {
    const timer = setTimeout(() => {
      splash.hide();
      dispatch(onHideSplashScreenAction());
    }, getSplashTimeout());
    // Unmounting before the time is up cancels both the hiding and the dispatch.
    return () => clearTimeout(timer);
  }, [dispatch]);

  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
      <FallbackPage url={url} />
    </KeyboardAvoidingView>
  );
}
