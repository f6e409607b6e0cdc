import { deepLinkToPage } from '#/K3VBaseModule/AppState/StartupActions';
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import type { App } from '#/testing/startApp';

/** Links are followed only once the country is known. */
export function inTheUK(app: App) {
  const country = { id: 1, iso: 'GB', name: 'United Kingdom' };
  app.store.dispatch(s3ConfigSuccessAction({ country }));
  return app;
}

/** Follows a link to its end, timers included; answers what opened. */
export async function follow(app: App, link: string, isWide = false) {
  app.moves.length = 0;
  app.actions.length = 0;
  app.store.dispatch(deepLinkToPage(link, isWide));
  await app.pass(4000);
  return app.opened();
}
