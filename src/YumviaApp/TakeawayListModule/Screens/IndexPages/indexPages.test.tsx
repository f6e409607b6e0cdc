import { drawInApp } from '#/testing/drawInApp';
import { launchList } from '#/testing/takeawayList';
import { getCuisinesList } from '../../TakeawayListActions';

async function openIndex(name: string, selectedCuisines?: string) {
  const app = await launchList(undefined, { kind: 'site' });
  const { default: Index } = await import('./CuisinesLocationList');
  const page = await drawInApp(app, <Index route={{ name, params: { selectedCuisines } }} />);
  const settle = () => page.act(() => app.pass(1000));
  await settle();
  return { app, page, settle };
}

it('lists the towns of its own cuisine, and asks again after another one', async () => {
  const { app, page, settle } = await openIndex('cuisines_location_list', 'ice-cream');
  const towns = () =>
    page.getAllByTestId(/section_item/).map(({ props }) => [props.children].flat().join(''));
  expect(towns()).toEqual(['Tenby', 'Whitby', 'York']);

  page.act(() => {
    app.store.dispatch(getCuisinesList('pizza'));
  });
  await settle();
  expect(page.queryAllByTestId(/section_item/)).toEqual([]);
});

it('leads to a town whose name has an accent', async () => {
  const { app, page, settle } = await openIndex('service_location');
  const town = page.getByRole('link', { name: 'Caersŵs' });
  expect(town.props.href).toBe('/locations/caers%C5%B5s');
  page.fireEvent.press(town, { preventDefault() {} });
  await settle();
  expect(app.opened()).toContain('region_based_ta');
  expect(app.list().takeawayList).toMatchObject([{ name: 'Hearth & Leek' }]);
});
