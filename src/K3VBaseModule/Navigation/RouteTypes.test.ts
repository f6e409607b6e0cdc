import type { LinkTarget } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { handleNavigation, handleReplace, navigate, navigateReset } from './NavigationService';
import { isRouteName, type RouteName } from './RouteTable';
import type { ScreenProps } from './ScreenProps';

/** Never run: the type checker fails when one of these mistakes compiles. */
export function mistakes({ navigation, route }: ScreenProps<'view_order'>, told: string) {
  // @ts-expect-error a misspelt route
  handleNavigation('baskte');
  // @ts-expect-error no parameters
  handleNavigation('view_order');
  // @ts-expect-error a missing parameter
  handleReplace('view_order', { storeID: 1 });
  // @ts-expect-error a misspelt parameter
  navigate('offers', { town: 'york', postkode: 'YO17HH' });
  // @ts-expect-error another route's parameter
  navigation.navigate('basket', { orderId: 1 });
  // @ts-expect-error a misspelt parameter, read
  route.params?.orderID;
  // @ts-expect-error a reset without the parameters
  navigateReset(0, [{ name: 'view_order' }]);
  // @ts-expect-error a reset with a misspelt one
  navigateReset(0, [{ name: 'offers', params: { town: 'york', postkode: 'YO17HH' } }]);
  // @ts-expect-error a link with a misspelt one
  ({ screen: 'offers', params: { town: 'york', postkode: 'YO17HH' } }) satisfies LinkTarget;
  // @ts-expect-error a name that hasn't passed the guard
  handleNavigation(told);
  // @ts-expect-error any route, so maybe one that needs parameters
  handleNavigation(told as RouteName);
  if (isRouteName(told)) handleNavigation(told);
}

it.each([
  ['basket', true],
  ['BASKET', false],
  ['constructor', false],
  ['', false],
  [null, false],
])('takes %p from outside for a route: %p', (name, isRoute) => {
  expect(isRouteName(name)).toBe(isRoute);
});
