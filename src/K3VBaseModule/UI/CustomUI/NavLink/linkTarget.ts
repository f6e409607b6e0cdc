import { getPathFromState, LinkingContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Destination } from '#/K3VBaseModule/Navigation/RouteTypes';
import { recordOf, valueAt } from '#/K3VBaseModule/Utils/records';

type AsLink<To> = {
  readonly [Field in keyof To as Field extends 'name' ? 'screen' : Field]: To[Field];
};

/** Where a link leads: a route with its parameters, or an address as it stands. */
export type LinkTarget = string | AsLink<Destination>;

export type LinkAction = (event: GestureResponderEvent) => void;

/** A tab stands inside the route that holds the tabs, and has its address there. */
function stateOf({ screen, params }: Exclude<LinkTarget, string>, screens: unknown) {
  const route = { name: screen, params };
  const holder = Object.keys(recordOf(screens)).find((name) =>
    valueAt(screens, [name, 'screens', screen]),
  );
  const isOwnPage = !holder || valueAt(screens, [screen]) !== undefined;
  return { routes: [isOwnPage ? route : { name: holder, state: { routes: [route] } }] };
}

/** The address that the browser knows the target by. */
export function useHref(to: LinkTarget): string {
  const { options } = useContext(LinkingContext);
  if (typeof to === 'string') return to || '/';
  const getPath = options?.getPathFromState ?? getPathFromState;
  const path = getPath(stateOf(to, options?.config?.screens), options?.config);
  return path || '/';
}

interface Modifiers {
  readonly metaKey?: boolean;
  readonly ctrlKey?: boolean;
  readonly shiftKey?: boolean;
}

/** A plain press stays inside the app; one that asks for another tab or window is the browser's. */
export function insideApp(action: LinkAction): LinkAction {
  return (event) => {
    const { metaKey, ctrlKey, shiftKey } = event as Modifiers;
    if (metaKey || ctrlKey || shiftKey) return;
    event.preventDefault();
    action(event);
  };
}
