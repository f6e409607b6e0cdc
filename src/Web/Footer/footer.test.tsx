/*
 * Runs the whole footer in a started app against a local service. The first case follows the links
 * as config and server data change, and looks at the addresses drawn, the requests made and the
 * moves a press causes. The second types entries into the unsubscribe dialog and checks both the
 * messages and what reaches the service.
 */
import { setInitialWebConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { updateFooterUsefulLinks } from '#/YumviaApp/HomeModule/YumviaHomeActions';

/**
 * Imported here and not at the top, so the footer's modules load only after the app has been
 * started with its flavour.
 */
const drawFooter = async (app: Awaited<ReturnType<typeof startApp>>) => {
  const { Footer } = await import('./Footer');
  return drawInApp(app, <Footer />);
};

it('a site keeps its legal links, leads only to pages of the web, and asks for its own links once', async () => {
  const app = await startApp({ flavour: 'franchise', kind: 'site' });
  // A script address stands in three places of the config below, and none of them may end up as a
  // link.
  const odd = 'javascript:alert(1)';
  const site = {
    features: { isSpecialFooterLinks: true, contactUs: true },
    pages: { brand: odd, becomeAPartnerLink: odd, contactUs: 'http://help.test' },
    socialMedia: { facebookUrl: odd, twitterUrl: 'https://twitter.test/munchara', otherUrl: '' },
  };
  // The service answers with an empty list, so the links seen at first are those the footer has
  // without it.
  app.service.local.setFault({ mode: 'replaced', path: 'footerLinks', body: { links: [] } });
  app.store.dispatch(setInitialWebConfig(site));
  const page = await drawFooter(app);
  // A function, because the links are read again after each change of the page.
  const names = () => page.getAllByRole('link').map((link) => link.props.href);
  expect(page.queryByText('Become a partner')).toBeNull();
  expect(page.getByText('Privacy policy')).toBeTruthy();
  expect(names()).toContain('https://twitter.test/munchara');
  expect(names()).toContain('http://help.test');
  expect(names().join()).not.toContain('javascript');

  // The config is dispatched again as a new object with the same contents, so it counts as a
  // change and redraws the footer. Time passes before and after, so a second request would have
  // had its chance to show up in the count.
  await page.act(async () => {
    await app.pass(2000);
    // Whatever draws the footer anew.
    app.store.dispatch(setInitialWebConfig({ ...site }));
    await app.pass(2000);
  });
  expect(app.service.local.requests('footerLinks')).toHaveLength(1);

  // Four forms of goal: a path with capitals, a space and no leading slash, a tidy path, a path
  // without a takeaway, and an address on another site.
  const links = [
    { key: 'best', text: 'Our best', link: "King's Lynn/Bun Bar/ordernow" },
    { key: 'first', text: 'Our first', link: '/leeds/bun-bar/ordernow' },
    { key: 'menu', text: 'Menu', link: '/ordernow' },
    { key: 'blog', text: 'Blog', link: 'https://blog.test/' },
  ];
  page.act(() => void app.store.dispatch(updateFooterUsefulLinks(links)));
  // Links of the site's own take the place of the built-in ones, the legal link included.
  expect(page.queryByText('Privacy policy')).toBeNull();
  expect(names()).toEqual(
    expect.arrayContaining(['/leeds/bun-bar/ordernow', '/ordernow', 'https://blog.test/']),
  );
  // Both forms must lead to the menu with tidy parameters: "King's Lynn" becomes "king's-lynn",
  // with the apostrophe kept, and "Bun Bar" becomes "bun-bar".
  for (const [text, town] of [
    ['Our best', "king's-lynn"],
    ['Our first', 'leeds'],
  ] as const) {
    // The handler gets a bare event with just the method a link press calls on it.
    page.fireEvent.press(page.getByText(text), { preventDefault() {} });
    expect(app.moves.at(-1)?.payload).toMatchObject({
      name: 'menu_screen',
      params: { town, slug_name: 'bun-bar' },
    });
  }
});

it('an address or a number is unsubscribed, and nothing else is sent', async () => {
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  const page = await drawFooter(app);
  page.fireEvent.press(page.getByText('Unsubscribe'));
  const field = page.getByLabelText('Email address or phone number');
  // Goes the way of the Enter key, not of the button. The dialog must stay open between entries,
  // which it does as long as each has a fault.
  const send = (entry: string) => {
    page.fireEvent.changeText(field, entry);
    page.fireEvent(field, 'submitEditing');
  };
  // Blank entries get the message that names both kinds. Letters alone and a number with spaces
  // are taken for a mistyped email address.
  for (const [entry, fault] of [
    ['', 'Please enter a valid email address or phone number'],
    ['   ', 'Please enter a valid email address or phone number'],
    ['abc', 'Please enter a valid email address'],
    ['07700 900 100', 'Please enter a valid email address'],
  ] as const) {
    send(entry);
    expect(page.getByText(fault)).toBeTruthy();
  }
  const person = app.service.backEnd.people.all().find(({ phone }) => phone.startsWith('07'));
  if (!person) throw new Error('Nobody has a phone');
  // Set to YES first, so that the NO at the end can only come from the request.
  person.is_subscribed_sms = 'YES';
  send(person.phone);
  await page.act(() => app.pass(2000));
  expect(person.is_subscribed_sms).toBe('NO');
  // One request in all also shows that none of the four faulty entries was sent.
  expect(app.service.local.requests('unsubscribe')).toHaveLength(1);
});
