import { afterFirstScreen } from '#/K3VBaseModule/Navigation/afterFirstScreen';
import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';
import { untilIdle } from '#/K3VBaseModule/Utils/untilIdle';

// What stands around the pages of a site. No visitor waits for it.

const withScreen = () => new Promise<void>(afterFirstScreen);

async function atRest() {
  await withScreen();
  await untilIdle();
}

export const CookiesPolicyBanner = lateWidget(async () => {
  await withScreen();
  const file = await import('#/AppModules/PolicyModule/Cookies/CookiesPolicyBanner');
  return file.CookiesPolicyBanner;
});

export const PageScripts = lateWidget(async () => {
  await atRest();
  return (await import('./PageScripts/PageScripts')).PageScripts;
});

export const LateFooter = lateWidget(async () => {
  await atRest();
  return (await import('./Footer/Footer')).Footer;
});

export const LateBackToTop = lateWidget(async () => {
  await atRest();
  return (await import('./BackToTop')).BackToTop;
});
