/*
 * Drives the brand page through a launched test app: changing brands, opening a branch, searching
 * by postcode or town, and a search that fails. Each test begins with openBrand, which launches
 * the list, loads the brand's workers, draws the page and lets the first request settle. The
 * checks then read the drawn page, the recorded moves and requests, or the store.
 */
import { drawInApp, inFront } from '#/testing/drawInApp';
import { noteEvents } from '#/testing/places';
import { launchList } from '#/testing/takeawayList';
import { getTakeawayListByPostcodeAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';

async function openBrand(brandName: string) {
  const app = await launchList(undefined, { kind: 'site' });
  const { default: BrandHome } = await import('./Screens/BrandHome/BrandHomeComponent');
  const { brandWorkers } = await import('./BrandSaga');
  await app.load(brandWorkers);
  // The route key stays the same for each slug, so goTo hands new params to the page already
  // drawn, as an address change would.
  const pageOf = (slug?: string) => {
    const route = { key: 'brand', name: 'brand_home_page', params: { brandName: slug } } as const;
    return <BrandHome route={route} navigation={inFront} />;
  };
  const page = await drawInApp(app, pageOf(brandName));
  const settle = (ms = 1000) => page.act(() => app.pass(ms));
  const goTo = (slug?: string) => page.rerender(pageOf(slug));
  await settle();
  return { app, page, settle, goTo };
}

it('shows one brand at a time, whatever the address names next', async () => {
  const { app, page, settle, goTo } = await openBrand('copper-samosa');
  expect(page.getByText('Order Copper Samosa online')).toBeTruthy();

  goTo('munchara');
  // Checked before settle: the old brand has to go at once, not when the new reply comes.
  expect(page.queryAllByText(/Copper Samosa/)).toEqual([]);
  await settle();
  expect(page.getByText('Munchara locations')).toBeTruthy();

  goTo('nobody & sons');
  await settle();
  expect(page.getByText(/^Sorry, we couldn’t find/)).toBeTruthy();
  // The space and the ampersand have to reach the service as part of the name.
  expect(app.asked('brand/details').at(-1)?.query).toMatchObject({ brand: 'nobody & sons' });

  // Forgetting earlier requests lets the empty list below prove that a missing name asks for
  // nothing.
  app.service.local.forgetRequests();
  goTo(undefined);
  await settle();
  expect(page.getByText(/^Sorry, we couldn’t find/)).toBeTruthy();
  expect(app.asked('brand/details')).toEqual([]);
});

it('opens the branch that was pressed, though seven share a name', async () => {
  const { app, page, settle } = await openBrand('copper-samosa');
  const events = await noteEvents();
  const names = () => page.getAllByRole('link', { name: 'Copper Samosa' });
  expect(names()).toHaveLength(5);
  page.fireEvent.press(page.getByRole('button', { name: 'View all' }));
  expect(names()).toHaveLength(7);
  // All seven links read the same, so only the town in the recorded move, Durham, tells that the
  // third branch was opened.
  const third = names()[2];
  if (third) page.fireEvent.press(third, { preventDefault() {} });
  await settle();
  expect(app.moves[0]?.payload).toMatchObject({ params: { town: 'durham' } });
  expect(events.takeaway_select).toEqual({
    brand_name: 'Copper Samosa',
    takeaway_name: 'Copper Samosa',
    source: 'brand_home_page',
  });
});

it('finds the brand near a postcode, and in one of its towns', async () => {
  const { app, page, settle } = await openBrand('munchara');
  const field = page.getByLabelText('Enter your postcode');
  page.fireEvent.changeText(field, 'yo1 9ta');
  page.fireEvent.press(page.getByRole('button', { name: 'SEARCH' }));
  await settle(3000);
  expect(app.moves[0]?.payload).toMatchObject({
    name: 'brands',
    params: { brandName: 'munchara' },
  });

  // Emptied in place, so the next check sees the moves of the town link alone.
  app.moves.length = 0;
  page.fireEvent.press(page.getByRole('link', { name: 'Leeds' }), { preventDefault() {} });
  await settle(3000);
  expect(app.moves.map(({ payload }) => payload)).toMatchObject([
    { name: 'brands', params: { brandName: 'munchara', town: 'leeds' } },
  ]);
  expect(app.list().brandsFilteredTakeawaylist?.Munchara).toHaveLength(2);
});

it('a brand’s search by postcode fills its page, and a failed one empties it', async () => {
  const { app, settle } = await openBrand('wok-wagon');
  const takeaways = () => app.store.getState().brandHomeState.brandTakeaways;
  // The page was opened for another brand, so takeaways named Munchara can only have come from
  // this search.
  const search = { postCode: 'YO1 9TA', brand_name: 'munchara' };
  app.store.dispatch(getTakeawayListByPostcodeAction(search));
  await settle(2000);
  expect(takeaways()?.map(({ brand_name }) => brand_name)).toEqual(['Munchara', 'Munchara']);

  app.service.local.setFault({ mode: 'lost', path: 'takeaway/list' });
  app.store.dispatch(getTakeawayListByPostcodeAction(search));
  await settle(10_000);
  // The two takeaways found before must not outlive the failed search; the list is empty, not
  // null.
  expect(takeaways()).toEqual([]);
});
