/*
 * Runs the real screen in a started app, types as a keyboard would and reads the save from the
 * recorded actions. It covers the way from the input fields to the action, with the raw text on
 * show and the tidy text saved.
 */
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

test('what keyboards add to an address is neither held against it nor saved', async () => {
  const app = await startApp();
  const country = { id: 3, iso: 'AU', name: 'Australia' };
  // Comes before the drawing, because the form reads its country and postcode pattern when it
  // opens.
  app.store.dispatch(s3ConfigSuccessAction({ country, post_code: { reg_ex: '[0-9]{4}' } }));
  const { default: Screen } = await import('./NewAddressFormViewComponent');
  const params = { viewType: 'add', isManual: true, data: { building_type: 'Apartment' } };
  const route = { key: 'k', name: 'add_address_form_modal', params } as const;
  const page = await drawInApp(app, <Screen navigation={inFront} route={route} />);
  const type = (label: RegExp, text: string) =>
    page.fireEvent.changeText(page.getByLabelText(label), text);

  type(/^House/, '12 ');
  type(/^Apartment/, '橡树 Court ');
  type(/^Street/, 'Bay  Road ');
  type(/^Town/, 'Geelong ');
  type(/^Postcode/, '3220 ');
  const save = () =>
    page.act(async () => {
      page.fireEvent.press(page.getByRole('button', { name: /save/i }));
      await app.pass(100);
    });
  const saved = () => app.actions.filter(({ type: name }) => name === 'post_add_address');

  type(/^Instructions/, '请敲门 please');
  await save();
  // The note can't be sent, so the press must start no save.
  expect(saved()).toEqual([]);
  type(/^Instructions/, 'Don’t ring –  ¡gracias! ');
  // The hint names the letters in the apartment name, yet doesn't block the save below.
  expect(page.getByText(/Latin letters.*橡树$/)).toBeTruthy();
  expect(page.getByDisplayValue('Don’t ring –  ¡gracias! ')).toBeTruthy();
  await save();
  // The list also proves that just one save went out. `flat` loses the letters that
  // `apartment_name` keeps.
  expect(saved()).toMatchObject([
    {
      addressObj: {
        house_number: '12',
        apartment_name: '橡树 Court',
        flat: 'Court',
        address_line1: 'Bay Road',
        address_line2: 'Geelong',
        postcode: '3220',
        delivery_instructions: "Don't ring - gracias!",
        formatted_address: '12 Bay Road, Geelong, 3220',
      },
    },
  ]);
});
