import { startApp } from '#/testing/startApp';

it.each([
  ['/', ['/']],
  ['/about', []],
])(
  'a home page at %s replaces its own entry by %j, never the one it has left',
  async (home, to) => {
    const app = await startApp({ flavour: 'customer', kind: 'site' });
    const { openStartPage } = await import('./openStartPage');
    const { browserPage } = await import('#/platform/page/browserPage');
    const { pageDocument } = await import('#/platform/page/pageDocument');
    const replace = jest.spyOn(pageDocument, 'replaceHistory');
    openStartPage();
    expect(app.opened()).toBe('home_screen');
    expect(replace).not.toHaveBeenCalled();
    jest.spyOn(browserPage, 'path').mockReturnValue(home);
    await app.pass(10);
    expect(replace.mock.calls.map(([, , address]) => address)).toEqual(to);
  },
);
