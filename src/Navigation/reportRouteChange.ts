import type { NavigationState } from '@react-navigation/native';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import {
  getSchemaAction,
  setcurrentUrlRouteAction,
  updateCurrentRouteURL,
} from '#/K3VBaseModule/AppState/StartupActions';
import { afterFirstScreen } from '#/K3VBaseModule/Navigation/afterFirstScreen';
import type { CommonParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { isOverlay, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { surelyAfterFrame } from '#/K3VBaseModule/Utils/afterFrame';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';

// The page must have its new height before it can scroll.
const SCROLL_DELAY = 20;

type Route = NavigationState['routes'][number];

/** A payment that waits for an address may hold a card's security code, and routes are stored. */
const withoutPayment = (params: object) =>
  Object.fromEntries(Object.entries(params).filter(([name]) => name !== 'paymentAction'));

const saved = ({ key, name, params }: Route) => ({
  key,
  name,
  params: params && withoutPayment(params),
});

/** Tells analytics and the store which screen is on top of the root stack. */
export function reportRouteChange(state: NavigationState | undefined) {
  const route = state?.routes.at(-1);
  if (!route) return;
  const { dispatch } = getStore();
  const below = state?.routes.at(-2);
  const params: CommonParams = route.params ?? {};

  if (below && route.name === SCREEN_OPTIONS.SOCIAL_LOGIN.route_name) {
    dispatch(updateCurrentRouteURL(saved(below)));
  }
  // After what the page itself logs as it opens.
  surelyAfterFrame(() =>
    trackEvent(route.name, { screen_name: route.name, ...params.analyticsObj }),
  );

  if (!isWeb()) return;
  const asksForTop = params.isFromFooter === true || params.isScrollToTop === true;
  if (asksForTop && !isOverlay(route.name) && browserPage.fragment() === '') {
    setTimeout(browserPage.scrollToTop, SCROLL_DELAY);
  }
  afterFirstScreen(() => dispatch(getSchemaAction(route.name)));
  dispatch(setcurrentUrlRouteAction(saved(route)));
}
