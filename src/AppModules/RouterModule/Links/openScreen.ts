import { delay } from 'typed-redux-saga';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { type NameOf, nameOf, type RouteKey } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ParamsArgument } from '#/K3VBaseModule/Navigation/RouteTypes';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

const isOnUnknownPage = () => getCurrentPageFromNavigation() === nameOf('NOT_FOUND');

/** An address that only the links know first shows "not found", which back must not return to. */
export function open<Key extends RouteKey>(route: Key, ...params: ParamsArgument<NameOf<Key>>) {
  if (isOnUnknownPage()) {
    if (isWeb()) return replaceWith(route, ...params);
    replaceWith('HOME');
  }
  handleNavigation(nameOf(route), ...params);
}

export const replaceWith = <Key extends RouteKey>(
  route: Key,
  ...params: ParamsArgument<NameOf<Key>>
) => handleReplace(nameOf(route), ...params);

/** Leaves the screens time to settle after a reset. A later link stops it with the whole run. */
export function* later(milliseconds: number, go: () => void) {
  yield* delay(milliseconds);
  go();
}
