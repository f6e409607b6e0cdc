/*
 * Checks that adding an endpoint throws when an earlier path of the same method would already
 * answer it, and that answers built with a missing or wrong type fail the type check.
 */
import { Hono } from 'hono';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { json, success } from './answers.ts';
import { type ApiEnvironment, createEndpoints } from './endpoints.ts';

test.each([
  ['/consumer/cart', '/consumer/cart', true],
  ['/consumer/cart/:id', '/consumer/cart/:cartID', true],
  ['/consumer/cart/:id', '/consumer/cart/validate', true],
  ['/:kind/:name{[^/]+\\.svg}', '/logo/tavola.svg', true],
  ['/:kind/:name{[^/]+\\.svg}', '/:folder/:file{[^/]+\\.svg}', true],
  ['/consumer/cart/validate', '/consumer/cart/:id', false],
  ['/consumer/cart/:id', '/consumer/cart/:id/item', false],
  ['/:kind/:name{[^/]+\\.svg}', '/consumer/:id', false],
])('after %s, %s is an error: %s', (earlier, later, isError) => {
  const api = createEndpoints(new Hono<ApiEnvironment>(), () => {});
  api.put(earlier, success);
  // Registering the later path under GET must not throw even in the error cases, since each method
  // keeps its own paths.
  api.get(later, success);
  const add = expect(() => api.put(later, success));
  // The message must name both paths, the hiding one last.
  if (isError) add.toThrow(`PUT ${later} is already answered by ${earlier}`);
  else add.not.toThrow();
});

// For the type checker alone.
void (() => [
  // @ts-expect-error An answer must name its type.
  json({ outcome: 'success' }),
  // @ts-expect-error The app reads no such field.
  json<StoreConfiguration>({ id: 1, time_zoen: 'Europe/London' }),
]);
