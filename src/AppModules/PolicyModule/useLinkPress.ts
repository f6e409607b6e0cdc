/*
 * Turns a link in a policy's text into a step within the app or on the device. The returned
 * function sorts the address with whereLinkLeads and answers true once the link is dealt with, so
 * the caller must not load it as well.
 */
import { setSideMenuActiveAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { callNumber } from '#/K3VBaseModule/Utils/DeviceActions';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import type { PolicyParams } from './policyPages';
import { whereLinkLeads } from './Utils/whereLinkLeads';

const { TERMS_OF_USE, PRIVACY_POLICY, SUPPORT } = SCREEN_OPTIONS;

/** Follows a link of a policy; false when it leads nowhere and may load. */
export function useLinkPress(
  { name, params }: { readonly name: string; readonly params?: PolicyParams },
  showPage: (routeName: string) => void,
) {
  const dispatch = useAppDispatch();

  function openPolicy(page: typeof TERMS_OF_USE.route_name | typeof PRIVACY_POLICY.route_name) {
    // A page opened by the navigation below carries showBackButton, so a further link there only
    // swaps its text and no second page is stacked on it.
    if (params?.showBackButton) {
      showPage(page);
      return;
    }
    dispatch(setSideMenuActiveAction(page));
    handleNavigation(page, { showBackButton: true });
  }

  // Does nothing on the support page itself, yet the link still counts as handled.
  function openSupport() {
    // The page of support is there already.
    if (name === SUPPORT.route_name) return;
    dispatch(setSideMenuActiveAction(SUPPORT.route_name));
    handleNavigation(SUPPORT.route_name, { fromWebview: isRouteName(name) ? name : undefined });
  }

  return (address: string): boolean => {
    switch (whereLinkLeads(address)) {
      case 'terms':
        openPolicy(TERMS_OF_USE.route_name);
        return true;
      case 'privacy':
        openPolicy(PRIVACY_POLICY.route_name);
        return true;
      case 'support':
        openSupport();
        return true;
      case 'system':
        void openLink(address);
        return true;
      // Web addresses come here too, since "http" and "www" share this goal with "tel".
      case 'call':
        void callNumber(address);
        return true;
      case 'nowhere':
        return false;
    }
  };
}
