/*
 * Draws the allergy page in the running app while the policy request fails, then lets it succeed
 * on a retry. The load handler given to the web view is then asked about three addresses.
 */
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { watchWebPage } from '#/testing/webPage';

it('asks again for a text that hasn’t come, and leaves its links to the app', async () => {
  const web = watchWebPage();
  const app = await startApp();
  const { default: WebViewScreen } = await import('./WebViewScreen');
  app.service.local.setFault({ mode: 'error', path: 'policy' });
  const route = { key: 'allergy', name: 'allergy_information' } as const;
  const page = await drawInApp(app, <WebViewScreen navigation={inFront} route={route} />);
  await page.act(() => app.pass(1000));
  expect(app.banners).toHaveLength(1);

  // Changed before the press, because the retry sends its request at once.
  app.service.local.setFault({ path: 'policy' });
  page.fireEvent.press(page.getByText('Try again'));
  await page.act(() => app.pass(1000));
  const { html, url, onLoadRequest } = web.page();
  expect(html).toContain('allergens');
  // An Android phone asks about the text's own address too.
  expect(onLoadRequest?.(url)).toBe(true);
  expect(onLoadRequest?.(`${url}#privacy`)).toBe(true);
  // False keeps the web view where it is; the app opens its own privacy page instead.
  expect(onLoadRequest?.('https://yumvia.test/privacy')).toBe(false);
  expect(app.opened()).toBe('privacy');
});
