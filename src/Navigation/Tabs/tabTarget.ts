import { BUSINESS_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ParamsOf, PlainName } from '#/K3VBaseModule/Navigation/RouteTypes';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { loginRequiredScreens } from '../Menu/loginRequiredScreens';
import type { MenuInputs } from '../Menu/menuEntries';
import { TAB_ROUTES } from './tabSet';

const S = SCREEN_OPTIONS;

export interface Target {
  readonly name: PlainName;
  readonly params?: ParamsOf<'grocery'> | undefined;
}

/** On a takeaway's site an event's guest chooses a table before the menu, while the event lasts. */
function siteTarget(routeName: PlainName, event: MenuInputs['event']): PlainName {
  if (routeName === TAB_ROUTES.home) {
    return event === 'none' ? S.HOME_SCREEN.route_name : S.EVENT_ORDER.route_name;
  }
  if (routeName !== TAB_ROUTES.menu) return routeName;
  if (event === 'over') return S.EVENT_ORDER.route_name;
  return event === 'noTable' ? S.TABLE_SELECTION.route_name : routeName;
}

/** Where a press on a tab leads: to the tab itself, or to a screen that must come first. */
export function tabTarget(
  { name, params }: Target,
  { isSignedIn, event }: Pick<MenuInputs, 'isSignedIn' | 'event'>,
): Target {
  if (loginRequiredScreens(name, isSignedIn)) return { name: S.SOCIAL_LOGIN.route_name };
  const target = isCustomerApp() && isWeb() ? siteTarget(name, event) : name;
  if (target !== name) return { name: target };
  return {
    name,
    params:
      name === TAB_ROUTES.grocery ? { ...params, businessType: BUSINESS_TYPE.GROCERY } : params,
  };
}
