/*
 * Follows a form through changes of layout, to see that a finished submission or refusal has no
 * effect a second time. The helper keeps the form's state in a parent and draws the fields under a
 * key, so a new layout mounts new fields while the state lives on.
 */
import { drawInApp } from '#/testing/drawInApp';
import { focused } from '#/testing/focused';
import { startApp } from '#/testing/startApp';

/** A wrong field and a right one, in a layout that a turned phone replaces. */
async function drawForm() {
  const app = await startApp();
  const { Form, useForm } = await import('./Form');
  const { K3VMUITextInput } = await import('../CustomUI/K3VMUITextInput/K3VMUITextInput');
  const { K3VButton } = await import('../CustomUI/K3VButton/K3VButton');
  const onSubmit = jest.fn();
  function Details({ layout }: { readonly layout?: string }) {
    // Held above the keyed `Form`, so the last round outlives it.
    const form = useForm();
    return (
      <>
        {layout && (
          <Form key={layout} isSentFromAll form={form} onSubmit={onSubmit}>
            <K3VMUITextInput error label="Name" />
            <K3VMUITextInput label="Email" />
          </Form>
        )}
        <K3VButton title="Refuse" onPress={() => form.refuse()} />
      </>
    );
  }
  const page = await drawInApp(app, <Details layout="upright" />);
  return {
    ...page,
    onSubmit,
    refuse: () => page.fireEvent.press(page.getByText('Refuse')),
    layOut: (layout?: string) => page.rerender(<Details layout={layout} />),
  };
}

test('a form that is drawn anew isn’t sent again, and takes no focus for an old refusal', async () => {
  const page = await drawForm();
  // Enter sends once. The newly mounted form finds the same round and must not send it again.
  page.fireEvent(page.getByLabelText('Email'), 'submitEditing');
  page.layOut('lying');
  expect(page.onSubmit).toHaveBeenCalledTimes(1);

  page.refuse();
  expect(await focused(page)).toEqual(['Name']);
  // This refusal comes while no form is drawn. The form that appears afterwards treats it as over,
  // so "Name" is still listed just once.
  page.layOut();
  page.refuse();
  page.layOut('upright');
  expect(await focused(page)).toEqual(['Name']);
});
