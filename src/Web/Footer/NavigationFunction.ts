import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, type RouteName } from '#/K3VBaseModule/Navigation/RouteTable';
import { browserPage } from '#/platform/page/browserPage';

const LEAVING_MS = 1000;

export type SetBtnClicked = (isClicked: boolean) => void;

/** Opens a route; a front page that wants to know of it first gets a moment to leave. */
export default function NavigationFunction(
  route: RouteName,
  params: object = {},
  setBtnClicked?: SetBtnClicked,
) {
  const open = () => isRouteName(route) && handleNavigation(route, params);
  if (browserPage.path() !== '/' || !setBtnClicked) {
    open();
    return;
  }
  setBtnClicked(true);
  setTimeout(open, LEAVING_MS);
}
