import type { NavigationState } from '@react-navigation/native';
import { isAddress } from '#/K3VBaseModule/Navigation/Linking/isAddress';
import { withoutSecrets } from '#/K3VBaseModule/Network/redact';
import { APP_FEEDBACK_CONSTANTS as C } from '../AppFeedbackConstants';

/** Addresses may hold a reset token or lead to a payment. */
const withoutAddresses = (_name: string, value: unknown) =>
  typeof value === 'string' && isAddress(value) ? undefined : value;

function stepOf({ name, params }: NavigationState['routes'][number]) {
  if (!params) return name;
  const told = JSON.stringify(withoutSecrets(params), withoutAddresses).replaceAll('"', '');
  return `${name}${C.NAVIGATION_PARAMS_OPEN}${told}${C.NAVIGATION_PARAMS_CLOSE}`;
}

/** The way that led to the page in front, as "screen_view >> home >> profile". */
export const navigationTrail = (routes: NavigationState['routes']): string =>
  [C.SCREEN_VIEW, ...routes.map(stepOf)].join(C.NAVIGATION_ARROW);
