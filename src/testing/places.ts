/*
 * Helpers for address and analytics tests that work on a launched app: two go through its store,
 * while `noteEvents` replaces a function of the analytics module.
 */
import { getAutoCompletePlaces } from '#/AppModules/AddressModule/PlaceActions';
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import type { App } from './startApp';

export function inTheUS(app: App) {
  const country = { id: 7, iso: 'US', name: 'United States' };
  app.store.dispatch(s3ConfigSuccessAction({ country }));
  return app;
}

/** The first suggestion for a typed text. */
export async function suggested(app: App, text: string) {
  // Read before the dispatch, as the wait compares by reference: a new list with equal entries
  // ends it, and an empty one leads to the error.
  const before = app.store.getState().addressState.placesSuggestions;
  app.store.dispatch(getAutoCompletePlaces(text));
  await app.until(({ addressState }) => addressState.placesSuggestions !== before);
  const place = app.store.getState().addressState.placesSuggestions?.[0];
  if (!place) throw new Error(`Nothing is suggested for "${text}"`);
  return place;
}

/** From now on, the events that analytics is told: their properties by their names. */
export async function noteEvents() {
  // Imported at the call, so launch the app first to spy on the module it uses.
  const hub = await import('#/K3VBaseModule/Analytics/AnalyticsHub');
  const events: Record<string, object | undefined> = {};
  jest.spyOn(hub, 'trackEvent').mockImplementation((name, properties) => {
    // A repeated event overwrites its earlier properties; one without any still leaves its name as
    // a key.
    events[name] = properties;
  });
  return events;
}
