/*
 * Pairs each widget around the pages with a dynamic import and a wait, so that its code is split
 * from that of the pages. The cookie banner waits for the first screen alone, the others for idle
 * time as well.
 */
import { untilFirstScreen } from '#/K3VBaseModule/Navigation/afterFirstScreen';
import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';
import { untilIdle } from '#/K3VBaseModule/Utils/untilIdle';

// What stands around the pages of a site. No visitor waits for it.

async function atRest() {
  // In this order, idle time before the first screen doesn't count.
  await untilFirstScreen();
  await untilIdle();
}

export const CookiesPolicyBanner = lateWidget(
  async () =>
    (await import('#/AppModules/PolicyModule/Cookies/CookiesPolicyBanner')).CookiesPolicyBanner,
  untilFirstScreen,
);

export const PageScripts = lateWidget(
  async () => (await import('./PageScripts/PageScripts')).PageScripts,
  atRest,
);

export const LateFooter = lateWidget(async () => (await import('./Footer/Footer')).Footer, atRest);

export const LateBackToTop = lateWidget(
  async () => (await import('./BackToTop')).BackToTop,
  atRest,
);
