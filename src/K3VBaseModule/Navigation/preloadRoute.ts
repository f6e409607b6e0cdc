import type { RouteName } from './RouteTable';

type Preload = () => Promise<void>;
type Preloads = ReadonlyMap<string, Preload>;

const navigators = new Set<Preloads>();

/** Called by each navigator, which knows the screens behind its routes; gives back the way out. */
export function addPreloads(routes: readonly (readonly [routeName: string, screen: object])[]) {
  const preloads: Preloads = new Map(
    routes.flatMap(([name, screen]) => (hasPreload(screen) ? [[name, screen.preload]] : [])),
  );
  navigators.add(preloads);
  return () => void navigators.delete(preloads);
}

const hasPreload = (screen: object): screen is { readonly preload: Preload } => 'preload' in screen;

/** Fetches a screen's code when a press begins, so that it is there when the press ends. */
export function preloadRoute(routeName: RouteName) {
  for (const preloads of navigators) {
    // If it fails, the screen itself says so and offers another try.
    preloads
      .get(routeName)?.()
      .catch(() => {});
  }
}
