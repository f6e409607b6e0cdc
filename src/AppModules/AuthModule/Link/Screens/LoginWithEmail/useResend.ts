import { useEffect, useState } from 'react';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isLimitReached, resendLink, tellLimitReached } from '../../requestLink';

const LEAVES_AFTER = 3000;

/** Asking for another link: after a while, and so many times in half an hour. */
export function useResend() {
  const store = useAppStore();
  const [canResend, setCanResend] = useState(false);
  const [isOverLimit, setIsOverLimit] = useState(false);
  useEffect(() => {
    if (!isOverLimit) return;
    const open = () => handleNavigation(SCREEN_OPTIONS.SOCIAL_LOGIN.route_name);
    const timer = setTimeout(open, LEAVES_AFTER);
    return () => clearTimeout(timer);
  }, [isOverLimit]);

  function resend() {
    setCanResend(false);
    const state = store.getState();
    if (isLimitReached(state, Date.now())) {
      setIsOverLimit(true);
      tellLimitReached(state);
    } else {
      resendLink();
    }
  }
  return {
    canResend,
    showsCountdown: !canResend && !isOverLimit,
    resend,
    allowResend: () => setCanResend(true),
  };
}
