import type { Context, Hono } from 'hono';
import { isOpen } from './openPaths.ts';

/** `host` is the name that was called: "api.yumvia.test" for "https://api.yumvia.test/…". */
export interface ApiEnvironment {
  readonly Bindings: { readonly host: string };
}

export type Call<Path extends string = string> = Context<ApiEnvironment, Path>;

type Endpoint<Path extends string> = (call: Call<Path>) => Response | Promise<Response>;

/** A slash within a parameter's pattern, as in ":name{[^/]+}", parts nothing. */
const stepsOf = (path: string) => path.split(/\/(?![^{]*\})/);
const patternOf = (parameter: string) => /\{(.*)\}$/.exec(parameter)?.[1];

function takesStep(earlier: string, later: string) {
  if (!earlier.startsWith(':')) return earlier === later;
  const pattern = patternOf(earlier);
  if (pattern === undefined) return true;
  if (later.startsWith(':')) return pattern === patternOf(later);
  return new RegExp(`^(?:${pattern})$`).test(later);
}

/** The first path that fits answers, so "/cart/:id" hides a later "/cart/:cart" and "/cart/new". */
const hides = (earlier: readonly string[], later: readonly string[]) =>
  earlier.length === later.length && earlier.every((step, at) => takesStep(step, later[at] ?? ''));

/** How the files in `api/` add their endpoints: each path once, and behind the session check. */
export function createEndpoints(
  router: Hono<ApiEnvironment>,
  checkSession: (call: Call) => unknown,
) {
  const addFor = (method: string) => {
    const paths = new Map<string, readonly string[]>();

    return <Path extends string>(path: Path, endpoint: Endpoint<Path>) => {
      const steps = stepsOf(path);
      const earlier = [...paths].find(([, other]) => hides(other, steps));
      if (earlier) throw new Error(`${method} ${path} is already answered by ${earlier[0]}`);
      paths.set(path, steps);

      const needsSession = !isOpen(`${method} ${path}`);
      router.on(method, path, (call) => {
        if (needsSession) checkSession(call);
        return endpoint(call);
      });
    };
  };
  return {
    get: addFor('GET'),
    post: addFor('POST'),
    put: addFor('PUT'),
    patch: addFor('PATCH'),
    delete: addFor('DELETE'),
  };
}

export type Api = ReturnType<typeof createEndpoints>;
