import { useEffect } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { onHideSplashScreenAction } from '#/K3VBaseModule/UIState/UIStateActions';
import { getSplashTimeout } from '#/K3VBaseModule/Utils/AppUtils';
import { splash } from '#/platform/splash';
import type { RootState } from '../rootReducer';
import { FallbackPage } from './FallbackPage';

/** The whole app as a web page, when the service decides so. */
export default function FallbackScreen() {
  const dispatch = useDispatch();
  const url = useSelector((state: RootState) => state.appState.fallbackUrl);
  useEffect(() => {
    const timer = setTimeout(() => {
      splash.hide();
      dispatch(onHideSplashScreenAction());
    }, getSplashTimeout());
    return () => clearTimeout(timer);
  }, [dispatch]);

  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
      <FallbackPage url={url} />
    </KeyboardAvoidingView>
  );
}
