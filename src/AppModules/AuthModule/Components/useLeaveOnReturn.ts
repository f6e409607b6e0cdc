import { useEffect } from 'react';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';

/**
 * For a page that only waits for a sign-in: who comes back to it, as from the terms without agreeing,
 * would wait there for nothing.
 */
export function useLeaveOnReturn(navigation: Pick<ScreenNavigation, 'addListener'>) {
  useEffect(() => {
    let wasCovered = false;
    const stopBlur = navigation.addListener('blur', () => {
      wasCovered = true;
    });
    const stopFocus = navigation.addListener('focus', () => {
      if (wasCovered) handleReplace(SCREEN_OPTIONS.SOCIAL_LOGIN.route_name);
    });
    return () => {
      stopBlur();
      stopFocus();
    };
  }, [navigation]);
}
