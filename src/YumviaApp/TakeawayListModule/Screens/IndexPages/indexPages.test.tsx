/*
 * Draws the index pages in an app launched as a site without a place, against a local service
 * whose answers can be made to fail. openIndex does the common part and returns a settle that lets
 * requests finish and the page redraw; tests call it after each action that asks for data.
 */
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp } from '#/testing/drawInApp';
import { launchList } from '#/testing/takeawayList';
import type { Fault } from '../../../../../service/faults';
import { getCuisinesList } from '../../TakeawayListActions';

async function openIndex(name: string, selectedCuisines?: string, fault: Fault = {}) {
  const app = await launchList(undefined, { kind: 'site' });
  // Set after the launch and before the page is drawn, so the fault meets the page's own request.
  app.service.local.setFault(fault);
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
  // The link's handler gets this in place of a browser event.
  page.fireEvent.press(town, { preventDefault() {} });
  await settle();
  expect(app.opened()).toContain('region_based_ta');
  expect(app.list().takeawayList).toMatchObject([{ name: 'Hearth & Leek' }]);
});

// As a host does that doesn't pass the request on.
it.each([
  ['service_location', '/location.json'],
  ['cuisines_location_list', '/viewCuisines.json'],
])('offers another try when %s gets a page for a list', async (name, path) => {
  const { app, page, settle } = await openIndex(name, undefined, { mode: 'garbled', path });
  expect(page.queryAllByTestId(/section_item/)).toEqual([]);

  // The service recovers before the press, so the second try can succeed and the notice must go.
  app.service.local.setFault({});
  page.fireEvent.press(page.getByText(enGb.TRY_AGAIN));
  await settle();
  expect(page.queryAllByTestId(/section_item/)).not.toEqual([]);
  expect(page.queryByText(enGb.TRY_AGAIN)).toBeNull();
});
