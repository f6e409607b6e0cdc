import type { NavigationContainerRef } from '@react-navigation/native';

/** A route of the root stack, or a tab in one. */
export type Place = readonly [route: string, tab?: string];

type Navigation = NavigationContainerRef<Record<string, object | undefined>>;

/** What React keeps of each thing that it has drawn. */
interface Fiber {
  readonly child: Fiber | null;
  readonly sibling: Fiber | null;
  readonly stateNode: unknown;
  readonly ref: { readonly current?: Navigation } | null;
  readonly memoizedProps: { readonly screen?: object; readonly route?: { key: string } } | null;
}

/**
 * Runs in the page, so it can use nothing from outside itself. It finds the navigator in React's
 * own tree: the app carries no hook for tests.
 */
export function reachIntoApp() {
  function* below(parent: Fiber | undefined): Generator<Fiber> {
    for (let fiber = parent?.child; fiber; fiber = fiber.sibling) {
      yield fiber;
      yield* below(fiber);
    }
  }

  function find(isWanted: (fiber: Fiber) => unknown) {
    const fields = Object.entries(document.getElementById('root') ?? {});
    const container = fields.find(([name]) => name.startsWith('__reactContainer'))?.[1];
    return [...below(container?.stateNode.current)].find(isWanted);
  }

  const navigation = find(({ ref }) => ref?.current?.getRootState)?.ref?.current;
  const start = navigation?.isReady() && navigation.getRootState()?.routes[0];
  if (!navigation || !start) return undefined;

  // A screen may send the browser to another page; the walk stays where it is.
  let leadsAway = false;
  window.navigation.addEventListener('navigate', (event) => {
    if (event.destination.sameDocument) return;
    event.preventDefault();
    leadsAway = true;
  });

  const isLoader = (element: Element) => element.matches('[role=progressbar]:not([aria-valuenow])');

  /** A page that is translated holds its texts in such elements. */
  const isText = (node: Node) => node instanceof Text || node.nodeName === 'FONT';

  function isContent(element: Element) {
    const hasText = [...element.childNodes].some(
      (node) => isText(node) && /[\p{L}\p{N}]/u.test(node.textContent ?? ''),
    );
    return hasText ? !element.closest('h1') : element.matches('img, iframe, input, textarea');
  }

  return {
    /** The routes that there are now, and the tabs of those that are open. */
    places(): Place[] {
      const { routeNames = [], routes = [] } = navigation.getRootState() ?? {};
      const tabs = routes.flatMap(({ name, state }) =>
        (state?.routeNames ?? []).map((tab): Place => [name, tab]),
      );
      return [...routeNames.map((name): Place => [name]), ...tabs];
    },

    /** Opens it over the start screen. A function can't be handed into a page, so only its name is. */
    open([name, tab]: Place, values: object, callbacks: readonly string[]) {
      const params = { ...values, ...Object.fromEntries(callbacks.map((key) => [key, () => {}])) };
      const route = tab ? { name, state: { routes: [{ name: tab, params }] } } : { name, params };
      // The welcome screen is gone once its question has been answered.
      const { routeNames = [] } = navigation.getRootState() ?? {};
      const ground = routeNames.includes(start.name)
        ? { name: start.name, key: start.key }
        : { name: 'takeaway_list_screen' };
      const under = name === ground.name ? [] : [ground];
      leadsAway = false;
      navigation.resetRoot({ routes: [...under, route] });
    },

    setParams: (params: object) => navigation.setParams(params),

    routeInFront: () => navigation.getCurrentRoute()?.name,

    /** Header, heading and tab bar don't count: they stand around an empty screen too. */
    showsSomething() {
      if (leadsAway) return true;
      const { key } = navigation.getCurrentRoute() ?? {};
      const screen = find(({ memoizedProps: props }) => props?.screen && props.route?.key === key);
      const shown = [...below(screen)]
        .flatMap(({ stateNode }) => (stateNode instanceof Element ? [stateNode] : []))
        .filter((element) => element.checkVisibility({ visibilityProperty: true }));
      return shown.some(isContent) && !shown.some(isLoader);
    },

    /** Ends when some frames in a row have changed nothing, or it is clear that they always will. */
    async stillness() {
      let stillFrames = 0;
      const changes = new MutationObserver(() => {
        stillFrames = 0;
      });
      changes.observe(document.body, { subtree: true, childList: true, attributes: true });
      for (let frames = 0; stillFrames < 4 && frames < 60; frames++, stillFrames++) {
        await new Promise(requestAnimationFrame);
      }
      changes.disconnect();
    },
  };
}
