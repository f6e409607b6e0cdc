import { useEffect, useEffectEvent } from 'react';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  closeOneTapPrompt,
  intializeGOneTapLogin,
  showOneTapPrompt,
} from '#/K3VBaseModule/Utils/WebPage';
import { LOGIN_TYPE } from '../../../AuthConstants';
import { handleSocialLoginAction } from '../../../AuthRequestActions';

const PROMPT_AFTER = 1000;

/** Google's own prompt on the site, while the screen is open. Answers how to take it away. */
export function useOneTap() {
  const dispatch = useAppDispatch();
  const site = useAppSelector(selectInitialConfigWeb)?.franchise;
  const gates = useAppSelector(selectCountryBaseFeatureGateResponse);
  const clientId = site?.webClientId;
  const isOffered = isWeb() && Boolean(clientId) && Boolean(gates?.google_one_tap?.enable);

  const begin = useEffectEvent(() =>
    intializeGOneTapLogin(
      clientId ?? '',
      ({ credential }) => {
        if (credential) dispatch(handleSocialLoginAction(LOGIN_TYPE.GOOGLE_ONE_TAP, credential));
      },
      site?.gOneTapConfig,
    ),
  );
  useEffect(() => {
    if (!isOffered) return;
    begin();
    const timer = setTimeout(showOneTapPrompt, PROMPT_AFTER);
    return () => {
      clearTimeout(timer);
      closeOneTapPrompt();
    };
  }, [isOffered]);

  return () => isOffered && closeOneTapPrompt();
}
