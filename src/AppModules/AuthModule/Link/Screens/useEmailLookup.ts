import { useEffect, useEffectEvent, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import {
  initiateReCaptchaToken,
  RECAPTCHA_API_TYPES,
} from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { resetEmailExistingAction } from '../../AuthActions';

/** From the check that a person asks to the answer; a failed check ends it too. */
const selectIsUnderWay = ({ authState, reCaptchaState }: RootState) =>
  authState.loader || reCaptchaState.reCaptchaTypeOfApi === RECAPTCHA_API_TYPES.EMAIL;

/** Whether an address has an account. An answer about another text than the one that stands there says nothing. */
export function useEmailLookup(email: string, onNew: () => void) {
  const dispatch = useAppDispatch();
  const [asked, setAsked] = useState<string | null>(null);
  const isUnderWay = useAppSelector(selectIsUnderWay);
  const isExisting = useAppSelector(({ authState }) => authState.isExistingEmail);
  const isMeant = asked === email;

  const goOn = useEffectEvent(() => {
    setAsked(null);
    dispatch(resetEmailExistingAction());
    onNew();
  });
  const isNew = isMeant && !isUnderWay && isExisting === false;
  useEffect(() => {
    if (isNew) goOn();
  }, [isNew]);

  return {
    isChecking: isMeant && isUnderWay,
    isKnown: isMeant && !isUnderWay && isExisting === true,
    ask() {
      setAsked(email);
      dispatch(resetEmailExistingAction());
      dispatch(initiateReCaptchaToken(RECAPTCHA_API_TYPES.EMAIL, { email_id: email }));
    },
    forget() {
      setAsked(null);
      dispatch(resetEmailExistingAction());
    },
  };
}
