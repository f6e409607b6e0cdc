import { drawInApp } from '#/testing/drawInApp';
import { openMenu } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';

/** The front page's late part, on a takeaway's own site. */
async function openFront(email?: string, broken = '') {
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  if (email) await app.signIn(email);
  if (!broken) await openMenu(app, CUSTOMER_STORE_ID);
  if (broken) app.service.local.setFault({ mode: 'error', path: broken });
  const { FrontSections } = await import('./FrontSections');
  const page = await drawInApp(app, <FrontSections />);
  await page.act(() => app.pass(25_000));
  return { ...page, app };
}

test('a dish leads into the menu, hours and reviews to their own pages', async () => {
  const { app, ...page } = await openFront('demo@yumvia.test');
  page.getByText('£4.50');
  page.fireEvent.press(page.getByText('Margherita'));
  expect(app.moves.at(-1)?.payload).toMatchObject({
    name: 'menu_screen_for_item',
    params: { categoryName: 'pizza', itemName: 'margherita' },
  });
  for (const link of page.getAllByText('View all')) page.fireEvent.press(link);
  expect(app.opened()).toBe('menu_screen_for_item takeaway_details order_review_all');
  expect(page.getAllByTestId(/review_name/i)).toHaveLength(2);
});

test('what can’t be had is simply not there', async () => {
  const { app, ...page } = await openFront('demo@yumvia.test', 'consumer');
  const headings = page.queryAllByRole('heading').map(({ props }) => props.children);
  expect([headings, app.banners]).toEqual([[], []]);
});

test('the page says whose it is before the takeaway’s record has come', async () => {
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  const { TakeawayFront } = await import('./TakeawayFront');
  const page = await drawInApp(app, <TakeawayFront screenName="front" />);
  page.getByRole('heading', { name: /./ });
});
