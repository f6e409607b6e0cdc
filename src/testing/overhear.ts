import { inspect } from 'node:util';
import type { App } from './startApp';
import { storedTexts } from './storedTexts';

/**
 * From now on, whatever reaches a console, a log, another service or the device's storage; a request
 * that has to carry what is secret counts only by its address.
 */
export function overhear(app: App, isSecret: (request: Request) => boolean) {
  const heard: string[] = [];
  for (const way of ['log', 'info', 'warn', 'error'] as const)
    jest
      .spyOn(console, way)
      .mockImplementation((...said) => void heard.push(inspect(said, { depth: 9 })));
  const { fetch } = app.service;
  app.service.fetch = async (request: Request) => {
    heard.push(request.url);
    if (!isSecret(request)) heard.push(await request.clone().text());
    return fetch(request);
  };
  return async (running = app) => {
    const { recordedCalls } = await import('#/platform/services/recorder');
    return [...heard, JSON.stringify([recordedCalls(), await storedTexts(running)])].join('\n');
  };
}
